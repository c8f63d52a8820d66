// An SSH session that transfers files and manages directories on a module, over SFTP.
#pragma once

#include "transport/TuvoSsh.h"

#include <vector>

typedef struct _LIBSSH2_SFTP LIBSSH2_SFTP;
typedef struct _LIBSSH2_SFTP_HANDLE LIBSSH2_SFTP_HANDLE;

// All operations return an error code unless they say otherwise.
class TuvoSftp : public TuvoSsh {
public:
    ~TuvoSftp() override;

    int connect(const std::string &host, const std::string &userName, const SecureString &password) override;
    void disconnect() override;
    int shutdown();

    int getFile(const std::string &remotePath, const std::string &localPath);
    int putFile(const std::string &localPath, const std::string &remotePath);
    // A marker: 256 zero bytes.
    int writeFile(const std::string &remotePath);
    // With a zero byte behind the content.
    int readFile(ByteBuffer *output, const std::string &remotePath);
    // 0 for a file that is not there.
    int removeFile(const std::string &remotePath);
    // 0, and no change, when the target exists.
    int renameFile(const std::string &from, const std::string &to);
    int statFile(const std::string &remotePath, uint32_t &modificationTime);
    bool fileExists(const std::string &remotePath);
    bool dirExists(const std::string &remotePath);
    int makeDirectory(const std::string &remotePath);
    int removeDirectory(const std::string &remotePath);
    // The base ends in "/".
    int putDirectory(const std::string &localDirectory, const std::string &remoteBase);
    int removeTree(const std::string &remoteDirectory);
    int findFile(std::string &name, const std::string &remoteDirectory, const std::string &pattern);
    int removeMatchingFiles(const std::string &remoteDirectory, const std::string &pattern);

private:
    struct HandleCloser {
        TuvoSftp *sftp;
        void operator()(LIBSSH2_SFTP_HANDLE *handle) const { sftp->closeHandle(handle); }
    };
    using Handle = std::unique_ptr<LIBSSH2_SFTP_HANDLE, HandleCloser>;
    struct Entry {
        std::string name;
        bool directory;
    };

    Handle openFile(const std::string &path, unsigned long flags);
    Handle openDir(const std::string &path);
    int closeHandle(LIBSSH2_SFTP_HANDLE *handle);
    ptrdiff_t readChunk(const Handle &handle, char *buffer, size_t size);
    size_t writeChunk(const Handle &handle, const char *bytes, size_t count);
    size_t room() const;
    int readDir(const std::string &path, std::vector<Entry> &entries);
    bool wasAbsent() const;

    LIBSSH2_SFTP *sftp = nullptr;

    friend int getFileContents(TuvoSftp &sftp, ByteBuffer &buffer, const std::string &remotePath);
};

// Reads the start of a remote file, at most the buffer's size.
int getFileContents(TuvoSftp &sftp, ByteBuffer &buffer, const std::string &remotePath);

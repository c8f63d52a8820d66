/*
 * Copies, reads, lists, renames and removes files on a module over SFTP, inside the SSH session of
 * the base class. Connect must have succeeded first, because the requests use the SFTP channel
 * that it opens and that shutdown closes. Remote files and directories are reached through handles
 * from openFile and openDir, and their bytes pass through readChunk and writeChunk. Whoever writes
 * a file closes its handle explicitly, since the answer to that decides about success. Work on
 * whole directories is put together from the operations on single files, after a complete listing.
 */
#include "transport/TuvoSftp.h"

#include "support/ErrorTable.h"
#include "support/Files.h"
#include "support/Text.h"
#include "support/TuvoLog.h"

#include <algorithm>
#include <cerrno>
#include <chrono>
#include <cstdio>
#include <cstring>
#include <libssh2_sftp.h>

// For new files as well as new directories.
static constexpr long permissions = 0755;
// An existing file is emptied as soon as it is opened, so a transfer that fails later does not
// leave the old content.
static constexpr unsigned long create = LIBSSH2_FXF_WRITE | LIBSSH2_FXF_CREAT | LIBSSH2_FXF_TRUNC;

static File openLocalFile(const std::string &path, const char *mode)
{
    File file(fopen(path.c_str(), mode), fclose);
    if (!file)
        TUVO_LOG("file open failed for %s;errno = %d", path.c_str(), errno);
    return file;
}

static unsigned length(const std::string &path)
{
    return static_cast<unsigned>(path.size());
}

// The session

TuvoSftp::~TuvoSftp()
{
    // The channel has to be closed here, while the session exists: the base class's destructor can
    // no longer reach this class's shutdown.
    TuvoSftp::disconnect();
}

int TuvoSftp::connect(const std::string &address, const std::string &userName, const SecureString &password)
{
    int result = TuvoSsh::connect(address, userName, password);
    if (result != TUVO_SUCCESS) {
        TUVO_LOG("SSH connection could not be established");
        return result;
    }
    sftp = repeat([&] { return libssh2_sftp_init(session.get()); });
    if (!sftp) {
        TUVO_LOG("ERROR: sftp init failed, errno = %d, %s", errno, strerror(errno));
        // Ends the SSH session too, so a failed connect leaves nothing half open.
        disconnect();
        return TUVO_SFTP_OPEN;
    }
    return TUVO_SUCCESS;
}

int TuvoSftp::shutdown()
{
    // Makes it harmless to call this again, or without a connection.
    if (!sftp)
        return TUVO_SUCCESS;
    int result = repeat([&] { return libssh2_sftp_shutdown(sftp); });
    // Forgotten even when the shutdown failed, so that no later call uses it.
    sftp = nullptr;
    if (result != 0) {
        TUVO_LOG("ERROR: failed to shutdown Sftp: %d", result);
        return TUVO_SFTP_SHUTDOWN;
    }
    return TUVO_SUCCESS;
}

void TuvoSftp::disconnect()
{
    // The channel lives in the session and must go first. Its result is dropped, since the session
    // ends in either case.
    shutdown();
    TuvoSsh::disconnect();
}

// Whether the last request failed because there is no such file.
bool TuvoSftp::wasAbsent() const
{
    // The SFTP error is only current when the session's last error says that the server answered
    // with one; otherwise it may stem from an earlier request. So this must be asked right after
    // the failed request, before another call to the library.
    return sftp && libssh2_session_last_errno(session.get()) == LIBSSH2_ERROR_SFTP_PROTOCOL &&
           libssh2_sftp_last_error(sftp) == LIBSSH2_FX_NO_SUCH_FILE;
}

// Handles

TuvoSftp::Handle TuvoSftp::openFile(const std::string &path, unsigned long flags)
{
    Handle handle(repeat([&] {
                      return libssh2_sftp_open_ex(sftp, path.c_str(), length(path), flags, permissions,
                                                  LIBSSH2_SFTP_OPENFILE);
                  }),
                  {this});
    if (!handle)
        TUVO_LOG("SFTP open failed for %s: errno = %d, %s", path.c_str(), errno, strerror(errno));
    return handle;
}

TuvoSftp::Handle TuvoSftp::openDir(const std::string &path)
{
    Handle handle(repeat([&] {
                      return libssh2_sftp_open_ex(sftp, path.c_str(), length(path), 0, 0,
                                                  LIBSSH2_SFTP_OPENDIR);
                  }),
                  {this});
    if (!handle)
        TUVO_LOG("SFTP opendir failed for %s: errno = %d, %s", path.c_str(), errno, strerror(errno));
    return handle;
}

int TuvoSftp::closeHandle(LIBSSH2_SFTP_HANDLE *handle)
{
    int result = repeat([&] { return libssh2_sftp_close_handle(handle); });
    if (result != 0)
        TUVO_LOG("sftp_close_handle failed, return code = %d", result);
    return result;
}

ptrdiff_t TuvoSftp::readChunk(const Handle &handle, char *buffer, size_t size)
{
    // Positive is a number of bytes, which may be less than size; 0 is the end of the file and
    // negative a failure. The loops of the callers rest on this.
    return repeat([&] { return libssh2_sftp_read(handle.get(), buffer, size); });
}

// Returns how many bytes the server has acknowledged, as soon as there are some.
size_t TuvoSftp::writeChunk(const Handle &handle, const char *bytes, size_t count)
{
    return send(bytes, count, 1, [&](const char *next, size_t left) {
        ptrdiff_t result = libssh2_sftp_write(handle.get(), next, left);
        // LIBSSH2_ERROR_EAGAIN only means that the library has to wait, so it isn't logged as a
        // failure.
        if (result < 0 && result != LIBSSH2_ERROR_EAGAIN)
            TUVO_LOG("ERROR: Sftp write failed. errno = %d, %s", errno, strerror(errno));
        return result;
    });
}

// Files

int TuvoSftp::getFile(const std::string &remotePath, const std::string &localPath)
{
    // This empties an existing local file, even if the remote one then can't be opened.
    File file = openLocalFile(localPath, "wb");
    if (!file)
        return TUVO_FILE_OPEN;
    Handle handle = openFile(remotePath, LIBSSH2_FXF_READ);
    if (!handle)
        return TUVO_SFTP_OPEN;
    char buffer[4096];
    ptrdiff_t count;
    while ((count = readChunk(handle, buffer, sizeof buffer)) > 0) {
        if (fwrite(buffer, 1, static_cast<size_t>(count), file.get()) < static_cast<size_t>(count))
            break;
    }
    // Comes before the test of count: after a short write count is still positive, so the local
    // failure has to come out here.
    if (!closeWritten(file)) {
        TUVO_LOG("Could not write %s", localPath.c_str());
        return TUVO_FILE_WRITE;
    }
    if (count < 0) {
        TUVO_LOG("Could not read %s", remotePath.c_str());
        return TUVO_SSH_READ;
    }
    return TUVO_SUCCESS;
}

// How much the server takes at once. More would leave a packet half sent. If the server reported an error
// just then, the library would forget the other half, and the server would take the next request for it.
size_t TuvoSftp::room() const
{
    // With a window of 64000 bytes, 1512 are held back and 62488 remain. With one of 300, headers
    // would be 516; the minimum makes the result 0 where the subtraction would wrap around.
    size_t window = libssh2_channel_window_write(libssh2_sftp_get_channel(sftp));
    size_t headers = 512 + window / 64;
    return window - std::min(window, headers);
}

namespace {

// What is on its way of a local file. The server acknowledges each packet, which takes a while on a long
// line, so new data follows before that. The library gets all of it each time, and knows what it has sent.
class DataAhead {
public:
    size_t read(const File &file, size_t count)
    {
        // Bytes not yet acknowledged move to the front when the rest of the buffer is too short.
        // With start 3600000, end 4000000 and a count of 200000, only 160000 bytes are free, so
        // 400000 are moved. The library may find them at another address, as it gets the pointer
        // anew with each call.
        if (buffer.size() - end < count) {
            memmove(buffer.data(), data(), size());
            // Before start is reset, because size() needs the old start.
            end = size();
            start = 0;
        }
        count = fread(buffer.data() + end, 1, count, file.get());
        end += count;
        return count;
    }
    // The count must not exceed size(), or the size would wrap around.
    void acknowledge(size_t count) { start += count; }
    const char *data() const { return buffer.data() + start; }
    size_t size() const { return end - start; }

    static constexpr size_t minimum = 520000, maximum = 4 * minimum;

private:
    // Twice the maximum: putFile keeps what is held plus what it reads within 2080000 bytes, so it
    // fits after a move, and more than that has been acknowledged before another move is due.
    std::vector<char> buffer = std::vector<char>(2 * maximum);
    size_t start = 0, end = 0;
};

} // namespace

int TuvoSftp::putFile(const std::string &localPath, const std::string &remotePath)
{
    using namespace std::chrono;
    // Less is not read while other data is under way. Otherwise each small gap in the window would
    // be filled with a small packet.
    static constexpr size_t leastRead = 16384;
    DataAhead ahead;
    File file = openLocalFile(localPath, "rb");
    if (!file)
        return TUVO_FILE_OPEN;
    // Opened after the local file, so that a missing local file doesn't empty the remote one.
    Handle handle = openFile(remotePath, create);
    if (!handle)
        return TUVO_SFTP_OPEN;
    // Grows when answers take long. More than that needs would only slow a server nearby down.
    size_t most = DataAhead::minimum;
    // The end of the file isn't enough: what was read last must be acknowledged too. An empty file
    // passes once without a write and leaves an empty remote file.
    while (!feof(file.get()) || ahead.size() > 0) {
        // No more is held than most, so the difference can't wrap around. With 400000 bytes under
        // way, most at 520000 and room for 1000000, 120000 are wanted.
        size_t wanted = std::min(room(), most - ahead.size());
        // When nothing is under way it reads even if there is little room, because there would be
        // no write to wait for and the loop would spin.
        if (!feof(file.get()) && (wanted >= leastRead || ahead.size() == 0)) {
            size_t count = ahead.read(file, std::max(wanted, leastRead));
            if (ferror(file.get())) {
                TUVO_LOG("Could not read %s", localPath.c_str());
                return TUVO_FILE_READ;
            }
            // Also happens with a good file: its end only shows when a read goes beyond it, so the
            // last one may bring nothing.
            if (count == 0)
                TUVO_LOG("Nothing to read from the stream");
        }
        if (ahead.size() > 0) {
            auto start = steady_clock::now();
            size_t written = writeChunk(handle, ahead.data(), ahead.size());
            if (written == 0)
                return TUVO_SFTP_WRITE;
            ahead.acknowledge(written);
            // An answer that took over 10 ms doubles the limit, from 520000 to 1040000 and then
            // 2080000, where it stays.
            if (steady_clock::now() - start > milliseconds(10))
                most = std::min(2 * most, DataAhead::maximum);
        }
    }
    // Some servers tell of a full disk only here.
    return closeHandle(handle.release()) == 0 ? TUVO_SUCCESS : TUVO_SFTP_WRITE;
}

int TuvoSftp::writeFile(const std::string &remotePath)
{
    Handle handle = openFile(remotePath, create);
    if (!handle)
        return TUVO_FAILED;
    static constexpr char marker[256] = {};
    // The 256 zero bytes fit into one packet, so the first acknowledgement covers them all.
    if (writeChunk(handle, marker, sizeof marker) < sizeof marker) {
        TUVO_LOG("sftp_write failed, errorno = %d", errno);
        return TUVO_SFTP_WRITE;
    }
    return closeHandle(handle.release()) == 0 ? TUVO_SUCCESS : TUVO_SFTP_WRITE;
}

int TuvoSftp::readFile(ByteBuffer *output, const std::string &remotePath)
{
    Handle handle = openFile(remotePath, LIBSSH2_FXF_READ);
    if (!handle)
        return TUVO_SFTP_OPEN;
    // Without a buffer the call only tells whether the file can be opened.
    if (!output)
        return TUVO_SUCCESS;
    char buffer[4096];
    ptrdiff_t count;
    do {
        count = readChunk(handle, buffer, sizeof buffer);
    } while (count > 0 && ByteBuffer_append(*output, buffer, static_cast<int32_t>(count)));
    // The zero byte ends the content as a C text and counts in the buffer's size. If appending
    // failed in the loop, count is still positive, so the second condition catches that as well as
    // a failed read.
    if (!ByteBuffer_append(*output, "", 1) || count != 0) {
        TUVO_LOG("Could not read %s", remotePath.c_str());
        return TUVO_SSH_READ;
    }
    return TUVO_SUCCESS;
}

int getFileContents(TuvoSftp &sftp, ByteBuffer &buffer, const std::string &remotePath)
{
    TuvoSftp::Handle handle = sftp.openFile(remotePath, LIBSSH2_FXF_READ);
    if (!handle)
        return TUVO_SFTP_OPEN;
    char *data = reinterpret_cast<char *>(buffer.data);
    size_t size = static_cast<size_t>(buffer.size), held = 0;
    // The caller provides the size, and what the file doesn't fill stays zero: 30 bytes in a
    // buffer of 100 are followed by 70 zeros. A file that fills the buffer has no zero after it.
    memset(data, 0, size);
    ptrdiff_t count = 0;
    // A read may bring less than asked for, so it goes on until the buffer is full or the file
    // ends. What doesn't fit is left out without an error.
    while (held < size && (count = sftp.readChunk(handle, data + held, size - held)) > 0)
        held += static_cast<size_t>(count);
    // An empty file counts as a failure, and so does an error after some bytes have come.
    return held > 0 && count >= 0 ? TUVO_SUCCESS : TUVO_FAILED;
}

int TuvoSftp::removeFile(const std::string &remotePath)
{
    int result = repeat([&] { return libssh2_sftp_unlink_ex(sftp, remotePath.c_str(), length(remotePath)); });
    // A file that is already gone is as good as removed, so callers needn't look first.
    if (result == 0 || wasAbsent())
        return TUVO_SUCCESS;
    TUVO_LOG("sftp_unlink failed, errorno = %d, %s", errno, strerror(errno));
    return TUVO_FAILED;
}

int TuvoSftp::renameFile(const std::string &from, const std::string &to)
{
    // Opening the target is how its existence is found out. If it exists, both files stay as they
    // are and the call succeeds.
    Handle existing = openFile(to, LIBSSH2_FXF_READ);
    if (existing) {
        TUVO_LOG("Checkpoint already existed. Can not overwrite.");
        return TUVO_SUCCESS;
    }
    // Only a clear answer that the target is absent lets the rename go ahead. After any other
    // failure it might exist, so the second condition isn't even tried.
    if (!wasAbsent() ||
        repeat([&] {
            return libssh2_sftp_rename_ex(sftp, from.c_str(), length(from), to.c_str(), length(to),
                                          LIBSSH2_SFTP_RENAME_OVERWRITE | LIBSSH2_SFTP_RENAME_ATOMIC |
                                              LIBSSH2_SFTP_RENAME_NATIVE);
        }) != 0) {
        TUVO_LOG("Checkpoint Rename failed, errno = %d, %s", errno, strerror(errno));
        return TUVO_CHECKPOINT_RENAME;
    }
    return TUVO_SUCCESS;
}

int TuvoSftp::statFile(const std::string &remotePath, uint32_t &modificationTime)
{
    Handle handle = openFile(remotePath, LIBSSH2_FXF_READ);
    if (!handle) {
        TUVO_LOG("Error: Failed to open sftp file %s", remotePath.c_str());
        return TUVO_SFTP_OPEN;
    }
    LIBSSH2_SFTP_ATTRIBUTES attributes = {};
    // Servers may leave attributes out. Without the flag the time would just be the 0 from above.
    // On failure the caller's variable is unchanged.
    if (repeat([&] { return libssh2_sftp_fstat_ex(handle.get(), &attributes, 0); }) != 0 ||
        !(attributes.flags & LIBSSH2_SFTP_ATTR_ACMODTIME)) {
        TUVO_LOG("sftp_fstat failed, errorno = %d", errno);
        return TUVO_FAILED;
    }
    modificationTime = static_cast<uint32_t>(attributes.mtime);
    return TUVO_SUCCESS;
}

bool TuvoSftp::fileExists(const std::string &remotePath)
{
    // False also for a file that exists but can't be opened for reading. Each such answer leaves a
    // line in the log, from openFile.
    return openFile(remotePath, LIBSSH2_FXF_READ) != nullptr;
}

// Directories

bool TuvoSftp::dirExists(const std::string &remotePath)
{
    return openDir(remotePath) != nullptr;
}

int TuvoSftp::makeDirectory(const std::string &remotePath)
{
    // A directory that already exists is a failure too, unlike an absent file in removeFile.
    if (repeat([&] {
            return libssh2_sftp_mkdir_ex(sftp, remotePath.c_str(), length(remotePath), permissions);
        }) == 0)
        return TUVO_SUCCESS;
    TUVO_LOG("sftp_mkdir failed, errorno = %d, %s", errno, strerror(errno));
    return TUVO_FAILED;
}

int TuvoSftp::removeDirectory(const std::string &remotePath)
{
    if (repeat([&] { return libssh2_sftp_rmdir_ex(sftp, remotePath.c_str(), length(remotePath)); }) == 0)
        return TUVO_SUCCESS;
    TUVO_LOG("sftp_rmdir failed, errorno = %d, %s", errno, strerror(errno));
    return TUVO_FAILED;
}

int TuvoSftp::putDirectory(const std::string &localDirectory, const std::string &remoteBase)
{
    // The directory itself stands first, so it is made before those inside it.
    std::vector<std::string> directories = {localDirectory}, files;
    if (listDirectory(localDirectory, directories, files, true) <= 0)
        return TUVO_FAILED;
    for (const std::string &directory : directories) {
        // The local path is appended as it is, with no slash between: "/tmp/" and "images" make
        // "/tmp/images". All directories are made before the first file, which needs its own. The
        // first failure ends the copy, and what has been made stays.
        int result = makeDirectory(remoteBase + directory);
        if (result != TUVO_SUCCESS) {
            TUVO_LOG("Directory Creation failed");
            return result;
        }
    }
    for (const std::string &file : files) {
        int result = putFile(file, remoteBase + file);
        if (result != TUVO_SUCCESS) {
            TUVO_LOG("File copy failed");
            return result;
        }
    }
    return TUVO_SUCCESS;
}

// Lists the whole directory, in the server's order and with "." and "..", before anything in it is changed.
int TuvoSftp::readDir(const std::string &path, std::vector<Entry> &entries)
{
    Handle handle = openDir(path);
    if (!handle) {
        TUVO_LOG("Invalid directory %s", path.c_str());
        return TUVO_FAILED;
    }
    // A name that doesn't fit makes the library report an error, so the listing fails rather than
    // hold a shortened name.
    char name[256];
    LIBSSH2_SFTP_ATTRIBUTES attributes = {};
    int count;
    // The result is the name's length, 0 after the last entry and negative on failure. Entries
    // read before a failure stay in the list, so callers must look at the result.
    while ((count = repeat([&] {
                return libssh2_sftp_readdir_ex(handle.get(), name, sizeof name, nullptr, 0, &attributes);
            })) > 0)
        entries.push_back({std::string(name, static_cast<size_t>(count)),
                           LIBSSH2_SFTP_S_ISDIR(attributes.permissions) != 0});
    if (count == 0)
        return TUVO_SUCCESS;
    TUVO_LOG("Could not list %s", path.c_str());
    return TUVO_FAILED;
}

int TuvoSftp::removeTree(const std::string &remoteDirectory)
{
    std::vector<Entry> entries;
    // The handle is closed again when this returns, so the recursion below doesn't keep one open
    // for each level.
    int result = readDir(remoteDirectory, entries);
    if (result != TUVO_SUCCESS)
        return result;
    for (const Entry &entry : entries) {
        std::string path = remoteDirectory + "/" + entry.name;
        // Following these would lead back into the same directory or up into its parent, and
        // remove that.
        if (entry.name == "." || entry.name == "..")
            continue;
        // Failures in here don't stop the loop, so as much as possible is removed.
        if (entry.directory)
            removeTree(path);
        else
            removeFile(path);
    }
    result = removeDirectory(remoteDirectory); // which fails when something in it is left
    if (result != TUVO_SUCCESS)
        TUVO_LOG("Could not remove the directory %s", remoteDirectory.c_str());
    return result;
}

int TuvoSftp::findFile(std::string &name, const std::string &remoteDirectory, const std::string &pattern)
{
    std::vector<Entry> entries;
    int result = readDir(remoteDirectory, entries);
    if (result != TUVO_SUCCESS)
        return result;
    for (const Entry &entry : entries) {
        // The first match in the server's order wins.
        if (contains(entry.name, pattern)) {
            name = entry.name;
            return TUVO_SUCCESS;
        }
    }
    // Still a success, with name untouched: a caller that wants to notice this has to empty name
    // beforehand.
    TUVO_LOG("File doesn't exist");
    return TUVO_SUCCESS;
}

int TuvoSftp::removeMatchingFiles(const std::string &remoteDirectory, const std::string &pattern)
{
    std::vector<Entry> entries;
    int result = readDir(remoteDirectory, entries);
    for (const Entry &entry : entries) {
        // Covers a failed listing as well: entries it had already read are not removed. In
        // contrast to removeTree, the first file that can't be removed ends the loop.
        if (result != TUVO_SUCCESS)
            break;
        if (contains(entry.name, pattern))
            result = removeFile(remoteDirectory + "/" + entry.name);
    }
    if (result != TUVO_SUCCESS)
        TUVO_LOG("Could not remove the files like %s in %s", pattern.c_str(), remoteDirectory.c_str());
    return result;
}

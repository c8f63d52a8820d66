// An SSH session with an interconnect module: one connection to port 22, logged in with a password, that runs
// one command at a time.
//
// libssh2 works without blocking: a call that can't go on says so, and is made again once the socket is
// ready. One loop does that for every call (TuvoSsh::repeat). A session belongs to one thread.
#pragma once

#include "platform/Descriptor.h"
#include "support/ByteBuffer.h"
#include "support/SecureString.h"

#include <cstddef>
#include <functional>
#include <memory>
#include <poll.h>
#include <string>

typedef struct _LIBSSH2_SESSION LIBSSH2_SESSION;
typedef struct _LIBSSH2_CHANNEL LIBSSH2_CHANNEL;

// The user under which Ethernet modules take the bay's password.
constexpr char moduleUser[] = "wlmadm_";

// How long one wait for a silent peer lasts, in milliseconds. Tests shorten it.
constexpr int sshWaitSeconds = 10;
inline int sshWaitTime = sshWaitSeconds * 1000;

class TuvoSsh {
public:
    // With a patience, in seconds, a peer is given up that long silent. Without one each step has a limit of
    // its own, made for modules that restart.
    explicit TuvoSsh(int patience = 0) : patienceWaits(patience / sshWaitSeconds) {}
    virtual ~TuvoSsh();
    TuvoSsh(const TuvoSsh &) = delete;
    TuvoSsh &operator=(const TuvoSsh &) = delete;

    // Connects and logs in. Returns an error code; after a failure nothing stays open.
    virtual int connect(const std::string &host, const std::string &userName, const SecureString &password);
    virtual void disconnect();

    // Of the last command; -1 when it isn't known, because the command died or its channel didn't close
    // cleanly. A peer that closes the channel without telling a status counts as 0: the library shows no
    // difference.
    int exitStatus = 0;
    std::string host;    // empty while not connected
    bool silent = false; // the peer was given up since it didn't answer

protected:
    static constexpr int usualWaits = 60;

    // Makes a call of the SSH library, and makes it again for as long as it would block and the peer isn't
    // silent for that many waits.
    template <class Call>
    auto repeat(Call call, int silentWaits = usualWaits)
    {
        int tries = 0;
        if (patienceWaits > 0)
            silentWaits = patienceWaits;
        auto result = call();
        while (wouldBlock(result) && waitForNextTry(POLLIN, tries, silentWaits))
            result = call();
        return result;
    }

    // Sends the bytes by a call that takes some of them at a time, until it took enough. Returns how many.
    size_t send(const char *bytes, size_t count, size_t enough,
                const std::function<ptrdiff_t(const char *, size_t)> &write);

    struct SessionDeleter {
        void operator()(LIBSSH2_SESSION *session) const;
    };
    struct ChannelCloser {
        TuvoSsh *ssh;
        void operator()(LIBSSH2_CHANNEL *channel) const;
    };
    using Channel = std::unique_ptr<LIBSSH2_CHANNEL, ChannelCloser>;

    Descriptor socket; // outlives the session
    std::unique_ptr<LIBSSH2_SESSION, SessionDeleter> session;

private:
    int logIn(const std::string &address, const std::string &userName, const SecureString &password);
    bool ssh_connect_socket(const std::string &address);
    int shakeHands(const std::string &address);
    int runCommand(const std::string &command, ByteBuffer &output);
    bool wouldBlock(ptrdiff_t result) const;
    bool wouldBlock(const void *result) const;
    bool waitForNextTry(short direction, int &tries, int &silentWaits);
    bool ssh_wait_socket(short direction);
    static ptrdiff_t sendPacket(int, const void *packet, size_t size, int flags, void **session);

    int patienceWaits;

    friend int ssh_exec_command(const std::string &command, TuvoSsh &ssh, ByteBuffer &output);
};

// Runs a command and returns an error code; the command's own result is the session's exitStatus. The output
// ends with a zero byte. It is always read, since commands die when they print for nobody.
int ssh_exec_command(const std::string &command, TuvoSsh &ssh, ByteBuffer &output);

// The same with the output as text, up to its first zero byte.
int send_commandCLI(TuvoSsh &ssh, const std::string &command, std::string &output);

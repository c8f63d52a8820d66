// An SSH session with an interconnect module: one connection to port 22, logged in with a password, that runs
// one command at a time.
//
// libssh2 works without blocking: a call that can't go on says so, and is made again once the socket is
// ready. One loop does that for every call (TuvoSsh::repeat). A session belongs to one thread.
#pragma once

#include "support/ByteBuffer.h"
#include "support/SecureString.h"

#include <string>

typedef struct _LIBSSH2_SESSION LIBSSH2_SESSION;
typedef struct _LIBSSH2_CHANNEL LIBSSH2_CHANNEL;

// The user under which Ethernet modules take the bay's password.
constexpr char moduleUser[] = "wlmadm_";

class TuvoSsh {
public:
    TuvoSsh() = default;
    virtual ~TuvoSsh();
    TuvoSsh(const TuvoSsh &) = delete;
    TuvoSsh &operator=(const TuvoSsh &) = delete;

    // Connects and logs in. Returns an error code; after a failure nothing stays open.
    virtual int connect(const std::string &host, const std::string &userName, const SecureString &password);
    void disconnect();

    // Of the last command whose channel closed cleanly.
    int exitStatus = 0;
    std::string host; // empty while not connected

protected:
    LIBSSH2_SESSION *session = nullptr;
    LIBSSH2_CHANNEL *channel = nullptr;
    int socket = -1;

    friend int ssh_exec_command(const std::string &command, TuvoSsh &ssh, ByteBuffer *output);
};

// Runs a command and returns an error code; the command's own result is the session's exitStatus. The output
// ends with a zero byte. Without a buffer the output is not read.
int ssh_exec_command(const std::string &command, TuvoSsh &ssh, ByteBuffer *output);

// The same with the output as text, up to its first zero byte.
int send_commandCLI(TuvoSsh &ssh, const std::string &command, std::string &output);

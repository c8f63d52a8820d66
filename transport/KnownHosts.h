// The SSH host keys that the user trusts, from a file in the format of OpenSSH's known_hosts.
#pragma once

#include <memory>
#include <string>

typedef struct _LIBSSH2_KNOWNHOSTS LIBSSH2_KNOWNHOSTS;
typedef struct _LIBSSH2_SESSION LIBSSH2_SESSION;

// Reads the file. From then on a module must show a key that the file holds for its address. With an empty
// path keys are not verified. Returns 0, or 4 when the file can't be read or has a broken line.
int setKnownHostsFile(const std::string &path);

// The check of one session. It begins before the handshake: the host is asked for a kind of key that is
// known.
class KnownHosts {
public:
    KnownHosts(LIBSSH2_SESSION *session, const std::string &host);

    // After the handshake: whether the host has shown a key that is trusted.
    bool trustHost() const;

private:
    struct Free {
        void operator()(LIBSSH2_KNOWNHOSTS *known) const;
    };
    int check(const char *key, size_t length, int encoding) const;
    void preferKnownKeys() const;

    LIBSSH2_SESSION *const session;
    const std::string host;
    std::unique_ptr<LIBSSH2_KNOWNHOSTS, Free> known; // none without a file
};

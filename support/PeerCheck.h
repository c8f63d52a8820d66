// Whether the peers of the program's TLS connections are who they say they are.
//
// Enclosures leave the factory with certificates that they signed themselves, so peers are not checked unless
// the user names a file with the certificates to trust. Then a peer must show one of them, or one that they
// signed, made out to the address under which it was called.
#pragma once

#include <memory>
#include <mutex>
#include <string>

typedef struct ssl_ctx_st SSL_CTX;
typedef struct ssl_session_st SSL_SESSION;
typedef struct ssl_st SSL;

// The PEM file with the trusted certificates; empty for no check.
void setPeerCaFile(const std::string &path);

// Prepares a client context for connections to this host. False when the file can't be used.
bool preparePeerCheck(SSL_CTX *context, const std::string &host);

// Why OpenSSL's last operation failed, or the connection below it.
std::string tlsError();

// The TLS session of a peer's last connection. The next one resumes it, which spares the peer the costly part
// of the handshake: the proof of who it is. Any thread may use it.
class PeerSession {
public:
    // Before the handshake. False when there is none.
    bool resume(SSL *connection);

    // Once the peer has answered.
    void keep(SSL *connection);

private:
    struct Free {
        void operator()(SSL_SESSION *session) const;
    };
    std::mutex lock;
    std::unique_ptr<SSL_SESSION, Free> last;
};

// The session with this host under the present check: one that was opened under another proves nothing.
PeerSession &peerSession(const std::string &host);

#include "support/PeerCheck.h"

#include "support/TuvoLog.h"

#include <cstring>
#include <map>
#include <openssl/err.h>
#include <openssl/ssl.h>
#include <openssl/x509v3.h>

static std::string caFile;

void setPeerCaFile(const std::string &path)
{
    caFile = path;
}

static int reportRefusal(int valid, X509_STORE_CTX *store)
{
    if (!valid)
        TUVO_LOG("The peer's certificate is not trusted: %s",
                 X509_verify_cert_error_string(X509_STORE_CTX_get_error(store)));
    return valid;
}

bool preparePeerCheck(SSL_CTX *context, const std::string &host)
{
    if (caFile.empty()) {
        static std::once_flag once;
        std::call_once(once, [] { TUVO_LOG("Certificates of peers are not verified"); });
        SSL_CTX_set_verify(context, SSL_VERIFY_NONE, nullptr);
        return true;
    }
    X509_VERIFY_PARAM *expected = SSL_CTX_get0_param(context);
    bool named = X509_VERIFY_PARAM_set1_ip_asc(expected, host.c_str()) || // fails for a name
                 X509_VERIFY_PARAM_set1_host(expected, host.c_str(), host.size());
    if (!named || SSL_CTX_load_verify_locations(context, caFile.c_str(), nullptr) != 1) {
        TUVO_LOG("Could not load the trusted certificates from %s", caFile.c_str());
        return false;
    }
    SSL_CTX_set_verify(context, SSL_VERIFY_PEER, reportRefusal);
    return true;
}

std::string tlsError()
{
    unsigned long error = ERR_get_error();
    if (ERR_SYSTEM_ERROR(error))
        return strerror(ERR_GET_REASON(error));
    const char *reason = ERR_reason_error_string(error);
    return reason ? reason : "the connection failed"; // its end leaves no reason
}

void PeerSession::Free::operator()(SSL_SESSION *session) const
{
    SSL_SESSION_free(session);
}

bool PeerSession::resume(SSL *connection)
{
    std::lock_guard<std::mutex> guard(lock);
    // A session is offered once. When the peer breaks off over it, the next handshake is a whole one.
    auto session = std::move(last);
    return session && SSL_set_session(connection, session.get()) == 1;
}

void PeerSession::keep(SSL *connection)
{
    std::lock_guard<std::mutex> guard(lock);
    last.reset(SSL_get1_session(connection));
}

PeerSession &peerSession(const std::string &host)
{
    static std::mutex lock;
    static std::map<std::pair<std::string, std::string>, PeerSession> sessions;
    std::lock_guard<std::mutex> guard(lock);
    return sessions[{host, caFile}];
}

#include "peers/SoapContext.h"

#include "platform/System.h"
#include "support/Address.h"
#include "support/PeerCheck.h"
#include "support/TuvoLog.h"

#include <algorithm>
#include <cerrno>
#include <chrono>
#include <openssl/err.h>
#include <openssl/ssl.h>
#include <poll.h>
#include <stdsoap2.h>
#include <unistd.h>

// What one answer may hold once it is unpacked. Real ones stay far below.
static constexpr size_t largestAnswer = 64 * 1024 * 1024;

// --- The connection. The runtime's own can't be interrupted and resumes few TLS sessions, so these take the
// place of its functions for opening and receiving. It still sends and closes itself.

// What a context's current connection belongs to, and how it fares.
struct Line {
    PeerSession &session;
    std::chrono::steady_clock::time_point opened{};
    bool givenUp = false;
};

static Line &line(const soap *context)
{
    return *static_cast<Line *>(context->user);
}

static bool giveUp(const soap *context, int reason)
{
    line(context).givenUp = true;
    ERR_raise(ERR_LIB_SYS, reason);
    SSL_set_quiet_shutdown(context->ssl, 1); // else closing waits for the peer once more
    return false;
}

// Whether an interrupt ends the call, though the peer may go on sending. Prompt answers still come through,
// and a clean-up has its full time.
static bool cutShort(const soap *context)
{
    const std::chrono::seconds limit(UncutCalls::wanted() ? soapTimeout : 1);
    return interrupted() && std::chrono::steady_clock::now() - line(context).opened >= limit;
}

// Whether a step of TLS that returned this error can go on, after waiting for the peer.
static bool awaitPeer(const soap *context, int error)
{
    if (error != SSL_ERROR_WANT_READ && error != SSL_ERROR_WANT_WRITE && error != SSL_ERROR_WANT_CONNECT)
        return false;
    pollfd socket = {SSL_get_fd(context->ssl), short(error == SSL_ERROR_WANT_READ ? POLLIN : POLLOUT), 0};
    bool announced = false;
    for (int second = 0; second < soapTimeout; second++) {
        if (poll(&socket, 1, 1000) > 0)
            return true;
        if (cutShort(context))
            return giveUp(context, EINTR);
        if (interrupted() && UncutCalls::wanted() && !announced)
            TUVO_LOG("The run was interrupted. To clean up, it waits for %s, up to %d seconds", context->host,
                     soapTimeout - second);
        announced = interrupted();
    }
    return giveUp(context, ETIMEDOUT);
}

template <class Step>
static int complete(const soap *context, Step step)
{
    int result;
    do {
        ERR_clear_error();
        result = step(context->ssl);
    } while (result <= 0 && awaitPeer(context, SSL_get_error(context->ssl, result)));
    return result;
}

static SOAP_SOCKET openConnection(soap *context, const char *, const char *host, int port)
{
    line(context).opened = std::chrono::steady_clock::now();
    line(context).givenUp = false;
    BIO *socket = BIO_new_connect(("[" + std::string(host) + "]:" + std::to_string(port)).c_str());
    context->ssl = SSL_new(context->ctx);
    if (!socket || !context->ssl) {
        BIO_free(socket);
        return SOAP_INVALID_SOCKET;
    }
    BIO_set_conn_mode(socket, BIO_SOCK_NONBLOCK | BIO_SOCK_NODELAY);
    SSL_set_bio(context->ssl, socket, socket);
    line(context).session.resume(context->ssl);
    if (complete(context, SSL_connect) != 1) { // connects the line first
        TUVO_LOG("Could not open a TLS connection to %s: %s", host, tlsError().c_str());
        return SOAP_INVALID_SOCKET;
    }
    return dup(SSL_get_fd(context->ssl)); // TLS and the runtime each close their own
}

static size_t receive(soap *context, char *buffer, size_t size)
{
    if (cutShort(context))
        giveUp(context, EINTR);
    if (line(context).givenUp) // the runtime asks again for the rest of an answer
        return 0;
    int count = complete(context, [&](SSL *tls) { return SSL_read(tls, buffer, static_cast<int>(size)); });
    if (count > 0)
        line(context).session.keep(context->ssl);
    return static_cast<size_t>(std::max(count, 0));
}

// --- The context

void SoapDeleter::operator()(soap *context) const
{
    std::unique_ptr<Line> used(static_cast<Line *>(context->user));
    releaseSoapMemory(context);
    soap_free(context);
}

SoapContext newSoapContext(const std::string &address)
{
    SoapContext context(soap_new1(SOAP_C_UTFSTRING));
    if (!context) {
        TUVO_LOG("soap_new() failed");
        return nullptr;
    }
    context->ctx = SSL_CTX_new(TLS_client_method());
    if (!context->ctx || !preparePeerCheck(context->ctx, address))
        return nullptr;
    context->user = new Line{peerSession(address)};
    context->fopen = openConnection;
    context->frecv = receive;
    context->send_timeout = soapTimeout;
    context->recv_maxlength = largestAnswer;
    return context;
}

bool peerAnswered(int result)
{
    return result == SOAP_OK || soap_soap_error_check(result) ||
           (result >= 300 && result < 500); // an HTTP status
}

bool exchangeLost(const soap *context, int result)
{
    return !peerAnswered(result) && !line(context).givenUp;
}

void releaseSoapMemory(soap *context)
{
    soap_destroy(context);
    soap_end(context);
    context->header = nullptr;
    context->fault = nullptr;
}

std::string soapEndPoint(const std::string &address, const std::string &path)
{
    if (isValidIpv4Address(address))
        return "https://" + address + path;
    if (isValidIpv6Address(address))
        return "https://[" + address + "]" + path;
    return "";
}

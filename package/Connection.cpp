#define TUVO_LOG_SOURCE "WlDownload"
#include "package/Connection.h"

#include "support/ErrorTable.h"
#include "support/PeerCheck.h"
#include "support/Text.h"
#include "support/TuvoLog.h"

#include <algorithm>
#include <charconv>
#include <limits>
#include <openssl/err.h>
#include <openssl/ssl.h>
#include <sys/socket.h>
#include <vector>

static constexpr size_t largestHead = 64 * 1024;
static constexpr size_t largestLine = 1024;
static constexpr int pieceSize = 64 * 1024;

AddressList resolveHost(const std::string &host, const std::string &port)
{
    addrinfo hints = {};
    hints.ai_socktype = SOCK_STREAM;
    addrinfo *found = nullptr;
    int error = getaddrinfo(host.c_str(), port.c_str(), &hints, &found);
    if (error != 0) {
        TUVO_LOG("Failed to get address info for the hostname %s with error %d", host.c_str(), error);
        found = nullptr;
    }
    return AddressList(found, freeaddrinfo);
}

void logTlsError()
{
    const char *reason = ERR_reason_error_string(ERR_get_error());
    TUVO_LOG("Error: %s", reason ? reason : "the connection failed");
}

int Connection::open(const addrinfo *address)
{
    socket = ::socket(address->ai_family, address->ai_socktype | SOCK_CLOEXEC, address->ai_protocol);
    if (socket < 0)
        return TUVO_SOCKET_CREATE;
    stream.reset(BIO_new_socket(socket, BIO_CLOSE));
    timeval timeout = {connectionTimeout, 0};
    setsockopt(socket, SOL_SOCKET, SO_RCVTIMEO, &timeout, sizeof timeout);
    setsockopt(socket, SOL_SOCKET, SO_SNDTIMEO, &timeout, sizeof timeout);
    return connect(socket, address->ai_addr, address->ai_addrlen) == 0 ? TUVO_SUCCESS : TUVO_CONNECT;
}

int Connection::startTls(const std::string &host)
{
    std::unique_ptr<SSL_CTX, decltype(&SSL_CTX_free)> context(SSL_CTX_new(TLS_client_method()), SSL_CTX_free);
    if (!context || !preparePeerCheck(context.get(), host)) {
        logTlsError();
        return TUVO_SSL_INIT;
    }
    // Many servers just close the connection at the end; the answer's length tells whether that was the end.
    SSL_CTX_set_options(context.get(), SSL_OP_IGNORE_UNEXPECTED_EOF);
    BIO *tls = BIO_new_ssl(context.get(), 1);
    if (!tls) {
        logTlsError();
        return TUVO_SSL_INIT;
    }
    stream.reset(BIO_push(tls, stream.release()));
    if (BIO_do_handshake(tls) != 1) {
        logTlsError();
        return TUVO_SSL_CONNECT;
    }
    return TUVO_SUCCESS;
}

bool Connection::send(const std::string &text)
{
    for (size_t sent = 0; sent < text.size();) {
        int count = BIO_write(stream.get(), text.data() + sent, static_cast<int>(text.size() - sent));
        if (count <= 0)
            return false;
        sent += static_cast<size_t>(count);
    }
    return true;
}

void Connection::endSending()
{
    shutdown(socket, SHUT_WR);
}

int Connection::receive(char *buffer, int size)
{
    int count = BIO_read(stream.get(), buffer, size);
    // Having to try again means that the time is over.
    return count > 0 ? count : BIO_should_retry(stream.get()) || count < 0 ? -1 : 0;
}

// --- HTTP

static int receiveError(int count)
{
    return count < 0 ? TUVO_WEB_SERVER_SILENT : TUVO_HTTP_RESPONSE; // 0: the answer breaks off
}

int HttpResponse::fill()
{
    char piece[4096];
    int count = connection.receive(piece, sizeof piece);
    if (count <= 0)
        return receiveError(count);
    received.append(piece, static_cast<size_t>(count));
    return TUVO_SUCCESS;
}

int HttpResponse::readHead()
{
    size_t end;
    while ((end = received.find("\r\n\r\n")) == std::string::npos) {
        int result = received.size() < largestHead ? fill() : static_cast<int>(TUVO_HTTP_RESPONSE);
        if (result != TUVO_SUCCESS)
            return result;
    }
    head = received.substr(0, end + 2);
    received.erase(0, end + 4);
    // "HTTP/1.1 200 OK"
    status = head.compare(0, 5, "HTTP/") == 0 && head.size() > 12 ? stringToInt(head.substr(9, 3)) : -1;
    return status >= 0 ? TUVO_SUCCESS : TUVO_HTTP_RESPONSE;
}

// A header's value without the blanks around it; empty when there is none.
std::string HttpResponse::header(const std::string &name) const
{
    for (size_t start = head.find("\r\n"); start + 2 < head.size(); start = head.find("\r\n", start + 2)) {
        std::string line = head.substr(start + 2, head.find("\r\n", start + 2) - start - 2);
        size_t colon = line.find(':');
        if (equalsIgnoreCase(line.substr(0, colon), name) && colon != std::string::npos)
            return trim(line.erase(0, colon + 1), " \t");
    }
    return "";
}

static bool parseNumber(const std::string &text, int base, uint64_t &number)
{
    const char *end = text.data() + text.size();
    auto [stop, error] = std::from_chars(text.data(), end, number, base);
    return error == std::errc() && stop != text.data() && (stop == end || *stop == ' ' || *stop == ';');
}

// Writes the next bytes of the answer; the count may be beyond its end.
int HttpResponse::save(FILE *file, uint64_t count)
{
    size_t part = std::min<uint64_t>(count, received.size());
    if (fwrite(received.data(), 1, part, file) != part)
        return TUVO_FILE_WRITE;
    received.erase(0, part);
    count -= part;

    std::vector<char> piece(pieceSize);
    while (count > 0) {
        int got = connection.receive(piece.data(), static_cast<int>(std::min<uint64_t>(count, piece.size())));
        if (got <= 0)
            return receiveError(got);
        if (fwrite(piece.data(), 1, static_cast<size_t>(got), file) != static_cast<size_t>(got))
            return TUVO_FILE_WRITE;
        count -= static_cast<uint64_t>(got);
    }
    return TUVO_SUCCESS;
}

int HttpResponse::readLine(std::string &line)
{
    size_t end;
    while ((end = received.find("\r\n")) == std::string::npos) {
        int result = received.size() < largestLine ? fill() : static_cast<int>(TUVO_HTTP_RESPONSE);
        if (result != TUVO_SUCCESS)
            return result;
    }
    line = received.substr(0, end);
    received.erase(0, end + 2);
    return TUVO_SUCCESS;
}

// Each chunk: its size in hexadecimal digits, its bytes, a line end. The last one has size 0.
int HttpResponse::saveChunks(FILE *file)
{
    while (true) {
        std::string line;
        uint64_t size = 0;
        int result = readLine(line);
        if (result == TUVO_SUCCESS && !parseNumber(line, 16, size))
            result = TUVO_HTTP_RESPONSE;
        if (result != TUVO_SUCCESS || size == 0)
            return result;
        if ((result = save(file, size)) != TUVO_SUCCESS || (result = readLine(line)) != TUVO_SUCCESS)
            return result;
        if (!line.empty())
            return TUVO_HTTP_RESPONSE;
    }
}

int HttpResponse::saveBody(FILE *file)
{
    if (equalsIgnoreCase(header("Transfer-Encoding"), "chunked"))
        return saveChunks(file);
    std::string length = header("Content-Length");
    uint64_t size = std::numeric_limits<uint64_t>::max();
    if (!length.empty() && !parseNumber(length, 10, size))
        return TUVO_HTTP_RESPONSE;
    int result = save(file, size);
    // Without a length the answer ends where the connection does.
    return result == TUVO_HTTP_RESPONSE && length.empty() ? static_cast<int>(TUVO_SUCCESS) : result;
}

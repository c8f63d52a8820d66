/*
 * Opens TCP connections, optionally wraps them in TLS, and reads HTTP answers and FTP replies from
 * them. Bytes travel through an OpenSSL BIO chain: receiveMore takes them from there, and
 * receiveLine parks what it read behind a line end in ahead, which receive hands out before it
 * touches the chain again. HttpResponse builds on these two calls: readHead has to fill head
 * first, because saveBody picks its way of reading from the headers found there. readFtpReply
 * needs nothing but receiveLine.
 */
#include "package/Connection.h"

#include "platform/System.h"
#include "support/ErrorTable.h"
#include "support/PeerCheck.h"
#include "support/Text.h"
#include "support/TuvoLog.h"

#include <algorithm>
#include <cerrno>
#include <charconv>
#include <limits>
#include <openssl/err.h>
#include <openssl/ssl.h>
#include <sys/socket.h>

static constexpr size_t largestHead = 64 * 1024;
// Bounds what receiveLine buffers while it looks for a line end, so a peer that never sends one
// cannot make ahead grow without limit.
static constexpr size_t largestLine = 64 * 1024;
static constexpr size_t pieceSize = 64 * 1024;

AddressList resolveHost(const std::string &host, const std::string &port)
{
    int error;
    AddressList found = findAddresses(host, port, error);
    if (!found)
        TUVO_LOG("Failed to get address info for the hostname %s with error %d", host.c_str(), error);
    return found;
}

static int tlsFailure(int error)
{
    TUVO_LOG("Error: %s", tlsError().c_str());
    return error;
}

// The BIO is made with BIO_NOCLOSE because the descriptor belongs to socket. The initialisers
// depend on socket being declared before stream in the class.
Connection::Connection(Descriptor connected)
    : socket(std::move(connected)), stream(BIO_new_socket(socket.get(), BIO_NOCLOSE))
{
}

void Connection::setTimeout(int seconds)
{
    // Zero seconds would mean waiting without a limit.
    timeval timeout = {seconds, 0};
    setsockopt(socket.get(), SOL_SOCKET, SO_RCVTIMEO, &timeout, sizeof timeout);
    setsockopt(socket.get(), SOL_SOCKET, SO_SNDTIMEO, &timeout, sizeof timeout); // also for connecting
}

// Assigning a whole new Connection also resets encrypted and empties ahead, so nothing from an
// earlier connection leaks into this one.
int Connection::open(const addrinfo *address)
{
    *this = Connection(
        Descriptor(::socket(address->ai_family, address->ai_socktype | SOCK_CLOEXEC, address->ai_protocol)));
    if (!socket)
        return TUVO_SOCKET_CREATE;
    setTimeout(connectionTimeout);
    return connect(socket.get(), address->ai_addr, address->ai_addrlen) == 0 ? TUVO_SUCCESS : TUVO_CONNECT;
}

int Connection::startTls(const std::string &host)
{
    std::unique_ptr<SSL_CTX, decltype(&SSL_CTX_free)> context(SSL_CTX_new(TLS_client_method()), SSL_CTX_free);
    if (!context || !preparePeerCheck(context.get(), host))
        return tlsFailure(TUVO_SSL_INIT);
    // Many servers just close the connection at the end, without TLS's own closing message: see
    // closedWithoutNotice.
    SSL_CTX_set_options(context.get(), SSL_OP_IGNORE_UNEXPECTED_EOF);
    // Freeing the chain then sends no closing message of its own.
    SSL_CTX_set_quiet_shutdown(context.get(), 1);
    BIO *tls = BIO_new_ssl(context.get(), 1);
    if (!tls)
        return tlsFailure(TUVO_SSL_INIT);
    // The TLS BIO goes on top of the socket BIO and becomes the head of the chain. From here on
    // stream owns both, and reads and writes through it are encrypted.
    stream.reset(BIO_push(tls, stream.release()));
    encrypted = true;
    return BIO_do_handshake(tls) == 1 ? static_cast<int>(TUVO_SUCCESS) : tlsFailure(TUVO_SSL_CONNECT);
}

int Connection::openHttps(const addrinfo *address, const std::string &host, const std::string &request)
{
    int result = open(address);
    if (result != TUVO_SUCCESS) {
        if (result == TUVO_SOCKET_CREATE)
            TUVO_LOG("Failed to create socket");
        else
            TUVO_LOG("Failed to connect, errno = %d", errno);
        // A socket that could not be created is reported as a failed connection too; only the log
        // tells the two apart.
        return TUVO_CONNECT;
    }
    result = startTls(host);
    if (result == TUVO_SUCCESS && !send(request))
        result = tlsFailure(TUVO_SSL_WRITE);
    return result;
}

// BIO_write may take only a part of the text, so the loop goes on from the first unsent byte. An
// empty text succeeds without a write.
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

// Reads from the chain and ignores ahead, so callers must have used up ahead or append the new
// bytes to it.
int Connection::receiveMore(char *buffer, int size)
{
    if (interrupted()) // the signal itself only ends a wait, and a fast peer never makes the program wait
        return -1;
    // OpenSSL consults the thread's error queue to classify a result; an old entry left there
    // could make an orderly close look like a failure.
    ERR_clear_error();
    int count = BIO_read(stream.get(), buffer, size);
    if (count > 0)
        return count;
    bool closed = count == 0 && !BIO_should_retry(stream.get()); // having to try again: the time is over
    if (encrypted && closed)
        TUVO_LOG("Connection closed by peer");
    else if (encrypted)
        TUVO_LOG("Error in SSL connection, Retry later: %s", tlsError().c_str());
    return closed ? 0 : -1;
}

int Connection::receive(char *buffer, int size)
{
    if (ahead.empty())
        return receiveMore(buffer, size);
    // Gives at most what is buffered, even if more was asked for: with 10 bytes in ahead and a
    // size of 4, 4 are copied and 6 stay.
    size_t count = ahead.copy(buffer, static_cast<size_t>(size));
    ahead.erase(0, count);
    return static_cast<int>(count);
}

int Connection::receiveLine(std::string &line)
{
    size_t end;
    while ((end = ahead.find('\n')) == std::string::npos) {
        char more[4096];
        // The limit is checked before each read, so ahead can pass it by less than one piece.
        int count = ahead.size() < largestLine ? receiveMore(more, sizeof more) : -1;
        if (count <= 0)
            return count;
        ahead.append(more, static_cast<size_t>(count));
    }
    line = ahead.substr(0, end);
    ahead.erase(0, end + 1);
    if (!line.empty() && line.back() == '\r')
        line.pop_back();
    // The count includes the line end, so an empty line still gives 1 or 2 and cannot be mistaken
    // for the 0 of a closed connection. With "Hi\r\nrest" buffered, the line is "Hi", the result
    // 4, and "rest" stays in ahead.
    return static_cast<int>(end + 1);
}

bool Connection::closedWithoutNotice() const
{
    // Nothing is read behind a closing message: only without one does the socket itself come to its end.
    return encrypted && BIO_eof(BIO_next(stream.get()));
}

void Connection::finish()
{
    // Bytes still in ahead mean that the peer sent more than was used, so there is no point in
    // waiting for its close.
    if (!encrypted || !ahead.empty())
        return;
    shutdown(socket.get(), SHUT_WR); // only now: servers take that for a client that left
    // A silent peer then costs one second instead of the full timeout. The short limit stays in
    // force on this connection.
    setTimeout(1);
    char rest;
    if (BIO_read(stream.get(), &rest, 1) <= 0 && !BIO_should_retry(stream.get()))
        TUVO_LOG("Connection closed by peer");
}

// --- HTTP

static int receiveError(int count)
{
    // A positive count also lands on TUVO_HTTP_RESPONSE, which saveChunks uses for a line that
    // should have been empty.
    return count < 0 ? TUVO_WEB_SERVER_SILENT : TUVO_HTTP_RESPONSE; // 0: the answer breaks off
}

int HttpResponse::readHead()
{
    std::string line;
    size_t size = 0;
    do {
        int count = connection.receiveLine(line);
        // Only a close before the first complete line gives TUVO_FILE_READ; after that it counts
        // as an answer that breaks off.
        if (count <= 0)
            return count == 0 && head.empty() ? static_cast<int>(TUVO_FILE_READ) : receiveError(count);
        size += static_cast<size_t>(count);
        if (size > largestHead)
            return TUVO_HTTP_RESPONSE;
        head.push_back(line);
    } while (!line.empty());
    // In "HTTP/1.1 200 OK" the three characters from offset 9 are "200", hence the minimum of 12.
    // A shorter line leaves status at -1.
    if (head[0].size() >= 12)
        status = stringToInt(head[0].substr(9, 3)); // behind "HTTP/1.1 "
    return TUVO_SUCCESS;
}

// A header's value without the blanks around it; empty when there is none.
std::string HttpResponse::header(const std::string &name) const
{
    for (const std::string &line : head) {
        size_t colon = line.find(':');
        if (colon != std::string::npos && equalsIgnoreCase(line.substr(0, colon), name)) {
            std::string value = line.substr(colon + 1);
            return trim(value, " \t");
        }
    }
    return "";
}

static bool parseNumber(const std::string &text, int base, uint64_t &number)
{
    const char *end = text.data() + text.size();
    auto [stop, error] = std::from_chars(text.data(), end, number, base);
    // A number may be followed by a blank or a semicolon, as in a chunk size with an extension:
    // "1a;x" in base 16 gives 26. Empty text, other trailing characters and values beyond 64 bits
    // are refused.
    return error == std::errc() && (stop == end || *stop == ' ' || *stop == ';');
}

// Writes the next bytes of the answer; the count may be beyond its end.
int HttpResponse::save(FILE *file, uint64_t count)
{
    piece.resize(pieceSize);
    while (count > 0) {
        // The minimum is taken in 64 bits before narrowing to int, since count can be the largest
        // uint64_t.
        int got = connection.receive(piece.data(), static_cast<int>(std::min<uint64_t>(count, piece.size())));
        if (got <= 0)
            return receiveError(got);
        if (fwrite(piece.data(), 1, static_cast<size_t>(got), file) != static_cast<size_t>(got))
            return TUVO_FILE_WRITE;
        count -= static_cast<uint64_t>(got);
    }
    return TUVO_SUCCESS;
}

// Each chunk: its size in hexadecimal digits, its bytes, a line end. The last one has size 0.
int HttpResponse::saveChunks(FILE *file)
{
    while (true) {
        std::string line;
        uint64_t size;
        int count = connection.receiveLine(line);
        if (count <= 0)
            return receiveError(count);
        if (!parseNumber(line, 16, size))
            return TUVO_HTTP_RESPONSE;
        if (size == 0)
            return TUVO_SUCCESS;
        int result = save(file, size);
        if (result != TUVO_SUCCESS)
            return result;
        // The bytes of a chunk must be followed directly by a line end; text there means that the
        // size and the data disagree.
        if ((count = connection.receiveLine(line)) <= 0 || !line.empty())
            return receiveError(count);
    }
}

int HttpResponse::saveBody(FILE *file)
{
    std::string length = header("Content-Length");
    bool chunked = equalsIgnoreCase(header("Transfer-Encoding"), "chunked");
    if (!chunked && length.empty()) { // the answer ends where the connection does
        int result = save(file, std::numeric_limits<uint64_t>::max());
        // With a count that is never reached, save reports the close of the connection as
        // TUVO_HTTP_RESPONSE, which is the regular end here. Other errors, such as a timeout or a
        // full disk, are passed on.
        if (result != TUVO_HTTP_RESPONSE)
            return result;
        if (connection.closedWithoutNotice())
            TUVO_LOG("The server closed the connection without notice: the file may be cut short");
        return TUVO_SUCCESS;
    }
    uint64_t size;
    // Chunked encoding takes precedence, so a Content-Length beside it is not even parsed.
    if (!chunked && !parseNumber(length, 10, size))
        return TUVO_HTTP_RESPONSE;
    int result = chunked ? saveChunks(file) : save(file, size);
    if (result == TUVO_SUCCESS)
        connection.finish();
    return result;
}

// --- FTP

bool readFtpReply(Connection &control, std::string &reply)
{
    if (control.receiveLine(reply) <= 0)
        return false;
    if (reply.size() < 4 || reply[3] != '-')
        return true;
    // After "220-Welcome" the reply ends at the first line starting with "220 ". Lines before it,
    // including further "220-" ones, are overwritten in reply.
    std::string end = reply.substr(0, 3) + " ";
    do {
        if (control.receiveLine(reply) <= 0)
            return false;
    } while (reply.compare(0, 4, end) != 0);
    return true;
}

// A TCP connection, with or without TLS, and what web and FTP servers answer over it.
#pragma once

#include "platform/Descriptor.h"
#include "support/Address.h"

#include <cstdint>
#include <cstdio>
#include <memory>
#include <openssl/bio.h>
#include <string>
#include <vector>

// None, with a line in the log, when the host has no address.
AddressList resolveHost(const std::string &host, const std::string &port);

// Every operation ends after this many seconds without progress. Tests shorten it.
inline int connectionTimeout = 120;

class Connection {
public:
    Connection() = default;
    explicit Connection(Descriptor connected);

    // Connects to the first address. Returns 0, 33 or 61, and leaves the reason in errno.
    int open(const addrinfo *address);
    void setTimeout(int seconds); // in place of connectionTimeout

    // Connects to an HTTPS server and sends the request. Returns 0 or an error code, with a line in the log.
    int openHttps(const addrinfo *address, const std::string &host, const std::string &request);

    bool send(const std::string &text);

    // Returns the number of bytes, 0 when the peer has closed the connection, and -1 for a failure.
    int receive(char *buffer, int size);

    // Receives a line, which is given without its end. Returns as above; a line of over 64 KB is a failure.
    int receiveLine(std::string &line);

    // True when the peer has closed a TLS connection without TLS's own closing message, as some always do.
    // That looks the same as a line that was cut.
    bool closedWithoutNotice() const;

    // After the last answer over TLS: gives the peer a moment to close the connection, for the log.
    void finish();

private:
    struct Free {
        void operator()(BIO *chain) const { BIO_free_all(chain); }
    };
    int startTls(const std::string &host);
    int receiveMore(char *buffer, int size);

    Descriptor socket;
    std::unique_ptr<BIO, Free> stream;
    bool encrypted = false;
    std::string ahead; // received behind the end of a line
};

// An HTTP answer: a line with the status, the headers and, behind an empty line, the body.
//
//   HTTP/1.1 200 OK
//   Content-Length: 5
//
//   Hello
//
// All operations return 0 or an error code: 92 when the connection failed, 152 when the answer breaks off or
// makes no sense.
class HttpResponse {
public:
    explicit HttpResponse(Connection &from) : connection(from) {}

    int readHead();           // 8 when the connection ends before the first line does
    int saveBody(FILE *file); // as the head says: by length, in chunks, or up to the end of the connection

    int status = -1;               // -1 when that is no number
    std::vector<std::string> head; // the lines

private:
    std::string header(const std::string &name) const;
    int save(FILE *file, uint64_t count);
    int saveChunks(FILE *file);

    Connection &connection;
    std::vector<char> piece;
};

// Reads an FTP server's reply: one line, "220 text", or several from "220-text" to "220 text", of which the
// last one is given. False when the connection ends before that.
bool readFtpReply(Connection &control, std::string &reply);

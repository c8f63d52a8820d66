// A TCP connection, with or without TLS, and the HTTP answers that come over it.
#pragma once

#include <cstdint>
#include <cstdio>
#include <memory>
#include <netdb.h>
#include <openssl/bio.h>
#include <string>

using AddressList = std::unique_ptr<addrinfo, decltype(&freeaddrinfo)>;

// None, with a line in the log, when the host has no address.
AddressList resolveHost(const std::string &host, const std::string &port);

// Every operation ends after this many seconds without progress. Tests shorten it.
inline int connectionTimeout = 120;

class Connection {
public:
    // Connect to the first address, and start TLS on the connection. They return 0 or an error code.
    int open(const addrinfo *address);
    int startTls(const std::string &host);

    bool send(const std::string &text);
    void endSending(); // the peer sees that nothing more comes

    // Returns the number of bytes, 0 when the peer has closed the connection, and -1 for a failure.
    int receive(char *buffer, int size);

private:
    struct Free {
        void operator()(BIO *chain) const { BIO_free_all(chain); }
    };
    int socket = -1;
    std::unique_ptr<BIO, Free> stream; // owns the socket
};

// Logs the reason of OpenSSL's last failure.
void logTlsError();

// An HTTP answer. The head may come in any number of pieces.
class HttpResponse {
public:
    explicit HttpResponse(Connection &from) : connection(from) {}

    // All return 0 or an error code: 92 when the connection failed, 152 when the answer breaks off or is
    // none.
    int readHead();
    int saveBody(FILE *file); // as the head says: by length, in chunks, or up to the end of the connection

    int status = 0;

    // The status line and the headers, each line with its end.
    std::string head;

private:
    std::string header(const std::string &name) const;
    int fill();
    int readLine(std::string &line);
    int save(FILE *file, uint64_t count);
    int saveChunks(FILE *file);

    Connection &connection;
    std::string received; // what is not used up yet
};

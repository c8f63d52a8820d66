// Feeds any bytes to the readers of HTTP answers and FTP replies. With clang:
//
//   clang++ -std=c++17 -g -O1 -fsanitize=fuzzer,address,undefined -fno-sanitize-recover=all -I. \
//       tests/fuzz/answers.cpp package/Connection.cpp support/*.cpp platform/*.cpp -lssl -lcrypto -o
//       build/answers
//   build/answers -max_total_time=300
#include "package/Connection.h"

#include <cstdlib>
#include <sys/socket.h>

// A connection whose peer has sent the bytes and gone.
static Connection connectionWith(const uint8_t *data, size_t size)
{
    int ends[2];
    if (socketpair(AF_UNIX, SOCK_STREAM, 0, ends) != 0)
        abort();
    Descriptor peer(ends[1]);
    if (write(peer.get(), data, size) != static_cast<ssize_t>(size))
        abort();
    return Connection(Descriptor(ends[0]));
}

extern "C" int LLVMFuzzerTestOneInput(const uint8_t *data, size_t size)
{
    static FILE *nowhere = fopen("/dev/null", "wb");
    Connection web = connectionWith(data, size);
    HttpResponse response(web);
    if (response.readHead() == 0)
        response.saveBody(nowhere);

    Connection control = connectionWith(data, size);
    std::string reply;
    while (readFtpReply(control, reply)) {
    }
    return 0;
}

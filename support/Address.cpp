#include "support/Address.h"

#include "platform/Descriptor.h"
#include "support/ErrorTable.h"
#include "support/Text.h"
#include "support/TuvoLog.h"

#include <arpa/inet.h>
#include <cerrno>
#include <cstring>
#include <sys/socket.h>

bool isValidIpv4Address(const std::string &text)
{
    in_addr address;
    return inet_pton(AF_INET, text.c_str(), &address) == 1 && text != "0.0.0.0" && text != "127.0.0.1";
}

AddressList findAddresses(const std::string &host, const std::string &port, int &error, int family, int flags)
{
    addrinfo hints = {};
    hints.ai_family = family;
    hints.ai_socktype = SOCK_STREAM;
    hints.ai_flags = flags;
    addrinfo *found = nullptr;
    error = getaddrinfo(host.c_str(), port.c_str(), &hints, &found);
    return {error == 0 ? found : nullptr, freeaddrinfo};
}

static AddressList parseAddress(const std::string &text, int family, int port)
{
    int error;
    return findAddresses(text, intToString(port), error, family, AI_NUMERICHOST | AI_NUMERICSERV);
}

bool isValidIpv6Address(const std::string &text)
{
    return !text.empty() && parseAddress(text, AF_INET6, 0);
}

bool isValidIpAddress(const std::string &text)
{
    return isValidIpv4Address(text) || isValidIpv6Address(text);
}

int checkConnection(const std::string &address, int port)
{
    AddressList target = parseAddress(address, AF_UNSPEC, port);
    if (!isValidIpAddress(address) || !target) {
        TUVO_LOG("Invalid IP Address %s", address.c_str());
        return TUVO_FAILED;
    }
    Descriptor connection(socket(target->ai_family, target->ai_socktype | SOCK_CLOEXEC, target->ai_protocol));
    if (!connection) {
        TUVO_LOG("Failed to create socket: %s", strerror(errno));
        return TUVO_FAILED;
    }
    if (connect(connection.get(), target->ai_addr, target->ai_addrlen) != 0) {
        TUVO_LOG("Failed to connect to %s on port %d: %s", address.c_str(), port, strerror(errno));
        return TUVO_FAILED;
    }
    return TUVO_SUCCESS;
}

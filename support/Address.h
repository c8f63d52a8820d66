// The addresses under which peers are reached.
#pragma once

#include <memory>
#include <netdb.h>
#include <string>

using AddressList = std::unique_ptr<addrinfo, decltype(&freeaddrinfo)>;

// The addresses of a host for TCP connections. Without any the list is empty, and the error that of
// getaddrinfo.
AddressList findAddresses(const std::string &host, const std::string &port, int &error,
                          int family = AF_UNSPEC, int flags = 0);

// A dotted IPv4 address other than "0.0.0.0" and "127.0.0.1".
bool isValidIpv4Address(const std::string &text);

// An IPv6 address; a host name is none, whatever it resolves to.
bool isValidIpv6Address(const std::string &text);

bool isValidIpAddress(const std::string &text);

// 0 when a TCP connection to the address opens, else 1.
int checkConnection(const std::string &address, int port);

// The SOAP runtime's contexts, set up alike for both peers.
#pragma once

#include <memory>
#include <string>

struct soap;

struct SoapDeleter {
    void operator()(soap *context) const;
};
using SoapContext = std::unique_ptr<soap, SoapDeleter>;

// The seconds without progress after which connecting, sending and receiving end. Tests shorten them.
inline int soapTimeout = 120;

// An interrupt of the run ends a call to a silent peer within a second. Not so for this thread while one of
// these lives: what puts a device back in order gets the full time.
class UncutCalls {
public:
    UncutCalls() { count++; }
    ~UncutCalls() { count--; }
    UncutCalls(const UncutCalls &) = delete;
    UncutCalls &operator=(const UncutCalls &) = delete;

    static bool wanted() { return count > 0; }

private:
    static inline thread_local int count = 0;
};

// A context for calls to the peer at this address; none when TLS can't be set up.
SoapContext newSoapContext(const std::string &address);

// Gives back all that a call took of the context's memory: request header, answer and fault.
void releaseSoapMemory(soap *context);

// "https://" + the address + the path; an IPv6 address in brackets. Empty when the address is no IP address.
std::string soapEndPoint(const std::string &address, const std::string &path);

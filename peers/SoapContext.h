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

// What a call's result says of its exchange. A refusal is an answer too.
bool peerAnswered(int result);

// Whether the exchange was lost though the peer may be well: the connection broke, or the answer, or the
// server was in trouble. Then a question may be asked once more. Waiting for a silent peer does not count,
// nor does a call that an interrupt has cut short.
bool exchangeLost(const soap *context, int result);

// Gives back all that a call took of the context's memory: request header, answer and fault.
void releaseSoapMemory(soap *context);

// "https://" + the address + the path; an IPv6 address in brackets. Empty when the address is no IP address.
std::string soapEndPoint(const std::string &address, const std::string &path);

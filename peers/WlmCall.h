// The call frames of the domain manager's operations, for the source files that implement them.
#pragma once

#include "peers/SoapContext.h"
#include "peers/WlmWrap.h"

#include <functional>

namespace wlmbind {
class _tswld__showDomainOverviewResponse;
}

// Under which path the domain manager at this address answers: "/tuvo", or "/wl" on older ones. It stays the
// path under which the manager has answered until that one is not found any more.
const char *wlmPath(const std::string &address);

// The next call to the address tries the other path.
void leaveWlmPath(const std::string &address, const std::string &path);

using WlmStep = std::function<int(soap *context, const char *endPoint)>;

// One call on a context of its own, with the session's key when there is a session. On success read takes
// what it needs out of the answer and gives the operation's code; a failure becomes an error code. No
// operation changes anything, so a lost exchange is made once more. Answered tells whether the manager gave
// any answer, a refusal included.
int wlmExchange(const std::string &address, const WlmSession &session, const WlmStep &call,
                const std::function<int()> &read, bool *answered = nullptr);

// A session for one operation: log in, run it, log out.
int inWlmSession(const std::string &address, const std::string &userName, const SecureString &password,
                 const std::function<int(const WlmSession &)> &operation);

// Reads the domain's overview, which needs no login. It names newer things only to callers that name the
// firmware mode in which they know them.
int wlmOverview(const std::string &address,
                const std::function<int(const wlmbind::_tswld__showDomainOverviewResponse &)> &read,
                const char *newFwMode = "");

// 0 when the domain manager has this firmware or a later one, 28 when it is older.
int requireWlmFirmware(const std::string &address, const std::string &firstFirmware);

template <class Request, class Answer>
using WlmStub = int (*)(soap *context, const char *endPoint, const char *action, Request *, Answer *);

// An operation that needs no login.
template <class Request, class Answer, class Read>
int wlmCall(const std::string &address, WlmStub<Request, Answer> stub, Request request, Read read,
            const WlmSession &session = {}, bool *answered = nullptr)
{
    Answer answer;
    return wlmExchange(
        address, session,
        [&](soap *context, const char *endPoint) {
            return stub(context, endPoint, nullptr, &request, &answer);
        },
        [&] { return read(answer); }, answered);
}

// An operation that needs one.
template <class Request, class Answer, class Read>
int wlmSessionCall(const std::string &address, const std::string &userName, const SecureString &password,
                   WlmStub<Request, Answer> stub, const Request &request, Read read)
{
    return inWlmSession(address, userName, password, [&](const WlmSession &session) {
        return wlmCall(address, stub, request, read, session);
    });
}

#include "peers/WlmWrap.h"

#include "peers/WlmCall.h"
#include "support/Address.h"
#include "support/ErrorTable.h"
#include "support/Text.h"
#include "support/TuvoLog.h"
#include "wlmbindH.h"

#include <map>
#include <mutex>

using namespace wlmbind;

struct WlmPath {
    const char *path = "/tuvo";
    bool proven = false; // the manager has answered there
};

static std::map<std::string, WlmPath> paths; // by address
static std::mutex pathsLock;

const char *wlmPath(const std::string &address)
{
    std::lock_guard<std::mutex> guard(pathsLock);
    return paths[address].path;
}

static void keepWlmPath(const std::string &address, const std::string &path)
{
    std::lock_guard<std::mutex> guard(pathsLock);
    if (paths[address].path == path)
        paths[address].proven = true;
}

static bool isProven(const std::string &address)
{
    std::lock_guard<std::mutex> guard(pathsLock);
    return paths[address].proven;
}

void leaveWlmPath(const std::string &address, const std::string &path)
{
    std::lock_guard<std::mutex> guard(pathsLock);
    paths[address] = {path == "/tuvo" ? "/wl" : "/tuvo", false};
}

// What the domain manager's refusal means. It says so in the text of the reason.
static int faultCode(const soap *context)
{
    const SOAP_ENV__Fault *fault = context->fault;
    if (!fault || !fault->SOAP_ENV__Reason || !fault->SOAP_ENV__Reason->SOAP_ENV__Text)
        return TUVO_INVALID_PARAMETER;
    std::string reason = fault->SOAP_ENV__Reason->SOAP_ENV__Text;
    return contains(reason, "PERMISSION-DENIED") ? TUVO_NO_PRIVILEGE
           : contains(reason, "UNIMPLEMENTED")   ? TUVO_SUCCESS // older firmware: go on without the answer
           : contains(reason, "NOT-FOUND")       ? TUVO_UNSUPPORTED_MODULE
                                                 : TUVO_WLM_SOAP;
}

// What a call tells about its path.
enum class PathState {
    RIGHT,    // the manager has answered, if only to refuse
    WRONG,    // HTTP finds nothing there
    DOUBTFUL, // no proper answer came. Some older managers may not even say that they don't know the path
    UNTOLD    // the manager can't be reached, or is silent
};

// One call at this path. A lost exchange is made once more. The operation's code goes to code.
static PathState callAt(const std::string &path, const std::string &address, const std::string &sessionKey,
                        const WlmStep &call, const std::function<int()> &read, int &code)
{
    code = TUVO_WLM_SOAP;
    std::string endPoint = soapEndPoint(address, path);
    SoapContext context = newSoapContext(address);
    if (!context)
        return PathState::UNTOLD;

    _tswlm__TsWlmSessionKeyToken token;
    token.wsu__Id = nullptr;
    token.wlmSessionKey = const_cast<char *>(sessionKey.c_str());
    _wsse__Security security;
    security.tswlm__TsWlmSessionKeyToken = &token;
    SOAP_ENV__Header header;
    header.wsse__Security = &security;
    auto callOnce = [&] {
        context->header = sessionKey.empty() ? nullptr : &header; // every answer resets it
        return call(context.get(), endPoint.c_str());
    };

    int result = callOnce();
    if (exchangeLost(context.get(), result))
        result = callOnce();
    if (result == SOAP_OK)
        code = read();
    else if (soap_soap_error_check(result))
        code = faultCode(context.get());
    else if (result == 404)
        return PathState::WRONG;
    else
        return result != SOAP_TCP_ERROR && (peerAnswered(result) || exchangeLost(context.get(), result))
                   ? PathState::DOUBTFUL
                   : PathState::UNTOLD;
    return PathState::RIGHT;
}

int wlmExchange(const std::string &address, const WlmSession &session, const WlmStep &call,
                const std::function<int()> &read, bool *answered)
{
    if (!isValidIpAddress(address))
        return TUVO_INVALID_PARAMETER;
    int code;
    std::string path = session.path.empty() ? wlmPath(address) : session.path;
    PathState state = callAt(path, address, session.key, call, read, code);
    if (state == PathState::WRONG && session.path.empty()) {
        leaveWlmPath(address, path);
        path = wlmPath(address);
        state = callAt(path, address, session.key, call, read, code);
    }
    if (state == PathState::RIGHT)
        keepWlmPath(address, path);
    if (state == PathState::WRONG || (state == PathState::DOUBTFUL && !isProven(address)))
        leaveWlmPath(address, path);
    if (answered)
        *answered = state == PathState::RIGHT;
    return code;
}

static int logIn(const std::string &address, const std::string &userName, const SecureString &password,
                 WlmSession &session, const char *noKeyMessage)
{
    _tswlm__userLogIn request;
    request.username = userName;
    request.password = const_cast<char *>(password.text());
    int result =
        wlmCall(address, soap_call___tswlm__userLogIn, request, [&](const _tswlm__userLogInResponse &answer) {
            if (answer.TsWlmSessionKeyToken)
                session.key = copyString(answer.TsWlmSessionKeyToken->wlmSessionKey.c_str());
            return TUVO_SUCCESS;
        });
    session.path = wlmPath(address);
    if (result == TUVO_SUCCESS && session.key.empty()) {
        TUVO_LOG("%s", noKeyMessage);
        return TUVO_FAILED;
    }
    return result;
}

int fw_wlm_authenticate(const std::string &address, const std::string &userName, WlmSession &session,
                        const SecureString &password)
{
    if (address.empty() || userName.empty() || password.empty())
        return TUVO_INVALID_PARAMETER;
    auto tryPath = [&] {
        return logIn(address, userName, password, session,
                     "The soap call response for userLogIn has invalid SessinKeyToken");
    };
    std::string path = wlmPath(address);
    int result = tryPath();
    return result == TUVO_WLM_SOAP && path != wlmPath(address) ? tryPath() : result;
}

int fw_wlm_logout(const std::string &address, const WlmSession &session)
{
    if (address.empty() || session.key.empty())
        return TUVO_INVALID_PARAMETER;
    return wlmCall(
        address, soap_call___tswlm__userLogOut, _tswlm__userLogOut(),
        [](const _tswlm__userLogOutResponse &) { return TUVO_SUCCESS; }, session);
}

int inWlmSession(const std::string &address, const std::string &userName, const SecureString &password,
                 const std::function<int(const WlmSession &)> &operation)
{
    WlmSession session;
    int result = logIn(address, userName, password, session,
                       "The soap call response for userLogIn has invalid SessionKeyToken");
    if (result != TUVO_SUCCESS) {
        TUVO_LOG("Could not log into Weavelink Manager");
        return result;
    }
    result = operation(session);
    fw_wlm_logout(address, session);
    return result;
}

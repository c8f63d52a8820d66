#include "peers/WlmWrap.h"

#include "peers/WlmCall.h"
#include "support/ErrorTable.h"
#include "support/Text.h"
#include "support/TuvoLog.h"
#include "wlmbindH.h"

#include <mutex>
#include <set>

using namespace wlmbind;

// The addresses whose domain manager is asked under the second path.
static std::set<std::string> fw_wlm_endpoint_toggle;
static std::mutex toggleLock;

const char *wlmPath(const std::string &address)
{
    std::lock_guard<std::mutex> guard(toggleLock);
    return fw_wlm_endpoint_toggle.count(address) ? "/wl" : "/tuvo";
}

void leaveWlmPath(const std::string &address, const std::string &path)
{
    std::lock_guard<std::mutex> guard(toggleLock);
    if (path == "/tuvo")
        fw_wlm_endpoint_toggle.insert(address);
    else
        fw_wlm_endpoint_toggle.erase(address);
}

static bool isFault(int result)
{
    return result == SOAP_FAULT || result == SOAP_CLI_FAULT || result == SOAP_SVR_FAULT ||
           result == SOAP_MUSTUNDERSTAND || result == SOAP_VERSIONMISMATCH;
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

int wlmExchange(const std::string &address, const WlmSession &session,
                const std::function<int(soap *, const char *)> &call, const std::function<int()> &read)
{
    std::string path = session.path.empty() ? wlmPath(address) : session.path;
    std::string endPoint = soapEndPoint(address, path);
    if (endPoint.empty())
        return TUVO_INVALID_PARAMETER;
    SoapContext context = newSoapContext(address);
    if (!context)
        return TUVO_WLM_SOAP;

    _tswlm__TsWlmSessionKeyToken token;
    token.wsu__Id = nullptr;
    token.wlmSessionKey = const_cast<char *>(session.key.c_str());
    _wsse__Security security;
    security.tswlm__TsWlmSessionKeyToken = &token;
    SOAP_ENV__Header header;
    header.wsse__Security = &security;
    context->header = session.key.empty() ? nullptr : &header;

    int result = call(context.get(), endPoint.c_str());
    if (result == SOAP_OK)
        return read();
    if (isFault(result))
        return faultCode(context.get());
    if (result != SOAP_TCP_ERROR) // one that can't be reached tells nothing about its path
        leaveWlmPath(address, path);
    return TUVO_WLM_SOAP;
}

static int logIn(const std::string &address, const std::string &userName, const SecureString &password,
                 WlmSession &session, const char *noKeyMessage)
{
    session.path = wlmPath(address);
    _tswlm__userLogIn request;
    request.username = userName;
    request.password = const_cast<char *>(password.text());
    int result = wlmCall(
        address, soap_call___tswlm__userLogIn, request,
        [&](const _tswlm__userLogInResponse &answer) {
            if (answer.TsWlmSessionKeyToken)
                session.key = copyString(answer.TsWlmSessionKeyToken->wlmSessionKey.c_str());
            return TUVO_SUCCESS;
        },
        session);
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
    int result = tryPath();
    // The manager can be an older one, or have left a call without an answer at its true path.
    return result == TUVO_WLM_SOAP && session.path != wlmPath(address) ? tryPath() : result;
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

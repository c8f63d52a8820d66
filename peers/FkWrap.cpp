#include "peers/FkWrap.h"

#include "core/TuvoLocks.h"
#include "fkbind.h"
#include "peers/FkCall.h"
#include "support/ErrorTable.h"
#include "support/TuvoLog.h"

using namespace fkbind;

// Addresses, time-outs and TLS, at the start and whenever the connection moves to another address.
static int connectTo(fk_info_t *fk, const std::string &address)
{
    fk->Address = address;
    if (createEndPoint(fk) != TUVO_SUCCESS) {
        TUVO_LOG("createEndPoint failed");
        return TUVO_INVALID_ADDRESS;
    }
    SoapContext context = newSoapContext(address);
    if (!context)
        return TUVO_FAILED; // a connection that had a context keeps it: the clean-up still makes calls
    fk->Soap = std::move(context);
    return TUVO_SUCCESS;
}

std::shared_ptr<fk_info_t> fw_fk_init(const std::string &address, const std::string &userName,
                                      const SecureString &password)
{
    auto fk = std::make_shared<fk_info_t>();
    fk->UserName = userName;
    fk->Password = password;
    fk->LastTransportErrorCode = 0;
    fk->LastFkError = 0;
    return connectTo(fk.get(), address) == TUVO_SUCCESS ? fk : nullptr;
}

int createEndPoint(fk_info_t *fk)
{
    std::string endPoint = soapEndPoint(fk->Address, "/tsfk");
    if (endPoint.empty()) {
        TUVO_LOG("Invalid IP Address %s", fk->Address.c_str());
        return TUVO_INVALID_ADDRESS;
    }
    fk->EndPoint = endPoint;
    return TUVO_SUCCESS;
}

int fw_fk_reinit_for_bay(fk_info_t *fk, int bay, const std::string &address)
{
    tuvoAssert(fk);
    if (bay != 1 && bay != 2) {
        TUVO_LOG("Invalid FK bay number: %d", bay);
        return TUVO_INVALID_PARAMETER;
    }
    CriticalSectionGuard guard(fkSoapLock);
    fk->FkBay = bay;
    return connectTo(fk, address);
}

bool isBay(int bay)
{
    if (bay >= 1 && bay <= bayCount)
        return true;
    TUVO_LOG("Invalid bay number: %d", bay);
    return false;
}

static std::string subcodeOf(const soap *context)
{
    const SOAP_ENV__Fault *fault = context->fault;
    if (!fault || !fault->SOAP_ENV__Code || !fault->SOAP_ENV__Code->SOAP_ENV__Subcode)
        return "";
    return copyString(fault->SOAP_ENV__Code->SOAP_ENV__Subcode->SOAP_ENV__Value);
}

int fkExchange(fk_info_t *fk, const std::function<int()> &call, const std::function<void()> &read,
               std::string *faultSubcode)
{
    tuvoAssert(fk);
    CriticalSectionGuard guard(fkSoapLock);

    // The binding writes what the header points to, and every answer resets the pointer.
    _tsfk__TsFkSessionKeyToken token;
    token.wsu__Id = nullptr;
    token.fkSessionKey = fk->SessionKey.data();
    _wsse__Security security;
    security.tsfk__TsFkSessionKeyToken = &token;
    SOAP_ENV__Header header;
    header.wsse__Security = &security;
    fk->Soap->header = fk->SessionKey.empty() ? nullptr : &header;

    int result = call();
    fk->LastTransportErrorCode = result;
    if (result == SOAP_OK)
        read();
    else if (faultSubcode)
        *faultSubcode = subcodeOf(fk->Soap.get());
    releaseSoapMemory(fk->Soap.get());
    return result;
}

int fkExchangeAgain(fk_info_t *fk, const std::function<int()> &call, const std::function<void()> &read)
{
    int result = fkExchange(fk, call, read);
    return exchangeLost(fk->Soap.get(), result) ? fkExchange(fk, call, read) : result;
}

int fkCall(fk_info_t *fk, FkOperation kind, const std::function<int()> &call,
           const std::function<void()> &read)
{
    std::string subcode;
    int result = fkExchange(fk, call, read, &subcode);
    if (result == SOAP_OK)
        return TUVO_SUCCESS;
    TUVO_LOG("FK Soap Call failed with error %d", result);
    if (!subcode.empty())
        TUVO_LOG("FK Soap error value is %s", subcode.c_str());

    bool sessionExpired = subcode == "wsse:FailedAuthentication";
    if ((!sessionExpired && !exchangeLost(fk->Soap.get(), result)) || fk->SessionUserName.empty())
        return TUVO_FK_SOAP;

    // Another thread's call must not end the new session before this one has used it.
    CriticalSectionGuard guard(fkSoapLock);
    fw_fk_logout(fk);
    int login = fw_fk_login(fk, fk->SessionUserName, fk->SessionPassword);
    if (login != TUVO_SUCCESS) {
        TUVO_LOG("Could not login to FK");
        return login;
    }
    // After a lost exchange nobody knows whether the controller acted on the call.
    bool again = sessionExpired || kind == FkOperation::QUESTION;
    return again && fkExchange(fk, call, read) == SOAP_OK ? TUVO_SUCCESS : TUVO_FK_SOAP;
}

int fw_fk_login(fk_info_t *fk, const std::string &userName, const SecureString &password)
{
    _tsfk__userLogInResponse answer;
    std::string key;
    int result = fkExchangeAgain( // at worst a lost session stays until it expires
        fk,
        [&] {
            return soap_call_tsfk__userLogIn(fk->Soap.get(), fk->EndPoint.c_str(), "",
                                             const_cast<char *>(userName.c_str()),
                                             const_cast<char *>(password.text()), &answer);
        },
        [&] {
            key = copyString(answer.TsFkSessionKeyToken.fkSessionKey);
            if (key.empty())
                return;
            fk->SessionKey = key;
            fk->LoggedInUser = userName;
        });
    return result == SOAP_OK && !key.empty() ? TUVO_SUCCESS : TUVO_FK_LOGIN;
}

int fw_fk_logout(fk_info_t *fk)
{
    _tsfk__userLogOutResponse answer;
    int result = fkExchangeAgain(
        fk, [&] { return soap_call_tsfk__userLogOut(fk->Soap.get(), fk->EndPoint.c_str(), "", &answer); },
        [&] { fk->LoggedInUser.clear(); });
    return result == SOAP_OK ? TUVO_SUCCESS : TUVO_FK_LOGOUT;
}

int reloginFk(fk_info_t *fk)
{
    tuvoAssert(fk);
    // A session that can't be closed must not keep the program from cleaning up in a new one.
    if (!fk->LoggedInUser.empty() && fw_fk_logout(fk) != TUVO_SUCCESS) {
        TUVO_LOG("Could not logout of FK");
        fk->LoggedInUser.clear(); // given up: a further try would wait once more for a silent controller
    }
    int result = fw_fk_login(fk, fk->SessionUserName, fk->SessionPassword);
    if (result != TUVO_SUCCESS)
        TUVO_LOG("Could not login to FK");
    return result;
}

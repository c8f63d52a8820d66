#include "frontend/Inventory.h"
#include "frontend/TuvoInterface.h"
#include "peers/FkWrap.h"
#include "peers/WlmWrap.h"
#include "support/Address.h"
#include "support/ErrorTable.h"
#include "support/TuvoLog.h"

int TuvoInterface::AuthenticateUser(const AuthInfo &target)
{
    if (!isValidIpAddress(target.address)) {
        TUVO_LOG("Invalid IP Address %s", target.address.c_str());
        return TUVO_INVALID_ADDRESS;
    }
    if (target.userName.empty() || target.password.empty()) {
        TUVO_LOG("Invalid login credentials");
        return TUVO_INVALID_PARAMETER;
    }
    if (checkConnection(target.address, 443) != 0)
        return TUVO_CONNECT;

    int kind = TuvoContext::UNKNOWN_PRODUCT;
    std::string interfaceVersion;
    int result = fw_fk_identify(target.address, kind, interfaceVersion);
    if (result == TUVO_FK_INIT)
        return result;
    if (result == TUVO_SUCCESS && kind == TuvoContext::UNKNOWN_PRODUCT) {
        TUVO_LOG("%s is neither an enclosure controller nor a domain manager", target.address.c_str());
        return TUVO_INVALID_ADDRESS;
    }
    if (result == TUVO_SUCCESS && !context.enclosures.empty()) {
        TUVO_LOG("%s is an enclosure controller, but the run needs the domain manager now: check the address",
                 target.address.c_str());
        return TUVO_INVALID_ADDRESS;
    }
    if (result == TUVO_SUCCESS) {
        context.fkProductKind = kind;
        return authenticateToFk(target, kind);
    }
    // What doesn't identify itself is a domain manager. Some may even hang up on the question, but the
    // password of the controller is not for them.
    if (!context.enclosures.empty())
        return authenticateToWlm(target);
    if (result == TUVO_FK_SOAP) {
        TUVO_LOG(
            "The enclosure controller %s accepts connections but gives no proper answer: check that it is "
            "well, and the address",
            target.address.c_str());
        return result;
    }
    TUVO_LOG("%s is not an enclosure controller: check the address", target.address.c_str());
    return TUVO_INVALID_ADDRESS;
}

int TuvoInterface::authenticateToFk(const AuthInfo &target, int controllerKind)
{
    Enclosure &enclosure = context.enclosures.emplace_back();
    int result = enterEnclosure(enclosure, target, controllerKind);
    return result == TUVO_SUCCESS ? readEnclosure(enclosure) : result;
}

int TuvoInterface::authenticateToWlm(const AuthInfo &target)
{
    WlmSession session;
    int result = fw_wlm_authenticate(target.address, target.userName, session, target.password);
    if (result != TUVO_SUCCESS) {
        TUVO_LOG("Could not log into Weavelink Manager %s as %s: %s", target.address.c_str(),
                 target.userName.c_str(), GetErrorString(result));
        return result;
    }
    fw_wlm_logout(target.address, session);

    // That the manager is the primary itself, or the domain a large one, is no reason to stop.
    result = fw_wlm_get_DomainSummary(target.address, target.userName, target.password);
    if (result != TUVO_SUCCESS && result != TUVO_FAILED && result != TUVO_MULTI_ENCLOSURE_DOMAIN)
        return result;
    context.wlm = target;
    return findAnsweringManager();
}

// A manager that stands by, as the old primary does after a failover, doesn't know the domain's state.
int TuvoInterface::findAnsweringManager()
{
    AuthInfo &wlm = context.wlm;
    int mode = MODE_UNKNOWN;
    bool answered = false;
    int result = fw_wlm_get_DomainMode(wlm.address, mode, &answered);
    if (!answered)
        return result;
    if (mode != MODE_STANDBY && mode != MODE_SLAVE)
        return TUVO_SUCCESS;
    std::string primary;
    result = fw_wlm_probe_primary(wlm.address, primary);
    if (result != TUVO_SUCCESS)
        return result;
    TUVO_LOG("%s is not the domain's primary manager: %s answers for the domain", wlm.address.c_str(),
             primary.c_str());
    wlm.address = primary;
    return TUVO_SUCCESS;
}

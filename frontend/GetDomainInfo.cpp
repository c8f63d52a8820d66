#include "frontend/GetDomainInfo.h"

#include "frontend/TuvoInterface.h"
#include "peers/FkWrap.h"
#include "peers/WlmWrap.h"
#include "support/ErrorTable.h"
#include "support/TuvoLog.h"

#include <algorithm>

int getDomainModeState(const Enclosure &enclosure, bool &domainPresent)
{
    domainPresent = enclosure.hasDomain;
    if (!domainPresent)
        return TUVO_SUCCESS;
    auto manager = std::find_if(enclosure.bays.begin(), enclosure.bays.end(), [](const BayInfo_t &bay) {
        return runsDomainManager(bay.moduleType) && !bay.silent && bay.status.presence == BAY_PRESENT &&
               bay.status.powerState == POWERED_ON;
    });
    int mode = MODE_UNKNOWN;
    if (manager != enclosure.bays.end() &&
        fw_wlm_get_DomainMode(manager->managementAddress, mode) == TUVO_SUCCESS &&
        mode == MODE_POTENTIAL_LOCAL)
        domainPresent = false;
    return TUVO_SUCCESS;
}

int TuvoInterface::GetDomainInfo(DomainInfo &domain)
{
    domain = {};
    for (const Enclosure &enclosure : context.enclosures) {
        bool present = false;
        getDomainModeState(enclosure, present);
        if (!present)
            continue;
        domain.present = true;
        int result = fw_fk_get_WlmDomainName(enclosure.fk.get(), domain.name);
        if (result != TUVO_SUCCESS)
            return result;
    }
    if (!domain.present)
        TUVO_LOG("Domain is not present");

    const AuthInfo &wlm = context.wlm;
    if (!domain.present || wlm.address.empty())
        return TUVO_SUCCESS;
    int result;
    if ((result = fw_wlm_get_FirmwareVersion(wlm.address, domain.installedVersion)) != TUVO_SUCCESS ||
        (result = fw_wlm_get_EnclosureCount(wlm.address, domain.multiEnclosure)) != TUVO_SUCCESS)
        return result;

    result = fw_wlm_get_DomainLockState(wlm.address, wlm.userName, wlm.password);
    domain.locked = result == TUVO_WLM_LOCKED || result == TUVO_WLM_LOCKED_FOR_FIRMWARE;
    if (!domain.locked && result != TUVO_WLM_NOT_LOCKED)
        return result;
    WlemInfo manager;
    GetWlemInfo(manager); // a report can do without
    domain.externalManagerAddress = manager.address;
    return TUVO_SUCCESS;
}

int TuvoInterface::GetWlemInfo(WlemInfo &manager)
{
    const AuthInfo &wlm = context.wlm;
    if (wlm.address.empty()) // no domain
        return TUVO_SUCCESS;
    int result = fw_wlm_get_ExternalManager(manager.address, wlm.address, wlm.userName, manager.holdsDomain,
                                            wlm.password);
    if (result == TUVO_SUCCESS || result == TUVO_INVALID_ADDRESS) // a manager may go by another name
        return TUVO_SUCCESS;
    if (result == TUVO_UNSUPPORTED_MODULE) { // how the domain manager's "NOT-FOUND" reads
        TUVO_LOG("The domain manager %s finds no external manager", wlm.address.c_str());
        return TUVO_SUCCESS;
    }
    TUVO_LOG("The domain manager %s did not tell the external manager: %s", wlm.address.c_str(),
             GetErrorString(result));
    return result;
}

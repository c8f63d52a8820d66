// The domain manager's operations for the domain as a whole.
#include "peers/WlmCall.h"
#include "support/Address.h"
#include "support/ErrorTable.h"
#include "support/Text.h"
#include "support/TokenList.h"
#include "support/TuvoLog.h"
#include "wlmbindH.h"

using namespace wlmbind;

using Overview = _tswld__showDomainOverviewResponse;

static constexpr int httpsPort = 443;

int wlmOverview(const std::string &address, const std::function<int(const Overview &)> &read,
                const char *newFwMode)
{
    _tswld__showDomainOverview request;
    request.getDetailedInfo = false;
    request.newFwMode = newFwMode;
    return wlmCall(address, soap_call___tswlm__showDomainOverview, request, read);
}

int fw_wlm_get_DomainMode(const std::string &address, int &mode, bool *answered)
{
    auto read = [&](const _tswlm__getDomainModeResponse &answer) {
        mode = answer.controlMode;
        return TUVO_SUCCESS;
    };
    return wlmCall(address, soap_call___tswlm__getDomainMode, _tswlm__getDomainMode(), read, {}, answered);
}

int fw_wlm_get_FirmwareVersion(const std::string &address, std::string &version)
{
    auto read = [&](const Overview &answer) {
        version = answer.currentFwVersion;
        TUVO_LOG("WLM Firmware Version: %s", version.c_str());
        return TUVO_SUCCESS;
    };
    return wlmOverview(address, read);
}

int requireWlmFirmware(const std::string &address, const std::string &firstFirmware)
{
    std::string version;
    int result = fw_wlm_get_FirmwareVersion(address, version);
    if (result != TUVO_SUCCESS) {
        TUVO_LOG("Error in getting WLM version");
        return result;
    }
    if (stringToDouble(version) < stringToDouble(firstFirmware))
        return TUVO_NOT_IMPLEMENTED;
    return TUVO_SUCCESS;
}

// FIPS and CNSA mode: both came with a firmware version, which is also the mode to ask in.
static int securityMode(const std::string &address, const char *name, const char *firstFirmware,
                        bool *Overview::*member, bool &enabled)
{
    if (address.empty())
        return TUVO_INVALID_PARAMETER;
    int result = requireWlmFirmware(address, firstFirmware);
    if (result != TUVO_SUCCESS)
        return result;
    auto read = [&](const Overview &answer) {
        if (!(answer.*member)) {
            TUVO_LOG("The soap call response for domainOverview has invalid Pointer");
            return TUVO_FAILED;
        }
        enabled = *(answer.*member);
        TUVO_LOG("WLM %s Mode is %s", name, enabled ? "enabled" : "disabled");
        return TUVO_SUCCESS;
    };
    return wlmOverview(address, read, firstFirmware);
}

int fw_wlm_get_FipsMode(const std::string &address, bool &enabled)
{
    return securityMode(address, "FIPS", "4.30", &Overview::isFipsMode, enabled);
}

int fw_wlm_get_CnsaMode(const std::string &address, bool &enabled)
{
    return securityMode(address, "CNSA", "4.75", &Overview::isCnsaMode, enabled);
}

int fw_wlm_get_EnclosureCount(const std::string &address, bool &multiEnclosure)
{
    auto read = [&](const Overview &answer) {
        multiEnclosure = false;
        if (stringToDouble(answer.currentFwVersion) < 1.3) // knows no domains of several enclosures
            return TUVO_SUCCESS;
        TUVO_LOG("Number of enclosures in the domain: %d", answer.numberOfEnclosures);
        multiEnclosure = answer.numberOfEnclosures > 1;
        return TUVO_SUCCESS;
    };
    return wlmOverview(address, read);
}

static bool answers(const std::string &address)
{
    return !address.empty() && checkConnection(address, httpsPort) == 0;
}

int fw_wlm_probe_primary(const std::string &address, std::string &primary)
{
    int mode = MODE_UNKNOWN;
    std::string link;
    int result = wlmCall(address, soap_call___tswlm__getDomainMode, _tswlm__getDomainMode(),
                         [&](const _tswlm__getDomainModeResponse &answer) {
                             mode = answer.controlMode;
                             link = answer.masterHTTPLink;
                             return TUVO_SUCCESS;
                         });
    if (result != TUVO_SUCCESS)
        return result;
    if (mode == MODE_MASTER_LOCAL) {
        primary = address;
        return TUVO_SUCCESS;
    }
    if (answers(link)) {
        primary = link;
        return TUVO_SUCCESS;
    }

    std::string ipv4, ipv6;
    auto read = [&](const Overview &answer) {
        ipv4 = answer.primaryWlmIp;
        if (answer.primaryWlmIpv6)
            ipv6 = *answer.primaryWlmIpv6;
        return TUVO_SUCCESS;
    };
    result = wlmOverview(address, read, isValidIpv6Address(address) ? "4.10" : "");
    if (result != TUVO_SUCCESS)
        return result;
    for (const std::string &candidate : {ipv4, ipv6}) {
        if (answers(candidate)) {
            primary = candidate;
            return TUVO_SUCCESS;
        }
    }
    return TUVO_NO_PRIMARY_WLM;
}

static const tswld__CommonUniqueConfig *uniqueConfig(const _tswld__getWlUniqueConfigurationResponse &answer)
{
    return answer.configuration ? answer.configuration->commonUniqueConfig : nullptr;
}

static _tswld__getWlUniqueConfiguration uniqueConfigRequest(const char *fwMode)
{
    _tswld__getWlUniqueConfiguration request;
    request.objectType = "";
    request.fwMode = fwMode;
    return request;
}

int fw_wlm_get_WlemFirmwareUpdateMode(bool &firmwareUpdate, const std::string &address,
                                      const std::string &userName, const SecureString &password)
{
    firmwareUpdate = false;
    auto read = [&](const _tswld__getWlUniqueConfigurationResponse &answer) {
        auto config = uniqueConfig(answer);
        if (!config || !config->wlemOffline) {
            TUVO_LOG("Failed to get WLEM Firmware Update Mode Status");
            return TUVO_FAILED;
        }
        firmwareUpdate = *config->wlemOffline;
        return TUVO_SUCCESS;
    };
    return wlmSessionCall(address, userName, password, soap_call___tswlm__getWlUniqueConfiguration,
                          uniqueConfigRequest("3.50"), read);
}

int fw_wlm_get_DomainGroupFirmwareMode(const std::string &address, const std::string &userName,
                                       VersionNumber &mode, const SecureString &password)
{
    if (address.empty())
        return TUVO_INVALID_PARAMETER;
    auto read = [&](const _tswld__getWlUniqueConfigurationResponse &answer) {
        auto config = uniqueConfig(answer);
        if (!config || !config->ulmData) {
            TUVO_LOG("Failed to get the firmware mode of the domain group");
            return TUVO_FAILED;
        }
        // name=version, then more that is separated by commas
        TokenList first(TokenList(*config->ulmData, ",").next(), "=");
        if (first.count() == 2)
            mode = VersionNumber(first.tokenAt(1));
        return TUVO_SUCCESS;
    };
    return wlmSessionCall(address, userName, password, soap_call___tswlm__getWlUniqueConfiguration,
                          uniqueConfigRequest(""), read);
}

int fw_wlm_get_ExternalManager(std::string &managerAddress, const std::string &address,
                               const std::string &userName, bool &managed, const SecureString &password)
{
    if (address.empty())
        return TUVO_INVALID_PARAMETER;
    auto read = [&](const _tswld__showExternalManagerResponse &answer) {
        if (!answer.userInfo) {
            TUVO_LOG("The soap call response for showExternalManager has invalid userInfo");
            return TUVO_FAILED;
        }
        managed = !answer.userInfo->username.empty();
        std::string contact = answer.userInfo->contactInfo;
        if (contact.empty())
            return TUVO_SUCCESS;
        // The address stands in brackets behind a description.
        contact.erase(0, contact.find('[') + 1);
        managerAddress = contact.substr(0, contact.find(']'));
        return isValidIpAddress(managerAddress) ? TUVO_SUCCESS : TUVO_INVALID_ADDRESS;
    };
    return wlmSessionCall(address, userName, password, soap_call___tswlm__showExternalManager,
                          _tswld__showExternalManager(), read);
}

static _tswlm__showWlDomain domainStatusRequest(int depth)
{
    _tswlm__showWlDomain request;
    request.toDepth = depth;
    request.showStatus = true;
    request.filterBays = false;
    return request;
}

int fw_wlm_get_CheckpointStatus(const std::string &address, const std::string &userName,
                                const SecureString &password)
{
    auto read = [](const _tswlm__showWlDomainResponse &answer) {
        if (!answer.wlDomain || !answer.wlDomain->status) {
            TUVO_LOG("The soap call response for showWlDomain has invalid pointer");
            return TUVO_FAILED;
        }
        switch (answer.wlDomain->status->configurationCheckpointState) {
        case tswlm__CheckpointRedundancyState__REDUNDANT:
            return TUVO_SUCCESS;
        case tswlm__CheckpointRedundancyState__REDUNDANCY_PENDING:
            return TUVO_CHECKPOINT_PENDING;
        default:
            return TUVO_CHECKPOINT_NOT_REDUNDANT;
        }
    };
    return wlmSessionCall(address, userName, password, soap_call___tswlm__showWlDomain,
                          domainStatusRequest(1), read);
}

int fw_wlm_get_EnclosureImportStatus(const std::string &address, const std::string &userName,
                                     const SecureString &password)
{
    auto read = [](const _tswlm__showWlDomainResponse &answer) {
        auto resources = answer.wlDomain ? answer.wlDomain->physcialResourceCollection : nullptr;
        if (!resources || !resources->enclosures) {
            TUVO_LOG("The soap call response for showWlDomain has invalid pointer");
            return TUVO_FAILED;
        }
        for (const tswlm__Enclosure *enclosure : resources->enclosures->item) {
            if (!enclosure || !enclosure->status) {
                TUVO_LOG("The soap call response for showWlDomain has invalid status pointer");
                return TUVO_FAILED;
            }
            if (enclosure->status->importStatus != tswlm__ImportStatus__IMPORTED)
                return TUVO_FAILED;
        }
        return TUVO_SUCCESS;
    };
    return wlmSessionCall(address, userName, password, soap_call___tswlm__showWlDomain,
                          domainStatusRequest(4), read);
}

int fw_wlm_get_StackingLinks(bool &redundancyOk, const std::string &address, const std::string &userName,
                             bool &connectionOk, const SecureString &password)
{
    auto read = [&](const _tswlm__showEnetInterConnectLinksResponse &answer) {
        if (!answer.interconnects) {
            TUVO_LOG("Failed to get the Stacking Links");
            return TUVO_FAILED;
        }
        connectionOk = answer.connectionStatusOk;
        TUVO_LOG("Domain has %s Stacking Connection", connectionOk ? "Proper" : "Failed");
        redundancyOk = answer.redundancyStatusOk;
        TUVO_LOG("Domain has %s Stacking Redundancy", redundancyOk ? "Proper" : "Failed");
        return TUVO_SUCCESS;
    };
    return wlmSessionCall(address, userName, password, soap_call___tswlm__showEnetInterConnectLinks,
                          _tswlm__showEnetInterConnectLinks(), read);
}

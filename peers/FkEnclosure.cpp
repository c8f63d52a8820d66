// The enclosure controller's operations for the enclosure and its controllers.
#include "fkbind.h"
#include "peers/FkCall.h"
#include "support/Address.h"
#include "support/ErrorTable.h"
#include "support/TuvoLog.h"

using namespace fkbind;

static constexpr double firstVlanFirmware = 3.0;

int fw_fk_get_EnclosureName(fk_info_t *fk, std::string &model, std::string &serialNumber,
                            std::string &enclosureName)
{
    return fkAsk<_tsfk__getEnclosureInfoResponse>(
        fk, soap_call_tsfk__getEnclosureInfo, [&](const auto &answer) {
            model = copyString(answer.enclosureInfo.name);
            serialNumber = copyString(answer.enclosureInfo.serialNumber);
            enclosureName = copyString(answer.enclosureInfo.enclosureName);
        });
}

int fw_fk_get_InterconnectTrayBays(fk_info_t *fk, int &bays)
{
    return fkAsk<_tsfk__getEnclosureInfoResponse>(
        fk, soap_call_tsfk__getEnclosureInfo, [&](const auto &answer) {
            bays = answer.enclosureInfo.interconnectTrayBays;
            TUVO_LOG("fw_fk_get_InterconnectTrayBays: number of bays = %d", bays);
        });
}

template <class Read>
static int askWlmMode(fk_info_t *fk, Read read)
{
    int result = fkAsk<_tsfk__getFkWlmModeResponse>(fk, soap_call_tsfk__getFkWlmMode,
                                                    [&](const auto &answer) { read(answer.wlmMode); });
    return result == TUVO_FK_SOAP ? TUVO_FK_WLM_MODE : result;
}

int fw_fk_get_WlmMode(fk_info_t *fk, int &wlmMode)
{
    return askWlmMode(fk, [&](const auto &mode) { wlmMode = mode.isWlmMode; });
}

int fw_fk_get_WlmDomainName(fk_info_t *fk, std::string &domainName)
{
    return askWlmMode(fk, [&](const auto &mode) { domainName = copyString(mode.wlmDomainName); });
}

int fw_fk_get_FkRole(fk_info_t *fk, int &role)
{
    return fkAsk<_tsfk__getFkStatusResponse>(
        fk, soap_call_tsfk__getFkStatus,
        [&](const auto &answer) {
            role = answer.fkStatus.fkRole;
            TUVO_LOG("Framekeeper Role: %s", fw_fk_role_to_string(role));
        },
        fk->FkBay);
}

const char *fw_fk_role_to_string(int role)
{
    static constexpr const char *names[] = {"Absent", "Standby", "Transition", "Unknown", "Active"};
    return role >= 0 && role <= 4 ? names[role] : "Unknown";
}

// Whether the text is this address, with or without a prefix length behind it.
static bool isAddress(const std::string &text, const std::string &address)
{
    return equalsIgnoreCase(text.substr(0, text.find('/')), address);
}

int fw_fk_get_FkIpAddress(fk_info_t *fk, int bay, int &matchedBay)
{
    if (bay != 1 && bay != 2) {
        TUVO_LOG("Invalid FK bay number: %d", bay);
        return TUVO_INVALID_PARAMETER;
    }
    TUVO_LOG("FK IP Address: %s", fk->Address.c_str());
    bool matched = false;
    int result = fkAsk<_tsfk__getFkNetworkInfoResponse>(
        fk, soap_call_tsfk__getFkNetworkInfo,
        [&](const auto &answer) {
            const auto &network = answer.fkNetworkInfo;
            if (network.ipAddress) {
                TUVO_LOG("FK1 IP Address: %s", network.ipAddress);
                matched = network.ipAddress == fk->Address;
            }
            // IPv6 addresses stand among the named values, under several names.
            for (int i = 0; !matched && isValidIpv6Address(fk->Address) && i < network.__sizeextraData; i++)
                matched = isAddress(copyString(network.extraData[i].__item), fk->Address);
        },
        bay);
    if (result != TUVO_SUCCESS)
        return result;
    if (!matched)
        return TUVO_FK_SOAP;
    matchedBay = bay;
    return TUVO_SUCCESS;
}

int fw_fk_get_FkVersion(fk_info_t *fk, std::string &version)
{
    if (fk->FkBay == 0 && fw_fk_get_FkIpAddress(fk, 1, fk->FkBay) != TUVO_SUCCESS &&
        fw_fk_get_FkIpAddress(fk, 2, fk->FkBay) != TUVO_SUCCESS) {
        TUVO_LOG("Could not get network information from either Framekeeper.");
        TUVO_LOG("bay == %d", fk->FkBay);
        TUVO_LOG("something went wrong, this should never happen");
        return TUVO_FK_NETWORK_INFO;
    }
    return fkAsk<_tsfk__getFkInfoResponse>(
        fk, soap_call_tsfk__getFkInfo,
        [&](const auto &answer) { version = copyString(answer.fkInfo.fwVersion); }, fk->FkBay);
}

static bool supportsVlan(const fk_info_t *fk)
{
    if (stringToDouble(fk->FkFirmwareVersion) >= firstVlanFirmware)
        return true;
    TUVO_LOG("Vlan is not supported by this version of the Framekeeper firmware");
    return false;
}

// The controller lists its ports by place: server bays 1 to 16 from 0 on, interconnect bays 1 to 8 from 16
// on, then its own. A port that the list lacks has no VLAN id.
static int portVlanId(const _tsfk__vlanInfo &info, int place)
{
    return place < info.portArray.__sizeport ? info.portArray.port[place].portVlanId : 0;
}

int fw_fk_get_VlanInfo(fk_info_t *fk)
{
    if (!supportsVlan(fk))
        return TUVO_SUCCESS;
    return fkAsk<_tsfk__getVlanInfoResponse>(fk, soap_call_tsfk__getVlanInfo, [&](const auto &answer) {
        fk->VlanEnabled = answer.vlanInfo.vlanEnable;
        if (fk->VlanEnabled == 1) {
            int first = portVlanId(answer.vlanInfo, 24);
            fk->DefaultVlanId = first > 0 ? first : portVlanId(answer.vlanInfo, 26);
        }
    });
}

int fw_fk_get_BayVlanId(fk_info_t *fk, int bay, bool &tagged, int &vlanId)
{
    if (!isBay(bay))
        return TUVO_INVALID_PARAMETER;
    if (!supportsVlan(fk)) {
        tagged = false;
        vlanId = 0;
        return TUVO_SUCCESS;
    }
    return fkAsk<_tsfk__getVlanInfoResponse>(fk, soap_call_tsfk__getVlanInfo, [&](const auto &answer) {
        vlanId = portVlanId(answer.vlanInfo, bay + 15);
        tagged = vlanId > 0 && fk->VlanEnabled == 1;
    });
}

int fw_fk_get_SoapInterfaceInfo(fk_info_t *fk, std::string &version, std::string &productName)
{
    _tsfk__getSoapInterfaceInfoResponse answer;
    int result = fkExchangeAgain(
        fk,
        [&] {
            return soap_call_tsfk__getSoapInterfaceInfo(fk->Soap.get(), fk->EndPoint.c_str(), "", &answer);
        },
        [&] {
            version = copyString(answer.soapInterfaceInfo.version);
            productName = copyString(answer.soapInterfaceInfo.name);
        });
    return result == SOAP_OK ? TUVO_SUCCESS : TUVO_FK_SOAP;
}

int fw_fk_identify(const std::string &address, int &kind, std::string &interfaceVersion)
{
    // The question needs no login, so the connection never uses its credentials.
    auto fk = fw_fk_init(address, "", SecureString());
    if (!fk) {
        TUVO_LOG("Unable to initialize Framekeeper interface");
        return TUVO_FK_INIT;
    }
    std::string productName;
    fw_fk_get_SoapInterfaceInfo(fk.get(), interfaceVersion, productName);
    if (!peerAnswered(fk->LastTransportErrorCode))
        return TUVO_FK_SOAP;
    if (productName.empty())
        return TUVO_FAILED;
    kind = contains(productName, "Framekeeper") ? TuvoContext::FRAMEKEEPER
           : contains(productName, "Steward")   ? TuvoContext::STEWARD
                                                : TuvoContext::UNKNOWN_PRODUCT;
    return TUVO_SUCCESS;
}

// The enclosure controller's operations for the interconnect bays: state, identity, addresses and power.
#include "fkbind.h"
#include "peers/FkCall.h"
#include "platform/System.h"
#include "support/Address.h"
#include "support/ErrorTable.h"
#include "support/TuvoLog.h"

#include <algorithm>
#include <iterator>
#include <vector>

using namespace fkbind;

static constexpr double firstIpv6Firmware = 4.0;

// The controller's names of a bay's IPv6 addresses, the best first. A kind is the name's place, from 1 on.
static constexpr const char *ipv6Names[] = {
    "swmIPv6ZORVATAddress", "swmIPv6DHCPAddress",   "swmIPv6SLAACAddress1",
    "swmIPv6SLAACAddress2", "swmIPv6SLAACAddress3", "swmIPv6SLAACAddress4",
    "swmIPv6SLAACAddress5", "swmIPv6SLAACAddress6", "swmIPv6LLAddress"};

// How long a bay may take to change its power state.
static constexpr int powerPolls = 150;
static constexpr unsigned powerPollInterval = 2000;

int fw_fk_get_interconnectTrayStatus(fk_info_t *fk, int bay, TrayStatus *status)
{
    if (!isBay(bay))
        return TUVO_INVALID_PARAMETER;
    TrayStatus received;
    int result = fkAsk<_tsfk__getInterconnectTrayStatusResponse>(
        fk, soap_call_tsfk__getInterconnectTrayStatus,
        [&](const auto &answer) {
            const auto &tray = answer.interconnectTrayStatus;
            received = {tray.presence, tray.operationalStatus, tray.powered};
        },
        bay);
    if (result != TUVO_SUCCESS)
        return result;
    if (!status) {
        TUVO_LOG("%s is null!!\n", "status");
        return TUVO_FAILED;
    }
    *status = received;
    return TUVO_SUCCESS;
}

int fw_fk_get_InterconnectTrayInfo(fk_info_t *fk, int bay, int &trayType, std::string &name,
                                   std::string &partNumber, std::string &sparePartNumber,
                                   std::string *address)
{
    if (!isBay(bay))
        return TUVO_INVALID_PARAMETER;
    return fkAsk<_tsfk__getInterconnectTrayInfoResponse>(
        fk, soap_call_tsfk__getInterconnectTrayInfo,
        [&](const auto &answer) {
            const auto &tray = answer.interconnectTrayInfo;
            trayType = tray.interconnectTrayType;
            name = copyString(tray.name);
            partNumber = copyString(tray.partNumber);
            sparePartNumber = copyString(tray.sparePartNumber);
            if (address)
                *address = copyString(tray.inBandIpAddress);
        },
        bay);
}

int fw_fk_get_BayIpAddress(fk_info_t *fk, int bay, std::string &address)
{
    if (!isBay(bay))
        return TUVO_INVALID_PARAMETER;
    return fkAsk<_tsfk__getInterconnectTrayInfoResponse>(
        fk, soap_call_tsfk__getInterconnectTrayInfo,
        [&](const auto &answer) { address = copyString(answer.interconnectTrayInfo.inBandIpAddress); }, bay);
}

struct Ipv6Candidate {
    int kind; // 0 for an address under another name
    std::string address;
};

static std::vector<Ipv6Candidate> ipv6Candidates(const _tsfk__interconnectTrayInfo &tray)
{
    std::vector<Ipv6Candidate> candidates;
    for (int i = 0; i < tray.__sizeextraData; i++) {
        std::string value = copyString(tray.extraData[i].__item);
        std::string address = value.substr(0, value.find('/')); // without the prefix length
        if (!contains(value, ":") || !isValidIpv6Address(address))
            continue;
        auto name = std::find(std::begin(ipv6Names), std::end(ipv6Names), copyString(tray.extraData[i].name));
        if (name != std::end(ipv6Names))
            candidates.push_back({static_cast<int>(name - std::begin(ipv6Names)) + 1, address});
    }
    return candidates;
}

int fw_fk_get_BayIpv6Address(fk_info_t *fk, int bay, int port, std::string &address, int &kind)
{
    if (!isBay(bay))
        return TUVO_INVALID_PARAMETER;
    if (port < 1 || port > 65534) {
        TUVO_LOG("Invalid port number: %d", port);
        return TUVO_INVALID_PARAMETER;
    }
    if (stringToDouble(fk->FkFirmwareVersion) < firstIpv6Firmware) {
        TUVO_LOG("This version of FK does not support IPv6 Address");
        return TUVO_FAILED;
    }

    std::vector<Ipv6Candidate> candidates;
    int result = fkAsk<_tsfk__getInterconnectTrayInfoResponse>(
        fk, soap_call_tsfk__getInterconnectTrayInfo,
        [&](const auto &answer) { candidates = ipv6Candidates(answer.interconnectTrayInfo); }, bay);
    if (result != TUVO_SUCCESS)
        return result;

    // The best kind first; each kind in the order of the answer.
    std::stable_sort(candidates.begin(), candidates.end(),
                     [](const auto &left, const auto &right) { return left.kind < right.kind; });
    bool automatic = kind == IPV6_AUTOMATIC;
    for (const Ipv6Candidate &candidate : candidates) {
        if (automatic ? checkConnection(candidate.address, port) == 0 : candidate.kind == kind) {
            address = candidate.address;
            kind = candidate.kind;
            return TUVO_SUCCESS;
        }
    }
    if (automatic)
        kind = IPV6_NONE;
    return TUVO_FAILED;
}

static int switchPower(fk_info_t *fk, int bay, bool on)
{
    TUVO_LOG(on ? "Powering on interconnect bay %d" : "Powering off interconnect bay %d", bay);
    int result = fkChange<_tsfk__setInterconnectTrayPowerResponse>(
        fk, soap_call_tsfk__setInterconnectTrayPower, bay, on ? xsd__boolean__true : xsd__boolean__false);
    if (result != TUVO_SUCCESS)
        return result;

    int wanted = on ? tsfk__power__POWER_USCOREON : tsfk__power__POWER_USCOREOFF;
    for (int poll = 0; poll < powerPolls; poll++) {
        TrayStatus status;
        result = fw_fk_get_interconnectTrayStatus(fk, bay, &status);
        if (result != TUVO_SUCCESS || status.powerState == wanted)
            return result;
        sleepMs(powerPollInterval);
    }
    TUVO_LOG("Interconnect bay %d did not change its power state", bay);
    return TUVO_FAILED;
}

int fw_fk_set_InterconnectTrayPower(fk_info_t *fk, int bay, int command)
{
    if (!isBay(bay))
        return TUVO_INVALID_PARAMETER;
    TUVO_LOG("FK IP Address: %s", fk->Address.c_str());
    UncutCalls uncut; // a bay that is switched off for a moment must come back
    int result = TUVO_SUCCESS;
    if (command == POWER_BAY_OFF || command == POWER_BAY_CYCLE)
        result = switchPower(fk, bay, false);
    if (result == TUVO_SUCCESS && (command == POWER_BAY_ON || command == POWER_BAY_CYCLE))
        result = switchPower(fk, bay, true);
    return result;
}

#include "frontend/Inventory.h"

#include "peers/FkWrap.h"
#include "platform/System.h"
#include "support/Address.h"
#include "support/ErrorTable.h"
#include "support/TuvoLog.h"
#include "transport/CliCommands.h"
#include "transport/FcUpdate.h"
#include "transport/TuvoSsh.h"

#include <algorithm>
#include <cstring>

// --- The stay

static int readController(Enclosure &enclosure)
{
    fk_info_t *fk = enclosure.fk.get();
    int result = fw_fk_get_EnclosureName(fk, enclosure.model, enclosure.serialNumber, enclosure.name);
    if (result != TUVO_SUCCESS)
        return result;
    if (contains(enclosure.model, "Steward"))
        fk->ControllerKind = TuvoContext::STEWARD;
    if ((result = fw_fk_get_FkVersion(fk, fk->FkFirmwareVersion)) != TUVO_SUCCESS)
        return result;
    TUVO_LOG("Framekeeper firmware version: %s", fk->FkFirmwareVersion.c_str());
    int role;
    return fw_fk_get_FkRole(fk, role);
}

int enterEnclosure(Enclosure &enclosure, const AuthInfo &administrator, int controllerKind)
{
    enclosure.fk = fw_fk_init(administrator.address, administrator.userName, administrator.password);
    if (!enclosure.fk)
        return TUVO_FK_INIT;
    fk_info_t *fk = enclosure.fk.get();
    fk->ControllerKind = controllerKind;
    fk->SessionUserName = fk->UserName;
    fk->SessionPassword = fk->Password;
    int result = reloginFk(fk);
    if (result != TUVO_SUCCESS) {
        TUVO_LOG("Could not log in to the enclosure controller %s as %s: %s", fk->Address.c_str(),
                 fk->UserName.c_str(),
                 peerAnswered(fk->LastTransportErrorCode) && fk->LastTransportErrorCode != 404
                     ? "check the user name and the password"
                     : "it gave no proper answer");
        return result;
    }
    if ((result = readController(enclosure)) != TUVO_SUCCESS)
        return result;

    // Older firmware takes shorter names and passwords.
    double firmware = stringToDouble(fk->FkFirmwareVersion);
    std::string temporaryUser = firmware < 2.2 ? "wlmuser" : "wlmuser-tuvo";
    SecureString password = generatePassword(firmware < 2.0 ? 8 : 40);
    if ((result = fw_fk_create_user(fk, temporaryUser, password)) != TUVO_SUCCESS ||
        (result = fw_fk_set_UserBayAcl(fk, temporaryUser, FK_ADMINISTRATOR)) != TUVO_SUCCESS ||
        (result = fw_fk_add_UserBayAccess(fk, temporaryUser)) != TUVO_SUCCESS)
        return result;

    // Up to here a session that had to be renewed was the administrator's.
    fk->SessionUserName = temporaryUser;
    fk->SessionPassword = password;
    return reloginFk(fk);
}

void leaveEnclosure(Enclosure &enclosure)
{
    fk_info_t *fk = enclosure.fk.get();
    if (!fk)
        return;
    UncutCalls uncut;
    fw_fk_cleanup_temp_user(fk);
    if (!fk->LoggedInUser.empty() && fw_fk_logout(fk) != TUVO_SUCCESS)
        TUVO_LOG("Could not logout of FK");
    enclosure.fk = nullptr;
}

// --- The bays

// The seconds after which a silent module is given up. An update waits longer, since modules restart in it.
static constexpr int patience = 60;

// A product name tells the module's type: the longest type name in it, since some contain others.
static int moduleTypeOf(const std::string &productName)
{
    int found = OTHER_MODULE;
    for (int type = WL_ENET; type < OTHER_MODULE; type++) {
        if (containsIgnoreCase(productName, moduleTypeName(type)) &&
            (found == OTHER_MODULE || strlen(moduleTypeName(type)) > strlen(moduleTypeName(found))))
            found = type;
    }
    return found;
}

// Newer WL-FC modules tell their build id only when asked.
static bool answersStatusRequest(fk_info_t *fk, const BayInfo_t &bay)
{
    int previousId;
    return bay.status.powerState == POWERED_ON &&
           fc2_get_previous_cmdID(fk, bay.bayNumber, previousId) == TUVO_SUCCESS &&
           fc2_execCommand(fk, bay.bayNumber, previousId + 1, Fc2Command::GET_MODULE_STATUS) ==
               TUVO_SUCCESS &&
           fc_poll_for_commandComplete(fk, bay.bayNumber, previousId + 1, patience) == TUVO_SUCCESS;
}

static void readFcVersion(fk_info_t *fk, BayInfo_t &bay)
{
    bool firstGeneration = bay.moduleType == WL_FC;
    if (!firstGeneration && !answersStatusRequest(fk, bay))
        return;
    if (fw_get_vendor_info_version(bay.bayNumber, bay.fullVersion, fk, firstGeneration ? 16 : 15,
                                   firstGeneration ? 16 : 45) == TUVO_SUCCESS)
        bay.firmwareRevision = bay.fullVersion.substr(0, bay.fullVersion.find(' '));
}

static constexpr struct {
    WlmRole role;
    const char *name;
} roles[] = {{ROLE_SLAVE, "slave"},
             {ROLE_AUTO, "auto"},
             {ROLE_PRIMARY, "primary"},
             {ROLE_BACKUP, "backup"},
             {ROLE_UNINTEGRATED, "unintegrated"}};

const char *roleName(int role)
{
    for (const auto &known : roles) {
        if (known.role == role)
            return known.name;
    }
    return "";
}

std::string moduleId(const Enclosure &enclosure, const BayInfo_t &bay)
{
    return enclosure.serialNumber + ":" + intToString(bay.bayNumber);
}

static int roleOf(const std::string &name)
{
    for (const auto &known : roles) {
        if (name == known.name)
            return known.role;
    }
    return ROLE_UNKNOWN;
}

// Ethernet modules tell their version and role themselves. One that doesn't answer is no reason to end the
// discovery.
static void readEnetModule(fk_info_t *fk, BayInfo_t &bay)
{
    std::string address, role;
    if (bay.status.powerState != POWERED_ON ||
        fw_fk_get_BayIpAndPassword(fk, bay.bayNumber, bay.password, address) != TUVO_SUCCESS)
        return;
    if (isValidIpAddress(address)) // a module with IPv6 alone has none there
        bay.managementAddress = address;

    TuvoSsh ssh(patience);
    if (ssh.connect(bay.managementAddress, moduleUser, bay.password) != TUVO_SUCCESS ||
        fw_get_cli_property(ssh, CLI_FW_VERSION, bay.fullVersion) != TUVO_SUCCESS) {
        TUVO_LOG("The module in bay %d does not answer", bay.bayNumber);
        bay.silent = ssh.silent;
        return;
    }
    bay.contact = true;
    bay.firmwareRevision = bay.fullVersion.substr(0, bay.fullVersion.find(' '));
    if (fw_get_cli_property(ssh, CLI_WLM_MODE, role) == TUVO_SUCCESS)
        bay.role = roleOf(role);
}

static int readBay(fk_info_t *fk, BayInfo_t &bay)
{
    int result = fw_fk_get_interconnectTrayStatus(fk, bay.bayNumber, &bay.status);
    if (result != TUVO_SUCCESS || bay.status.presence != BAY_PRESENT)
        return result;
    result = fw_fk_get_InterconnectTrayInfo(fk, bay.bayNumber, bay.trayType, bay.productName, bay.partNumber,
                                            bay.sparePartNumber, &bay.managementAddress);
    if (result == TUVO_FK_SOAP) { // what is ill may be the module alone
        TUVO_LOG(
            "The enclosure controller does not tell what stands in bay %d: getInterconnectTrayInfo failed",
            bay.bayNumber);
        return TUVO_SUCCESS;
    }
    if (result != TUVO_SUCCESS)
        return result;
    bay.moduleType = moduleTypeOf(bay.productName);

    // A module can lack an address or a version; the report then lacks it too.
    if (!isValidIpAddress(bay.managementAddress)) {
        bay.managementAddress.clear(); // such as "0.0.0.0", which would lead to this machine
        fw_fk_get_BayIpv6Address(fk, bay.bayNumber, 443, bay.managementAddress, bay.ipv6Kind);
    }
    if (bay.moduleType == WL_FC || bay.moduleType == WL_FC2 || bay.moduleType == WL_FC3)
        readFcVersion(fk, bay);
    else if (bay.moduleType != OTHER_MODULE)
        readEnetModule(fk, bay);
    return TUVO_SUCCESS;
}

int readEnclosure(Enclosure &enclosure)
{
    fk_info_t *fk = enclosure.fk.get();
    int result = fw_fk_get_InterconnectTrayBays(fk, enclosure.trayCount);
    enclosure.trayCount = std::min(enclosure.trayCount, bayCount);
    int wlmMode = 0;
    if (result == TUVO_SUCCESS)
        result = fw_fk_get_WlmMode(fk, wlmMode);
    enclosure.hasDomain = wlmMode == 1;
    for (int number = 1; number <= enclosure.trayCount && result == TUVO_SUCCESS; number++) {
        BayInfo_t &bay = enclosure.bays[static_cast<size_t>(number - 1)];
        bay.bayNumber = number;
        if (interrupted())
            return TUVO_FAILED;
        result = readBay(fk, bay);
    }
    return result;
}

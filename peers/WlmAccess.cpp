// What the domain manager's users may do, and whether an external manager locks the domain.
#include "peers/WlmCall.h"
#include "support/ErrorTable.h"
#include "support/Text.h"
#include "support/TuvoLog.h"
#include "wlmbindH.h"

#include <algorithm>
#include <cstdio>

using namespace wlmbind;

using Roles = std::vector<std::string>;

// An answer without permissions grants none.
static tswlm__userPermissions granted(const tswlm__userPermissions *permissions)
{
    return permissions ? *permissions : tswlm__userPermissions();
}

int fw_wlm_get_CurrentAccessLevel(Roles &roles, const std::string &address, const std::string &userName,
                                  const SecureString &password)
{
    auto read = [&](const _tswlm__getCurrentAccessLevelResponse &answer) {
        auto user = granted(answer.permissions);
        if (user.networkAdministrator)
            roles.push_back("network");
        if (user.storageAdministrator)
            roles.push_back("storage");
        if (user.serverAdministrator)
            roles.push_back("server");
        if (user.domainAdministrator)
            roles.push_back("domain");
        return user.domainAdministrator ? TUVO_SUCCESS : TUVO_NO_PRIVILEGE;
    };
    return wlmSessionCall(address, userName, password, soap_call___tswlm__getCurrentAccessLevel,
                          _tswlm__getCurrentAccessLevel(), read);
}

template <class Judge>
static int readUser(const std::string &address, const std::string &userName, const SecureString &password,
                    Judge judge)
{
    _tswlm__getUserInfo request;
    request.username = userName;
    auto read = [&](const _tswlm__getUserInfoResponse &answer) -> int {
        if (!answer.userInfo) {
            TUVO_LOG("Failed to get User Privileges");
            return TUVO_FAILED;
        }
        return judge(granted(answer.userInfo->permissions));
    };
    return wlmSessionCall(address, userName, password, soap_call___tswlm__getUserInfo, request, read);
}

int fw_wlm_get_UserPrivileges(const std::string &address, const std::string &userName,
                              const SecureString &password)
{
    return readUser(address, userName, password, [](const tswlm__userPermissions &user) {
        return user.domainAdministrator ? TUVO_SUCCESS : TUVO_NO_PRIVILEGE;
    });
}

int fw_wlm_get_UserRoles(Roles &roles, const std::string &address, const std::string &userName,
                         const SecureString &password)
{
    return readUser(address, userName, password, [&](const tswlm__userPermissions &user) {
        if (user.networkAdministrator)
            roles.push_back("network");
        if (user.serverAdministrator)
            roles.push_back("server");
        if (user.storageAdministrator)
            roles.push_back("storage");
        if (user.domainAdministrator)
            roles.push_back("domain");
        return TUVO_SUCCESS;
    });
}

static const char *roleText(tswld__RoleType role)
{
    switch (role) {
    case tswld__RoleType__ROLE_DOMAIN:
        return "domain";
    case tswld__RoleType__ROLE_NETWORK:
        return "network";
    case tswld__RoleType__ROLE_STORAGE:
        return "storage";
    case tswld__RoleType__ROLE_SERVER:
        return "server";
    default:
        return "";
    }
}

int fw_wlm_get_UserOperationPermissions(bool &saveConfiguration, bool &updateFirmware,
                                        const std::string &address, const std::string &userName,
                                        bool &supportInformation, const Roles &roles,
                                        const SecureString &password)
{
    static constexpr char firstFirmware[] = "4.00";
    int result = requireWlmFirmware(address, firstFirmware);
    if (result != TUVO_SUCCESS)
        return result;

    _tswld__getWlBaseConfiguration request;
    request.objectType = "";
    request.includeAccessConfig = true;
    request.fwMode = firstFirmware;
    auto read = [&](const _tswld__getWlBaseConfigurationResponse &answer) {
        auto access = answer.baseConfig ? answer.baseConfig->accessConfig : nullptr;
        if (!access || !access->roleOperations) {
            TUVO_LOG("Failed to get User Operation Permisssions");
            return TUVO_FAILED;
        }
        for (const tswld__RoleOperationConfig *config : access->roleOperations->operationCfgList) {
            if (!config || !config->operationList ||
                std::find(roles.begin(), roles.end(), roleText(config->roleType)) == roles.end())
                continue;
            for (const tswld__OperationConfig *operation : config->operationList->operationList) {
                if (!operation || !operation->isEnabled)
                    continue;
                if (operation->operationType == tswld__OperationType__OPERATION_FIRMWARE_UPDATE) {
                    TUVO_LOG("User has the privilege to update the firmware");
                    updateFirmware = true;
                } else if (operation->operationType == tswld__OperationType__OPERATION_SAVE_CONFIG) {
                    TUVO_LOG("User has the privilege to save config");
                    saveConfiguration = true;
                } else if (operation->operationType == tswld__OperationType__OPERATION_SUPPORT_FILES) {
                    TUVO_LOG("User has the privilege to save support information");
                    supportInformation = true;
                }
            }
        }
        return TUVO_SUCCESS;
    };
    return wlmSessionCall(address, userName, password, soap_call___tswlm__getWlBaseConfiguration, request,
                          read);
}

int fw_wlm_get_Permissions(const std::string &address, const std::string &userName,
                           const SecureString &password)
{
    Roles roles;
    int result = fw_wlm_get_CurrentAccessLevel(roles, address, userName, password);
    if (result != TUVO_NO_PRIVILEGE)
        return result;
    bool save = false, update = false, support = false;
    result = fw_wlm_get_UserOperationPermissions(save, update, address, userName, support, roles, password);
    return result == TUVO_SUCCESS && (save || update || support) ? TUVO_SUCCESS : TUVO_NO_PRIVILEGE;
}

int fw_wlm_get_DomainLockState(const std::string &address, const std::string &userName,
                               const SecureString &password)
{
    double version = 0;
    auto read = [&](const _tswld__showDomainOverviewResponse &answer) {
        version = stringToDouble(answer.currentFwVersion);
        if (version >= 1.21 && answer.externalManagerLockState != tswld__ExternalManagerLockState__UNLOCKED)
            return TUVO_WLM_LOCKED;
        TUVO_LOG("Domain is not locked by WLEM");
        return TUVO_WLM_NOT_LOCKED;
    };
    int result = wlmOverview(address, read);
    if (result != TUVO_WLM_LOCKED)
        return result;
    result = fw_wlm_get_UserPrivileges(address, userName, password);
    if (result != TUVO_SUCCESS && result != TUVO_NO_PRIVILEGE) {
        TUVO_LOG("User does not have the privileges");
        return TUVO_NO_PRIVILEGE;
    }
    if (version < 3.5) {
        TUVO_LOG("Domain is locked by WLEM");
        return TUVO_WLM_LOCKED;
    }
    bool firmwareUpdate;
    fw_wlm_get_WlemFirmwareUpdateMode(firmwareUpdate, address, userName, password);
    TUVO_LOG("Domain is %sin Firmware Update Mode", firmwareUpdate ? "" : "not ");
    return firmwareUpdate ? TUVO_WLM_LOCKED_FOR_FIRMWARE : TUVO_WLM_LOCKED;
}

// Whether the user may update; the domain's primary manager tells whether the domain is locked.
static int checkPermissions(const std::string &address, const std::string &primary,
                            const std::string &userName, const SecureString &password)
{
    int result = fw_wlm_get_Permissions(address, userName, password);
    if (result == TUVO_SUCCESS)
        return TUVO_SUCCESS;
    const bool refused = result == TUVO_NO_PRIVILEGE;
    if (!refused) {
        static constexpr char message[] = "Could not authenticate to WLM, continuing anyway";
        printf("%s\n", message);
        fflush(stdout);
        TUVO_LOG("%s", message);
    }
    switch (fw_wlm_get_DomainLockState(primary, userName, password)) {
    case TUVO_WLM_LOCKED: // for those, too, whose permissions nobody knows
        return TUVO_EXTERNALLY_MANAGED;
    case TUVO_WLM_LOCKED_FOR_FIRMWARE:
    case TUVO_SUCCESS:
        return TUVO_SUCCESS;
    default:
        return refused ? TUVO_NO_PRIVILEGE : TUVO_SUCCESS;
    }
}

int fw_wlm_get_DomainSummary(const std::string &address, const std::string &userName,
                             const SecureString &password)
{
    int mode = -1;
    bool answered = false;
    int result = fw_wlm_get_DomainMode(address, mode, &answered);
    if (!answered) // a refusal leaves no mode, but without any answer nobody knows what has to be checked
        return result;
    if (mode == MODE_MASTER_LOCAL || mode == MODE_SLAVE || mode == MODE_UNKNOWN)
        return TUVO_FAILED;
    if (mode != MODE_MASTER_REMOTE && mode != MODE_STANDBY && mode != MODE_POTENTIAL_LOCAL)
        return TUVO_SUCCESS;

    std::string primary;
    result = fw_wlm_probe_primary(address, primary);
    if (result != TUVO_SUCCESS)
        return result;
    // A standby manager can't answer for the domain.
    const std::string &manager = mode == MODE_MASTER_REMOTE ? address : primary;
    bool multiEnclosure = false;
    result = fw_wlm_get_EnclosureCount(manager, multiEnclosure);
    if (result != TUVO_SUCCESS)
        return result;
    return multiEnclosure ? TUVO_MULTI_ENCLOSURE_DOMAIN
                          : checkPermissions(manager, primary, userName, password);
}

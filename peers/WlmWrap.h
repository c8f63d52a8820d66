// The domain manager's operations, over SOAP on HTTPS.
//
// All of them return an error code. An operation that needs a login opens a session for itself and closes it
// again; nothing is kept between calls but the path under which the domain manager answers.
#pragma once

#include "support/SecureString.h"
#include "support/Version.h"

#include <string>
#include <vector>

// An open session. It is closed at the path where it was opened.
struct WlmSession {
    std::string key;
    std::string path;
};

// Opens a session that stays open until fw_wlm_logout. Its key also opens the domain manager's web pages.
int fw_wlm_authenticate(const std::string &address, const std::string &userName, WlmSession &session,
                        const SecureString &password);
int fw_wlm_logout(const std::string &address, const WlmSession &session);

// --- The domain (WlmDomain.cpp)

enum WlmDomainMode {
    MODE_MASTER_LOCAL,
    MODE_MASTER_REMOTE,
    MODE_SLAVE,
    MODE_STANDBY,
    MODE_POTENTIAL_LOCAL,
    MODE_POTENTIAL_REMOTE,
    MODE_UNKNOWN
};

// Answered tells whether the manager gave any answer, a refusal included.
int fw_wlm_get_DomainMode(const std::string &address, int &mode, bool *answered = nullptr);
int fw_wlm_get_FirmwareVersion(const std::string &address, std::string &version);
int fw_wlm_get_FipsMode(const std::string &address, bool &enabled);
int fw_wlm_get_CnsaMode(const std::string &address, bool &enabled);
int fw_wlm_get_EnclosureCount(const std::string &address, bool &multiEnclosure);

// Finds the address of the domain's primary manager, starting from any of its managers.
int fw_wlm_probe_primary(const std::string &address, std::string &primary);

int fw_wlm_get_WlemFirmwareUpdateMode(bool &firmwareUpdate, const std::string &address,
                                      const std::string &userName, const SecureString &password);
int fw_wlm_get_DomainGroupFirmwareMode(const std::string &address, const std::string &userName,
                                       VersionNumber &mode, const SecureString &password);
int fw_wlm_get_ExternalManager(std::string &managerAddress, const std::string &address,
                               const std::string &userName, bool &managed, const SecureString &password);

// 0 when the checkpoint is redundant, 94 while that is pending, 93 when it is not.
int fw_wlm_get_CheckpointStatus(const std::string &address, const std::string &userName,
                                const SecureString &password);

// 0 when every enclosure of the domain is imported, else 1.
int fw_wlm_get_EnclosureImportStatus(const std::string &address, const std::string &userName,
                                     const SecureString &password);
int fw_wlm_get_StackingLinks(bool &redundancyOk, const std::string &address, const std::string &userName,
                             bool &connectionOk, const SecureString &password);

// --- Modules, enclosures and servers (WlmModules.cpp)

// A module that the domain has configured but that is missing from its enclosure.
struct WlmModuleRecord {
    int BayNumber = 0;
    std::string EnclosureId;
    std::string PartNumber;
    std::string ProductName;
    std::string FirmwareVersion;
    std::string EnclosureSerial;
    std::string ModuleId; // the enclosure's serial number, a colon and the bay
    bool IsMissing = false;
};

// Append the missing modules of one enclosure, or of the whole domain.
int fw_wlm_get_EnclosureModules(const std::string &address, const std::string &userName, int enclosure,
                                std::vector<WlmModuleRecord> &modules, const SecureString &password);
int fw_wlm_get_ManagedModules(const std::string &address, const std::string &userName,
                              std::vector<WlmModuleRecord> &modules, const SecureString &password);

// Sets the flag when the module in the bay runs firmware that the domain does not take.
int fw_wlm_get_FirmwareIncompatible(const std::string &address, const std::string &userName, int enclosure,
                                    int bay, bool &incompatible, const SecureString &password);

// The enclosure controllers' addresses as the domain manager knows them: IPv4, and IPv6.
int fw_wlm_get_FkIpv4Addresses(std::string &second, const std::string &address, const std::string &userName,
                               int enclosure, std::string &first, const SecureString &password);
int fw_wlm_get_EnclosureFkAddresses(std::string &second, const std::string &address,
                                    const std::string &userName, int enclosure, std::string &first,
                                    const SecureString &password);
int fw_wlm_get_ServerPowerState(const std::string &address, const std::string &userName, bool &anyServerOn,
                                const SecureString &password);
int fw_wlm_get_ModuleManagedStatus(bool &allNormal, const std::string &address, const std::string &userName,
                                   bool oddBaysOnly, const SecureString &password);

// --- What a user may do (WlmAccess.cpp)

// Append the user's roles: "domain", "network", "storage", "server". The first returns 3 without the domain
// role.
int fw_wlm_get_CurrentAccessLevel(std::vector<std::string> &roles, const std::string &address,
                                  const std::string &userName, const SecureString &password);
int fw_wlm_get_UserRoles(std::vector<std::string> &roles, const std::string &address,
                         const std::string &userName, const SecureString &password);

// 0 for a user with the domain role, else 3.
int fw_wlm_get_UserPrivileges(const std::string &address, const std::string &userName,
                              const SecureString &password);

// Sets the flags of what the roles may do.
int fw_wlm_get_UserOperationPermissions(bool &saveConfiguration, bool &updateFirmware,
                                        const std::string &address, const std::string &userName,
                                        bool &supportInformation, const std::vector<std::string> &roles,
                                        const SecureString &password);

// 0 when the user may do any of what an update needs, else 3.
int fw_wlm_get_Permissions(const std::string &address, const std::string &userName,
                           const SecureString &password);

// 96 when no external manager locks the domain, 95 when one does, 97 when it lets firmware updates through; 0
// when the domain manager is too old to tell.
int fw_wlm_get_DomainLockState(const std::string &address, const std::string &userName,
                               const SecureString &password);

// Whether this user may update the domain from this address: 0, or the reason against it. 1 tells that the
// domain manager at the address is the primary itself, 89 that the domain spans several enclosures.
int fw_wlm_get_DomainSummary(const std::string &address, const std::string &userName,
                             const SecureString &password);

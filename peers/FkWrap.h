// The enclosure controller's operations, over SOAP on HTTPS.
//
// Those that return an int return an error code. A connection keeps one SOAP context for the whole run;
// fkSoapLock lets one exchange at a time through, whichever thread and controller it is for.
#pragma once

#include "core/TuvoContext.h"
#include "peers/SoapContext.h"
#include "support/SecureString.h"

#include <memory>
#include <string>

// The full name by which the program knows the users that it made itself.
constexpr char ownUserFullName[] = "CREATED BY FWLIB";

// A connection's LastFkError: the user to be removed is not one of the program's own.
constexpr int FK_ERROR_WLMUSER_NOT_CREATED_BY_FWLIB = 101;

struct fk_info_t {
    int FkBay = 0; // of the controller that answers at Address; 0 while unknown
    std::string Address;
    std::string UserName; // the host's administrator
    SecureString Password;
    SecureString SessionPassword; // with SessionUserName: the login of every later re-login
    std::string SessionUserName;
    std::string EndPoint;
    SoapContext Soap;
    std::string SessionKey; // stays after a logout
    int LastTransportErrorCode = -1;
    std::string LoggedInUser; // empty when no session is open
    int LastFkError = -1;
    std::string FkFirmwareVersion = "0";
    int VlanEnabled = 0;
    int DefaultVlanId = 0;
    int ControllerKind = TuvoContext::UNKNOWN_PRODUCT;
    std::string TemporaryUser; // the run's own; empty when there is none to remove
};

// --- The connection (FkWrap.cpp)

// Sets a connection up, without a session; none when the address is not an IP address.
std::shared_ptr<fk_info_t> fw_fk_init(const std::string &address, const std::string &userName,
                                      const SecureString &password);
int createEndPoint(fk_info_t *fk);

// Moves the connection to the controller in the other bay. The caller logs in again.
int fw_fk_reinit_for_bay(fk_info_t *fk, int bay, const std::string &address);

int fw_fk_login(fk_info_t *fk, const std::string &userName, const SecureString &password);
int fw_fk_logout(fk_info_t *fk);

// Logs out when a session is open, and in again with the session's user.
int reloginFk(fk_info_t *fk);

// --- The enclosure and its controllers (FkEnclosure.cpp)

int fw_fk_get_EnclosureName(fk_info_t *fk, std::string &model, std::string &serialNumber,
                            std::string &enclosureName);
int fw_fk_get_InterconnectTrayBays(fk_info_t *fk, int &bays);
int fw_fk_get_WlmMode(fk_info_t *fk, int &wlmMode);
int fw_fk_get_WlmDomainName(fk_info_t *fk, std::string &domainName);
int fw_fk_get_FkRole(fk_info_t *fk, int &role);
const char *fw_fk_role_to_string(int role);

// Success when the controller in this bay answers at the connection's address.
int fw_fk_get_FkIpAddress(fk_info_t *fk, int bay, int &matchedBay);
int fw_fk_get_FkVersion(fk_info_t *fk, std::string &version);

// Sets VlanEnabled and DefaultVlanId, on which the bays' VLAN ids rest.
int fw_fk_get_VlanInfo(fk_info_t *fk);
int fw_fk_get_BayVlanId(fk_info_t *fk, int bay, bool &tagged, int &vlanId);

// Needs no session. Other peers need not know the question, so a failure is not logged.
int fw_fk_get_SoapInterfaceInfo(fk_info_t *fk, std::string &version, std::string &productName);

// Tells what kind of peer answers at an address (TuvoContext::FkProductKind): 1 when it doesn't say, as a
// domain manager, and 73 when it gave no answer at all, though asked again after a lost exchange.
int fw_fk_identify(const std::string &address, int &kind, std::string &interfaceVersion);

// --- User accounts (FkUsers.cpp)

enum FkUserAcl { FK_ADMINISTRATOR = 0, FK_OPERATOR = 1, FK_USER = 2, FK_ANONYMOUS = 3 };

int fw_fk_userExists(fk_info_t *fk, bool &exists, const std::string &userName);
int fw_fk_add_User(fk_info_t *fk, const std::string &userName, const SecureString &password);
int fw_fk_set_UserFullname(fk_info_t *fk, const std::string &userName, const std::string &fullName);
int fw_fk_getUserFullName(fk_info_t *fk, const std::string &userName, std::string &fullName);
int fw_fk_set_UserBayAcl(fk_info_t *fk, const std::string &userName, int acl);
int fw_fk_add_UserBayAccess(fk_info_t *fk, const std::string &userName);

// Makes the connection's temporary user, anew when an earlier run left it behind; a user that is not the
// program's own stays.
int fw_fk_create_user(fk_info_t *fk, const std::string &userName, const SecureString &password);

// Never removes the account that the connection was made with.
int fw_fk_remove_user(fk_info_t *fk, const std::string &userName);

// Returns to the administrator's session and removes the temporary user, if there is one. Can be called again
// after a failure.
int fw_fk_cleanup_temp_user(fk_info_t *fk);

// --- Interconnect bays (FkTrays.cpp). All refuse a bay outside 1 to 8.

// Which of a bay's IPv6 addresses to use: the first nine name one kind, 11 asks for the best that answers.
enum FkIpv6Kind { IPV6_ZORVAT = 1, IPV6_LINK_LOCAL = 9, IPV6_NONE = 10, IPV6_AUTOMATIC = 11 };

enum FkPowerCommand { POWER_BAY_OFF = 1, POWER_BAY_ON = 2, POWER_BAY_CYCLE = 3 };

int fw_fk_get_interconnectTrayStatus(fk_info_t *fk, int bay, TrayStatus *status);

// The address is that of fw_fk_get_BayIpAddress, which comes with the same answer.
int fw_fk_get_InterconnectTrayInfo(fk_info_t *fk, int bay, int &trayType, std::string &name,
                                   std::string &partNumber, std::string &sparePartNumber,
                                   std::string *address = nullptr);
int fw_fk_get_BayIpAddress(fk_info_t *fk, int bay, std::string &address);

// The kind goes in as the one wanted and out as the one found.
int fw_fk_get_BayIpv6Address(fk_info_t *fk, int bay, int port, std::string &address, int &kind);

// Returns when the bay has reached the state, or when it has not after five minutes.
int fw_fk_set_InterconnectTrayPower(fk_info_t *fk, int bay, int command);

// --- Vendor-information blocks (FkBlocks.cpp), small byte areas that a bay's module and the controller share

// Reads a block; what the controller does not send is zero. Received tells how many bytes it sent.
int fw_get_vendor_info_block(fk_info_t *fk, int bay, int block, int count, uint8_t *bytes,
                             int *received = nullptr);
int fw_set_vendor_info_block(fk_info_t *fk, int bay, int block, int count, const uint8_t *bytes);

// A text field of a block: it ends at its first zero byte or where the field does.
std::string fieldText(const uint8_t *field, size_t size);

// A WL-FC module's firmware revision, and its full version: revision, blank, build id.
int fw_get_vendor_info_revision(int bay, std::string &revision, fk_info_t *fk);
int fw_get_vendor_info_version(int bay, std::string &version, fk_info_t *fk, int block, int count);

// The login of the bay's management account, whose user name is the same on all modules.
int fw_fk_get_BayIpAndPassword(fk_info_t *fk, int bay, SecureString &password, std::string &address);

// Hexadecimal digits to bytes; an odd first digit is a byte of its own. Returns the number of bytes, -1 when
// the text holds something else or more than the buffer.
int fw_hex2bin_block(uint8_t *buffer, const std::string &hex, int size);

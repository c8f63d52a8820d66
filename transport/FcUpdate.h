// The mailbox of WL-FC modules: how the program commands a module to which it has no connection of its own.
//
// The program writes a command into a vendor-information block of the module's bay, the module answers in
// another one, and the enclosure controller carries both. First-generation modules (WL-FC) are driven by the
// operations of FcUpdate.cpp, WL-FC2 and WL-FC3 modules by those of Fc2Update.cpp, both with the help of
// FcMailbox.cpp; each file opens with the layout of its blocks.
//
// All operations return an error code and may wait for minutes. One thread at a time drives a bay.
#pragma once

#include "support/SecureString.h"

#include <string>

struct fk_info_t;
class TuvoSftp;

// The commands of first-generation modules.
enum class FcCommand {
    INIT_VENDOR_INFO_BLOCKS = 1, // opens every update, with id 0; nobody waits for it
    RESET = 2,                   // the module then settles for 15 s
    ACTIVATE_FIRMWARE = 6,       // fetch the image from the location written without a port, and install it
    MODIFY_SERVICES = 9,         // apply the services block
    QUICK_RESET = 11,            // the module then settles for 5 s
    ACTIVATE_FIRMWARE_WITH_PORT = 23,
    GET_LOGIN_CREDENTIALS = 26, // where an image may be copied to
    START_FIRMWARE_UPDATE = 27, // install the image that was copied into the module
    GET_UPDATE_PROGRESS = 28,
};

// The commands of WL-FC2 and WL-FC3 modules.
enum class Fc2Command {
    INIT_VENDOR_INFO_BLOCKS = 1,
    RESET = 3,
    ACTIVATE_FIRMWARE_UPDATE = 9, // fetch the image from the location written, and install it
    GET_UPDATE_STATUS = 10,       // of the update that ACTIVATE_FIRMWARE_UPDATE began
    GET_MODULE_STATUS = 25,       // with the build id, for fw_get_vendor_info_version
    GET_LOGIN_CREDENTIALS = 26,   // where an image may be copied to, and the login for it
    START_FIRMWARE_UPDATE = 27,
    GET_UPDATE_PROGRESS = 28,
};

// Where a module fetches its image by FTP.
struct FcFtpInfo {
    std::string userName;
    SecureString password;
    std::string serverAddress; // dotted IPv4
    std::string imagePath;
};

// Without a server address it takes this machine's, as seen from the peer.
int fc_get_ftpServerAddress(const std::string &userName, const std::string &serverAddress,
                            const std::string &imagePath, const std::string &peerAddress,
                            const SecureString &password, FcFtpInfo &info);

// --- First generation (FcUpdate.cpp)

// A command by its steps: the id is the previous one plus one.
int fc_get_previous_cmdID(fk_info_t *fk, int bay, int &previousId);
int fc_execCommand(fk_info_t *fk, int bay, int commandId, FcCommand command);

// Success when the command has ended and the module has not reported it as failed. One that may run on, such
// as an installation, may also still be running when the wait ends.
int fc_waitModuleResponse(fk_info_t *fk, int bay, int commandId, bool mayRunOn = false);

// Success when the module answered this command, whatever the status says: 0 for success.
int fc_poll_command_complete_tmo(fk_info_t *fk, int bay, int commandId, int &status);

// All steps of a command, with the result of fc_waitModuleResponse.
int fc_runCommand(fk_info_t *fk, int bay, FcCommand command);

// Where the module finds its image, and the login there. Texts too long for the module are refused.
int set_firmwareLocation(fk_info_t *fk, int bay, const std::string &address, const std::string &imagePath,
                         int port, bool withPort);
int set_ftpCredentials(fk_info_t *fk, int bay, const std::string &userName, const SecureString &password);

// Opens or closes the access to the module's own services.
int fc_modify_services(fk_info_t *fk, int bay, bool enable);

// Follows an update to its end; the percentage is set after each look.
int fc_get_update_progress(fk_info_t *fk, int bay, int &progress);

int fc_get_login_credentials(fk_info_t *fk, int bay, std::string &copyLocation);

// The SFTP login of first-generation modules, the same on all of them. It has no default.
void setFcModuleLogin(const std::string &userName, const SecureString &password);
int fc_connect_sftp(TuvoSftp &sftp, const std::string &address);

// --- WL-FC2 and WL-FC3 (Fc2Update.cpp)

int fc2_get_previous_cmdID(fk_info_t *fk, int bay, int &previousId);
int fc2_execCommand(fk_info_t *fk, int bay, int commandId, Fc2Command command);
int fc2_poll_command_complete_tmo(fk_info_t *fk, int bay, int commandId, int &status);

// Success only when the command succeeded, within this many seconds.
int fc_poll_for_commandComplete(fk_info_t *fk, int bay, int commandId, int seconds = 300);

// All steps of a command, a second time when the first fails.
int fc2_runCommand(fk_info_t *fk, int bay, Fc2Command command);

// The port is 21 unless one is given.
int fc_set_firmwareLocation(fk_info_t *fk, int bay, const std::string &address, const std::string &imagePath,
                            int port, bool withPort);
int fc_set_ftpCredentials(fk_info_t *fk, int bay, const std::string &userName, const SecureString &password);

// Asks for the status of an update until it has ended; each question takes the next command id.
int fc2_wait_activate_status(fk_info_t *fk, int bay, int firstCommandId, int &status);
int fc2_get_update_progress(fk_info_t *fk, int bay, int &progress);
int fc2_get_scp_credentials(fk_info_t *fk, int bay, std::string &userName, SecureString &password,
                            std::string &copyLocation);

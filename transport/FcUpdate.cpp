// The mailbox of first-generation WL-FC modules. What the newer ones have too is in FcMailbox.cpp.
//
// Command block 14 (8 bytes)             Response block 15 (8 bytes)
//   0    command_id, its low byte          0    command_id of the last command taken up
//   1    config_id, 1                      3    command_status: 0 success, 22 running, else failed
//   3    command
//
// Data block 17 (45 bytes), after the commands that ask for it
//   28-43  copy location, may fill these   (GET_LOGIN_CREDENTIALS)
//   44     percentage of the update        (GET_UPDATE_PROGRESS)
//
// Services block 18 (5 bytes)
//   0      bit 3 opens the access; bit 4 is set in a block made anew. The rest is the module's.
#include "transport/FcUpdate.h"

#include "peers/FkWrap.h"
#include "platform/System.h"
#include "support/Address.h"
#include "support/ErrorTable.h"
#include "support/TuvoLog.h"
#include "transport/FcMailbox.h"
#include "transport/Ftp.h"
#include "transport/TuvoSftp.h"

#include <cstring>

static constexpr FcResponseLayout response8{8, 0, 3, 22};

static constexpr int servicesSize = 5;
static constexpr uint8_t accessBit = 8, newServicesBit = 16;

// --- Where the image is

int fc_get_ftpServerAddress(const std::string &userName, const std::string &serverAddress,
                            const std::string &imagePath, const std::string &peerAddress,
                            const SecureString &password, FcFtpInfo &info)
{
    info = {userName, password, serverAddress, imagePath};
    if (!serverAddress.empty())
        return TUVO_SUCCESS;
    std::string address = getlocalip(peerAddress);
    if (!isValidIpv4Address(address)) {
        TUVO_LOG(address.empty() ? "getlocalip failed" : "Invalid FTP server IP address");
        return TUVO_FTP_ADDRESS;
    }
    info.serverAddress = address;
    return TUVO_SUCCESS;
}

// --- Commands

int fc_get_previous_cmdID(fk_info_t *fk, int bay, int &previousId)
{
    return fcPreviousCommandId(fk, bay, response8, previousId);
}

int fc_execCommand(fk_info_t *fk, int bay, int commandId, FcCommand command)
{
    TUVO_LOG("cmd id = %d", commandId);
    const uint8_t block[8] = {static_cast<uint8_t>(commandId), fcConfigId, 0, static_cast<uint8_t>(command)};
    return fcWriteCommand(fk, bay, sizeof block, block);
}

int fc_waitModuleResponse(fk_info_t *fk, int bay, int commandId, bool mayRunOn)
{
    FcResponse response;
    int firstId = 0;
    int result = fcAwaitResponse(fk, bay, response8, response, [&] {
        if (firstId == 0)
            firstId = response.command_id;
        // A module that has moved on to yet another command is done with this one.
        return response.answers(commandId) ? response.command_status != response8.running
                                           : response.command_id != firstId;
    });
    if (result == TUVO_FC_NOT_RESPONDING) {
        if (mayRunOn && response.answers(commandId))
            return TUVO_SUCCESS;
        TUVO_LOG("WL-FC module is not responding, exiting firmware update process");
    }
    if (result != TUVO_SUCCESS || !response.answers(commandId) || response.command_status == 0)
        return result;
    TUVO_LOG("The module on bay %d failed the command: status = 0x%x", bay,
             static_cast<unsigned>(response.command_status));
    return TUVO_FC_COMMAND;
}

int fc_poll_command_complete_tmo(fk_info_t *fk, int bay, int commandId, int &status)
{
    TUVO_LOG("cmd id = 0x%x,timeout = %d for bay %d", static_cast<unsigned>(commandId), 300, bay);
    FcResponse response;
    int result = fcAwaitEnd(fk, bay, response8, response, commandId);
    if (result != TUVO_SUCCESS && result != TUVO_FC_NOT_RESPONDING) {
        TUVO_LOG("fw_get_vendor_info_block failed. block = %d", RESPONSE_BLOCK);
        TUVO_LOG_ERROR(result);
        return result;
    }
    if (response.answers(commandId)) {
        status = response.command_status;
        return TUVO_SUCCESS;
    }
    status = 1;
    TUVO_LOG("Timed out for bay %d", bay);
    TUVO_LOG("ID passed = 0x%x", static_cast<unsigned>(commandId));
    TUVO_LOG("response.command_id = 0x%x", static_cast<unsigned>(response.command_id));
    TUVO_LOG("response.command_status = 0x%x", static_cast<unsigned>(response.command_status));
    return TUVO_FC_COMMAND;
}

int fc_runCommand(fk_info_t *fk, int bay, FcCommand command)
{
    int commandId;
    int result = fc_get_previous_cmdID(fk, bay, commandId);
    if (result != TUVO_SUCCESS) {
        TUVO_LOG("WL-FC failed to get previous command id for bay %d", bay);
        return result;
    }
    commandId++;
    result = fc_execCommand(fk, bay, commandId, command);
    if (result != TUVO_SUCCESS) {
        TUVO_LOG("Failed to execute the command on WL-FC: bay=%d,id=%d,code=%d,config_id=%d", bay, commandId,
                 static_cast<int>(command), fcConfigId);
        return result;
    }
    return fc_waitModuleResponse(fk, bay, commandId, command == FcCommand::START_FIRMWARE_UPDATE);
}

// --- Operations

int set_firmwareLocation(fk_info_t *fk, int bay, const std::string &address, const std::string &imagePath,
                         int port, bool withPort)
{
    if (!withPort)
        return fcWriteLocation(fk, bay, address, imagePath, {});
    TUVO_LOG("Setting new ftp information for FC module on bay %d", bay);
    return fcWriteLocation(fk, bay, address, imagePath, port);
}

int set_ftpCredentials(fk_info_t *fk, int bay, const std::string &userName, const SecureString &password)
{
    return fcWriteCredentials(fk, bay, userName, password);
}

int fc_modify_services(fk_info_t *fk, int bay, bool enable)
{
    uint8_t services[servicesSize];
    int result = fcReadBlock(fk, bay, SERVICES_BLOCK, sizeof services, services);
    bool known = result == TUVO_SUCCESS;
    if (!known) {
        TUVO_LOG("Failed to read the Dorvel block");
        TUVO_LOG_ERROR(result);
        memset(services, 0, sizeof services);
        services[0] = newServicesBit;
    }
    services[0] = static_cast<uint8_t>(enable ? services[0] | accessBit : services[0] & ~accessBit);

    result = fw_set_vendor_info_block(fk, bay, SERVICES_BLOCK, sizeof services, services);
    if (result != TUVO_SUCCESS) {
        TUVO_LOG("Failed to write to Dorvel block");
        TUVO_LOG_ERROR(result);
        return result;
    }
    int commandId = 0; // of a module that can't show its blocks yet
    result = fc_get_previous_cmdID(fk, bay, commandId);
    if (result != TUVO_SUCCESS && known)
        return result;
    commandId++;
    result = fc_execCommand(fk, bay, commandId, FcCommand::MODIFY_SERVICES);
    if (result != TUVO_SUCCESS) {
        TUVO_LOG("Failed to execute the command for bay %d", bay);
        return result;
    }
    sleepMs(10000);

    result = fc_waitModuleResponse(fk, bay, commandId);
    for (int waits = 1; result != TUVO_SUCCESS && !known && waits < 5 && !interrupted(); waits++) {
        TUVO_LOG("Waiting for the command execution to complete on bay %d", bay);
        sleepMs(5000);
        result = fc_waitModuleResponse(fk, bay, commandId);
    }
    if (result != TUVO_SUCCESS) {
        TUVO_LOG("Failed to modify services on bay %d", bay);
        TUVO_LOG_ERROR(result);
        return result;
    }
    TUVO_LOG("Successfully modified the services on Bay %d", bay);
    return TUVO_SUCCESS;
}

int fc_get_update_progress(fk_info_t *fk, int bay, int &progress)
{
    return fcFollowProgress(
        fk, bay, "WL-FC", [&] { return fc_runCommand(fk, bay, FcCommand::GET_UPDATE_PROGRESS); }, DATA_BLOCK,
        progress);
}

int fc_get_login_credentials(fk_info_t *fk, int bay, std::string &copyLocation)
{
    int result = fc_runCommand(fk, bay, FcCommand::GET_LOGIN_CREDENTIALS);
    if (result != TUVO_SUCCESS) {
        TUVO_LOG("Failed to get login credentials");
        return result;
    }
    uint8_t block[fcBlockSize];
    result = fcReadBlock(fk, bay, DATA_BLOCK, sizeof block, block);
    if (result != TUVO_SUCCESS) {
        TUVO_LOG("Failed to read the Dorvel block");
        return result;
    }
    copyLocation = fieldText(block + 28, 16);
    return TUVO_SUCCESS;
}

// --- SFTP

static std::string moduleUserName;
static SecureString modulePassword;

void setFcModuleLogin(const std::string &userName, const SecureString &password)
{
    moduleUserName = userName;
    modulePassword = password;
}

int fc_connect_sftp(TuvoSftp &sftp, const std::string &address)
{
    if (moduleUserName.empty() || modulePassword.empty()) {
        TUVO_LOG("No login for WL-FC modules: set TUVO_FC_USERNAME and TUVO_FC_PASSWORD");
        return TUVO_SSH_LOGIN;
    }
    return sftp.connect(address, moduleUserName, modulePassword);
}

// The mailbox of first-generation WL-FC modules, and what the newer ones have in common with it.
//
// Command block 14 (8 bytes)             Response block 15 (8 bytes)
//   0    command_id, its low byte          0    command_id of the last command taken up
//   1    config_id, 1                      3    command_status: 0 success, 22 running, else failed
//   3    command
//
// Data block 17 (45 bytes), after the commands that ask for it
//   28-43  copy location, a text           (GET_LOGIN_CREDENTIALS)
//   44     percentage of the update        (GET_UPDATE_PROGRESS)
//
// Services block 18 (5 bytes)
//   0      bit 3 opens the access; bit 4 is set in a block made anew. The rest is the module's.
//
// Location block 24 (45 bytes)           without a port
//   0-3    IPv4 address of the server      0-3    the same
//   4-41   image path                      4-44   image path
//   43-44  port, high byte first
//
// Credentials block 25 (45 bytes)
//   0-11   user name
//   12-44  password
//
// The texts that the program writes end with a zero byte; those that it reads may fill their field. Bytes not
// named here are written as 0.
#include "transport/FcUpdate.h"

#include "core/TuvoLocks.h"
#include "peers/FkWrap.h"
#include "platform/System.h"
#include "support/Address.h"
#include "support/ErrorTable.h"
#include "support/TuvoLog.h"
#include "transport/FcMailbox.h"
#include "transport/Ftp.h"
#include "transport/TuvoSftp.h"

#include <arpa/inet.h>
#include <cstring>
#include <string_view>

static constexpr FcResponseLayout response8{8, 0, 3, 22};

static constexpr int servicesSize = 5;
static constexpr uint8_t accessBit = 8, newServicesBit = 16;

// --- What both generations share

int fcReadBlock(fk_info_t *fk, int bay, int block, int size, uint8_t *bytes)
{
    int received = 0;
    int result = fw_get_vendor_info_block(fk, bay, block, size, bytes, &received);
    return result == TUVO_SUCCESS && received < size ? TUVO_INVALID_INFO_BLOCK : result;
}

static int readResponse(fk_info_t *fk, int bay, const FcResponseLayout &layout, FcResponse &response)
{
    uint8_t bytes[fcBlockSize];
    int result = fcReadBlock(fk, bay, RESPONSE_BLOCK, layout.size, bytes);
    if (result == TUVO_SUCCESS)
        response = {bytes[layout.commandId], bytes[layout.status]};
    return result;
}

int fcAwaitResponse(fk_info_t *fk, int bay, const FcResponseLayout &layout, FcResponse &response,
                    const std::function<bool()> &done, int reads)
{
    for (int i = 0; i < reads; i++) {
        int result = readResponse(fk, bay, layout, response);
        if (result != TUVO_SUCCESS || done())
            return result;
        if (interrupted())
            break;
        sleepMs(5000);
    }
    return TUVO_FC_NOT_RESPONDING;
}

int fcAwaitEnd(fk_info_t *fk, int bay, const FcResponseLayout &layout, FcResponse &response, int commandId,
               int reads)
{
    auto ended = [&] { return response.answers(commandId) && response.command_status != layout.running; };
    return fcAwaitResponse(fk, bay, layout, response, ended, reads);
}

int fcPreviousCommandId(fk_info_t *fk, int bay, const FcResponseLayout &layout, int &previousId)
{
    FcResponse response;
    int result = readResponse(fk, bay, layout, response);
    if (result != TUVO_SUCCESS) {
        TUVO_LOG("fw_get_vendor_info_block failed, block = %d", RESPONSE_BLOCK);
        TUVO_LOG_ERROR(result);
        CriticalSectionGuard guard(fkSoapLock); // other bays' threads use the connection too
        TUVO_LOG("fk->LastTransportErrorCode = 0x%x", static_cast<unsigned>(fk->LastTransportErrorCode));
        return result;
    }
    previousId = response.command_id;
    TUVO_LOG("Previous command_id = 0x%02x ", static_cast<unsigned>(previousId));
    return TUVO_SUCCESS;
}

int fcWriteCommand(fk_info_t *fk, int bay, int size, const uint8_t *bytes)
{
    int result = fw_set_vendor_info_block(fk, bay, COMMAND_BLOCK, size, bytes);
    if (result != TUVO_SUCCESS) {
        TUVO_LOG("fw_set_vendor_info_block failed block = %d", COMMAND_BLOCK);
        TUVO_LOG_ERROR(result);
    }
    return result;
}

// Copies a text into the bytes from first to last of a block that is all zero. The text may be secret, so the
// log only tells its kind.
static bool putText(uint8_t *block, size_t first, size_t last, std::string_view text, const char *kind)
{
    if (text.size() > last - first) { // the last byte ends the text
        TUVO_LOG("The %s is too long for the module", kind);
        return false;
    }
    memcpy(block + first, text.data(), text.size());
    return true;
}

int fcWriteLocation(fk_info_t *fk, int bay, const std::string &address, const std::string &imagePath,
                    std::optional<int> port)
{
    uint8_t block[fcBlockSize] = {};
    if (inet_pton(AF_INET, address.c_str(), block) != 1) {
        TUVO_LOG("Invalid FTP server IP address");
        return TUVO_FTP_ADDRESS;
    }
    if (!putText(block, 4, port ? 41 : 44, imagePath, "image path"))
        return TUVO_INVALID_PARAMETER;
    if (port) {
        block[43] = static_cast<uint8_t>(*port >> 8);
        block[44] = static_cast<uint8_t>(*port);
    }
    int result = fw_set_vendor_info_block(fk, bay, LOCATION_BLOCK, sizeof block, block);
    if (result != TUVO_SUCCESS) {
        TUVO_LOG("fw_set_vendor_info_block failed,block = %d", LOCATION_BLOCK);
        TUVO_LOG_ERROR(result);
    }
    return result;
}

int set_ftpCredentials(fk_info_t *fk, int bay, const std::string &userName, const SecureString &password)
{
    uint8_t block[fcBlockSize] = {};
    int result = TUVO_INVALID_PARAMETER;
    if (putText(block, 0, 11, userName, "FTP user name") &&
        putText(block, 12, 44, {password.text(), password.size()}, "FTP password")) {
        result = fw_set_vendor_info_block(fk, bay, CREDENTIALS_BLOCK, sizeof block, block);
        if (result != TUVO_SUCCESS) {
            TUVO_LOG("fw_set_vendor_info_block failed, block = %d", CREDENTIALS_BLOCK);
            TUVO_LOG_ERROR(result);
        }
    }
    explicit_bzero(block, sizeof block);
    return result;
}

int fcFollowProgress(fk_info_t *fk, int bay, const char *module, const std::function<int()> &ask, int block,
                     int &progress)
{
    for (int pass = 0; pass < 180; pass++) {
        int result = ask();
        if (result != TUVO_SUCCESS) {
            TUVO_LOG("%s failed to get progress on bay %d", module, bay);
            TUVO_LOG_ERROR(result);
            return result;
        }
        uint8_t bytes[fcBlockSize];
        result = fcReadBlock(fk, bay, block, sizeof bytes, bytes);
        if (result != TUVO_SUCCESS) {
            TUVO_LOG("Failed to get Vendor info block %d for bay %d", block, bay);
            TUVO_LOG_ERROR(result);
            return result;
        }
        int reading = bytes[44];
        TUVO_LOG("Update progress = %d on bay %d", reading, bay);
        if (reading <= 100) // anything else is no percentage: the last one stands
            progress = reading;
        if (reading == 100)
            return TUVO_SUCCESS;
        sleepMs(5000);
    }
    return TUVO_FC_PROGRESS;
}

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

// --- First generation: commands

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

int fc_waitModuleResponse(fk_info_t *fk, int bay, int commandId)
{
    FcResponse response;
    int firstId = 0;
    auto failed = [&] {
        return response.answers(commandId) && response.command_status != 0 &&
               response.command_status != response8.running;
    };
    int result = fcAwaitResponse(fk, bay, response8, response, [&] {
        if (firstId == 0)
            firstId = response.command_id;
        // A module that has moved on from the id that it showed at first has taken the command up.
        return failed() || response.command_id != firstId ||
               (response.answers(commandId) && response.command_status == 0);
    });
    if (result == TUVO_FC_NOT_RESPONDING)
        TUVO_LOG("WL-FC module is not responding, exiting firmware update process");
    if (result != TUVO_SUCCESS || !failed())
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
    return fc_waitModuleResponse(fk, bay, commandId);
}

// --- First generation: operations

int set_firmwareLocation(fk_info_t *fk, int bay, const std::string &address, const std::string &imagePath,
                         int port, bool withPort)
{
    if (!withPort)
        return fcWriteLocation(fk, bay, address, imagePath, {});
    TUVO_LOG("Setting new ftp information for FC module on bay %d", bay);
    return fcWriteLocation(fk, bay, address, imagePath, port);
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
    constexpr int commandId = 1;
    result = fc_execCommand(fk, bay, commandId, FcCommand::MODIFY_SERVICES);
    if (result != TUVO_SUCCESS) {
        TUVO_LOG("Failed to execute the command for bay %d", bay);
        return result;
    }
    sleepMs(10000);

    result = fc_waitModuleResponse(fk, bay, commandId);
    for (int waits = 1; result != TUVO_SUCCESS && !known && waits < 5; waits++) {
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

// --- First generation: SFTP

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

// The mailbox of WL-FC2 and WL-FC3 modules. What the first generation has too is in
// FcMailbox.cpp.
//
// Command block 14 (45 bytes)            Response block 15 (45 bytes)
//   0-1  command_id                        1     command_id of the last command taken up, its low byte
//   2-5  config_id, 1                      7     command_status: 0 success, 2 running, else failed
//   6-7  command                           8-44  after GET_MODULE_STATUS: peers/FkBlocks.cpp reads it
// Numbers have their high byte first.
//
// Location block 24 (45 bytes): written, always the layout with a port; read, the answers to commands
//    0-7   SCP user name                   (GET_LOGIN_CREDENTIALS)
//   12-27  SCP password                    (GET_LOGIN_CREDENTIALS)
//   28-43  copy location                   (GET_LOGIN_CREDENTIALS)
//   44     percentage of the update        (GET_UPDATE_PROGRESS)
#include "peers/FkWrap.h"
#include "platform/System.h"
#include "support/ErrorTable.h"
#include "support/TuvoLog.h"
#include "transport/FcMailbox.h"

#include <cstring>

static constexpr FcResponseLayout response45{fcBlockSize, 1, 7, 2};

// --- Commands

int fc2_get_previous_cmdID(fk_info_t *fk, int bay, int &previousId)
{
    return fcPreviousCommandId(fk, bay, response45, previousId);
}

int fc2_execCommand(fk_info_t *fk, int bay, int commandId, Fc2Command command)
{
    const uint8_t block[fcBlockSize] = {
        static_cast<uint8_t>(commandId >> 8), static_cast<uint8_t>(commandId), 0, 0, 0, fcConfigId, 0,
        static_cast<uint8_t>(command)};
    return fcWriteCommand(fk, bay, sizeof block, block);
}

int fc2_poll_command_complete_tmo(fk_info_t *fk, int bay, int commandId, int &status)
{
    TUVO_LOG("cmd id = 0x%x,timeout = %d", static_cast<unsigned>(commandId), 300);
    FcResponse response;
    int result = fcAwaitEnd(fk, bay, response45, response, commandId);
    if (result != TUVO_SUCCESS && result != TUVO_FC_NOT_RESPONDING) {
        TUVO_LOG("fw_get_vendor_info_block failed");
        TUVO_LOG("block = %d, rc = 0x%08x", RESPONSE_BLOCK, static_cast<unsigned>(result));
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
    TUVO_LOG("response.command_status = %d", response.command_status);
    return TUVO_FAILED;
}

int fc_poll_for_commandComplete(fk_info_t *fk, int bay, int commandId, int seconds)
{
    FcResponse response;
    int result = fcAwaitResponse(
        fk, bay, response45, response,
        [&] { return response.answers(commandId) && response.command_status == 0; }, seconds / 5);
    if (result == TUVO_FC_NOT_RESPONDING) {
        TUVO_LOG("WL-FC2 module is not responding, exiting firmware update process for Bay %d", bay);
        TUVO_LOG("WL-FC2 ACTIVATE_FIRMWARE_UPDATE command status failed for Bay %d", bay);
        TUVO_LOG("Status returned = 0x%x", static_cast<unsigned>(response.command_status));
    }
    return result;
}

static int tryCommand(fk_info_t *fk, int bay, Fc2Command command)
{
    int commandId;
    int result = fc2_get_previous_cmdID(fk, bay, commandId);
    if (result != TUVO_SUCCESS) {
        TUVO_LOG("WL-FC2 failed to get previous command id for bay %d", bay);
        return result;
    }
    commandId++;
    result = fc2_execCommand(fk, bay, commandId, command);
    if (result != TUVO_SUCCESS) {
        TUVO_LOG("Failed to execute the command on WL-FC2: bay=%d,id=%d,code=%d,config_id = %d", bay,
                 commandId, static_cast<int>(command), fcConfigId);
        return result;
    }
    result = fc_poll_for_commandComplete(fk, bay, commandId);
    if (result != TUVO_SUCCESS)
        TUVO_LOG("WL-FC2 failed to complete the command execution on bay %d", bay);
    return result;
}

int fc2_runCommand(fk_info_t *fk, int bay, Fc2Command command)
{
    for (int attempt = 1;; attempt++) {
        TUVO_LOG("WL-FC2 command retry count %d", attempt);
        int result = tryCommand(fk, bay, command);
        if (result == TUVO_SUCCESS || attempt == 2 || interrupted())
            return result;
    }
}

// --- Operations

int fc_set_firmwareLocation(fk_info_t *fk, int bay, const std::string &address, const std::string &imagePath,
                            int port, bool withPort)
{
    TUVO_LOG("Setting new FTP information for FC module in bay %d", bay);
    return fcWriteLocation(fk, bay, address, imagePath, withPort ? port : 21);
}

int fc_set_ftpCredentials(fk_info_t *fk, int bay, const std::string &userName, const SecureString &password)
{
    return fcWriteCredentials(fk, bay, userName, password);
}

int fc2_wait_activate_status(fk_info_t *fk, int bay, int firstCommandId, int &status)
{
    for (int pass = 0; pass < 180; pass++) {
        int commandId = firstCommandId + pass;
        int result = fc2_execCommand(fk, bay, commandId, Fc2Command::GET_UPDATE_STATUS);
        if (result != TUVO_SUCCESS) {
            TUVO_LOG("WL-FC2 fc_execCommand failed on bay %d", bay);
            return result;
        }
        sleepMs(10000);

        // One look; when it is not the end, fcAwaitEnd sleeps before the next question.
        FcResponse response;
        result = fcAwaitEnd(fk, bay, response45, response, commandId, 1);
        if (result == TUVO_SUCCESS) {
            status = response.command_status;
            return TUVO_SUCCESS;
        }
        if (result != TUVO_FC_NOT_RESPONDING) {
            TUVO_LOG("fw_get_vendor_info_block failed. block = %d", RESPONSE_BLOCK);
            TUVO_LOG_ERROR(result);
            return result;
        }
        if (interrupted())
            break;
    }
    status = 1;
    TUVO_LOG("Timed out for Bay %d", bay);
    return TUVO_INFO_BLOCK_ERROR;
}

int fc2_get_update_progress(fk_info_t *fk, int bay, int &progress)
{
    return fcFollowProgress(
        fk, bay, "WL-FC2", [&] { return fc2_runCommand(fk, bay, Fc2Command::GET_UPDATE_PROGRESS); },
        LOCATION_BLOCK, progress);
}

int fc2_get_scp_credentials(fk_info_t *fk, int bay, std::string &userName, SecureString &password,
                            std::string &copyLocation)
{
    int result = fc2_runCommand(fk, bay, Fc2Command::GET_LOGIN_CREDENTIALS);
    if (result != TUVO_SUCCESS) {
        TUVO_LOG("Failed to get login credentials");
        return result;
    }
    uint8_t block[fcBlockSize];
    for (int reads = 1; (result = fcReadBlock(fk, bay, LOCATION_BLOCK, sizeof block, block)) != TUVO_SUCCESS;
         reads++) {
        TUVO_LOG("Failed to read Scp credentials");
        sleepMs(2000);
        if (reads == 5) {
            TUVO_LOG("Failed to read the Dorvel block");
            return result;
        }
    }
    userName = fieldText(block, 8);
    copyLocation = fieldText(block + 28, 16);
    block[28] = 0; // now the password ends here at the latest
    password = SecureString(reinterpret_cast<const char *>(block + 12));
    explicit_bzero(block, sizeof block);
    return TUVO_SUCCESS;
}

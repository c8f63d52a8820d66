// The part of the mailbox that both module generations have in common.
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
// The texts end with a zero byte. Bytes not named are written as 0, in all blocks.
#include "transport/FcMailbox.h"

#include "core/TuvoLocks.h"
#include "peers/FkWrap.h"
#include "platform/System.h"
#include "support/ErrorTable.h"
#include "support/TuvoLog.h"

#include <arpa/inet.h>
#include <cstring>
#include <string_view>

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

int fcWriteCredentials(fk_info_t *fk, int bay, const std::string &userName, const SecureString &password)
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
        if (interrupted())
            break;
        sleepMs(5000);
    }
    return TUVO_FC_PROGRESS;
}

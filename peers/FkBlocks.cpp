// The vendor-information blocks: numbered byte areas that the module in a bay and the enclosure controller
// share. On the wire a block is hexadecimal text, two digits for each byte.
//
// Block 16 of an Ethernet module, its management account:
//    1-16  password, zero bytes behind it
//   29-32  IPv4 address
// Block 16 of a first-generation WL-FC module: from byte 1 the build id.
// Block 27 of a WL-FC module: the firmware revision as text.
// Block 15 of a newer WL-FC module, after it was asked for its status:
//    8     1 for an error, 2 for a report
//    9-    the error's text
//   34-42  the report's build id
#include "core/TuvoLocks.h"
#include "fkbind.h"
#include "peers/FkCall.h"
#include "support/ErrorTable.h"
#include "support/TuvoLog.h"

#include <cstring>

using namespace fkbind;

static constexpr int responseBlock = 15;
static constexpr int accountBlock = 16;
static constexpr int revisionBlock = 27;
static constexpr int fullBlockSize = 45;

static int hexDigit(char c)
{
    return c >= '0' && c <= '9'   ? c - '0'
           : c >= 'a' && c <= 'f' ? c - 'a' + 10
           : c >= 'A' && c <= 'F' ? c - 'A' + 10
                                  : -1;
}

int fw_hex2bin_block(uint8_t *buffer, const std::string &hex, int size)
{
    std::string bytes;
    for (size_t i = 0; i < hex.size(); i++) {
        int digit = hexDigit(hex[i]);
        if (digit < 0)
            return -1;
        if ((hex.size() - i) % 2 == 0 || i == 0)
            bytes.push_back(0);
        bytes.back() = static_cast<char>(bytes.back() << 4 | digit);
    }
    if (bytes.size() > static_cast<size_t>(size))
        return -1;
    memcpy(buffer, bytes.data(), bytes.size());
    return static_cast<int>(bytes.size());
}

// Reads a block's bytes and returns the error code; received tells how many the controller sent.
static int readBlock(fk_info_t *fk, int bay, int block, int count, uint8_t *bytes, int &received)
{
    memset(bytes, 0, static_cast<size_t>(count));
    received = -1;
    int result = fkAsk<_tsfk__getInterconnectTrayVendorInfoBlockResponse>(
        fk, soap_call_tsfk__getInterconnectTrayVendorInfoBlock,
        [&](const auto &answer) {
            if (answer.blockData)
                received = fw_hex2bin_block(bytes, answer.blockData, count);
        },
        bay, block, count);
    return result == TUVO_SUCCESS && received < 0 ? TUVO_INVALID_INFO_BLOCK : result;
}

int fw_get_vendor_info_block(fk_info_t *fk, int bay, int block, int count, uint8_t *bytes, int *received)
{
    if (!isBay(bay))
        return TUVO_INVALID_PARAMETER;
    CriticalSectionGuard guard(mailboxLock);
    int sent;
    return readBlock(fk, bay, block, count, bytes, received ? *received : sent);
}

int fw_set_vendor_info_block(fk_info_t *fk, int bay, int block, int count, const uint8_t *bytes)
{
    if (!isBay(bay))
        return TUVO_INVALID_PARAMETER;
    std::string hex;
    for (int i = 0; i < count; i++)
        hex += stringPrintf("%02X", bytes[i]);
    CriticalSectionGuard guard(mailboxLock);
    return fkChange<_tsfk__setInterconnectTrayVendorInfoBlockResponse>(
        fk, soap_call_tsfk__setInterconnectTrayVendorInfoBlock, bay, block, hex.data());
}

std::string fieldText(const uint8_t *field, size_t size)
{
    auto text = reinterpret_cast<const char *>(field);
    return std::string(text, strnlen(text, size));
}

int fw_get_vendor_info_revision(int bay, std::string &revision, fk_info_t *fk)
{
    uint8_t bytes[16];
    int result = fw_get_vendor_info_block(fk, bay, revisionBlock, sizeof bytes, bytes);
    if (result == TUVO_SUCCESS)
        revision = fieldText(bytes, sizeof bytes);
    else if (result != TUVO_INVALID_PARAMETER)
        TUVO_LOG("fw_get_vendor_info_block (0x%x )failed ", static_cast<unsigned>(revisionBlock));
    return result;
}

int fw_get_vendor_info_version(int bay, std::string &version, fk_info_t *fk, int block, int count)
{
    std::string revision;
    int result = fw_get_vendor_info_revision(bay, revision, fk);
    if (result != TUVO_SUCCESS)
        return result;

    auto blockNumber = static_cast<unsigned>(block);
    uint8_t bytes[fullBlockSize] = {};
    tuvoAssert(count > 0 && count <= fullBlockSize);
    result = fw_get_vendor_info_block(fk, bay, block, count, bytes);
    if (result != TUVO_SUCCESS) {
        TUVO_LOG("fw_get_vendor_info_block 0x%x failed", blockNumber);
        if (block != responseBlock)
            TUVO_LOG_ERROR(result);
        return result;
    }

    std::string buildId;
    if (block != responseBlock) {
        buildId = fieldText(bytes + 1, 15);
    } else if (bytes[8] == 1) {
        TUVO_LOG("fw_get_vendor_info_block 0x%x returned error String: %s", blockNumber,
                 fieldText(bytes + 9, fullBlockSize - 9).c_str());
        return TUVO_INFO_BLOCK_ERROR;
    } else if (bytes[8] == 2) {
        buildId = fieldText(bytes + 34, 9);
    }
    version = revision + " " + buildId;
    return TUVO_SUCCESS;
}

int fw_fk_get_BayIpAndPassword(fk_info_t *fk, int bay, SecureString &password, std::string &address)
{
    if (!isBay(bay))
        return TUVO_INVALID_PARAMETER;
    uint8_t bytes[fullBlockSize];
    int received;
    int result = readBlock(fk, bay, accountBlock, fullBlockSize, bytes, received);
    if (result == TUVO_SUCCESS && received < 33)
        result = TUVO_INVALID_INFO_BLOCK;
    if (result != TUVO_SUCCESS) {
        if (result == TUVO_INVALID_INFO_BLOCK)
            TUVO_LOG("Did not get good response from FK");
        return result;
    }

    char text[17] = "";
    memcpy(text, bytes + 1, 16);
    SecureString found(text);
    explicit_bzero(text, sizeof text);
    std::string dotted = stringPrintf("%d.%d.%d.%d", bytes[29], bytes[30], bytes[31], bytes[32]);
    explicit_bzero(bytes, sizeof bytes);
    if (found.empty()) {
        TUVO_LOG("Failed to read the password for bay %d", bay);
        return TUVO_INVALID_INFO_BLOCK;
    }
    password = found;
    address = dotted;
    return TUVO_SUCCESS;
}

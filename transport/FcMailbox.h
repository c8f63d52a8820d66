// What the mailbox operations of both module generations are made of, for the source files that implement
// them.
#pragma once

#include "transport/FcUpdate.h"

#include <cstdint>
#include <functional>
#include <optional>

// The blocks, by their numbers. The program writes and reads them whole.
enum FcBlock {
    COMMAND_BLOCK = 14,
    RESPONSE_BLOCK = 15,
    DATA_BLOCK = 17,
    SERVICES_BLOCK = 18,
    LOCATION_BLOCK = 24,
    CREDENTIALS_BLOCK = 25
};
constexpr int fcBlockSize = 45; // of most of them

// Every command block carries it.
constexpr int fcConfigId = 1;

// The places in a generation's response block, and the status of a command that is still running.
struct FcResponseLayout {
    int size, commandId, status, running;
};

struct FcResponse {
    int command_id = 0; // of the last command that the module took up, its low byte
    int command_status = 0;

    bool answers(int commandId) const { return command_id == (commandId & 0xff); }
};

// Reads a block; one that is not whole is an error.
int fcReadBlock(fk_info_t *fk, int bay, int block, int size, uint8_t *bytes);

constexpr int fcResponseReads = 60; // 5 s apart, until a module counts as silent

// Reads the response block until the answer is done. TUVO_FC_NOT_RESPONDING when it is not after all reads,
// or when the run is interrupted meanwhile.
int fcAwaitResponse(fk_info_t *fk, int bay, const FcResponseLayout &layout, FcResponse &response,
                    const std::function<bool()> &done, int reads = fcResponseReads);

// The same until the command has ended, well or not.
int fcAwaitEnd(fk_info_t *fk, int bay, const FcResponseLayout &layout, FcResponse &response, int commandId,
               int reads = fcResponseReads);

int fcPreviousCommandId(fk_info_t *fk, int bay, const FcResponseLayout &layout, int &previousId);
int fcWriteCommand(fk_info_t *fk, int bay, int size, const uint8_t *bytes);
int fcWriteLocation(fk_info_t *fk, int bay, const std::string &address, const std::string &imagePath,
                    std::optional<int> port);
int fcWriteCredentials(fk_info_t *fk, int bay, const std::string &userName, const SecureString &password);

// Repeats the question until the block that answers it tells 100 percent. The module's name is for the log.
int fcFollowProgress(fk_info_t *fk, int bay, const char *module, const std::function<int()> &ask, int block,
                     int &progress);

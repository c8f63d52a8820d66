// The sender's side of a copy, after the library has opened the channel and announced the file's size:
//
//   sender      the file's bytes, as many as announced
//   sender      one zero byte: the file was whole
//   receiver    one byte: 0 when it has written all, else 1 or 2 and a line that says what is wrong
#include "transport/TuvoScp.h"

#include "support/ErrorTable.h"
#include "support/Files.h"
#include "support/Text.h"
#include "support/TuvoLog.h"

#include <algorithm>
#include <cerrno>
#include <cstdio>
#include <cstring>
#include <libssh2.h>
#include <sys/stat.h>
#include <vector>

size_t TuvoScp::writeChunk(const Channel &channel, const char *bytes, size_t count)
{
    return send(bytes, count, count, [&](const char *next, size_t left) {
        ptrdiff_t result = libssh2_channel_write(channel.get(), next, left);
        if (result < 0 && result != LIBSSH2_ERROR_EAGAIN)
            TUVO_LOG("ERROR: Channel write failed. errno = %d, %s", errno, strerror(errno));
        return result;
    });
}

// Ends the file and reads what the receiver says to it.
bool TuvoScp::confirm(const Channel &channel)
{
    if (writeChunk(channel, "", 1) != 1)
        return false;
    char answer[256];
    ptrdiff_t count = repeat([&] { return libssh2_channel_read(channel.get(), answer, sizeof answer); });
    if (count > 0 && answer[0] == 0)
        return true;
    std::string reason =
        count > 1 ? std::string(answer + 1, static_cast<size_t>(count - 1)) : "no reason given";
    TUVO_LOG("The receiver did not take the file: %s", trim(reason, "\r\n").c_str());
    return false;
}

int TuvoScp::sendFile(const std::string &localPath, const std::string &remotePath)
{
    std::vector<char> buffer(1040000);
    File file(fopen(localPath.c_str(), "rb"), fclose);
    if (!file) {
        TUVO_LOG("File open failed for %s; errno = %d", localPath.c_str(), errno);
        return TUVO_SCP_WRITE;
    }
    struct stat status;
    if (fstat(fileno(file.get()), &status) != 0) {
        TUVO_LOG("Failed to get Stat");
        return TUVO_SCP_WRITE;
    }
    Channel channel(session ? repeat([&] {
                        return libssh2_scp_send64(session.get(), remotePath.c_str(), 0744, status.st_size, 0,
                                                  0);
                    })
                            : nullptr,
                    {this});
    if (!channel) {
        TUVO_LOG("Failed to get Channel");
        return TUVO_SCP_WRITE;
    }

    // The file may change meanwhile: not more than announced is sent, and less is a failure.
    auto left = static_cast<size_t>(status.st_size);
    size_t count;
    do {
        count = fread(buffer.data(), 1, buffer.size(), file.get());
        if (count == 0)
            TUVO_LOG("Nothing to read from the stream");
        count = std::min(count, left);
        if (writeChunk(channel, buffer.data(), count) < count)
            return TUVO_SCP_WRITE;
        left -= count;
    } while (count == buffer.size());
    if (left > 0) {
        TUVO_LOG("Could not read %s to its end", localPath.c_str());
        return TUVO_SCP_WRITE;
    }
    return confirm(channel) ? TUVO_SUCCESS : TUVO_SCP_WRITE;
}

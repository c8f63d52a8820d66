// An SSH session that copies files into a module, over SCP.
#pragma once

#include "transport/TuvoSsh.h"

class TuvoScp : public TuvoSsh {
public:
    // Returns 0, or 231 for every kind of failure.
    int sendFile(const std::string &localPath, const std::string &remotePath);

private:
    size_t writeChunk(const Channel &channel, const char *bytes, size_t count);
    bool confirm(const Channel &channel);
};

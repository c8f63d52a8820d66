// The program as its host sees it: one object for one run. Destroying it cleans up, whatever the run came to.
#pragma once

#include "core/TuvoContext.h"

class TuvoInterface {
public:
    TuvoInterface() = default;
    ~TuvoInterface();
    TuvoInterface(const TuvoInterface &) = delete;
    TuvoInterface &operator=(const TuvoInterface &) = delete;

    // Starts the run: its working directory, its log, and what it needs of the system.
    int Initialize();

private:
    TuvoContext context;
};

// Start and end of a run. In between, the current directory is the run's own working directory, where
// packages, images and the program log lie; the directory above it receives what outlives the run.
#pragma once

#include "core/TuvoContext.h"

// Makes the working directory, "tuvo-" and the process id, below the current directory or else below the one
// that TEMP names, and changes into it. A number follows when a killed run has left one of that name. Starts
// the program log there, named like the host's log file, and what the run needs of the system. Returns 0, or
// 1 when there is no place for the directory.
int tuvoInit(TuvoContext &context, const std::string &hostLog);

// Hands the program log over to the host's log file, or else to standard error, changes to the directory
// above the working directory and removes that one. Does nothing when this run made none.
void tuvoCleanUpFiles(TuvoContext &context);

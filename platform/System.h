// Small services of the system: sleeping, paths, sockets, interrupts, the user's rights.
#pragma once

#include <functional>
#include <string>

// All waiting for time to pass goes through here. A test replaces the sleep by a function that records
// the time asked for; an empty function brings the real one back.
void sleepMs(unsigned milliseconds);
void replaceSleep(std::function<void(unsigned milliseconds)> sleep);

// The name below the directory; a name that is absolute already stays as it is.
std::string joinPath(const std::string &directory, const std::string &name);

// Once at start-up. A peer that closes its connection then shows as a failed write, not as a signal.
void startSockets();

// Once at start-up. A file that grows beyond the user's limit then shows as a failed write, not as a signal.
void watchFileSizes();

// Ctrl-C, a request to end and a closed terminal only set a flag: the run ends at its next step, with its
// clean-up.
void watchForInterrupt();
bool interrupted();

// True when the user may do what is kept for the administrator, such as serving on port 21.
bool isAdministrator();

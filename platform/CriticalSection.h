// A lock that its own holder may take again. The longest-held ones guard whole exchanges with a peer,
// whose steps take the same lock.
#pragma once

#include <mutex>

using CriticalSection = std::recursive_mutex;
using CriticalSectionGuard = std::lock_guard<CriticalSection>;

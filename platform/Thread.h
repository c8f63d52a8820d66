// Starting threads. Each one reports its crash like the main thread does (CrashDump.h).
#pragma once

#include <functional>
#include <thread>

// Runs the body on a new thread and returns its handle, to be joined or detached by the caller. The
// handle is not joinable when the system gave no thread.
std::thread startThread(std::function<void()> body);

// The id under which the system's own tools list the calling thread.
unsigned currentThreadId();

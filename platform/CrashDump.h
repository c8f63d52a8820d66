// The crash-dump filter: when the process dies of a fault, it leaves "Minidump.dmp" in the current
// directory, a text file that holds the signal and the stack of the thread that failed. Its addresses
// become source lines with addr2line.
#pragma once

#include <csignal>
#include <memory>

// Installs the filter for the calling thread, for as long as the object lives.
class ExceptionFilter {
public:
    ExceptionFilter();
    ~ExceptionFilter();
    ExceptionFilter(const ExceptionFilter &) = delete;
    ExceptionFilter &operator=(const ExceptionFilter &) = delete;

private:
    std::unique_ptr<char[]> memory; // a stack of the filter's own, since a thread may die of a full one
    stack_t previous = {};
};

// The filter itself, a signal handler: writes the dump and lets the process die of the signal.
void tuvoExceptionFilter(int signal);

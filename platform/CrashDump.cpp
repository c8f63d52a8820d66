#include "platform/CrashDump.h"

#include <cstring>
#include <execinfo.h>
#include <fcntl.h>
#include <unistd.h>

static constexpr size_t stackSize = 64 * 1024;
static constexpr int faults[] = {SIGSEGV, SIGBUS, SIGFPE, SIGILL, SIGABRT};

// Runs inside a signal handler, where only a few functions may be called.
void tuvoExceptionFilter(int signal)
{
    int file = open("Minidump.dmp", O_WRONLY | O_CREAT | O_TRUNC, 0600);
    if (file >= 0) {
        char title[] = "tuvo died of signal 00\n";
        title[sizeof title - 4] = static_cast<char>('0' + signal / 10);
        title[sizeof title - 3] = static_cast<char>('0' + signal % 10);
        void *frames[64];
        if (write(file, title, sizeof title - 1) > 0)
            backtrace_symbols_fd(frames, backtrace(frames, 64), file);
        close(file);
    }
    raise(signal); // SA_RESETHAND has put the default action back
}

ExceptionFilter::ExceptionFilter() : memory(new char[stackSize])
{
    void *frame;
    backtrace(&frame, 1); // the first call loads a library, which the handler must not do

    stack_t stack = {};
    stack.ss_sp = memory.get();
    stack.ss_size = stackSize;
    sigaltstack(&stack, &previous);

    struct sigaction action = {};
    action.sa_handler = tuvoExceptionFilter;
    action.sa_flags = static_cast<int>(SA_ONSTACK | SA_RESETHAND);
    for (int fault : faults)
        sigaction(fault, &action, nullptr);
}

ExceptionFilter::~ExceptionFilter()
{
    sigaltstack(&previous, nullptr);
}

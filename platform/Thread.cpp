#include "platform/Thread.h"

#include "platform/CrashDump.h"

#include <system_error>
#include <unistd.h>

std::thread startThread(std::function<void()> body)
{
    try {
        return std::thread([body = std::move(body)] {
            ExceptionFilter filter;
            body();
        });
    } catch (const std::system_error &) {
        return {};
    }
}

unsigned currentThreadId()
{
    return static_cast<unsigned>(gettid());
}

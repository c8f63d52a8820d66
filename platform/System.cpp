#include "platform/System.h"

#include <chrono>
#include <csignal>
#include <filesystem>
#include <thread>
#include <unistd.h>

static std::function<void(unsigned)> testSleep;
static volatile std::sig_atomic_t interruptSeen;

void sleepMs(unsigned milliseconds)
{
    if (testSleep)
        testSleep(milliseconds);
    else
        std::this_thread::sleep_for(std::chrono::milliseconds(milliseconds));
}

void replaceSleep(std::function<void(unsigned)> sleep)
{
    testSleep = std::move(sleep);
}

std::string joinPath(const std::string &directory, const std::string &name)
{
    return std::filesystem::path(directory) / name;
}

void startSockets()
{
    std::signal(SIGPIPE, SIG_IGN);
}

void watchFileSizes()
{
    std::signal(SIGXFSZ, SIG_IGN);
}

void watchForInterrupt()
{
    interruptSeen = 0;
    struct sigaction action = {};
    action.sa_handler = [](int) { interruptSeen = 1; };
    for (int signal : {SIGINT, SIGTERM}) // without SA_RESTART, so that waiting for a peer ends
        sigaction(signal, &action, nullptr);

    struct sigaction hangUp = {};
    sigaction(SIGHUP, nullptr, &hangUp);
    if (hangUp.sa_handler != SIG_IGN) // as nohup sets it
        sigaction(SIGHUP, &action, nullptr);
}

bool interrupted()
{
    return interruptSeen;
}

bool isAdministrator()
{
    return geteuid() == 0;
}

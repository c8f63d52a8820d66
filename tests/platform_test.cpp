#include "platform/CrashDump.h"
#include "platform/System.h"
#include "platform/Thread.h"
#include "Scratch.h"

#include <csignal>

TEST(Crash, LeavesTheStackInTheDumpFile)
{
    Scratch scratch;
    EXPECT_EXIT(
        {
            startThread([] { std::raise(SIGFPE); }).join(); // a thread's crash is reported too
        },
        testing::KilledBySignal(SIGFPE), "");
    std::string dump = readFile("Minidump.dmp");
    EXPECT_EQ(dump.rfind("tuvo died of signal 08\n", 0), 0u) << dump;
    EXPECT_GT(std::count(dump.begin(), dump.end(), '\n'), 3) << dump;
}

TEST(Interrupt, OnlySetsAFlag)
{
    watchForInterrupt();
    EXPECT_FALSE(interrupted());
    std::raise(SIGINT);
    EXPECT_TRUE(interrupted());
    std::signal(SIGINT, SIG_DFL);
}

#include "core/TuvoInit.h"
#include "Scratch.h"

#include <future>
#include <sys/stat.h>
#include <unistd.h>

namespace fs = std::filesystem;

static const std::string runName = "tuvo-" + std::to_string(getpid());

TEST(Run, WorksInADirectoryOfItsOwnAndHandsItsLogOver)
{
    Scratch scratch;
    writeFile("host.log", "from the host\n");
    TuvoContext context;
    ASSERT_EQ(tuvoInit(context, scratch.directory / "host.log"), 0);
    EXPECT_EQ(fs::current_path(), scratch.directory / runName);
    EXPECT_EQ(fs::status(".").permissions(), fs::perms::owner_all);
    TUVO_LOG("a line of the run");
    EXPECT_TRUE(contains(readFile("host.log"), "a line of the run"));
    fs::create_directories("wlfc2/below");

    tuvoCleanUpFiles(context);
    EXPECT_EQ(fs::current_path(), scratch.directory);
    EXPECT_FALSE(fs::exists(runName));
    std::string log = readFile("host.log");
    EXPECT_EQ(log.rfind("from the host\n[", 0), 0u) << log;
    EXPECT_TRUE(contains(log, "a line of the run")) << log;
}

TEST(Run, MakesRoomBeforeItCopiesItsLog)
{
    Scratch scratch;
    const std::string hostLog = scratch.directory / "host.log";
    mkfifo(hostLog.c_str(), 0600);
    TuvoContext context;
    ASSERT_EQ(tuvoInit(context, hostLog), 0);
    const std::string log(1000000, 'x'), package = fs::absolute("WLPackage.bin");
    writeFile("host.log", log); // more than the pipe takes: the copy waits for its reader
    writeFile(package, "half of it");
    auto end = std::async(std::launch::async, [&] { tuvoCleanUpFiles(context); });
    std::ifstream copy(hostLog);
    EXPECT_FALSE(fs::exists(package));
    EXPECT_EQ(std::string(std::istreambuf_iterator<char>(copy), {}), log);
}

TEST(Run, NeverTouchesADirectoryThatWasThere)
{
    Scratch scratch;
    fs::create_directories(runName);
    writeFile(runName + "/precious", "x");
    TuvoContext context;
    ASSERT_EQ(tuvoInit(context, ""), 0);
    EXPECT_EQ(fs::current_path(), scratch.directory / (runName + "-2"));
    tuvoCleanUpFiles(context);
    EXPECT_FALSE(fs::exists(runName + "-2"));
    EXPECT_TRUE(fs::exists(runName + "/precious"));
}

TEST(Run, FallsBackToTemp)
{
    Scratch scratch;
    fs::create_directory("temp");
    fs::current_path("/proc/self"); // where nobody can make a directory
    unsetenv("TEMP");
    TuvoContext refused;
    EXPECT_EQ(tuvoInit(refused, ""), 1);
    EXPECT_TRUE(contains(scratch.log(), "Could not create a working directory")) << scratch.log();
    tuvoCleanUpFiles(refused);

    setenv("TEMP", (scratch.directory / "temp").c_str(), 1);
    TuvoContext context;
    ASSERT_EQ(tuvoInit(context, ""), 0);
    EXPECT_EQ(fs::current_path(), scratch.directory / "temp" / runName);
    tuvoCleanUpFiles(context);
    EXPECT_TRUE(fs::is_empty(scratch.directory / "temp"));
    unsetenv("TEMP");
}

TEST(Run, ShowsItsLogWhenTheHostsFileCannotBeWritten)
{
    for (const char *hostLog : {"/dev/full", "/missing/host.log"}) {
        Scratch scratch;
        testing::internal::CaptureStderr();
        TuvoContext context;
        ASSERT_EQ(tuvoInit(context, hostLog), 0);
        TUVO_LOG("why it failed");
        tuvoCleanUpFiles(context);
        TUVO_LOG("the end");
        std::string shown = testing::internal::GetCapturedStderr();
        EXPECT_TRUE(contains(shown, "why it failed") && contains(shown, "the end")) << shown;
        EXPECT_TRUE(contains(shown, "Could not copy the program log to " + std::string(hostLog))) << shown;
    }
}

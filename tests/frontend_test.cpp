#include "frontend/Environment.h"
#include "frontend/TuvoInterface.h"
#include "Scratch.h"

TEST(TuvoInterface, LogsToTheHostsFileThoughItsNameIsRelative)
{
    Scratch scratch;
    setenv("WL_LOG_FILE", "host.log", 1);
    {
        TuvoInterface tuvo;
        ASSERT_EQ(tuvo.Initialize(environmentFile("WL_LOG_FILE")), 0);
        TUVO_LOG("a line of the run");
    }
    EXPECT_TRUE(contains(readFile(scratch.directory / "host.log"), "a line of the run"));
    EXPECT_EQ(std::distance(std::filesystem::directory_iterator("."), {}), 1);
    unsetenv("WL_LOG_FILE");
    EXPECT_EQ(environmentFile("WL_LOG_FILE"), "");
}

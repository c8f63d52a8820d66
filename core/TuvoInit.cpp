#include "core/TuvoInit.h"

#include "platform/System.h"
#include "support/ErrorTable.h"
#include "support/Text.h"
#include "support/TuvoLog.h"

#include <cerrno>
#include <cstdlib>
#include <filesystem>
#include <fstream>
#include <iostream>
#include <sys/stat.h>
#include <unistd.h>

namespace fs = std::filesystem;

// The directory must be new and the user's alone: the run trusts the files in it, and removes it at the end.
static bool makeWorkingDirectory(TuvoContext &context, const fs::path &parent)
{
    std::error_code error;
    const std::string wanted = fs::absolute(parent, error) / stringPrintf("tuvo-%d", getpid());
    std::string directory = wanted;
    // A killed run can have left one, and containers repeat their process ids.
    for (int number = 2; mkdir(directory.c_str(), 0700) != 0; number++) {
        if (errno != EEXIST)
            return false;
        directory = wanted + "-" + std::to_string(number);
    }
    if (chdir(directory.c_str()) != 0) {
        rmdir(directory.c_str());
        return false;
    }
    context.workingDirectory = directory;
    return true;
}

static std::string logName(const TuvoContext &context)
{
    std::string name = fs::path(context.hostLog).filename();
    return joinPath(context.workingDirectory, name.empty() ? "tuvo.log" : name);
}

int tuvoInit(TuvoContext &context, const std::string &hostLog)
{
    context.hostLog = hostLog;
    watchForInterrupt(); // before there is anything to clean up
    watchFileSizes();
    const char *temp = getenv("TEMP");
    if (!makeWorkingDirectory(context, ".") && !(temp && *temp && makeWorkingDirectory(context, temp))) {
        TUVO_LOG("Could not create a working directory, neither in the current directory nor in TEMP");
        return TUVO_FAILED;
    }
    TuvoLogger::instance().setFile(logName(context));

    startSockets();
    context.administrator = isAdministrator();
    if (!context.administrator)
        TUVO_LOG("Warning: the user is not an administrator of this machine");
    return TUVO_SUCCESS;
}

static bool copyLog(const std::string &log, std::ostream &target)
{
    std::ifstream source(log, std::ios::binary);
    if (source && source.peek() != std::ifstream::traits_type::eof())
        target << source.rdbuf();
    target.flush();
    return source && target;
}

void tuvoCleanUpFiles(TuvoContext &context)
{
    if (context.workingDirectory.empty())
        return;
    std::string log = logName(context);
    TuvoLogger::instance().setFile(context.hostLog);
    std::error_code error, ignored;
    for (fs::directory_iterator file(context.workingDirectory, error), end; !error && file != end;
         file.increment(error)) {
        if (file->path() != log) // its copy may need their room
            fs::remove_all(file->path(), ignored);
    }
    if (!context.hostLog.empty()) {
        std::ofstream target(context.hostLog, std::ios::binary | std::ios::app);
        if (!copyLog(log, target)) {
            TUVO_LOG("Could not copy the program log to %s", context.hostLog.c_str());
            copyLog(log, std::cerr); // the only other place that outlives the run
        }
    }

    fs::current_path(fs::path(context.workingDirectory).parent_path(), error);
    fs::remove_all(context.workingDirectory, error);
    if (error)
        TUVO_LOG("Could not remove %s - %s", context.workingDirectory.c_str(), error.message().c_str());
    context.workingDirectory.clear();
}

#include "support/TuvoLog.h"

#include "platform/Thread.h"

#include <cstdio>
#include <cstdlib>
#include <cstring>
#include <ctime>
#include <filesystem>

static std::string baseName(const char *source)
{
    return std::filesystem::path(source).stem();
}

TuvoLogger &TuvoLogger::instance()
{
    static auto *logger = new TuvoLogger; // never destroyed: other threads may log until the very end
    return *logger;
}

void TuvoLogger::setFile(const std::string &path)
{
    CriticalSectionGuard guard(lock);
    file = path;
}

void TuvoLogger::write(const char *source, int line, const std::string &message)
{
    CriticalSectionGuard guard(lock);
    char time[32];
    time_t now = std::time(nullptr);
    ctime_r(&now, time);
    time[strcspn(time, "\n")] = '\0';

    char place[64];
    snprintf(place, sizeof place, "(%u)[%s:%d]", currentThreadId(), baseName(source).c_str(), line);
    std::string text = std::string("[") + time + "] " + place + " : " + message + "\n";

    FILE *log = file.empty() ? nullptr : fopen(file.c_str(), "a");
    bool written = log && fputs(text.c_str(), log) >= 0;
    if ((log && fclose(log) != 0) || !written) // a full disk shows when the file is closed
        fputs(text.c_str(), stderr);
}

void tuvoAssertFailed(const char *source, int line)
{
    fprintf(stderr, "** ASSERT: (%u) %s[%d]\n", currentThreadId(), baseName(source).c_str(), line);
    std::_Exit(EXIT_FAILURE);
}

void safeCopy(char *destination, size_t size, const char *text, const char *source, int line)
{
    size_t length = strlen(text);
    if (length < size) {
        memcpy(destination, text, length + 1);
        return;
    }
    static const char stopped[] = "ERROR: An exception occurred. TUVO cannot continue.";
    printf("%s\n", stopped);
    fflush(stdout);
    for (const std::string &message : {std::string(stopped), std::string("Buffer overflow caught!!!!"),
                                       stringPrintf("Destination size = %d", static_cast<int>(size))})
        TuvoLogger::instance().write(source, line, message);
    std::_Exit(EXIT_FAILURE);
}

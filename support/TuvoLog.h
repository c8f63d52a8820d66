// The program log, and the two ways in which the program stops itself when it can't go on.
//
// Every line of the log:
//   [Fri Dec 25 01:52:53 2026] (thread id)[source name:line number] : message
// The source name is that of the file where the line stands, without folder and ending.
#pragma once

#include "platform/CriticalSection.h"
#include "support/Text.h"

#include <cstddef>
#include <string>

// Logs a message, formatted as printf does and cut at 1023 characters.
#define TUVO_LOG(...) TuvoLogger::instance().write(__FILE__, __LINE__, stringPrintf(__VA_ARGS__))

class TuvoLogger {
public:
    static TuvoLogger &instance();

    // The file that the lines go to from now on. Until there is one, and when it can't be written, they go to
    // standard error.
    void setFile(const std::string &path);

    void write(const char *source, int line, const std::string &message);

private:
    CriticalSection lock;
    std::string file;
};

// For what only a mistake in the program can bring about, such as a missing record: says where, and ends
// the process with status 1.
#define tuvoAssert(condition) ((condition) ? void() : tuvoAssertFailed(__FILE__, __LINE__))
[[noreturn]] void tuvoAssertFailed(const char *source, int line);

// Copies a text into a fixed character array. One that doesn't fit ends the process with status 1; the log
// tells the sizes but not the text, which may be secret.
#define SAFE_STRCPY(destination, text) safeCopy(destination, sizeof(destination), text, __FILE__, __LINE__)
void safeCopy(char *destination, size_t size, const char *text, const char *source, int line);

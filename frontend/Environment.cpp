#include "frontend/Environment.h"

#include "support/ErrorTable.h"
#include "support/Text.h"
#include "support/TuvoLog.h"

#include <cstdlib>
#include <filesystem>

std::string environmentText(const char *name)
{
    return copyString(getenv(name));
}

int requireSettings(std::initializer_list<const char *> names)
{
    int result = TUVO_SUCCESS;
    for (const char *name : names) {
        if (environmentText(name).empty()) {
            TUVO_LOG("%s is unset or empty, but this run needs it", name);
            result = TUVO_INVALID_PARAMETER;
        }
    }
    return result;
}

std::string environmentFile(const char *name)
{
    std::string file = environmentText(name);
    std::error_code error;
    return file.empty() ? file : std::filesystem::absolute(file, error).string();
}

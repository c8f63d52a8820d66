#include "frontend/Environment.h"

#include "support/Text.h"

#include <cstdlib>
#include <filesystem>

std::string environmentText(const char *name)
{
    return copyString(getenv(name));
}

std::string environmentFile(const char *name)
{
    std::string file = environmentText(name);
    std::error_code error;
    return file.empty() ? file : std::filesystem::absolute(file, error).string();
}

#include "support/Files.h"

#include "support/ErrorTable.h"
#include "support/TuvoLog.h"

#include <algorithm>
#include <cerrno>
#include <cstring>
#include <filesystem>
#include <unistd.h>

bool closeWritten(File &file)
{
    bool good = fflush(file.get()) == 0 && !ferror(file.get());
    if (!good && ftruncate(fileno(file.get()), 0) != 0)
        TUVO_LOG("Could not empty a file that was not written whole");
    return fclose(file.release()) == 0 && good;
}

int listDirectory(const std::string &directory, std::vector<std::string> &directories,
                  std::vector<std::string> &files, bool descend)
{
    std::vector<std::filesystem::directory_entry> entries;
    std::error_code error;
    std::filesystem::directory_iterator entry(directory, error);
    for (; !error && entry != std::filesystem::directory_iterator(); entry.increment(error))
        entries.push_back(*entry);
    if (error) {
        TUVO_LOG("Could not list %s - %s", directory.c_str(), error.message().c_str());
        return -1;
    }
    std::sort(entries.begin(), entries.end());

    int count = 0;
    for (const auto &found : entries) {
        std::string name = found.path().filename();
        if (name[0] == '.')
            continue;
        std::string path = directory + "/" + name;
        if (!std::filesystem::is_directory(found.symlink_status(error))) {
            files.push_back(path);
            count++;
            continue;
        }
        directories.push_back(path);
        int below = descend ? listDirectory(path, directories, files, descend) : 0;
        if (below < 0)
            return -1;
        count += below;
    }
    return count;
}

int readFileToBuffer(const std::string &path, void *buffer, size_t size)
{
    memset(buffer, 0, size);
    File file(fopen(path.c_str(), "rb"), fclose);
    if (!file)
        return errno == ENOENT ? TUVO_FILE_NOT_FOUND : TUVO_FILE_READ;
    size_t count = fread(buffer, 1, size, file.get());
    return count < size && ferror(file.get()) ? TUVO_FILE_READ : TUVO_SUCCESS;
}

// A directory for one test: the current directory while the object lives, then removed. The program log
// goes to a file in it.
#pragma once

#include "support/TuvoLog.h"

#include <filesystem>
#include <fstream>
#include <gtest/gtest.h>
#include <iterator>
#include <string>

inline std::string readFile(const std::filesystem::path &path)
{
    std::ifstream file(path, std::ios::binary);
    return {std::istreambuf_iterator<char>(file), {}};
}

inline void writeFile(const std::filesystem::path &path, const std::string &content)
{
    std::ofstream(path, std::ios::binary) << content;
}

class Scratch {
public:
    Scratch() : previous(std::filesystem::current_path())
    {
        char name[] = "/tmp/tuvo-test-XXXXXX";
        directory = mkdtemp(name);
        std::filesystem::current_path(directory);
        TuvoLogger::instance().setFile(directory / "test.log");
    }
    ~Scratch()
    {
        TuvoLogger::instance().setFile("");
        std::filesystem::current_path(previous);
        std::filesystem::remove_all(directory);
    }

    std::string log() const { return readFile(directory / "test.log"); }

    std::filesystem::path directory;

private:
    std::filesystem::path previous;
};

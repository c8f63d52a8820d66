#include "support/Text.h"

#include <algorithm>
#include <cstdarg>
#include <cstdio>
#include <cstdlib>
#include <limits>

static const char digits[] = "0123456789";

std::string stringPrintf(const char *format, ...)
{
    char text[1024] = "";
    va_list arguments;
    va_start(arguments, format);
    vsnprintf(text, sizeof text, format, arguments);
    va_end(arguments);
    return text;
}

std::string copyString(const char *text)
{
    return text ? text : "";
}

static std::string lowerCase(std::string text)
{
    for (char &c : text) {
        if (c >= 'A' && c <= 'Z')
            c = static_cast<char>(c - 'A' + 'a');
    }
    return text;
}

bool contains(const std::string &text, const std::string &part)
{
    return text.find(part) != std::string::npos;
}

bool containsIgnoreCase(const std::string &text, const std::string &part)
{
    return contains(lowerCase(text), lowerCase(part));
}

bool equalsIgnoreCase(const std::string &left, const std::string &right)
{
    return lowerCase(left) == lowerCase(right);
}

bool isPlainFileName(const std::string &name)
{
    static const char plain[] = "abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ0123456789._-";
    return !name.empty() && name.find_first_not_of(plain) == std::string::npos && name[0] != '-' &&
           name != "." && name != "..";
}

std::string &trim(std::string &text, const std::string &characters)
{
    return trimLeft(trimRight(text, characters), characters);
}

std::string &trimLeft(std::string &text, const std::string &characters)
{
    return text.erase(0, std::min(text.find_first_not_of(characters), text.size()));
}

std::string &trimRight(std::string &text, const std::string &characters)
{
    return text.erase(text.find_last_not_of(characters) + 1);
}

int stringToInt(const std::string &text)
{
    size_t start = !text.empty() && text[0] == '-';
    if (start == text.size() || text.find_first_not_of(digits, start) != std::string::npos)
        return -1;
    long long number = strtoll(text.c_str(), nullptr, 10);
    bool fits = number >= std::numeric_limits<int>::min() && number <= std::numeric_limits<int>::max();
    return fits ? static_cast<int>(number) : -1;
}

uint32_t stringToUnsigned(const std::string &text)
{
    if (text.find_first_not_of(digits) != std::string::npos)
        return 0;
    unsigned long long number = strtoull(text.c_str(), nullptr, 0);
    return static_cast<uint32_t>(std::min<unsigned long long>(number, std::numeric_limits<uint32_t>::max()));
}

double stringToDouble(const std::string &text)
{
    // Only what can belong to a decimal number: strtod also reads "0x10", "inf" and "nan".
    return strtod(text.substr(0, text.find_first_not_of(" \t+-.eE0123456789")).c_str(), nullptr);
}

std::string intToString(int number)
{
    return std::to_string(number);
}

std::string ulongToString(uint32_t number)
{
    return std::to_string(number);
}

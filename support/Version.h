// Firmware versions. Where a threshold is a plain decimal number, stringToDouble (Text.h) reads it instead.
#pragma once

#include <string>

// A version of two or three numbers, compared number by number: 4.08 is older than 4.10.
struct VersionNumber {
    int majorNumber = 0;
    int minorNumber = 0;
    int thirdNumber = -1; // -1 when the version has two numbers

    VersionNumber() = default;
    explicit VersionNumber(const std::string &dottedText);

    // "4.08", or "4.8.2" with a third number.
    std::string text() const;
};

bool operator==(const VersionNumber &left, const VersionNumber &right);
bool operator<(const VersionNumber &left, const VersionNumber &right);
inline bool operator!=(const VersionNumber &left, const VersionNumber &right)
{
    return !(left == right);
}

// The firmware of an image or of a module.
struct VersionInfo {
    std::string version;
    std::string buildId;
    int majorNumber = 0;
    int minorNumber = 0;
    bool fipsCompliant = false;
    std::string softResetThreshold;
};

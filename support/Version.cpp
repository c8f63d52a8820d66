#include "support/Version.h"

#include "support/Text.h"
#include "support/TokenList.h"

#include <algorithm>
#include <tuple>

VersionNumber::VersionNumber(const std::string &dottedText)
{
    TokenList parts(dottedText, ".");
    majorNumber = std::max(stringToInt(parts.tokenAt(0)), 0);
    minorNumber = std::max(stringToInt(parts.tokenAt(1)), 0);
    thirdNumber = stringToInt(parts.tokenAt(2));
}

std::string VersionNumber::text() const
{
    return thirdNumber < 0 ? stringPrintf("%d.%02d", majorNumber, minorNumber)
                           : stringPrintf("%d.%d.%d", majorNumber, minorNumber, thirdNumber);
}

static auto numbers(const VersionNumber &version)
{
    return std::tie(version.majorNumber, version.minorNumber, version.thirdNumber);
}

bool operator==(const VersionNumber &left, const VersionNumber &right)
{
    return numbers(left) == numbers(right);
}

bool operator<(const VersionNumber &left, const VersionNumber &right)
{
    return numbers(left) < numbers(right);
}

#include "support/Url.h"

#include "support/Text.h"

#include <algorithm>

struct SchemeInfo {
    UrlInfo::Scheme scheme;
    const char *text;
    int port;
};
static constexpr SchemeInfo schemes[] = {
    {UrlInfo::HTTP, "http", 80}, {UrlInfo::HTTPS, "https", 443}, {UrlInfo::FTP, "ftp", 21}};

// Cuts the text at the first delimiter and returns what follows it; all of the text stays when there is none.
static std::string cutAt(std::string &text, const std::string &delimiter)
{
    size_t place = text.find(delimiter);
    if (place == std::string::npos)
        return "";
    std::string rest = text.substr(place + delimiter.size());
    text.erase(place);
    return rest;
}

// The "@" behind the user information of an FTP URL, given without "ftp://". A password may hold "/" and "@"
// though it should not: it ends at the last "@" with a "/" behind it, unless an IP address or a name with a
// dot stands before the first "/": that is the host. Without a password, the first "/" begins the path, which
// may hold "@" too.
static size_t findUserEnd(const std::string &text)
{
    size_t slash = text.find('/'), mark = text.find_first_of(":@/[");
    bool hasPassword = mark != std::string::npos && text[mark] == ':' &&
                       stringToInt(text.substr(mark + 1, slash - mark - 1)) < 0; // else it is the host's port
    size_t first = text.rfind('@', slash);
    bool hostFollows = first != std::string::npos && text.find_first_of(".[", first) < slash;
    return hasPassword && !hostFollows ? text.rfind('@', text.rfind('/')) : first;
}

static void parseHost(const std::string &host, UrlInfo &info)
{
    size_t bracket = host.find(']');
    size_t colon = host.find(':', bracket == std::string::npos ? 0 : bracket);
    info.host = host.substr(0, colon);
    if (bracket != std::string::npos) {
        size_t start = host.find('[') + 1;
        info.host = start <= bracket ? host.substr(start, bracket - start) : "";
    }
    if (colon != std::string::npos)
        info.port = stringToInt(host.substr(colon + 1));
    info.portText = intToString(info.port);
}

static bool fits(const UrlInfo &info)
{
    return info.host.size() <= 63 && info.portText.size() <= 9 && info.directory.size() <= 255 &&
           info.path.size() <= 255 && info.user.size() <= 63 && info.password.size() <= 63;
}

bool parseUrl(const std::string &url, UrlInfo &info)
{
    info = {};
    if (std::any_of(url.begin(), url.end(), [](unsigned char c) { return c < ' ' || c == 0x7f; }))
        return false;

    std::string host = url;
    std::string rest = cutAt(host, "://");
    for (const SchemeInfo &scheme : schemes) {
        if (!equalsIgnoreCase(host, scheme.text))
            continue;
        info.scheme = scheme.scheme;
        info.schemeText = scheme.text;
        info.port = scheme.port;
    }
    if (info.scheme == UrlInfo::NONE)
        return false;

    host = rest;
    size_t at = info.scheme == UrlInfo::FTP ? findUserEnd(host) : std::string::npos;
    if (at != std::string::npos) {
        info.user = host.substr(0, at);
        info.password = cutAt(info.user, ":");
        info.hasCredentials = !info.user.empty() || !info.password.empty();
        host.erase(0, at + 1);
    }
    rest = cutAt(host, "/");
    parseHost(host, info);

    if (!rest.empty()) {
        info.path = "/" + rest;
        info.fileName = info.path.substr(info.path.rfind('/') + 1);
        info.directory = info.path.substr(0, info.path.rfind('/'));
        trim(info.directory, "/");
    }
    return fits(info);
}

std::string maskPassword(std::string url)
{
    // Up to the last "@", since a password may hold "/" or "@" though it should not.
    size_t scheme = url.find("://");
    size_t colon = url.find(':', scheme == std::string::npos ? 0 : scheme + 3);
    size_t at = url.rfind('@');
    if (colon != std::string::npos && at != std::string::npos && colon < at)
        url.replace(colon + 1, at - colon - 1, "***");
    return url;
}

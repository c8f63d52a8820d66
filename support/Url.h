// The URLs from which files are fetched:
//   http://host[:port][/path]   https://host[:port][/path]   ftp://[user[:password]@]host[:port][/path]
// An IPv6 host stands in square brackets. A password may hold "/" and "@". Behind one, folders may hold "@"
// only when the host is an IP address or a name with a dot.
#pragma once

#include <string>

struct UrlInfo {
    enum Scheme { NONE, HTTP, HTTPS, FTP } scheme = NONE;
    std::string schemeText; // "http", "https" or "ftp"
    std::string host;       // without brackets
    std::string portText;   // in decimal, the scheme's own port when the URL names none
    std::string directory;  // between the host and the file name, without the "/" at its ends
    std::string fileName;   // after the last "/"
    std::string path;       // all that follows the host, from its "/" on
    std::string user;
    std::string password;
    bool hasCredentials = false; // a user or a password is given
    int port = 0;                // -1 when the URL's port is not a number
};

// Splits the URL. False for another scheme, a control character (it could become a protocol command) and a
// part that is longer than the peers' protocols take.
bool parseUrl(const std::string &url, UrlInfo &info);

// The URL as logs may show it.
std::string maskPassword(std::string url);

#include "package/WlDownload.h"

#include "support/ErrorTable.h"
#include "support/Files.h"
#include "support/Text.h"
#include "support/TokenList.h"
#include "support/TuvoLog.h"

#include <algorithm>
#include <cerrno>
#include <cstring>
#include <netinet/in.h>
#include <utility>
#include <vector>

int downloadFromUrl(const std::string &url, const std::string &localPath)
{
    DownloadUrl download;
    int result = buildDownloadUrl(url, download);
    if (result != TUVO_SUCCESS)
        return result;
    switch (download.url.scheme) {
    case UrlInfo::HTTP:
        return httpGet(download, localPath);
    case UrlInfo::HTTPS:
        return httpsGet(download, localPath);
    default:
        return ftpGet(download, localPath);
    }
}

int buildDownloadUrl(const std::string &url, DownloadUrl &download)
{
    if (!parseUrl(url, download.url))
        return TUVO_INVALID_URL;
    download.addresses = resolveHost(download.url.host, download.url.portText);
    return download.addresses ? TUVO_SUCCESS : TUVO_RESOLVE_HOST;
}

// --- HTTP and HTTPS

int checkHttpStatus(int status)
{
    static constexpr struct {
        int status;
        const char *message;
    } known[] = {
        {301, "HTTP Error: Moved/Redirect (Please check the URL)"},
        {302, "HTTP Error: Found/Redirect (Please check the URL)"},
        {400, "HTTP Error: Bad Request"},
        {401, "HTTP Error: Unauthorized"},
        {403, "HTTP Error: Forbidden"},
        {404, "HTTP Error: Not found"},
        {500, "HTTP Error: Internal Error"},
        {501, "HTTP Error: Not implemented"},
    };
    if (status == 200) {
        TUVO_LOG("Download succeeded");
        return TUVO_SUCCESS;
    }
    for (const auto &entry : known) {
        if (entry.status == status) {
            TUVO_LOG("%s", entry.message);
            return TUVO_HTTP_STATUS;
        }
    }
    TUVO_LOG("HTTP Error: Unknown (%d)", status);
    return TUVO_HTTP_UNKNOWN;
}

static std::string getRequest(const DownloadUrl &download)
{
    return "GET " + download.url.path + " HTTP/1.0\r\n\r\n";
}

static int saveBody(HttpResponse &response, const std::string &localPath)
{
    File file(fopen(localPath.c_str(), "wb"), fclose);
    if (!file)
        return TUVO_FILE_OPEN;
    int result = response.saveBody(file.get());
    return closeWritten(file) || result != TUVO_SUCCESS ? result : static_cast<int>(TUVO_FILE_WRITE);
}

int httpGet(const DownloadUrl &download, const std::string &localPath)
{
    Connection connection;
    int result = connection.open(download.addresses.get());
    if (result == TUVO_SOCKET_CREATE)
        TUVO_LOG("Could not create socket");
    else if (result != TUVO_SUCCESS)
        TUVO_LOG("Could not connect to web server %s on port %s. Error: %d", download.url.host.c_str(),
                 download.url.portText.c_str(), errno);
    if (result != TUVO_SUCCESS)
        return TUVO_CONNECT;
    if (!connection.send(getRequest(download)))
        return TUVO_WEB_SERVER_SILENT;

    HttpResponse response(connection);
    result = response.readHead();
    if (result == TUVO_SUCCESS)
        result = checkHttpStatus(response.status);
    if (result == TUVO_SUCCESS)
        result = saveBody(response, localPath);
    if (result == TUVO_WEB_SERVER_SILENT)
        TUVO_LOG("Did not get response from web server.");
    return result;
}

int httpsGet(const DownloadUrl &download, const std::string &localPath)
{
    Connection connection;
    int result = connection.openHttps(download.addresses.get(), download.url.host, getRequest(download));
    if (result != TUVO_SUCCESS)
        return result;
    HttpResponse response(connection);
    result = response.readHead();
    if (result == TUVO_SUCCESS)
        result = checkHttpStatus(response.status) == TUVO_SUCCESS ? saveBody(response, localPath)
                                                                  : static_cast<int>(TUVO_HTTP_GET);
    return result == TUVO_WEB_SERVER_SILENT ? static_cast<int>(TUVO_SSL_READ) : result;
}

// --- FTP

class FtpControl {
public:
    int open(const DownloadUrl &download) { return connection.open(download.addresses.get()); }

    // Sends a command, unless it is empty, and reads the reply. Returns 0 when the reply begins with one of
    // the codes, given one behind the other; else logs the refusal and returns its error code.
    int command(const std::string &text, const std::string &codes, int error, const char *refusal)
    {
        if ((!text.empty() && !connection.send(text + "\r\n")) || !readFtpReply(connection, reply)) {
            TUVO_LOG("Did not receive any data from FTP Server.");
            return TUVO_FTP_NO_DATA;
        }
        for (size_t i = 0; i < codes.size(); i += 3) {
            if (replied(codes.substr(i, 3)))
                return TUVO_SUCCESS;
        }
        TUVO_LOG("%s - %s", refusal, reply.c_str());
        return error;
    }

    int logIn(const std::string &user, const std::string &password)
    {
        int result = TUVO_SUCCESS;
        if (!user.empty())
            result = command("USER " + user, "331230", TUVO_FTP_USER, "FTP Server rejected user name");
        if (result == TUVO_SUCCESS && (user.empty() || replied("331"))) // 230: no password is needed
            result = command("PASS " + password, "230", TUVO_FTP_PASSWORD, "FTP Server rejected password");
        return result;
    }

    int enterPassiveMode(bool ipv6)
    {
        return command(ipv6 ? "EPSV" : "PASV", ipv6 ? "229" : "227", TUVO_FTP_PASSIVE_MODE,
                       "FTP Server rejected passive mode");
    }

    bool replied(const std::string &code) const { return reply.compare(0, 3, code) == 0; }

    std::string reply; // the last one

private:
    Connection connection;
};

// The port for the data, from "227 ... (h1,h2,h3,h4,p1,p2)" or "229 ... (|||port|)"; -1 for another text.
static int dataPort(const std::string &reply, bool ipv6)
{
    std::string fields = reply.substr(std::min(reply.find('('), reply.size()));
    TokenList parts(fields, ipv6 ? "(|)" : "(,)");
    int high = ipv6 ? 0 : stringToInt(parts.tokenAt(4));
    int low = stringToInt(parts.tokenAt(ipv6 ? 0 : 5));
    bool valid = high >= 0 && high <= 255 && low >= 0 && low <= (ipv6 ? 65535 : 255);
    return valid ? high * 256 + low : -1;
}

// Opens the data connection, always to the host of the control connection.
static int openData(Connection &data, const DownloadUrl &download, int port)
{
    sockaddr_storage address = {};
    memcpy(&address, download.addresses->ai_addr, download.addresses->ai_addrlen);
    // Both families have the port in the same place.
    reinterpret_cast<sockaddr_in *>(&address)->sin_port = htons(static_cast<uint16_t>(port));
    addrinfo target = *download.addresses;
    target.ai_addr = reinterpret_cast<sockaddr *>(&address);
    return data.open(&target);
}

// Closes the data connection at its end: some servers wait for that before they send the closing reply.
static int receiveFile(Connection data, const std::string &localPath)
{
    File file(fopen(localPath.c_str(), "wb"), fclose);
    if (!file)
        return TUVO_FILE_OPEN;
    std::vector<char> piece(65535);
    int count;
    while ((count = data.receive(piece.data(), static_cast<int>(piece.size()))) > 0) {
        if (fwrite(piece.data(), 1, static_cast<size_t>(count), file.get()) != static_cast<size_t>(count))
            break;
    }
    if (!closeWritten(file))
        return TUVO_FILE_WRITE;
    if (count < 0) {
        TUVO_LOG("Did not get response from ftp server.");
        return TUVO_FTP_RECEIVE;
    }
    return TUVO_SUCCESS;
}

static int logFtpConnect(int result, const DownloadUrl &download, const char *noSocket)
{
    if (result == TUVO_SOCKET_CREATE)
        TUVO_LOG("%s", noSocket);
    else if (result != TUVO_SUCCESS)
        TUVO_LOG("Could not connect to ftp server %s on port %s. Error: %d", download.url.host.c_str(),
                 download.url.portText.c_str(), errno);
    return result;
}

int ftpGet(const DownloadUrl &download, const std::string &localPath)
{
    const UrlInfo &url = download.url;
    int family = download.addresses->ai_family;
    if (family != AF_INET && family != AF_INET6) {
        TUVO_LOG("Invalid IP Address family");
        return TUVO_FTP_ADDRESS;
    }
    bool ipv6 = family == AF_INET6;

    FtpControl control;
    int result = logFtpConnect(control.open(download), download, "Could not open socket");
    if (result == TUVO_SUCCESS)
        result = control.command("", "220", TUVO_FTP_NOT_READY, "FTP Server not ready");
    if (result == TUVO_SUCCESS && url.hasCredentials)
        result = control.logIn(url.user, url.password);
    if (result == TUVO_SUCCESS)
        result = control.enterPassiveMode(ipv6);
    // Without a user in the URL no login is made, but most servers want one also for files that are open to
    // all.
    if (result == TUVO_FTP_PASSIVE_MODE && !url.hasCredentials && control.replied("530")) {
        result = control.logIn("anonymous", "");
        if (result == TUVO_SUCCESS)
            result = control.enterPassiveMode(ipv6);
    }
    if (result != TUVO_SUCCESS)
        return result;
    int port = dataPort(control.reply, ipv6);
    if (port <= 0) {
        TUVO_LOG("FTP Server rejected passive mode - %s", control.reply.c_str());
        return TUVO_FTP_PASSIVE_MODE;
    }

    Connection data;
    result = logFtpConnect(openData(data, download, port), download, "Could not create socket");
    if (result == TUVO_SUCCESS)
        result = control.command("TYPE I", "200", TUVO_FTP_COMMAND, "FTP Server rejected TYPE command");
    if (result == TUVO_SUCCESS)
        result = control.command("RETR " + url.path, "125150", TUVO_FTP_COMMAND,
                                 "FTP Server rejected retr command");
    if (result == TUVO_SUCCESS)
        result = receiveFile(std::move(data), localPath);
    if (result == TUVO_SUCCESS)
        result = control.command("", "226", TUVO_FTP_NOT_READY, "FTP Server not ready");
    if (result == TUVO_SUCCESS)
        TUVO_LOG("FTP Download complete");
    return result;
}

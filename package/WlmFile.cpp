// The domain manager's configuration backups and support dumps. One POST of a form to a page of its web
// server is answered with the file itself; its name stands in the head of the answer:
//
//   Content-disposition: filename=NAME
//
// The form has one part for each value: the session's key, for a backup what is wanted, and the password with
// which the domain manager shall encrypt the file.
#include "core/TuvoContext.h"
#include "package/WlDownload.h"
#include "peers/WlmWrap.h"
#include "support/Address.h"
#include "support/ErrorTable.h"
#include "support/Files.h"
#include "support/Text.h"
#include "support/TokenList.h"
#include "support/TuvoLog.h"

#include <algorithm>
#include <cerrno>
#include <ctime>
#include <fcntl.h>
#include <filesystem>
#include <unistd.h>

namespace fs = std::filesystem;

static constexpr char boundary[] = "---------------------------7d833722f057c";

std::string getWlmCgiPath(int fkProductKind, int fileType)
{
    const char *folder = fkProductKind == TuvoContext::FRAMEKEEPER ? "/cgi-bin/"
                         : fkProductKind == TuvoContext::STEWARD   ? "/wlm-bin/"
                                                                   : nullptr;
    const char *page = fileType == CONFIGURATION_BACKUP ? "save_wl_config.cgi"
                       : fileType == SUPPORT_DUMP       ? "dump_wl_info.cgi"
                                                        : nullptr;
    return folder && page ? std::string(folder) + page : "";
}

static std::string formPart(const char *name, const std::string &value)
{
    return std::string("--") + boundary + "\r\nContent-Disposition: form-data; name=\"" + name +
           "\"\r\n\r\n" + value + "\r\n";
}

static std::string makeRequest(const std::string &address, const std::string &page, int fileType,
                               const std::string &sessionKey, const SecureString &encryptionPassword)
{
    std::string body = formPart("wlSessionKey", sessionKey);
    if (fileType == CONFIGURATION_BACKUP) {
        body += formPart("fileType", "CONFIG_BACKUP");
        body += formPart("stylesheetUrl", "/Forms/domain/UploadFileResponse.xsl");
    }
    if (!encryptionPassword.empty())
        body += formPart(fileType == CONFIGURATION_BACKUP ? "cryptKeyBackup" : "cryptKeyDebugDump",
                         encryptionPassword.text());
    body += std::string("--") + boundary + "--\r\n\r\n";

    bool ipv6 = isValidIpv6Address(address);
    std::string host = ipv6 ? "[" + address + "]" : address;
    return "POST " + (ipv6 ? "https://" + host + page : page) +
           " HTTP/1.1\r\n"
           "Accept: */*\r\n"
           "Accept-Language: en-us\r\n"
           "Content-Type: multipart/form-data; boundary=" +
           boundary +
           "\r\n"
           "Accept-Encoding: gzip, deflate\r\n"
           "User-Agent: TuvoAgent/1.3.0\r\n"
           "Host: " +
           host + "\r\nContent-Length: " + std::to_string(body.size()) +
           "\r\n"
           "Connection: Close\r\n"
           "Cache-Control: no-cache\r\n"
           "\r\n" +
           body;
}

std::string addTimeToFileName(const std::string &name)
{
    TokenList parts(name, "-");
    if (parts.count() > 0 && parts.tokenAt(parts.count() - 1).size() > 8)
        return name;
    // The name ends in a date, or is short: the time of day tells files of one day apart.
    char time[8] = "";
    std::time_t now = std::time(nullptr);
    tm local;
    strftime(time, sizeof time, "%H%M", localtime_r(&now, &local));
    return name + time;
}

// The name that the server gives the file; empty when it gives none that can be used.
static std::string serverFileName(const std::vector<std::string> &head)
{
    static const std::string label = "Content-disposition: filename=";
    for (const std::string &line : head) {
        if (line.compare(0, label.size(), label) != 0)
            continue;
        std::string name = line.substr(label.size());
        name.erase(std::min(name.find('='), name.size()));
        // Only the name itself: a path would choose where on this machine the file goes.
        name.erase(0, name.find_last_of("/\\") + 1);
        bool printable = std::none_of(name.begin(), name.end(), [](unsigned char c) { return c < ' '; });
        return printable && name != "." && name != ".." ? name : "";
    }
    return "";
}

// Where the caller wants the file: a bare name, or one relative to a dot, starts from the directory above.
static std::string callerPath(const std::string &fileName)
{
    std::string first = fs::path(fileName).has_parent_path() ? fs::path(fileName).begin()->string() : ".";
    return first == "." || first == ".." ? "../" + fileName : fileName;
}

// Creates the file, under another name when there is one already. None when that fails.
static File createNew(std::string &path)
{
    std::string wanted = path;
    int file;
    for (int number = 1;
         (file = open(path.c_str(), O_WRONLY | O_CREAT | O_EXCL | O_CLOEXEC, 0600)) < 0 && errno == EEXIST;
         number++)
        path = wanted + "." + std::to_string(number);
    return {file < 0 ? nullptr : fdopen(file, "wb"), fclose};
}

static int saveFile(HttpResponse &response, std::string path)
{
    auto file = createNew(path);
    if (!file)
        return TUVO_FILE_OPEN;
    TUVO_LOG("Saving the downloaded file as %s", path.c_str());
    int result = response.saveBody(file.get());
    if (!closeWritten(file) && result == TUVO_SUCCESS)
        result = TUVO_FILE_WRITE;
    return result;
}

static int exchange(const std::string &address, const std::string &request, const std::string &fileName)
{
    AddressList addresses = resolveHost(address, "443");
    if (!addresses)
        return TUVO_RESOLVE_HOST;
    Connection connection;
    int result = connection.openHttps(addresses.get(), address, request);
    if (result != TUVO_SUCCESS)
        return result;
    connection.setTimeout(10 * connectionTimeout); // the domain manager makes the file first
    HttpResponse response(connection);
    result = response.readHead();
    if (result == TUVO_SUCCESS && checkHttpStatus(response.status) != TUVO_SUCCESS)
        result = TUVO_CGI_OPERATION;
    if (result != TUVO_SUCCESS)
        return result;
    std::string serverName = serverFileName(response.head);
    if (serverName.empty()) {
        TUVO_LOG("Did not get file name in response");
        return TUVO_HTTP_RESPONSE;
    }
    return saveFile(response,
                    fileName.empty() ? "../" + addTimeToFileName(serverName) : callerPath(fileName));
}

int fetchWlmFile(const std::string &address, const std::string &userName, int fileType,
                 const std::string &fileName, int fkProductKind, const SecureString &password,
                 const SecureString &encryptionPassword)
{
    WlmSession session;
    int result = fw_wlm_authenticate(address, userName, session, password);
    if (result != TUVO_SUCCESS)
        return result;
    std::string page = getWlmCgiPath(fkProductKind, fileType);
    if (page.empty()) {
        TUVO_LOG("Error: invalid CGI path");
        result = TUVO_FAILED;
    } else {
        result = exchange(address, makeRequest(address, page, fileType, session.key, encryptionPassword),
                          fileName);
    }
    fw_wlm_logout(address, session);
    return result == TUVO_WEB_SERVER_SILENT ? static_cast<int>(TUVO_CGI_OPERATION) : result;
}

// Downloads from the simulated web server, and backups and support dumps from the simulated domain manager.
#include "Enclosure.h"
#include "package/TuvoFirmware.h"
#include "package/WlDownload.h"
#include "platform/System.h"
#include "support/ErrorTable.h"
#include "support/PeerCheck.h"

#include <csignal>

namespace fs = std::filesystem;

// Runs in a directory of its own, as the program does, with the server's files beside it.
class Servers {
public:
    explicit Servers(const std::string &faults = "", const std::string &web = "127.0.0.20",
                     const std::string &domain = "127.0.0.11")
    {
        startSockets();
        connectionTimeout = 1;
        writeFile("package.bin", "The package\n");
        enclosure = std::make_unique<SimulatedEnclosure>(
            R"({"record": "requests.log", "certificates": ".", "web": {"address": ")" + web +
            R"("}, "domain": {"address": ")" + domain + R"("}, "faults": [)" + faults + "]}");
        fs::create_directory("run");
        fs::current_path("run");
    }
    ~Servers() { connectionTimeout = 120; }

    // What one device was asked, without its name.
    std::string requests(const std::string &device) const
    {
        std::string all;
        TokenList lines(readFile("../requests.log"), "\n");
        for (size_t i = 0; i < lines.count(); i++) {
            if (lines.tokenAt(i).compare(0, device.size(), device) == 0)
                all += lines.tokenAt(i).substr(device.size() + 1) + "\n";
        }
        return all;
    }

    Scratch scratch;
    std::unique_ptr<SimulatedEnclosure> enclosure;
};

TEST(Download, AsksForThePathAsItStands)
{
    Servers servers;
    EXPECT_EQ(downloadFromUrl("http://127.0.0.20/package.bin", "a"), 0);
    EXPECT_EQ(downloadFromUrl("HTTPS://127.0.0.20/package.bin", "b"), 0);
    EXPECT_EQ(readFile("a") + readFile("b"), "The package\nThe package\n");
    EXPECT_EQ(downloadFromUrl("http://127.0.0.20:80/a%20b?c=/d", "c"), TUVO_HTTP_STATUS);
    EXPECT_EQ(downloadFromUrl("http://127.0.0.20/", "c"), TUVO_HTTP_STATUS);
    EXPECT_FALSE(fs::exists("c"));
    EXPECT_EQ(servers.requests("web"), R"(http GET /package.bin HTTP/1.0\r\n\r\n
https GET /package.bin HTTP/1.0\r\n\r\n
http GET /a%20b?c=/d HTTP/1.0\r\n\r\n
http GET  HTTP/1.0\r\n\r\n
)");
}

TEST(Download, NeedsAServer)
{
    Scratch scratch;
    struct {
        const char *url;
        int result;
        const char *log;
    } cases[] = {
        {"gopher://127.0.0.20/a", 19, ""},
        {"http://127.0.0.20/a\r\nHost: b", 19, ""},
        {"http://no.such.host.invalid/a", 221,
         "Failed to get address info for the hostname no.such.host.invalid with error -"},
        {"http://127.0.0.20:81/a", 61, "Could not connect to web server 127.0.0.20 on port 81. Error: 111"},
        {"https://127.0.0.20/a", 61, "Failed to connect, errno = 111"},
        {"ftp://127.0.0.20/a", 61, "Could not connect to ftp server 127.0.0.20 on port 21. Error: 111"},
    };
    for (const auto &test : cases) {
        EXPECT_EQ(downloadFromUrl(test.url, "a"), test.result) << test.url;
        EXPECT_TRUE(contains(scratch.log(), test.log)) << scratch.log();
    }
}

TEST(Download, TellsWholeHttpAnswersFromOthers)
{
    // The faults are bodies in JSON. A download that succeeds must give "Hello".
    struct {
        const char *answer;
        int http, https;
        const char *log;
    } cases[] = {
        {R"("do": "answer", "body": "HTTP/1.0 200 OK\r\ncontent-length:5\r\n\r\nHello", "pieces": 1)", 0, 0,
         "Download succeeded"},
        {R"("do": "answer", "body": "HTTP/1.0 200 OK\r\n\r\nHello")", 0, 0, "Connection closed by peer"},
        {R"("do": "answer", "body": "HTTP/1.0 200 OK\r\n\r\nHello", "then": "drop")", 0, 0,
         "may be cut short"},
        {R"("do": "answer", "body": "HTTP/1.0 200 OK\r\nContent-Length: 5\r\n\r\nHello", "then": "silence")",
         0, 0, ""},
        {R"("do": "answer", "body": "HTTP/1.0 200 OK\r\nContent-Length: 6\r\n\r\nHello")", 152, 152, ""},
        {R"("do": "answer", "body": "HTTP/1.0 200 OK\r\nContent-Length: -5\r\n\r\nHello")", 152, 152, ""},
        {R"("do": "answer", "body": "HTTP/1.0 200 OK\r\nContent-Length: 6\r\n\r\nHello", "then": "silence")",
         92, 104, "Did not get response from web server."},
        {R"("do": "answer", "pieces": 1, "body":)"
         R"("HTTP/1.1 200 OK\r\nTransfer-Encoding: chunked\r\n\r\n4;a=b\r\nHell\r\n01\r\no\r\n0\r\n\r\n")",
         0, 0, ""},
        {R"("do": "answer", "body": "HTTP/1.1 200 OK\r\nTransfer-Encoding: chunked\r\n\r\n5\r\nHello\r\n")",
         152, 152, ""},
        {R"("do": "answer", "body": "HTTP/1.1 200 OK\r\nTransfer-Encoding: chunked\r\n\r\n4\r\nHello\r\n0\r\n")",
         152, 152, ""},
        {R"("do": "answer", "body": "HTTP/1.0 301 Moved\r\nLocation: /package.bin\r\n\r\n")", 155, 154,
         "HTTP Error: Moved/Redirect (Please check the URL)"},
        {R"("do": "answer", "body": "HTTP/1.0 206 Partial\r\n\r\nHello")", 153, 154,
         "HTTP Error: Unknown (206)"},
        {R"("do": "answer", "body": "What?\r\n\r\n")", 153, 154, "HTTP Error: Unknown (-1)"},
        {R"("do": "answer", "body": "HTTP/1.0 200 OK\r\nContent-Le")", 152, 152, ""},
        {R"("do": "drop")", 8, 8, ""},
        {R"("do": "silence")", 92, 104, "Error in SSL connection, Retry later: "},
    };
    std::string faults;
    for (size_t i = 0; i < std::size(cases); i++)
        faults += (i ? "," : "") + stringPrintf(R"({"at": "/%zu", %s})", i, cases[i].answer);
    Servers servers(faults);
    for (size_t i = 0; i < std::size(cases); i++) {
        size_t before = servers.scratch.log().size();
        std::string path = "://127.0.0.20/" + std::to_string(i);
        EXPECT_EQ(downloadFromUrl("http" + path, "a"), cases[i].http) << cases[i].answer;
        EXPECT_EQ(downloadFromUrl("https" + path, "b"), cases[i].https) << cases[i].answer;
        if (cases[i].http == 0) {
            EXPECT_EQ(readFile("a") + readFile("b"), "HelloHello") << cases[i].answer;
        }
        std::string log = servers.scratch.log().substr(before);
        EXPECT_TRUE(contains(log, cases[i].log)) << cases[i].log;
        EXPECT_EQ(contains(log, "cut short"), contains(cases[i].log, "cut short")) << cases[i].answer;
    }
}

TEST(Download, TakesOnlyTrustedServersWhenAskedTo)
{
    Servers servers;
    setPeerCaFile("../certificate.pem");
    EXPECT_EQ(downloadFromUrl("https://127.0.0.20/package.bin", "a"), 0);
    // The same server by a name that its certificate does not have.
    EXPECT_EQ(downloadFromUrl("https://127.0.0.024/package.bin", "b"), TUVO_SSL_CONNECT);
    setPeerCaFile("");
    EXPECT_EQ(downloadFromUrl("https://127.0.0.024/package.bin", "b"), 0);
}

TEST(Download, TrustsTheEndOfATunnel)
{
    Servers servers("", "127.0.0.1");
    setPeerCaFile("../certificate.pem");
    EXPECT_EQ(downloadFromUrl("https://127.0.0.1/package.bin", "a"), 0);
    setPeerCaFile("");
}

TEST(Download, EndsWhenInterruptedThoughTheServerIsFast)
{
    Servers servers;
    watchForInterrupt();
    std::raise(SIGINT);
    for (const char *scheme : {"http", "https", "ftp"})
        EXPECT_NE(downloadFromUrl(scheme + std::string("://127.0.0.20/package.bin"), "a"), 0) << scheme;
    watchForInterrupt(); // forgets it
    std::signal(SIGINT, SIG_DFL);
}

TEST(Download, FailsWhenTheDiskIsFull)
{
    Servers servers;
    for (const char *scheme : {"http", "https", "ftp"})
        EXPECT_EQ(downloadFromUrl(scheme + std::string("://127.0.0.20/package.bin"), "/dev/full"), 25);
}

TEST(FtpDownload, SpeaksAsServersExpect)
{
    Servers servers;
    EXPECT_EQ(downloadFirmwarePackage("ftp://joe:very-secret@127.0.0.20/package.bin", "a"), 0);
    EXPECT_EQ(downloadFirmwarePackage("ftp://127.0.0.20/package.bin", "b"), 0);
    EXPECT_EQ(readFile("a") + readFile("b"), "The package\nThe package\n");
    EXPECT_EQ(servers.requests("web"), R"(ftp USER joe\r\n
ftp PASS very-secret\r\n
ftp PASV\r\n
ftp TYPE I\r\n
ftp RETR /package.bin\r\n
ftp PASV\r\n
ftp USER anonymous\r\n
ftp PASV\r\n
ftp TYPE I\r\n
ftp RETR /package.bin\r\n
)");
    EXPECT_TRUE(contains(servers.scratch.log(), "FTP Download complete"));
    EXPECT_FALSE(contains(servers.scratch.log(), "very-secret")) << servers.scratch.log();
}

TEST(FtpDownload, TakesTheExtendedPassiveModeForIpv6)
{
    Servers servers("", "::1");
    EXPECT_EQ(downloadFromUrl("ftp://[::1]/package.bin", "a"), 0);
    EXPECT_EQ(readFile("a"), "The package\n");
    EXPECT_EQ(servers.requests("web"), R"(ftp EPSV\r\n
ftp USER anonymous\r\n
ftp EPSV\r\n
ftp TYPE I\r\n
ftp RETR /package.bin\r\n
)");
}

TEST(FtpDownload, ReadsRepliesByLines)
{
    struct {
        const char *faults;
        int result;
        const char *log;
    } cases[] = {
        {R"({"at": "greeting", "do": "answer", "body": "220-Hello\r\n\r\n 220 no\r\n220 Go\r\n", "pieces": 1})",
         0, ""},
        {R"({"at": "RETR", "do": "answer", "body": "125 Here\r\n226 Done\r\n"},)"
         R"({"at": "end", "do": "answer", "body": ""})",
         0, ""},
        {R"({"at": "greeting", "do": "answer", "body": "220-Hello\r\n", "then": "drop"})", 106,
         "Did not receive any data from FTP Server."},
        {R"({"at": "greeting", "do": "silence"})", 106, "Did not receive any data from FTP Server."},
        {R"({"at": "greeting", "do": "answer", "body": "421 Busy\r\n"})", 107,
         "FTP Server not ready - 421 Busy"},
        {R"({"at": "USER", "do": "answer", "body": "530 No\r\n"})", 108,
         "FTP Server rejected user name - 530 No"},
        {R"({"at": "PASS", "do": "answer", "body": "530 No\r\n"})", 109,
         "FTP Server rejected password - 530 No"},
        {R"({"at": "PASV", "do": "answer", "body": "500 No\r\n"})", 110,
         "FTP Server rejected passive mode - 500 No"},
        {R"({"at": "PASV", "do": "answer", "body": "227 (1,2,3,4,5)\r\n"})", 110,
         "FTP Server rejected passive mode - 227 (1,2,3,4,5)"},
        {R"({"at": "PASV", "do": "answer", "body": "227 (1,2,3,4,0,1)\r\n"})", 61,
         "Could not connect to ftp server 127.0.0.20 on port 21. Error: 111"},
        {R"({"at": "TYPE", "do": "answer", "body": "500 No\r\n"})", 111,
         "FTP Server rejected TYPE command - 500 No"},
        {R"({"at": "RETR", "do": "answer", "body": "550 No\r\n"})", 111,
         "FTP Server rejected retr command - 550 No"},
        {R"({"at": "data", "do": "answer", "body": "The", "then": "silence"})", 113,
         "Did not get response from ftp server."},
        {R"({"at": "end", "do": "answer", "body": "426 Broken\r\n"})", 107,
         "FTP Server not ready - 426 Broken"},
    };
    for (const auto &test : cases) {
        Servers servers(test.faults);
        EXPECT_EQ(downloadFromUrl("ftp://joe:secret@127.0.0.20/package.bin", "a"), test.result)
            << test.faults;
        if (test.result == 0) {
            EXPECT_EQ(readFile("a"), "The package\n") << test.faults;
        }
        EXPECT_TRUE(contains(servers.scratch.log(), test.log)) << servers.scratch.log();
    }
}

static int fetch(int fileType, const std::string &fileName = "", const char *encryption = "",
                 const std::string &address = "127.0.0.11", int kind = TuvoContext::FRAMEKEEPER)
{
    return fetchWlmFile(address, "domain-admin", fileType, fileName, kind, SecureString("domain-secret"),
                        SecureString(encryption));
}

TEST(WlmFile, IsAskedForWithAForm)
{
    Servers servers;
    EXPECT_EQ(fetch(CONFIGURATION_BACKUP, "backup.dat", "crypt-secret"), 0);
    EXPECT_EQ(fetch(SUPPORT_DUMP, "", "", "127.0.0.11", TuvoContext::STEWARD), 0);
    EXPECT_EQ(fetch(SUPPORT_DUMP, "", "", "127.0.0.11", 2), 1);
    EXPECT_EQ(readFile("../backup.dat"), "The file wl-config-20130501\n");
    EXPECT_EQ(readFile("../wl-support-dump.tar.gz"), "The file wl-support-dump.tar.gz\n");
    EXPECT_TRUE(contains(servers.scratch.log(), "Saving the downloaded file as ../backup.dat"));
    EXPECT_TRUE(contains(servers.scratch.log(), "Error: invalid CGI path"));

    servers.enclosure->stop();
    std::string requests;
    TokenList lines(servers.requests("domain"), "\n");
    for (size_t i = 0; i < lines.count(); i++) {
        std::string line = lines.tokenAt(i);
        size_t key = line.find(R"(name="wlSessionKey"\r\n\r\n)");
        if (key != std::string::npos) {
            key += strlen(R"(name="wlSessionKey"\r\n\r\n)");
            EXPECT_FALSE(contains(servers.scratch.log(), line.substr(key, 16)));
            line.replace(key, 16, "1234567890123456");
        }
        if (line.compare(0, 4, "page") == 0 || line.compare(0, 8, "sessions") == 0)
            requests += line + "\n";
    }
    for (size_t end; (end = requests.find(R"(\r\n)")) != std::string::npos;)
        requests.replace(end, 4, "\n");
    EXPECT_EQ(requests, R"(page POST /cgi-bin/save_wl_config.cgi HTTP/1.1
Accept: */*
Accept-Language: en-us
Content-Type: multipart/form-data; boundary=---------------------------7d833722f057c
Accept-Encoding: gzip, deflate
User-Agent: TuvoAgent/1.3.0
Host: 127.0.0.11
Content-Length: 528
Connection: Close
Cache-Control: no-cache

-----------------------------7d833722f057c
Content-Disposition: form-data; name="wlSessionKey"

1234567890123456
-----------------------------7d833722f057c
Content-Disposition: form-data; name="fileType"

CONFIG_BACKUP
-----------------------------7d833722f057c
Content-Disposition: form-data; name="stylesheetUrl"

/Forms/domain/UploadFileResponse.xsl
-----------------------------7d833722f057c
Content-Disposition: form-data; name="cryptKeyBackup"

crypt-secret
-----------------------------7d833722f057c--


page POST /wlm-bin/dump_wl_info.cgi HTTP/1.1
Accept: */*
Accept-Language: en-us
Content-Type: multipart/form-data; boundary=---------------------------7d833722f057c
Accept-Encoding: gzip, deflate
User-Agent: TuvoAgent/1.3.0
Host: 127.0.0.11
Content-Length: 165
Connection: Close
Cache-Control: no-cache

-----------------------------7d833722f057c
Content-Disposition: form-data; name="wlSessionKey"

1234567890123456
-----------------------------7d833722f057c--


sessions: users: domain-admin
)");
    EXPECT_FALSE(contains(servers.scratch.log(), "-secret")) << servers.scratch.log();
}

TEST(WlmFile, ComesFromIpv6Addresses)
{
    Servers servers("", "127.0.0.20", "::1");
    EXPECT_EQ(fetch(SUPPORT_DUMP, "", "", "::1"), 0);
    std::string requests = servers.requests("domain");
    EXPECT_TRUE(contains(requests, "page POST https://[::1]/cgi-bin/dump_wl_info.cgi HTTP/1.1")) << requests;
    EXPECT_TRUE(contains(requests, R"(\r\nHost: [::1]\r\n)")) << requests;
}

TEST(WlmFile, GetsASafeNameAndReplacesNothing)
{
    struct {
        const char *header, *wanted; // the server's header and the caller's name
        int result;
        const char *saved; // a "#" stands for the time of day
    } cases[] = {
        {"Content-disposition: filename=wl-20130501", "", 0, "../wl-20130501#"},
        {"Content-disposition: filename=wl-config.dat", "", 0, "../wl-config.dat"},
        {"Content-disposition: filename=wl-config.dat", "", 0, "../wl-config.dat.1"},
        {"Content-disposition: filename=wl-config.dat", "", 0, "../wl-config.dat.2"},
        {"Content-disposition: filename=/tmp/../run/unsafe-names.dat", "", 0, "../unsafe-names.dat"},
        {R"(Content-disposition: filename=C:\\\\unsafe-places.dat)", "", 0, "../unsafe-places.dat"},
        {"Content-disposition: filename=wl-config.dat", "mine", 0, "../mine"},
        {"Content-disposition: filename=wl-config.dat", "mine", 0, "../mine.1"},
        {"Content-disposition: filename=wl-config.dat", "below/mine", 0, "below/mine"},
        {"Content-disposition: filename=wl-config.dat", "./mine", 0, ".././mine.2"},
        {"Content-disposition: filename=..", "", 152, ""},
        {R"(Content-disposition: filename=..\u0000)", "", 152, ""},
        {"Content-Disposition: filename=wl-config.dat", "mine", 152, ""},
        {"Content-disposition: filename=wl-config.dat", "missing/mine", 23, ""},
        {R"(Content-disposition: filename=wl-config.dat\r\nContent-Length: 9)", "short", 152, ""},
    };
    std::string faults;
    for (const auto &test : cases)
        faults += std::string(R"({"at": "/cgi-bin/save_wl_config.cgi", "times": 1, "do": "answer",)") +
                  R"( "body": "HTTP/1.1 200 OK\r\n)" + test.header + R"(\r\n\r\nThe file"},)";
    faults += R"({"at": "/cgi-bin/dump_wl_info.cgi", "times": 1, "do": "drop"},)"
              R"({"at": "/cgi-bin/dump_wl_info.cgi", "times": 1, "do": "silence"},)"
              R"({"at": "/cgi-bin/dump_wl_info.cgi", "do": "answer", "body": "HTTP/1.1 404 No\r\n\r\n"})";
    Servers servers(faults);
    fs::create_directory("below");
    for (const auto &test : cases) {
        size_t before = servers.scratch.log().size();
        EXPECT_EQ(fetch(CONFIGURATION_BACKUP, test.wanted), test.result) << test.header;
        std::string log = servers.scratch.log().substr(before);
        if (test.result != 0)
            continue;
        std::string saved = log.substr(log.find("file as ") + 8);
        saved.erase(saved.find('\n'));
        EXPECT_EQ(readFile(saved), "The file") << saved;
        if (strchr(test.saved, '#'))
            saved.replace(saved.size() - 4, 4, "#");
        EXPECT_EQ(saved, test.saved);
    }
    for (int result : {TUVO_FILE_READ, TUVO_CGI_OPERATION, TUVO_CGI_OPERATION})
        EXPECT_EQ(fetch(SUPPORT_DUMP), result);
    EXPECT_EQ(fetch(SUPPORT_DUMP, "", "", "127.0.0.99"), 74); // nobody there
}

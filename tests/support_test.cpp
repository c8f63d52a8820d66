#include "Scratch.h"
#include "support/Address.h"
#include "support/ByteBuffer.h"
#include "support/ErrorTable.h"
#include "support/Files.h"
#include "support/SecureString.h"
#include "support/TokenList.h"
#include "support/Url.h"
#include "support/Version.h"

#include <climits>
#include <csignal>
#include <netinet/in.h>
#include <regex>
#include <sys/resource.h>
#include <sys/socket.h>
#include <thread>
#include <unistd.h>

TEST(Log, WritesOneWholeLineForEachMessage)
{
    Scratch scratch;
    std::vector<std::thread> threads;
    for (int i = 0; i < 4; i++)
        threads.emplace_back([] {
            for (int line = 0; line < 50; line++)
                TUVO_LOG("value = %d", line);
        });
    for (auto &thread : threads)
        thread.join();

    std::istringstream lines(scratch.log());
    std::regex form(
        R"(\[\w{3} \w{3} [ \d]\d \d\d:\d\d:\d\d \d{4}\] \(\d+\)\[support_test:\d+\] : value = \d+)");
    int count = 0;
    for (std::string line; std::getline(lines, line); count++)
        ASSERT_TRUE(std::regex_match(line, form)) << line;
    EXPECT_EQ(count, 200);
}

TEST(Log, CutsLongMessages)
{
    EXPECT_EQ(stringPrintf("%s", std::string(2000, 'x').c_str()), std::string(1023, 'x'));
}

TEST(SafeCopy, EndsTheProcessAndKeepsTheTextSecret)
{
    Scratch scratch;
    char field[8];
    SAFE_STRCPY(field, "seven77");
    EXPECT_STREQ(field, "seven77");

    EXPECT_EXIT(SAFE_STRCPY(field, "hunter22"), testing::ExitedWithCode(1), "");
    std::string log = scratch.log();
    EXPECT_TRUE(contains(log, " : ERROR: An exception occurred. TUVO cannot continue.\n")) << log;
    EXPECT_TRUE(contains(log, " : Buffer overflow caught!!!!\n")) << log;
    EXPECT_TRUE(contains(log, " : Destination size = 8\n")) << log;
    EXPECT_FALSE(contains(log, "hunter")) << log;
}

TEST(Assert, NamesThePlaceAndEndsTheProcess)
{
    EXPECT_EXIT(tuvoAssert(1 > 2), testing::ExitedWithCode(1), R"(\*\* ASSERT: \([0-9]+\) support_test)");
}

TEST(Errors, HaveTheirMessages)
{
    EXPECT_STREQ(GetErrorString(0), "The operation was successful");
    EXPECT_STREQ(GetErrorString(28), "The specified operation is not currently implemented");
    EXPECT_STREQ(GetErrorString(231), "The SCP write failed");
    EXPECT_STREQ(GetErrorString(-1), "Unknown error");
}

TEST(SecureString, CopiesMovesAndWipes)
{
    SecureString password("secret");
    SecureString copy = password;
    SecureString moved = std::move(password);
    EXPECT_STREQ(copy.text(), "secret");
    EXPECT_STREQ(moved.text(), "secret");
    EXPECT_EQ(moved.size(), 6u);

    copy = SecureString("");
    EXPECT_TRUE(copy.empty());
    EXPECT_STREQ(copy.text(), "");
    EXPECT_TRUE(SecureString(static_cast<const char *>(nullptr)).empty());
}

TEST(SecureString, GeneratesPasswords)
{
    SecureString first = generatePassword(40);
    EXPECT_EQ(first.size(), 40u);
    EXPECT_EQ(std::string(first.text())
                  .find_first_not_of("0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZ"
                                     "abcdefghijklmnopqrstuvwxyz"),
              std::string::npos);
    EXPECT_STRNE(first.text(), generatePassword(40).text());
}

TEST(Text, SearchesAndTrims)
{
    EXPECT_TRUE(containsIgnoreCase("config_WLM_mode", "wlm_Mode"));
    EXPECT_FALSE(contains("config_WLM_mode", "wlm"));
    EXPECT_TRUE(equalsIgnoreCase("On", "ON"));
    std::string text = "//a/b//";
    EXPECT_EQ(trim(text, "/"), "a/b");
    text = "///";
    EXPECT_EQ(trim(text, "/"), "");
    EXPECT_EQ(copyString(nullptr), "");
}

TEST(Numbers, AreReadAsTheirFormatsSay)
{
    struct {
        const char *text;
        int integer;
        uint32_t number;
        double decimal;
    } cases[] = {
        {"", -1, 0, 0},     {"12", 12, 12, 12},   {"-12", -12, 0, -12},
        {"-", -1, 0, 0},    {"1 2", -1, 0, 1},    {"08", 8, 0, 8},
        {"010", 10, 8, 10}, {"4.10", -1, 0, 4.1}, {"4.10-rc", -1, 0, 4.1},
        {"0x10", -1, 0, 0}, {"inf", -1, 0, 0},    {"99999999999", -1, UINT_MAX, 99999999999.0},
    };
    for (const auto &c : cases) {
        EXPECT_EQ(stringToInt(c.text), c.integer) << c.text;
        EXPECT_EQ(stringToUnsigned(c.text), c.number) << c.text;
        EXPECT_DOUBLE_EQ(stringToDouble(c.text), c.decimal) << c.text;
    }
}

TEST(TokenList, HasNoEmptyTokens)
{
    TokenList tokens("==a==b=", "=");
    EXPECT_EQ(tokens.count(), 2u);
    EXPECT_EQ(tokens.next(), "a");
    EXPECT_EQ(tokens.next(), "b");
    EXPECT_EQ(tokens.next(), "");
    EXPECT_EQ(tokens.tokenAt(1), "b");
    EXPECT_EQ(TokenList(" \r\n").count(), 0u);
}

TEST(VersionNumber, IsDecimalAndComparedByParts)
{
    EXPECT_EQ(VersionNumber("4.08").minorNumber, 8);
    EXPECT_EQ(VersionNumber("4.08").text(), "4.08");
    EXPECT_EQ(VersionNumber("4.8.12").text(), "4.8.12");
    EXPECT_TRUE(VersionNumber("4.08") < VersionNumber("4.10"));
    EXPECT_TRUE(VersionNumber("3.99") < VersionNumber("4.1"));
    EXPECT_TRUE(VersionNumber("4.10") < VersionNumber("4.10.1"));
    EXPECT_EQ(VersionNumber("4.8"), VersionNumber("4.08"));
}

TEST(Address, TellsItsFamily)
{
    for (const char *address : {"10.0.0.5", "127.0.0.2", "255.255.255.255"})
        EXPECT_TRUE(isValidIpv4Address(address)) << address;
    for (const char *text :
         {"", "0.0.0.0", "127.0.0.1", "1.2.3", "1.2.3.256", "1.2..3", "1.2.3.4.", "1.2.3.4 "})
        EXPECT_FALSE(isValidIpAddress(text)) << text;
    EXPECT_TRUE(isValidIpv6Address("fe80::1"));
    EXPECT_TRUE(isValidIpAddress("::1"));
    for (const char *text : {"", "localhost", "10.0.0.5", "[::1]", "fe80::1/64"})
        EXPECT_FALSE(isValidIpv6Address(text)) << text;
}

TEST(Address, ChecksConnections)
{
    Scratch scratch;
    int server = socket(AF_INET6, SOCK_STREAM, 0);
    sockaddr_in6 local = {};
    local.sin6_family = AF_INET6;
    local.sin6_addr = in6addr_loopback;
    local.sin6_port = htons(443);
    ASSERT_EQ(bind(server, reinterpret_cast<sockaddr *>(&local), sizeof local), 0);
    ASSERT_EQ(listen(server, 1), 0);
    EXPECT_EQ(checkConnection("::1", 443), 0);
    close(server);
    EXPECT_EQ(checkConnection("::1", 443), 1);
    EXPECT_EQ(checkConnection("localhost", 443), 1);
}

TEST(Url, IsSplitIntoItsParts)
{
    struct {
        const char *url, *scheme, *user, *password, *host;
        int port;
        const char *directory, *file, *path;
    } cases[] = {
        {"HTTP://server", "http", "", "", "server", 80, "", "", ""},
        {"http://server/", "http", "", "", "server", 80, "", "", ""},
        {"https://server:8443/a/b/c.bin?x=1", "https", "", "", "server", 8443, "a/b", "c.bin?x=1",
         "/a/b/c.bin?x=1"},
        {"https://[fe80::1]/c.bin", "https", "", "", "fe80::1", 443, "", "c.bin", "/c.bin"},
        {"ftp://me:p@ss:w@[::1]:2121/x/c@home", "ftp", "me", "p@ss:w", "::1", 2121, "x", "c@home",
         "/x/c@home"},
        {"ftp://me:p@ss/word@server/c", "ftp", "me", "p@ss/word", "server", 21, "", "c", "/c"},
        {"ftp://me:pw@10.0.0.5/x@10.0.0.6/c", "ftp", "me", "pw", "10.0.0.5", 21, "x@10.0.0.6", "c",
         "/x@10.0.0.6/c"},
        {"ftp://me:pass/word@server:2121/c", "ftp", "me", "pass/word", "server", 2121, "", "c", "/c"},
        {"ftp://server/x@y/c@d", "ftp", "", "", "server", 21, "x@y", "c@d", "/x@y/c@d"},
        {"ftp://server:2121/x@y/c", "ftp", "", "", "server", 2121, "x@y", "c", "/x@y/c"},
        {"ftp://me@[::1]/x@y/c", "ftp", "me", "", "::1", 21, "x@y", "c", "/x@y/c"},
        {"ftp://me@server/c", "ftp", "me", "", "server", 21, "", "c", "/c"},
        {"http://server:abc/c", "http", "", "", "server", -1, "", "c", "/c"},
        {"http://a]b[c/", "http", "", "", "", 80, "", "", ""},
    };
    for (const auto &c : cases) {
        UrlInfo info;
        ASSERT_TRUE(parseUrl(c.url, info)) << c.url;
        EXPECT_EQ(info.schemeText, c.scheme) << c.url;
        EXPECT_EQ(info.user, c.user) << c.url;
        EXPECT_EQ(info.password, c.password) << c.url;
        EXPECT_EQ(info.hasCredentials, *c.user != 0) << c.url;
        EXPECT_EQ(info.host, c.host) << c.url;
        EXPECT_EQ(info.port, c.port) << c.url;
        EXPECT_EQ(info.portText, std::to_string(c.port)) << c.url;
        EXPECT_EQ(info.directory, c.directory) << c.url;
        EXPECT_EQ(info.fileName, c.file) << c.url;
        EXPECT_EQ(info.path, c.path) << c.url;
    }
}

TEST(Url, IsRefusedRatherThanCut)
{
    UrlInfo info;
    for (const std::string &url :
         {std::string(), std::string("server/file"), std::string("file:///etc/passwd"),
          std::string("ftp://server/a\r\nDELE b"), "http://" + std::string(64, 'h'),
          "http://server/" + std::string(255, 'f'), "ftp://" + std::string(64, 'u') + "@server/file"})
        EXPECT_FALSE(parseUrl(url, info)) << url;
    EXPECT_TRUE(parseUrl("http://" + std::string(63, 'h') + "/" + std::string(254, 'f'), info));
}

TEST(Url, IsLoggedWithoutItsPassword)
{
    EXPECT_EQ(maskPassword("ftp://me:p/a@ss@server:21/file"), "ftp://me:***@server:21/file");
    EXPECT_EQ(maskPassword("http://server:80/file"), "http://server:80/file");
}

TEST(Files, ListsDirectoriesBeforeTheirContents)
{
    Scratch scratch;
    std::filesystem::create_directories("d/b/c");
    for (const char *file : {"d/a", "d/b/c/deep", "d/z", "d/.hidden"})
        writeFile(file, "x");

    std::vector<std::string> directories, files;
    EXPECT_EQ(listDirectory("d", directories, files, true), 3);
    EXPECT_EQ(directories, (std::vector<std::string>{"d/b", "d/b/c"}));
    EXPECT_EQ(files, (std::vector<std::string>{"d/a", "d/b/c/deep", "d/z"}));

    directories.clear();
    files.clear();
    EXPECT_EQ(listDirectory("d", directories, files, false), 2);
    EXPECT_EQ(directories.size(), 1u);
    EXPECT_EQ(listDirectory("missing", directories, files, true), -1);
}

TEST(Files, LeaveRoomWhenTheyCannotBeWrittenWhole)
{
    Scratch scratch;
    signal(SIGXFSZ, SIG_IGN);
    rlimit before, limit;
    getrlimit(RLIMIT_FSIZE, &before);
    limit = before;
    limit.rlim_cur = 100000;
    setrlimit(RLIMIT_FSIZE, &limit);
    File file(fopen("large", "wb"), fclose);
    std::string content(200000, 'x');
    fwrite(content.data(), 1, content.size(), file.get());
    EXPECT_FALSE(closeWritten(file));
    setrlimit(RLIMIT_FSIZE, &before);
    signal(SIGXFSZ, SIG_DFL);
    EXPECT_EQ(std::filesystem::file_size("large"), 0u);
}

TEST(Files, ReadsTheStartOfAFile)
{
    Scratch scratch;
    writeFile("file", "abcdef");
    char buffer[8] = "XXXXXXX";
    EXPECT_EQ(readFileToBuffer("file", buffer, 4), 0);
    EXPECT_STREQ(buffer, "abcdXXX");
    EXPECT_EQ(readFileToBuffer("file", buffer, 8), 0);
    EXPECT_STREQ(buffer, "abcdef");
    EXPECT_EQ(readFileToBuffer("missing", buffer, 8), TUVO_FILE_NOT_FOUND);
    EXPECT_STREQ(buffer, "");
    EXPECT_EQ(readFileToBuffer(".", buffer, 8), TUVO_FILE_READ);
}

TEST(ByteBuffer, GrowsExactlyToFit)
{
    ByteBuffer buffer;
    EXPECT_EQ(ByteBuffer_append(buffer, "", 0), nullptr);
    ASSERT_NE(ByteBuffer_append(buffer, "abc", 3), nullptr);
    ASSERT_NE(ByteBuffer_append(buffer, "de", 2), nullptr);
    EXPECT_EQ(buffer.size, 5);
    ASSERT_NE(ByteBuffer_resize(buffer, 7), nullptr);
    EXPECT_EQ(memcmp(buffer.data, "abcde\0\0", 7), 0);

    EXPECT_EQ(ByteBuffer_append(buffer, "x", INT_MAX), nullptr); // no buffer holds that much
    EXPECT_EQ(buffer.size, 7);
    EXPECT_EQ(ByteBuffer_resize(buffer, 0), nullptr);
    EXPECT_EQ(buffer.data, nullptr);
    EXPECT_EQ(buffer.size, 0);
}

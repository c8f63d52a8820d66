// The image server against curl, and against a client that does what curl never would.
#include "platform/Descriptor.h"
#include "Scratch.h"
#include "support/TokenList.h"
#include "transport/Ftp.h"

#include <arpa/inet.h>
#include <chrono>
#include <cstdlib>
#include <sys/resource.h>
#include <sys/socket.h>
#include <thread>

namespace fs = std::filesystem;

static const std::string login = "USER wlfcuser\r\nPASS qorunbet\r\n";
static const std::string loginReplies = "331 Anonymous access allowed\r\n230 Welcome to TUVO ftp server\r\n";
static const std::string greeting = "220 (WL-FC Firmware Update)\n";
static const std::string notLoggedIn = "530 Not logged in\r\n";
static const std::string notImplemented = "502 Command not implemented\r\n";

static sockaddr_in addressOf(const char *address, int port)
{
    sockaddr_in result = {};
    result.sin_family = AF_INET;
    result.sin_port = htons(static_cast<uint16_t>(port));
    inet_pton(AF_INET, address, &result.sin_addr);
    return result;
}

// A TCP connection to the server from an address of choice. Nothing that it waits for may take long.
class Connection {
public:
    explicit Connection(int port, const char *from = "127.0.0.1")
        : socket(::socket(AF_INET, SOCK_STREAM | SOCK_CLOEXEC, 0))
    {
        timeval limit = {20, 0};
        setsockopt(socket.get(), SOL_SOCKET, SO_RCVTIMEO, &limit, sizeof limit);
        sockaddr_in own = addressOf(from, 0), server = addressOf("127.0.0.1", port);
        EXPECT_EQ(bind(socket.get(), reinterpret_cast<sockaddr *>(&own), sizeof own), 0);
        EXPECT_EQ(connect(socket.get(), reinterpret_cast<sockaddr *>(&server), sizeof server), 0);
    }

    void send(const std::string &text) const
    {
        EXPECT_EQ(::send(socket.get(), text.data(), text.size(), MSG_NOSIGNAL),
                  static_cast<ssize_t>(text.size()));
    }

    // What comes until the server closes the connection, or until the text ends like this.
    std::string receive(const std::string &end = "") const
    {
        std::string text;
        char next;
        while (end.empty() || text.size() < end.size() ||
               text.compare(text.size() - end.size(), end.size(), end) != 0) {
            ssize_t size = recv(socket.get(), &next, 1, 0);
            EXPECT_TRUE(size >= 0 || errno == ECONNRESET) << "silence after " << text;
            if (size <= 0)
                break;
            text += next;
        }
        return text;
    }

    // Logs in and returns the data port.
    int logIn() const
    {
        send(login);
        return enterPassiveMode();
    }

    int enterPassiveMode() const
    {
        send("PASV\r\n");
        receive("Passive Mode (");
        TokenList numbers(receive(")\r\n"), ",)");
        return atoi(numbers.tokenAt(4).c_str()) * 256 + atoi(numbers.tokenAt(5).c_str());
    }

    const Descriptor socket;
};

class Ftp : public ::testing::Test {
protected:
    void restart()
    {
        server = nullptr;
        server = runftpd(context);
    }

    // Fetches a file into "got" and returns curl's exit status.
    static int curl(const std::string &options, const std::string &name, const std::string &target = "got")
    {
        int status = system(("curl -sS --max-time 60 -u wlfcuser:qorunbet -o " + target + " " + options +
                             " ftp://127.0.0.1/" + name + " 2>>curl.log")
                                .c_str());
        return WEXITSTATUS(status);
    }

    Scratch scratch;
    TuvoContext context;
    std::shared_ptr<FtpServer> server = runftpd(context);
};

TEST_F(Ftp, AnswersEachCommand)
{
    const struct {
        std::string commands, replies;
    } cases[] = {
        {"SYST\r\nTYPE I\r\n", "215 UNIX Type: L8\r\n200 command ok\r\n"},
        {"user wlfcuser\r\nEPSV\r\n\r\n", notImplemented + notImplemented},
        {"PASS qorunbet\r\n", notLoggedIn},
        {"USER wlfcuser\r\nPASS wrong-secret\r\nPWD\r\n",
         "331 Anonymous access allowed\r\n" + notLoggedIn + notLoggedIn},
        {"USER other\r\nPASS qorunbet\r\n", notLoggedIn + notLoggedIn},
        {"PASV\r\nCWD /wlfc2\r\nPWD\r\nRETR a\r\nLIST\r\n",
         notLoggedIn + notLoggedIn + notLoggedIn + notLoggedIn + notLoggedIn},
        {login + "USER other\r\nPWD\r\n", loginReplies + notLoggedIn + notLoggedIn},
        {login + "PWD\r\nCWD /images\r\nCWD /wlfc2\r\nPWD\r\nCWD old-wlfc2\nPWD\r\n",
         loginReplies + "212 Current directory is \r\n" + notImplemented +
             "250 directory changed to /wlfc2\r\n" +
             "212 Current directory is /wlfc2\r\n250 directory changed to /wlfc2/old-wlfc2\r\n" +
             "212 Current directory is /wlfc2/old-wlfc2\r\n"},
        {login + "CWD wlfc2\r\n", loginReplies + "250 directory changed to /wlfc2\r\n"},
    };
    for (const auto &c : cases) {
        Connection together(21), inPieces(21);
        together.send(c.commands + "QUIT\r\n");
        for (char piece : c.commands + "QUIT\r\n")
            inPieces.send({piece});
        std::string expected = greeting + c.replies + "221 Server closing control connection\r\n";
        EXPECT_EQ(together.receive(), expected);
        EXPECT_EQ(inPieces.receive(), expected);
    }
    EXPECT_TRUE(contains(scratch.log(), "wrong username: other"));
    EXPECT_FALSE(contains(scratch.log(), "wrong-secret"));
    EXPECT_FALSE(contains(scratch.log(), "qorunbet"));
}

TEST_F(Ftp, EndsASessionWithoutLineEnds)
{
    Connection client(21);
    client.send(std::string(400, 'x'));
    EXPECT_EQ(client.receive(), greeting);
}

TEST_F(Ftp, TakesAnotherPassword)
{
    setFtpPassword("changed");
    restart();
    Connection client(21);
    client.send(login + "USER wlfcuser\r\nPASS changed\r\nQUIT\r\n");
    EXPECT_TRUE(contains(client.receive(), notLoggedIn + loginReplies));
    EXPECT_STREQ(ftpPassword().text(), "changed");
    server = nullptr;
    setFtpPassword("qorunbet");
}

TEST_F(Ftp, ServesWholeFilesToSeveralClientsAtOnce)
{
    std::string large;
    for (int i = 0; large.size() < 5000000; i++)
        large += std::to_string(i);
    fs::create_directory("wlfc2");
    writeFile("wlfc2/small", large.substr(0, 2500));
    writeFile("wlfc2/empty", "");
    writeFile("wlfc2/large", large);
    fs::create_directory("elsewhere");
    fs::current_path("elsewhere"); // the server stays where it started

    std::vector<std::thread> clients;
    for (const char *name : {"small", "empty", "large", "large", "large"}) {
        clients.emplace_back([name, target = "got" + std::to_string(clients.size())] {
            fs::remove(target);
            EXPECT_EQ(curl("", std::string("wlfc2/") + name, target), 0);
            EXPECT_TRUE(readFile(target) == readFile(std::string("../wlfc2/") + name)) << name;
        });
    }
    for (std::thread &client : clients)
        client.join();
    EXPECT_EQ(curl("", ""), 0);
    EXPECT_EQ(readFile("got"), "wlfc.img\n"); // curl leaves out the "\r"
}

TEST_F(Ftp, ServesNothingOutsideItsDirectory)
{
    const std::string outside =
        scratch.directory.string() + "-outside"; // whose name begins like the served one's
    fs::create_directory(outside);
    writeFile(outside + "/secret", "secret");
    fs::create_directory("wlfc2");
    writeFile("image", "image");
    fs::create_symlink("../image", "wlfc2/inner");
    fs::create_symlink(outside + "/secret", "wlfc2/link");
    fs::create_symlink(outside, "wlfc2/folder");
    const std::string up = "../" + fs::path(outside).filename().string();

    for (const char *name : {"image", "wlfc2/inner", "wlfc2/../image", "/image"}) {
        fs::remove("got");
        EXPECT_EQ(curl("--path-as-is --ftp-method nocwd", name), 0) << name;
        EXPECT_EQ(readFile("got"), "image") << name;
    }
    for (const std::string &name :
         {up + "/secret", "wlfc2/../" + up + "/secret", "/" + outside + "/secret", std::string("wlfc2/link"),
          std::string("wlfc2/folder/secret"), std::string("wlfc2"), std::string("missing")}) {
        fs::remove("got");
        EXPECT_EQ(curl("--path-as-is --ftp-method nocwd", name), 78) << name; // no such file
        EXPECT_EQ(readFile("got"), "") << name;
    }
    fs::remove_all(outside);

    Connection client(21);
    Connection data(client.logIn());
    client.send("CWD wlfc2/../..\r\nRETR missing\r\n");
    EXPECT_EQ(client.receive(), "250 directory changed to /wlfc2/../..\r\n"
                                "550 missing: The system cannot find the specified file\r\n");
}

TEST_F(Ftp, TakesDataConnectionsOfItsClientOnly)
{
    writeFile("image", "image");
    Connection client(21);
    int port = client.logIn();
    Connection foreign(port, "127.0.0.9");
    Connection own(port);
    client.send("RETR image\r\n");
    EXPECT_EQ(own.receive(), "image");
    EXPECT_EQ(foreign.receive(), "");
    EXPECT_EQ(client.receive("complete\r\n"),
              "125 Data connection already open; transfer starting\r\n226 Transfer complete\r\n");
}

TEST_F(Ftp, ForgetsDataConnectionsOfEarlierAttempts)
{
    writeFile("image", "image");
    Connection client(21);
    Connection abandoned(client.logIn());
    Connection data(client.enterPassiveMode());
    client.send("RETR image\r\n");
    EXPECT_EQ(data.receive(), "image");
    EXPECT_EQ(abandoned.receive(), "");
}

TEST_F(Ftp, HasRoomForModulesButNotForEverybody)
{
    std::vector<std::unique_ptr<Connection>> idle;
    for (int i = 0; i < 100; i++)
        EXPECT_EQ(idle.emplace_back(std::make_unique<Connection>(21))->receive("\n"), greeting);
    EXPECT_EQ(Connection(21).receive(), "421 Too many connections\r\n");
    idle.pop_back();
    std::string first;
    for (int tries = 0; tries < 100 && first != greeting; tries++) { // until the server has seen it go
        std::this_thread::sleep_for(std::chrono::milliseconds(10));
        first = Connection(21).receive("\n");
    }
    EXPECT_EQ(first, greeting);
}

TEST_F(Ftp, EndsSessionsOfSilentClients)
{
    writeFile("image", "");
    fs::resize_file("image", 50000000); // more than the connection holds
    ftpTimeout = 1;
    restart();
    ftpTimeout = 300;
    Connection silent(21), withoutData(21), notReading(21);
    withoutData.logIn();
    withoutData.send("RETR image\r\n");
    Connection data(notReading.logIn());
    notReading.send("RETR image\r\n");
    EXPECT_EQ(silent.receive(), greeting);
    EXPECT_EQ(withoutData.receive(), "");
    EXPECT_EQ(notReading.receive(), "125 Data connection already open; transfer starting\r\n");
    for (const char *reason : {"Socket read error - ", "Accept failed - ", "Error during send - "})
        EXPECT_TRUE(contains(scratch.log(), reason + std::string("Connection timed out"))) << reason;
}

TEST_F(Ftp, GoesOnAfterAClientBreaksOff)
{
    {
        Connection broken(21);
        linger abort = {1, 0};
        setsockopt(broken.socket.get(), SOL_SOCKET, SO_LINGER, &abort, sizeof abort);
    }
    EXPECT_EQ(Connection(21).receive("\n"), greeting);
}

TEST_F(Ftp, WaitsForFreeDescriptors)
{
    rlimit normal;
    getrlimit(RLIMIT_NOFILE, &normal);
    int next = Descriptor(dup(0)).get();
    rlimit oneMore = {static_cast<rlim_t>(next) + 1, normal.rlim_max}; // for the client's end

    setrlimit(RLIMIT_NOFILE, &oneMore);
    Connection client(21);
    clock_t start = clock();
    std::this_thread::sleep_for(std::chrono::milliseconds(400));
    clock_t busy = clock() - start;
    setrlimit(RLIMIT_NOFILE, &normal);

    EXPECT_LT(busy, CLOCKS_PER_SEC / 5);
    EXPECT_EQ(client.receive("\n"), greeting);
}

TEST_F(Ftp, StopsWithClientsConnected)
{
    Connection idle(21), waiting(21);
    idle.receive(greeting);
    waiting.logIn();
    waiting.send("LIST\r\n");
    waiting.receive("ok\r\n");
    server = nullptr;
    EXPECT_EQ(idle.receive(), "");
    EXPECT_EQ(waiting.receive(), "");
    EXPECT_TRUE(runftpd(context)); // the port is free again at once
}

TEST_F(Ftp, ListensOnTheGeneratedPort)
{
    TuvoContext other;
    EXPECT_FALSE(runftpd(other)); // the fixture's server has port 21
    EXPECT_EQ(other.ftpPort, 21);
    EXPECT_TRUE(contains(scratch.log(), "Failed to bind to port 21 - Address already in use"));

    other.generatedFtpPort = true;
    other.ftpPort = 2121;
    other.lowestDataPort = 3000;
    other.highestDataPort = 3002;
    auto second = runftpd(other);
    Connection client(2121);
    EXPECT_EQ(client.logIn(), 3001);

    // The only data port is taken now.
    Connection late(2121);
    late.send(login + "PASV\r\n");
    EXPECT_EQ(late.receive(), greeting + loginReplies);
    EXPECT_TRUE(contains(scratch.log(), "There is no free data port between 3000 and 3002"));
    client.send("QUIT\r\n");
    client.receive();
    EXPECT_EQ(Connection(2121).logIn(), 3001);
}

TEST_F(Ftp, FindsPortsAndAddresses)
{
    bool inUse = false;
    EXPECT_EQ(check_ftp_inUse(21, inUse), 0);
    EXPECT_TRUE(inUse);
    EXPECT_EQ(check_ftp_inUse(22, inUse), 0);
    EXPECT_FALSE(inUse);
    EXPECT_EQ(getFtpDataPort(4000, 4001), 0);

    EXPECT_EQ(getlocalip("127.0.0.5"), ""); // nothing listens there
    EXPECT_EQ(getlocalip("nowhere"), "");
    context.generatedFtpPort = true;
    context.ftpPort = 443;
    auto peer = runftpd(context);
    EXPECT_EQ(getlocalip("127.0.0.5"), "127.0.0.1");
}

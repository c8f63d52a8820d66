// The server's side of a session, each line ended by "\n" or "\r\n":
//
//   220 (WL-FC Firmware Update)
//                                     USER wlfcuser, PASS ...
//   331, 230                          CWD wlfc2
//   250                               PASV
//   227 (h1,h2,h3,h4,p1,p2)           opens the data connection to address h, port 256 * p1 + p2
//                                     RETR image
//   125, the file, 226                QUIT
//
// One thread listens, and each client has one of its own. All of them wait in waitFor, which ends at once
// when the server is to stop.
#include "transport/Ftp.h"

#include "platform/Descriptor.h"
#include "platform/Thread.h"
#include "support/TokenList.h"
#include "support/TuvoLog.h"

#include <algorithm>
#include <arpa/inet.h>
#include <atomic>
#include <cerrno>
#include <chrono>
#include <cstdio>
#include <cstring>
#include <fcntl.h>
#include <filesystem>
#include <list>
#include <poll.h>
#include <random>
#include <sys/eventfd.h>
#include <sys/socket.h>
#include <sys/stat.h>

static constexpr int standardPort = 21;
static constexpr int lingerSeconds = 30;
static constexpr size_t longestLine = 255;
static constexpr size_t pieceSize = 1024;
// Enough for the modules of several enclosures, and far from the limit of open files.
static constexpr size_t mostSessions = 100;

static SecureString password("qorunbet");
int ftpTimeout = 300;

const SecureString &ftpPassword()
{
    return password;
}

void setFtpPassword(const std::string &replacement)
{
    if (!replacement.empty())
        password = SecureString(replacement);
}

static sockaddr_in everyAddress(int port)
{
    sockaddr_in address = {};
    address.sin_family = AF_INET;
    address.sin_port = htons(static_cast<uint16_t>(port));
    return address;
}

static std::string addressText(const sockaddr_in &address)
{
    char text[INET_ADDRSTRLEN];
    return inet_ntop(AF_INET, &address.sin_addr, text, sizeof text);
}

static std::string localAddress(const Descriptor &connection)
{
    sockaddr_in address = {};
    socklen_t size = sizeof address;
    getsockname(connection.get(), reinterpret_cast<sockaddr *>(&address), &size);
    return addressText(address);
}

static Descriptor makeSocket()
{
    return Descriptor(socket(AF_INET, SOCK_STREAM | SOCK_CLOEXEC, 0));
}

static Descriptor acceptFrom(const Descriptor &listener, sockaddr_in &peer)
{
    socklen_t size = sizeof peer;
    return Descriptor(accept4(listener.get(), reinterpret_cast<sockaddr *>(&peer), &size, SOCK_CLOEXEC));
}

// Lets a port be taken while old connections of it are still fading.
static bool reusePort(const Descriptor &socket)
{
    int on = 1;
    return setsockopt(socket.get(), SOL_SOCKET, SO_REUSEADDR, &on, sizeof on) == 0;
}

static bool bindPort(const Descriptor &socket, int port)
{
    sockaddr_in address = everyAddress(port);
    return bind(socket.get(), reinterpret_cast<sockaddr *>(&address), sizeof address) == 0;
}

// How long closing the socket waits for what was sent to arrive. With 0 it breaks the connection off instead,
// and with -1 it leaves the rest to the system.
static bool setLinger(const Descriptor &socket, int seconds)
{
    linger option = {seconds >= 0, seconds};
    return setsockopt(socket.get(), SOL_SOCKET, SO_LINGER, &option, sizeof option) == 0;
}

static Descriptor openListener(int port)
{
    Descriptor listener = makeSocket();
    if (!listener)
        TUVO_LOG("Failed to create socket: %s", strerror(errno));
    else if (!reusePort(listener))
        TUVO_LOG("Failed to set socket options, REUSEADDR");
    else if (!setLinger(listener, lingerSeconds))
        TUVO_LOG("Failed to set socket options, LINGER");
    else if (!bindPort(listener, port))
        TUVO_LOG("Failed to bind to port %d - %s", port, strerror(errno));
    else if (listen(listener.get(), 5) != 0)
        TUVO_LOG("Failed to listen - %s", strerror(errno));
    else
        return listener;
    return Descriptor();
}

int check_ftp_inUse(int port, bool &inUse)
{
    Descriptor probe = makeSocket();
    if (!probe || !reusePort(probe)) {
        TUVO_LOG("Failed to create socket");
        return 1;
    }
    if (bindPort(probe, port)) {
        inUse = false;
        return 0;
    }
    int error = errno;
    TUVO_LOG("could not bind to port %d - %s", port, strerror(error));
    if (error != EADDRINUSE)
        return 1;
    inUse = true;
    return 0;
}

int getFtpDataPort(int lowest, int highest)
{
    // From a random port on through the whole range, so that the search ends.
    int count = highest - lowest - 1;
    int start = count > 0 ? static_cast<int>(std::random_device()() % static_cast<unsigned>(count)) : 0;
    for (int i = 0; i < count; i++) {
        int port = lowest + 1 + (start + i) % count;
        TUVO_LOG("Got data port %d", port);
        bool inUse = true;
        int result = check_ftp_inUse(port, inUse);
        if (result == 0 && !inUse) {
            TUVO_LOG("Port %d not in use. Passing it up.", port);
            return port;
        }
        if (result != 0 && !makeSocket())
            break; // the next port would fare no better
        TUVO_LOG("Port %d in use. Getting another.", port);
    }
    TUVO_LOG("There is no free data port between %d and %d", lowest, highest);
    return 0;
}

std::string getlocalip(const std::string &peerAddress)
{
    Descriptor connection = makeSocket();
    if (!connection) {
        fprintf(stderr, "ERROR: Invalid Socket\n");
        TUVO_LOG("Invalid Socket");
        return "";
    }
    sockaddr_in peer = everyAddress(443);
    if (inet_pton(AF_INET, peerAddress.c_str(), &peer.sin_addr) != 1 ||
        connect(connection.get(), reinterpret_cast<sockaddr *>(&peer), sizeof peer) != 0) {
        fprintf(stderr, "ERROR: Connect Error. Program aborted\n");
        TUVO_LOG("Connect Error. Program aborted");
        return "";
    }
    return localAddress(connection);
}

namespace {

// What all threads of a server share. It doesn't change, but for the event that stops them.
struct FtpShared {
    explicit FtpShared(const TuvoContext &context)
        : lowestDataPort(context.lowestDataPort), highestDataPort(context.highestDataPort)
    {
    }

    const std::filesystem::path directory = std::filesystem::current_path();
    const int timeout = ftpTimeout;
    const int lowestDataPort;
    const int highestDataPort;
    const Descriptor stop{eventfd(0, EFD_CLOEXEC)};

    // Waits until the socket is ready. Otherwise errno says why not: the time is over or the server stops.
    bool waitFor(const Descriptor &socket, short events, int milliseconds) const
    {
        pollfd waits[] = {{socket.get(), events, 0}, {stop.get(), POLLIN, 0}};
        int ready;
        do
            ready = poll(waits, 2, milliseconds);
        while (ready < 0 && errno == EINTR);
        if (ready > 0 && !waits[1].revents)
            return true;
        if (ready >= 0)
            errno = ready ? ECANCELED : ETIMEDOUT;
        return false;
    }
};

enum Outcome { GO_ON, END_SESSION };

class FtpSession {
public:
    FtpSession(const FtpShared &server, Descriptor connection, const sockaddr_in &client)
        : shared(server), control(std::move(connection)), peer(client)
    {
    }
    void run();

private:
    struct Command {
        const char *verb;
        bool needsLogin;
        Outcome (FtpSession::*handle)(const std::string &argument);
    };
    static const Command commands[];

    bool openDataListener();
    bool readLine(std::string &line);
    Outcome ftpd_process_command(const std::string &line);
    Descriptor ftpd_accept_data();
    Descriptor openImage(const std::string &path, size_t &size);
    bool send(const Descriptor &connection, const char *data, size_t size);
    Outcome reply(const std::string &text);

    Outcome user(const std::string &name);
    Outcome pass(const std::string &given);
    Outcome quit(const std::string &);
    Outcome pasv(const std::string &);
    Outcome syst(const std::string &);
    Outcome cwd(const std::string &argument);
    Outcome pwd(const std::string &);
    Outcome retr(const std::string &name);
    Outcome list(const std::string &);
    Outcome type(const std::string &);

    const FtpShared &shared;
    Descriptor control;
    sockaddr_in peer;
    std::string received; // and not yet handled

    Descriptor dataListener; // of all transfers since the last PASV
    int dataPort = 0;

    bool userKnown = false;
    bool loggedIn = false;
    std::string directory; // empty for the served one, else "/" and its path below that
};

const FtpSession::Command FtpSession::commands[] = {
    {"USER", false, &FtpSession::user}, {"PASS", false, &FtpSession::pass},
    {"QUIT", false, &FtpSession::quit}, {"PASV", true, &FtpSession::pasv},
    {"SYST", false, &FtpSession::syst}, {"CWD", true, &FtpSession::cwd},
    {"PWD", true, &FtpSession::pwd},    {"RETR", true, &FtpSession::retr},
    {"LIST", true, &FtpSession::list},  {"TYPE", false, &FtpSession::type},
};

bool FtpSession::openDataListener()
{
    dataListener = Descriptor(); // with the connections that wait there: the client has given them up
    // Another session may take the port between its choice and its use.
    for (int attempt = 0; attempt < 10 && !dataListener; attempt++) {
        dataPort = getFtpDataPort(shared.lowestDataPort, shared.highestDataPort);
        if (dataPort == 0)
            return false;
        dataListener = openListener(dataPort);
    }
    return bool(dataListener);
}

void FtpSession::run()
{
    TUVO_LOG("Connection from %s handled on thread ID: %u", addressText(peer).c_str(), currentThreadId());
    if (reply("220 (WL-FC Firmware Update)\n") == END_SESSION)
        return;
    std::string line;
    do {
        if (!readLine(line)) {
            int error = errno;
            TUVO_LOG("Socket read error - %s, ThreadID: %u  errorno: %d", strerror(error), currentThreadId(),
                     error);
            return;
        }
    } while (ftpd_process_command(line) == GO_ON);
}

bool FtpSession::readLine(std::string &line)
{
    size_t end;
    while ((end = received.find('\n')) == std::string::npos) {
        char piece[longestLine];
        if (received.size() > longestLine) {
            errno = EMSGSIZE;
            return false;
        }
        if (!shared.waitFor(control, POLLIN, shared.timeout * 1000))
            return false;
        errno = 0; // when the client has closed the connection
        ssize_t size = recv(control.get(), piece, sizeof piece, 0);
        if (size <= 0)
            return false;
        received.append(piece, static_cast<size_t>(size));
    }
    line = copyString(received.substr(0, end).c_str());
    received.erase(0, end + 1);
    return true;
}

Outcome FtpSession::ftpd_process_command(const std::string &line)
{
    TokenList tokens(line, " \r\n");
    if (tokens.count() == 0)
        return GO_ON;
    for (const Command &command : commands) {
        if (tokens.tokenAt(0) == command.verb)
            return command.needsLogin && !loggedIn ? reply("530 Not logged in\r\n")
                                                   : (this->*command.handle)(tokens.tokenAt(1));
    }
    return reply("502 Command not implemented\r\n");
}

bool FtpSession::send(const Descriptor &connection, const char *data, size_t size)
{
    while (size > 0) {
        if (!shared.waitFor(connection, POLLOUT, shared.timeout * 1000))
            return false;
        ssize_t sent = ::send(connection.get(), data, size, MSG_NOSIGNAL | MSG_DONTWAIT);
        if (sent < 0 && errno != EAGAIN)
            return false;
        if (sent > 0) {
            data += sent;
            size -= static_cast<size_t>(sent);
        }
    }
    return true;
}

Outcome FtpSession::reply(const std::string &text)
{
    if (send(control, text.data(), text.size()))
        return GO_ON;
    TUVO_LOG("Send error - %s", strerror(errno));
    return END_SESSION;
}

Outcome FtpSession::user(const std::string &name)
{
    loggedIn = false;
    userKnown = name == ftpUserName;
    if (userKnown)
        return reply("331 Anonymous access allowed\r\n");
    TUVO_LOG("wrong username: %s", name.c_str());
    return reply("530 Not logged in\r\n");
}

Outcome FtpSession::pass(const std::string &given)
{
    loggedIn = userKnown && given == password.text();
    if (loggedIn)
        return reply("230 Welcome to TUVO ftp server\r\n");
    TUVO_LOG(userKnown ? "Wrong password" : "Password without a user name");
    return reply("530 Not logged in\r\n");
}

Outcome FtpSession::quit(const std::string &)
{
    reply("221 Server closing control connection\r\n");
    return END_SESSION;
}

Outcome FtpSession::pasv(const std::string &)
{
    if (!openDataListener())
        return END_SESSION;
    std::string address = localAddress(control);
    TUVO_LOG("Preparing for download to %s", address.c_str());
    std::replace(address.begin(), address.end(), '.', ',');
    return reply(stringPrintf("227 Entering Passive Mode (%s,%d,%d)\r\n", address.c_str(), dataPort / 256,
                              dataPort % 256));
}

Outcome FtpSession::syst(const std::string &)
{
    return reply("215 UNIX Type: L8\r\n");
}

Outcome FtpSession::type(const std::string &)
{
    return reply("200 command ok\r\n");
}

// A path counts from the current directory, with or without a "/" at its start.
Outcome FtpSession::cwd(const std::string &argument)
{
    std::string path = argument;
    path = directory + "/" + trimLeft(path, "/");
    if (!contains(argument, "wlfc2") || path.size() > longestLine)
        return reply("502 Command not implemented\r\n");
    directory = path;
    return reply("250 directory changed to " + directory + "\r\n");
}

Outcome FtpSession::pwd(const std::string &)
{
    return reply("212 Current directory is " + directory + "\r\n");
}

// Takes the data connection from the client's own address only. Unless a transfer completes, the connection
// is broken off, so that a part of a file can't pass for the whole.
Descriptor FtpSession::ftpd_accept_data()
{
    using namespace std::chrono;
    auto deadline = steady_clock::now() + seconds(shared.timeout);
    for (;;) {
        auto left = duration_cast<milliseconds>(deadline - steady_clock::now()).count();
        sockaddr_in origin = {};
        Descriptor connection;
        errno = ENOTCONN; // without a PASV before
        if (dataListener && shared.waitFor(dataListener, POLLIN, static_cast<int>(std::max<long>(left, 0))))
            connection = acceptFrom(dataListener, origin);
        if (!connection) {
            TUVO_LOG("Accept failed - %s", strerror(errno));
            TUVO_LOG("Unable to get data socket: %d", connection.get());
            return connection;
        }
        setLinger(connection, 0);
        if (origin.sin_addr.s_addr == peer.sin_addr.s_addr)
            return connection;
        TUVO_LOG("Refused a data connection from %s", addressText(origin).c_str());
    }
}

// Opens a file of the served directory. Links and ".." don't lead out of it.
Descriptor FtpSession::openImage(const std::string &path, size_t &size)
{
    std::error_code error;
    std::filesystem::path file = std::filesystem::canonical(shared.directory.string() + "/" + path, error);
    const auto &served = shared.directory;
    if (!error && std::mismatch(served.begin(), served.end(), file.begin(), file.end()).first != served.end())
        error = std::make_error_code(std::errc::permission_denied);
    Descriptor image(error ? -1 : open(file.c_str(), O_RDONLY | O_CLOEXEC | O_NONBLOCK));
    if (!image) {
        TUVO_LOG("Could not open fc image (%s) - %s", path.c_str(),
                 error ? error.message().c_str() : strerror(errno));
        return image;
    }
    struct stat status = {};
    errno = EISDIR; // for whatever is no file
    if (fstat(image.get(), &status) != 0 || !S_ISREG(status.st_mode)) {
        TUVO_LOG("Could not get size of fc image (%s) - %s", path.c_str(), strerror(errno));
        return Descriptor();
    }
    size = static_cast<size_t>(status.st_size);
    return image;
}

Outcome FtpSession::retr(const std::string &name)
{
    Descriptor data = ftpd_accept_data();
    if (!data)
        return END_SESSION;
    const std::string missing = "550 " + name + ": The system cannot find the specified file\r\n";
    const std::string folder = directory.substr(directory.empty() ? 0 : 1);
    const std::string path = folder.empty() ? name : folder + "/" + name;
    TUVO_LOG("ftpDirectory= %s", folder.c_str());

    size_t left = 0;
    Descriptor image = openImage(path, left);
    if (!image) {
        reply(missing);
        return END_SESSION;
    }
    if (reply("125 Data connection already open; transfer starting\r\n") == END_SESSION)
        return END_SESSION;
    TUVO_LOG("Transferring firmware image %s", path.c_str());
    while (left > 0) {
        char piece[pieceSize];
        errno = 0; // when the file has become shorter
        ssize_t size = read(image.get(), piece, std::min(left, sizeof piece));
        if (size <= 0) {
            TUVO_LOG("Error during read - %s", strerror(errno));
            reply(missing);
            return END_SESSION;
        }
        if (!send(data, piece, static_cast<size_t>(size))) {
            TUVO_LOG("Error during send - %s", strerror(errno));
            return END_SESSION;
        }
        left -= static_cast<size_t>(size);
    }
    TUVO_LOG("File %s transfer completed", path.c_str());
    setLinger(data, lingerSeconds);
    data = Descriptor();
    return reply("226 Transfer complete\r\n");
}

// Clients only look whether there is an image, so the listing is always the same.
Outcome FtpSession::list(const std::string &)
{
    if (reply("150 File status ok\r\n") == END_SESSION)
        return END_SESSION;
    Descriptor data = ftpd_accept_data();
    const std::string listing = "wlfc.img\r\n";
    if (!data || !send(data, listing.data(), listing.size()))
        return END_SESSION;
    setLinger(data, lingerSeconds);
    data = Descriptor();
    return reply("226 Closing data connection\r\n");
}

} // namespace

class FtpServer {
public:
    FtpServer(const TuvoContext &context, Descriptor port)
        : shared(context), listener(std::move(port)), thread(startThread([this] { listenForClients(); }))
    {
    }
    ~FtpServer()
    {
        eventfd_write(shared.stop.get(), 1);
        if (thread.joinable())
            thread.join();
    }
    bool running() const { return shared.stop && thread.joinable(); }

private:
    struct Client {
        Descriptor control;
        sockaddr_in address = {};
        std::atomic<bool> ended{false};
        std::thread thread;
    };

    void listenForClients();
    void ftpd_session_thread(Client &client);

    const FtpShared shared;
    const Descriptor listener;
    std::thread thread;
};

void FtpServer::ftpd_session_thread(Client &client)
{
    FtpSession(shared, std::move(client.control), client.address).run();
    client.ended = true;
}

void FtpServer::listenForClients()
{
    std::list<Client> clients;
    while (shared.waitFor(listener, POLLIN, -1)) {
        for (auto client = clients.begin(); client != clients.end();) {
            if (client->ended)
                client->thread.join();
            client = client->ended ? clients.erase(client) : std::next(client);
        }
        Client &client = clients.emplace_back();
        client.control = acceptFrom(listener, client.address);
        if (client.control && clients.size() > mostSessions) {
            TUVO_LOG("Refused %s: there are %zu sessions already", addressText(client.address).c_str(),
                     mostSessions);
            static constexpr char refusal[] = "421 Too many connections\r\n";
            setLinger(client.control, -1); // others are waiting
            send(client.control.get(), refusal, sizeof refusal - 1, MSG_NOSIGNAL | MSG_DONTWAIT);
            clients.pop_back();
            continue;
        }
        if (client.control) {
            TUVO_LOG("Connect from %s", addressText(client.address).c_str());
            client.thread = startThread([this, &client] { ftpd_session_thread(client); });
            if (client.thread.joinable())
                continue;
            TUVO_LOG("Failed to start a thread for %s", addressText(client.address).c_str());
        } else {
            TUVO_LOG("Accept failed - %s", strerror(errno));
            TUVO_LOG("slaveSocket = %d", client.control.get());
        }
        clients.pop_back();
        shared.waitFor(Descriptor(), 0, 1000); // for others to give back what is short, such as open files
    }
    for (Client &client : clients)
        client.thread.join();
}

std::shared_ptr<FtpServer> runftpd(TuvoContext &context)
{
    if (context.generatedFtpPort) {
        TUVO_LOG("Got a parameter to runftpd.");
        TUVO_LOG("Enabling new FTP feature is enabled.");
        TUVO_LOG("Generated port for FTP server is: %d", context.ftpPort);
    } else {
        TUVO_LOG("New FTP feature is disabled. Defaulting to port 21");
        context.ftpPort = standardPort;
    }
    Descriptor listener = openListener(context.ftpPort);
    if (!listener)
        return nullptr;
    auto server = std::make_shared<FtpServer>(context, std::move(listener));
    if (server->running())
        return server;
    TUVO_LOG("Failed to start the FTP server");
    return nullptr;
}

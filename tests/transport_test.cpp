// SSH, SFTP and SCP with the simulated modules and with a real SSH server.
#include "Enclosure.h"
#include "platform/System.h"
#include "SshServer.h"
#include "support/ErrorTable.h"
#include "support/Text.h"
#include "transport/KnownHosts.h"
#include "transport/TuvoScp.h"
#include "transport/TuvoSftp.h"

#include <algorithm>
#include <atomic>
#include <chrono>
#include <csignal>
#include <ctime>
#include <thread>

// Drives connecting, host key checks, remote commands and file transfers, and compares return
// codes, log text and the bytes that arrive. A test first sets up a peer, either Modules with an
// optional scripted fault or SshServer, and then connects a client object to it. The helpers
// transferFiles, manageFolders and copyFiles hold the checks that both kinds of peer must pass.
// Files are named by relative paths, and those of the first simulated module lie under "1/", so a
// test can plant or check them without SSH. The waiting time, the sleep function and the known
// hosts file are shared by the whole process, so Modules resets them when it goes.
static const std::string bayOne = "127.0.0.11", bayTwo = "127.0.0.12";
static const SecureString passwordOne("bay-one-secret"), passwordTwo("bay-two-secret");

// The simulated modules; the description and the fault are for the first one. Waits are short, sleeps take no
// time.
struct Modules {
    // Both arguments are pieces of JSON without their outer braces: bay goes into the object of
    // bay 1, and fault follows the device name in one entry of the list of faults. Without a fault
    // that list stays empty.
    explicit Modules(const std::string &bay = "", const std::string &fault = "")
        : enclosure(R"({"record": "requests.log", "modules": ".", "bays": {"1": {)" + bay +
                    "}}, \"faults\": [" + (fault.empty() ? "" : R"({"device": "bay1", )" + fault + "}") +
                    "]}")
    {
        sshWaitTime = 1000;
        // Code under test that sleeps returns at once, and the milliseconds it asked for are added
        // up, so a test can check how long it would have waited.
        replaceSleep([this](unsigned milliseconds) { slept += milliseconds; });
    }
    ~Modules()
    {
        // These settings outlive the object, so they are put back for the next test. The sleep
        // function must go before the members do, because it holds a pointer to this object and
        // adds to slept.
        sshWaitTime = 10000;
        replaceSleep({});
        setKnownHostsFile("");
    }

    // Members are made in this order and destroyed in reverse, so the scratch is there before the
    // enclosure starts and until it has ended.
    Scratch scratch;
    SimulatedEnclosure enclosure;
    // Atomic because connections in several threads may sleep at the same time.
    std::atomic<unsigned> slept = 0;
};

// Bytes that show when a piece is lost, doubled or moved.
static std::string numbers(size_t size)
{
    // A row of four-byte counters, cut to the wanted size. For 5 bytes the loop adds the counters
    // 0 and 1, which makes 8 bytes, and the resize drops the last 3. Size 0 gives an empty string.
    std::string text;
    for (uint32_t i = 0; text.size() < size; i++)
        text.append(reinterpret_cast<const char *>(&i), sizeof i);
    text.resize(size);
    return text;
}

static std::string text(const ByteBuffer &buffer)
{
    // Takes the size from the buffer instead of looking for a terminator, so zero bytes inside and
    // at the end take part in comparisons.
    return {reinterpret_cast<const char *>(buffer.data), static_cast<size_t>(buffer.size)};
}

// Connecting

TEST(Ssh, RefusesToConnectForAReason)
{
    // The fault strikes once, and the first case uses it up. That case has to stay first, because
    // the last one needs the same module to get as far as the login.
    Modules modules("", R"("at": "connect", "do": "drop", "times": 1)");
    struct {
        std::string host, user;
        SecureString password;
        int result;
        const char *log;
    } cases[] = {
        {bayOne, moduleUser, passwordOne, TUVO_SSH_HANDSHAKE, "Failed to create session in iteration 5"},
        {bayOne, moduleUser, SecureString(), TUVO_FAILED, "Invalid login credentials"},
        {bayOne, "", passwordOne, TUVO_FAILED, "Invalid login credentials"},
        {"", moduleUser, passwordOne, TUVO_FAILED, "Invalid IP Address"},
        {"no.such.host", moduleUser, passwordOne, TUVO_SOCKET_CREATE, "Failed to get address info"},
        {"127.0.0.99", moduleUser, passwordOne, TUVO_SOCKET_CREATE, "Failed to connect, errno = 111"},
        {bayOne, moduleUser, passwordTwo, TUVO_SSH_LOGIN, "Failed to Login"},
    };
    for (const auto &c : cases) {
        TuvoSftp ssh;
        EXPECT_EQ(ssh.connect(c.host, c.user, c.password), c.result) << c.log;
        EXPECT_TRUE(contains(modules.scratch.log(), c.log)) << c.log;
        // After a failed connect the object holds no host, and commands and file operations on it
        // must return an error instead of using a half-made session.
        EXPECT_EQ(ssh.host, "");
        std::string output;
        EXPECT_EQ(send_commandCLI(ssh, "show all", output), TUVO_SSH_NO_SESSION);
        EXPECT_EQ(ssh.removeFile("/tmp/x"), TUVO_FAILED);
    }
    EXPECT_EQ(modules.slept, 5000u); // one second after each try of a handshake
    // Both passwords end in this text, so one search covers them.
    EXPECT_FALSE(contains(modules.scratch.log(), "-secret"));
}

TEST(Ssh, OneSilentPeerHoldsUpNobodyElse)
{
    Modules modules("", R"("at": "connect", "do": "silence")");
    std::thread silent([] {
        TuvoSsh ssh;
        EXPECT_EQ(ssh.connect(bayOne, moduleUser, passwordOne), TUVO_SSH_HANDSHAKE);
    });
    for (int i = 0; i < 5; i++) {
        TuvoSsh other;
        EXPECT_EQ(other.connect(bayTwo, moduleUser, passwordTwo), 0);
    }
    EXPECT_FALSE(contains(modules.scratch.log(), "in iteration 1")); // the first try still waits
    // Stopping comes before the join, so that the silent peer goes away and the thread need not
    // sit through its remaining tries. Its connect still has to report a failed handshake.
    modules.enclosure.stop();
    silent.join();
}

TEST(Ssh, TakesEachKindOfHostKeyAndChecksItWhenAsked)
{
    for (std::string kind : {"ssh-ed25519", "ecdsa-sha2-nistp256", "ecdsa-sha2-nistp384",
                             "ecdsa-sha2-nistp521", "rsa-sha2-256", "rsa-sha2-512"}) {
        Modules modules("\"hostKeys\": [\"" + kind + "\"]");
        TuvoSsh ssh;
        EXPECT_EQ(ssh.connect(bayOne, moduleUser, passwordOne), 0) << kind;
        // The file exists only because the connection before made the module write down its keys.
        // The second connect on the same object then has to find the key of this kind in it.
        setKnownHostsFile("1.known_hosts");
        EXPECT_EQ(ssh.connect(bayOne, moduleUser, passwordOne), 0) << kind;
    }
}

TEST(Ssh, LetsOnlyKnownHostsInWhenAsked)
{
    // With three kinds of key a host can lose one to a revocation and still be let in with
    // another. The key for rsa-sha2-512 is listed as ssh-rsa, since that name means the signature
    // and not the kind of key.
    Modules modules(R"("hostKeys": ["ecdsa-sha2-nistp256", "ssh-ed25519", "rsa-sha2-512"])");
    { // With their first connection the modules tell their keys.
        TuvoSsh one, two;
        EXPECT_EQ(one.connect(bayOne, moduleUser, passwordOne), 0);
        EXPECT_EQ(two.connect(bayTwo, moduleUser, passwordTwo), 0);
    }
    std::string all = readFile("1.known_hosts"), rsa, revoked;
    TokenList lines(all, "\n");
    for (size_t i = 0; i < lines.count(); i++) {
        if (contains(lines.tokenAt(i), "ssh-rsa"))
            rsa = lines.tokenAt(i);
        revoked += "@revoked *" + lines.tokenAt(i).substr(10) + "\n";
    }
    // Puts the first module's address before the second one's key. Only the first line of the file
    // is changed this way; further lines keep their own address.
    std::string otherKey = "127.0.0.11" + readFile("2.known_hosts").substr(10);
    // The kind and the key without the host, for lines that name the host by a pattern.
    std::string rsaKey = rsa.substr(rsa.find("ssh-rsa"));
    writeFile("hashed", rsa + "\n");
    // Replaces the host name in the file by a salted hash, so the address can only be found by
    // hashing it again with the salt of the line.
    EXPECT_EQ(system("ssh-keygen -q -H -f hashed 2>/dev/null"), 0);
    // Lines that say nothing to the program, from files that SSH's own client reads.
    std::string others =
        "\n# comment\n127.0.0.11 1024 35 1234567890123456789\n"
        "127.0.0.11 sk-ssh-ed25519@openssh.com AAAAGnNrLXNzaC1lZDI1NTE5QG9wZW5zc2guY29tAAAAAWsA"
        "AAAEc3NoOg==\n";
    // A host may stand in a list with commas or match a pattern, but a negated pattern excludes it
    // even if another in the same line matches. A line for a certificate authority doesn't make
    // its key the host's own.
    struct {
        std::string file;
        int result;
        const char *log;
    } cases[] = {
        {all, 0, ""},
        {others + rsa + " comment\r\n", 0, ""},
        {"10.0.0.1," + rsa, 0, ""},
        {readFile("hashed"), 0, ""},
        {"@revoked 127.0.0.* " + rsaKey + "\n" + all, 0, ""}, // there is another
        {all + revoked, TUVO_SSH_CONNECT, "The host key of 127.0.0.11 is revoked"},
        {otherKey, TUVO_SSH_CONNECT, "it was changed"},
        {readFile("2.known_hosts"), TUVO_SSH_CONNECT, "known has no host key of 127.0.0.11"},
        {"127.0.0.11,!" + rsa, TUVO_SSH_CONNECT, "known has no host key of 127.0.0.11"},
        {"@cert-authority " + rsa, TUVO_SSH_CONNECT, "known has no host key of 127.0.0.11"},
        {"", TUVO_SSH_CONNECT, "known has no host key of 127.0.0.11"},
    };
    for (const auto &c : cases) {
        writeFile("known", c.file);
        // Emptied so that the message looked for below comes from this case and not from an
        // earlier one.
        writeFile("test.log", "");
        // Files that don't let the host in are still well formed and load without an error. The
        // refusal comes from connect.
        EXPECT_EQ(setKnownHostsFile("known"), 0) << c.file << modules.scratch.log();
        TuvoSsh ssh;
        EXPECT_EQ(ssh.connect(bayOne, moduleUser, passwordOne), c.result) << c.file;
        EXPECT_TRUE(contains(modules.scratch.log(), c.log)) << modules.scratch.log();
    }
    // No password went to a host that wasn't known.
    auto requests = modules.enclosure.requests();
    // One login comes from collecting the keys and five from the cases that expect 0. The six
    // refused cases must add none.
    EXPECT_EQ(std::count(requests.begin(), requests.end(), "bay1 ssh wlmadm_ login"), 6);

    // Among these are an unknown marker, a key short of its last four base64 characters, and a
    // line cut off after 60 characters.
    const std::string broken[] = {
        "nonsense",       "this is no line of such a file", "127.0.0.11 ssh-rsa ====",
        "@revoke " + rsa, rsa.substr(0, rsa.size() - 4),    otherKey.substr(0, 60)};
    for (const std::string &line : broken) {
        writeFile("known", rsa + "\n" + line);
        EXPECT_EQ(setKnownHostsFile("known"), TUVO_INVALID_PARAMETER) << line;
    }
    EXPECT_TRUE(contains(modules.scratch.log(), "Line 2 of known is broken"));
    for (const char *unreadable : {"missing", "."})
        EXPECT_EQ(setKnownHostsFile(unreadable), TUVO_INVALID_PARAMETER) << unreadable;
}

// Commands

TEST(Ssh, HandsBackOutputAndExitStatus)
{
    NEED_SSH_SERVER();
    SshServer server;
    // Output ends at the first zero byte, and a command killed by a signal has exit status -1. The
    // large error output has to be read although it is dropped, or the channel's window fills up
    // and the command never gets to its echo. The case that kills the server's process must be
    // last, as it takes the session with it.
    struct {
        std::string command;
        int result;
        std::string output;
        int exitStatus;
    } cases[] = {
        {"echo hello; exit 3", 0, "hello\n", 3},
        {"true", 0, "", 0},
        {"printf 'a\\0b'", 0, "a", 0},
        {"head -c 3000000 /dev/zero | tr '\\0' x", 0, std::string(3000000, 'x'), 0},
        {"head -c 3000000 /dev/zero >&2; echo done", 0, "done\n", 0}, // error output is dropped
        {"echo half; kill -9 $$", 0, "half\n", -1},
        {"exec >&- 2>&-; sleep 2.5; exit 3", 0, "", 3},        // the server sends something else meanwhile
        {"kill -9 $PPID; sleep 1", TUVO_SSH_RESPONSE, "", -1}, // the line breaks
    };
    TuvoSsh ssh;
    EXPECT_EQ(ssh.connect(server.address, server.user, server.password), 0) << server.scratch.log();
    std::string output;
    EXPECT_EQ(send_commandCLI(ssh, "", output), TUVO_SSH_EMPTY_COMMAND);
    // All commands share one session and one output string, so each call also has to replace what
    // the one before left: "true" follows "hello" and must leave the string empty.
    for (const auto &c : cases) {
        EXPECT_EQ(send_commandCLI(ssh, c.command, output), c.result) << c.command;
        // Compared outside the macro, so that a failure doesn't print strings of three million
        // characters.
        EXPECT_TRUE(output == c.output) << c.command;
        EXPECT_EQ(ssh.exitStatus, c.exitStatus) << c.command;
    }
}

// Files

static void transferFiles(TuvoSftp &sftp, const std::string &folder)
{
    // Around the size of the pieces in which a file goes.
    for (size_t size : {0, 1, 1039999, 1040000, 1040001, 3000000}) {
        writeFile("image", numbers(size));
        EXPECT_EQ(sftp.putFile("image", folder + "copy"), 0) << size;
        EXPECT_EQ(sftp.getFile(folder + "copy", "back"), 0) << size;
        EXPECT_TRUE(readFile("back") == numbers(size)) << size;
        ByteBuffer whole;
        EXPECT_EQ(sftp.readFile(&whole, folder + "copy"), 0) << size;
        // readFile puts a zero byte after the contents, so even an empty file gives a buffer of
        // one byte.
        EXPECT_TRUE(text(whole) == numbers(size) + '\0') << size;
    }
    ByteBuffer start;
    // The size of the buffer says how much to read. The last round left 3000000 bytes in the file,
    // of which only the first 100000 are wanted.
    ByteBuffer_resize(start, 100000);
    EXPECT_EQ(getFileContents(sftp, start, folder + "copy"), 0);
    EXPECT_TRUE(text(start) == numbers(100000));

    uint32_t time = 0;
    EXPECT_EQ(sftp.writeFile(folder + "copy"), 0);
    EXPECT_EQ(sftp.statFile(folder + "copy", time), 0);
    EXPECT_NEAR(time, std::time(nullptr), 60);
    ByteBuffer marker;
    EXPECT_EQ(sftp.readFile(&marker, folder + "copy"), 0);
    // With the zero byte that readFile adds, this means the marker is 256 zero bytes long. It also
    // shows that nothing is left of the 3000000 bytes that were there before.
    EXPECT_EQ(text(marker), std::string(257, '\0'));

    EXPECT_EQ(sftp.renameFile(folder + "copy", folder + "moved"), 0);
    EXPECT_FALSE(sftp.fileExists(folder + "copy"));
    EXPECT_TRUE(sftp.fileExists(folder + "moved"));
    EXPECT_EQ(sftp.putFile("image", folder + "copy"), 0);
    EXPECT_EQ(sftp.renameFile(folder + "copy", folder + "moved"), 0); // which exists, and stays
    EXPECT_TRUE(sftp.fileExists(folder + "copy"));
    EXPECT_EQ(sftp.renameFile(folder + "none", folder + "new"), TUVO_CHECKPOINT_RENAME);

    EXPECT_EQ(sftp.getFile(folder + "none", "back"), TUVO_SFTP_OPEN);
    EXPECT_EQ(sftp.readFile(&marker, folder + "none"), TUVO_SFTP_OPEN);
    EXPECT_EQ(sftp.statFile(folder + "none", time), TUVO_SFTP_OPEN);
    // A missing local file has its own error and must be noticed before anything is created on the
    // other side, which the check for "new" below confirms.
    EXPECT_EQ(sftp.putFile("none", folder + "new"), TUVO_FILE_OPEN);
    EXPECT_EQ(sftp.putFile("image", folder + "none/copy"), TUVO_SFTP_OPEN);
    EXPECT_EQ(sftp.writeFile(folder + "none/copy"), TUVO_FAILED);
    EXPECT_FALSE(sftp.fileExists(folder + "new"));
    EXPECT_EQ(sftp.removeFile(folder + "copy"), 0);
    // Removing a file that is already gone counts as success, so a result of 0 alone doesn't prove
    // that there was one.
    EXPECT_EQ(sftp.removeFile(folder + "copy"), 0);
    EXPECT_FALSE(sftp.fileExists(folder + "copy"));
}

static void manageFolders(TuvoSftp &sftp, const std::string &folder)
{
    // Folders alone are not enough: putDirectory has to fail and must not leave an empty tree
    // behind.
    std::filesystem::create_directories("tree/a/b");
    EXPECT_EQ(sftp.putDirectory("tree", folder), TUVO_FAILED); // no files
    EXPECT_FALSE(sftp.dirExists(folder + "tree"));
    writeFile("tree/one.bin", "1");
    writeFile("tree/a/b/two.bin", "2");
    EXPECT_EQ(sftp.putDirectory("tree", folder), 0);
    EXPECT_EQ(sftp.putDirectory("tree", folder), TUVO_FAILED); // exists
    EXPECT_EQ(sftp.getFile(folder + "tree/a/b/two.bin", "back"), 0);
    EXPECT_EQ(readFile("back"), "2");

    std::string name = "before";
    // A search without a match is no error. It returns 0 and leaves the name as it was, so callers
    // have to look at the name. A match may lie anywhere in it, as "ne.b" does in "one.bin".
    EXPECT_EQ(sftp.findFile(name, folder + "tree", "none"), 0);
    EXPECT_EQ(name, "before");
    EXPECT_EQ(sftp.findFile(name, folder + "tree", "ne.b"), 0);
    EXPECT_EQ(name, "one.bin");
    EXPECT_EQ(sftp.findFile(name, folder + "none", "a"), TUVO_FAILED);

    for (int i = 0; i < 300; i++) // more than one answer to a listing holds
        EXPECT_EQ(sftp.writeFile(folder + "tree/a/old" + std::to_string(i)), 0);
    EXPECT_EQ(sftp.removeMatchingFiles(folder + "tree/a", "old"), 0);
    EXPECT_EQ(sftp.removeDirectory(folder + "tree/a"), TUVO_FAILED); // b is left
    // Unlike removeDirectory, this also takes folders that still have something in them. A second
    // call fails, other than with removeFile, because the folder is gone.
    EXPECT_EQ(sftp.removeTree(folder + "tree"), 0);
    EXPECT_FALSE(sftp.dirExists(folder + "tree"));
    EXPECT_EQ(sftp.removeTree(folder + "tree"), TUVO_FAILED);
}

static void copyFiles(const std::string &host, const std::string &user, const SecureString &password,
                      const std::string &folder, const std::string &localFolder)
{
    // Here localFolder is the same place as folder, seen from the test's side. TuvoScp is only
    // used to send, so the copies are checked directly on the disk.
    TuvoScp scp;
    EXPECT_EQ(scp.sendFile("image", folder + "copy"), TUVO_SCP_WRITE); // not connected
    EXPECT_EQ(scp.connect(host, user, password), 0);
    for (size_t size : {0, 1, 1040000, 3000000}) {
        writeFile("image", numbers(size));
        // The remote side of SCP is started by a shell command, so the blanks and the quote in the
        // name show whether the path is quoted well.
        EXPECT_EQ(scp.sendFile("image", folder + "it's a copy"), 0) << size;
        EXPECT_TRUE(readFile(localFolder + "it's a copy") == numbers(size)) << size;
    }
    EXPECT_EQ(scp.sendFile("none", folder + "copy"), TUVO_SCP_WRITE);
    EXPECT_EQ(scp.sendFile("image", folder + "none/copy"), TUVO_SCP_WRITE);
    EXPECT_EQ(scp.sendFile("image", folder + "copy"), 0); // the session goes on
}

TEST(Transfer, WorksWithModules)
{
    Modules modules(R"("window": 20000)"); // makes writes short
    TuvoSftp sftp;
    ASSERT_EQ(sftp.connect(bayOne, moduleUser, passwordOne), 0) << modules.scratch.log();
    transferFiles(sftp, "/images/archives/");
    manageFolders(sftp, "/images/archives/");
    copyFiles(bayOne, moduleUser, passwordOne, "/images/archives/", "1/images/archives/");
}

TEST(Transfer, WorksWithARealServer)
{
    NEED_SSH_SERVER();
    SshServer server;
    // The server works on the same file system, so this one path serves as the remote and the
    // local folder. It ends with a slash because the helpers append names to it directly.
    const std::string folder = server.scratch.directory.string() + "/remote/";
    std::filesystem::create_directory(folder);
    TuvoSftp sftp;
    ASSERT_EQ(sftp.connect(server.address, server.user, server.password), 0) << server.scratch.log();
    transferFiles(sftp, folder);
    manageFolders(sftp, folder);
    copyFiles(server.address, server.user, server.password, folder, folder);
}

TEST(Transfer, TellsOfAFullDisk)
{
    NEED_SSH_SERVER();
    SshServer server;
    const std::string target = server.scratch.directory.string() + "/full/image";
    // More than one piece of 1040000 bytes, so the upload takes a second one.
    writeFile("image", numbers(1100000));
    TuvoSftp sftp;
    EXPECT_EQ(sftp.connect(server.address, server.user, server.password), 0);
    EXPECT_EQ(sftp.putFile("image", target), TUVO_SFTP_WRITE);
    // Takes away what the failed upload left, so that SCP starts with the same room on the disk.
    EXPECT_EQ(sftp.removeFile(target), 0);
    TuvoScp scp;
    EXPECT_EQ(scp.connect(server.address, server.user, server.password), 0);
    EXPECT_EQ(scp.sendFile("image", target), TUVO_SCP_WRITE);
    EXPECT_TRUE(contains(server.scratch.log(), "No space left on device"));
}

// Every kind of failure on the module's side, in every operation that it can hit.
TEST(Transfer, FailsWhenTheModuleDoes)
{
    // The operations below share one signature so that the table can hold them. Those that write
    // use the name with a 2 at the end, which leaves this file alone for the check after each
    // case.
    const std::string file = "/images/archives/file";
    auto put = [&](TuvoSftp &sftp) { return sftp.putFile("image", file + "2"); };
    auto mark = [&](TuvoSftp &sftp) { return sftp.writeFile(file + "2"); };
    auto get = [&](TuvoSftp &sftp) { return sftp.getFile(file, "back"); };
    auto read = [&](TuvoSftp &sftp) {
        ByteBuffer buffer;
        return sftp.readFile(&buffer, file);
    };
    auto readStart = [&](TuvoSftp &sftp) {
        ByteBuffer buffer;
        ByteBuffer_resize(buffer, 8);
        return getFileContents(sftp, buffer, file);
    };
    auto stat = [&](TuvoSftp &sftp) {
        uint32_t time;
        return sftp.statFile(file, time);
    };
    auto remove = [&](TuvoSftp &sftp) { return sftp.removeFile(file); };
    auto rename = [&](TuvoSftp &sftp) { return sftp.renameFile(file, file + "2"); };
    auto removeTree = [&](TuvoSftp &sftp) { return sftp.removeTree("/images/archives"); };
    auto removeMatching = [&](TuvoSftp &sftp) {
        return sftp.removeMatchingFiles("/images/archives", "none");
    };
    auto find = [&](TuvoSftp &sftp) {
        std::string name;
        return sftp.findFile(name, "/images/archives", "none");
    };
    // "skip" lets that many requests pass first, so the fault strikes in the middle of a transfer.
    // A short read is the one fault that must not fail, as the rest is simply asked for again. A
    // rename also fails when only opening does.
    struct {
        std::string fault;
        std::function<int(TuvoSftp &)> operation;
        int result;
    } cases[] = {
        {R"("at": "write", "do": "error", "errno": "ENOSPC", "skip": 40)", put, TUVO_SFTP_WRITE},
        {R"("at": "write", "do": "drop", "skip": 40)", put, TUVO_SFTP_WRITE},
        {R"("at": "write", "do": "silence", "skip": 40)", put, TUVO_SFTP_WRITE},
        {R"("at": "write", "do": "error", "errno": "ENOSPC")", mark, TUVO_SFTP_WRITE},
        {R"("at": "read", "do": "error", "errno": "EIO", "skip": 3)", get, TUVO_SSH_READ},
        {R"("at": "read", "do": "drop", "skip": 3)", get, TUVO_SSH_READ},
        {R"("at": "read", "do": "short")", get, 0},
        {R"("at": "read", "do": "error", "errno": "EIO", "skip": 3)", read, TUVO_SSH_READ},
        {R"("at": "read", "do": "error", "errno": "EIO")", readStart, TUVO_FAILED},
        {R"("at": "fstat", "do": "error", "errno": "EIO")", stat, TUVO_FAILED},
        {R"("at": "remove", "do": "error", "errno": "EACCES")", remove, TUVO_FAILED},
        {R"("at": "remove", "do": "drop")", remove, TUVO_FAILED},
        {R"("at": "rename", "do": "error", "errno": "EACCES")", rename, TUVO_CHECKPOINT_RENAME},
        {R"("at": "open", "do": "error", "errno": "EACCES")", rename, TUVO_CHECKPOINT_RENAME},
        {R"("at": "listdir", "do": "error", "errno": "EIO")", removeTree, TUVO_FAILED},
        {R"("at": "listdir", "do": "error", "errno": "EIO")", removeMatching, TUVO_FAILED},
        {R"("at": "listdir", "do": "error", "errno": "EIO")", find, TUVO_FAILED},
    };
    for (const auto &c : cases) {
        Modules modules("", c.fault);
        // Has to follow the constructor, which sets 1000. Cases with a silent module last until
        // this time is over.
        sshWaitTime = 10;
        TuvoSftp sftp;
        EXPECT_EQ(sftp.connect(bayOne, moduleUser, passwordOne), 0);
        writeFile("1/images/archives/file", numbers(100000));
        writeFile("image", numbers(3000000));
        EXPECT_EQ(c.operation(sftp), c.result) << c.fault << "\n" << modules.scratch.log();
        if (c.result == 0) {
            EXPECT_TRUE(readFile("back") == numbers(100000)) << c.fault;
        }
        // No failed operation may cost the module the file it already had, not even a failed
        // remove or rename.
        EXPECT_TRUE(std::filesystem::exists("1/images/archives/file")) << c.fault;
    }
}

TEST(Transfer, ByScpFailsWhenTheModuleDoes)
{
    for (std::string fault :
         {R"("do": "error", "errno": "ENOSPC")", R"("do": "drop")", R"("do": "silence")"}) {
        // The fault starts with the second write, when the transfer is already under way.
        Modules modules("", R"("at": "write", "skip": 1, )" + fault);
        sshWaitTime = 10;
        writeFile("image", numbers(5000000));
        TuvoScp scp;
        EXPECT_EQ(scp.connect(bayOne, moduleUser, passwordOne), 0);
        EXPECT_EQ(scp.sendFile("image", "/images/archives/image"), TUVO_SCP_WRITE) << fault;
    }
}

// Small windows make packets go in parts. A request after the error must not end up in the rest of one.
TEST(Transfer, GoesOnInTheSessionAfterAFullDisk)
{
    Modules modules(R"("window": 20000)", R"("at": "write", "do": "error", "errno": "ENOSPC", "skip": 40)");
    sshWaitTime = 10;
    writeFile("image", numbers(3000000));
    TuvoSftp sftp;
    EXPECT_EQ(sftp.connect(bayOne, moduleUser, passwordOne), 0);
    EXPECT_EQ(sftp.putFile("image", "/images/archives/image"), TUVO_SFTP_WRITE);
    EXPECT_EQ(sftp.removeFile("/images/archives/image"), 0);
    // Looks at the disk itself, because removeFile would also return 0 if it had found no file.
    EXPECT_FALSE(std::filesystem::exists("1/images/archives/image"));
}

// What came to any address of the test's own network.
static long receivedBytes()
{
    std::string table = readFile("/proc/net/dev");
    // The first number after the name of the loopback device is the count of received bytes. atol
    // skips the blanks before it and stops at the one after it.
    return atol(table.substr(table.find("lo:") + 3).c_str());
}

// On a long line each answer takes a while. Here the first ones do, and then none comes.
TEST(Transfer, SendsAheadOfTheAnswers)
{
    // The text closes the first fault and opens a second, and the constructor adds the outer
    // braces. Four writes are answered after 30 ms each, the later ones not at all.
    Modules modules("", R"("at": "write", "do": "wait", "seconds": 0.03, "times": 4},
                           {"device": "bay1", "at": "write", "do": "silence")");
    sshWaitTime = 20;
    writeFile("image", numbers(5000000));
    TuvoSftp sftp;
    EXPECT_EQ(sftp.connect(bayOne, moduleUser, passwordOne), 0);
    // Read after connecting, so that the handshake and the login don't count.
    long before = receivedBytes();
    EXPECT_EQ(sftp.putFile("image", "/images/archives/image"), TUVO_SFTP_WRITE);
    // Far more than a sender that waits for each answer would get out, and far less than the
    // 5000000 bytes of the file, so the amount sent ahead has a limit.
    EXPECT_NEAR(receivedBytes() - before, 2200000, 100000);
}

// Neither answers nor questions that come while a packet waits for its turn may keep an upload busy or stop
// it.
TEST(Transfer, WaitsOnlyForWhatItNeeds)
{
    // How much the test's own network takes ahead.
    const std::string settings[] = {"/proc/sys/net/ipv4/tcp_wmem", "/proc/sys/net/ipv4/tcp_rmem"};
    // Kept to be written back at the end, since the settings hold for later tests too. The three
    // numbers are the least, the usual and the largest buffer size, and the small ones must be in
    // place before the sockets are made.
    const std::string normal[] = {readFile(settings[0]), readFile(settings[1])};
    for (const std::string &setting : settings)
        writeFile(setting, "4096 20000 20000");
    {
        Modules modules("", R"("at": "write", "do": "busy", "seconds": 0.01, "times": 100)");
        writeFile("image", numbers(5000000));
        TuvoSftp sftp;
        EXPECT_EQ(sftp.connect(bayOne, moduleUser, passwordOne), 0);
        EXPECT_EQ(sftp.putFile("image", "/images/archives/image"), 0);
        // Waiting has to be done on the socket. A single sleep during the upload or the connect
        // would show here.
        EXPECT_EQ(modules.slept, 0u);
    }
    for (int i = 0; i < 2; i++)
        writeFile(settings[i], normal[i]);
}

// A server that sends its answers in parts waits for the first to be acknowledged, for 40 ms if the system is
// let. A busy machine takes long too, but not each time.
TEST(Transfer, LosesNoTimeOnSmallAnswers)
{
    using namespace std::chrono;
    NEED_SSH_SERVER();
    SshServer server;
    writeFile("image", "small");
    auto fastest = steady_clock::duration::max();
    // One quick transfer is enough, because a delay built into the protocol would hit every one.
    // The loop ends with the first below 35 ms and gives up after 100.
    for (int i = 0; i < 100 && fastest >= milliseconds(35); i++) {
        TuvoScp scp;
        EXPECT_EQ(scp.connect(server.address, server.user, server.password), 0);
        // The clock starts after the connect, so only the transfer itself is measured.
        auto start = steady_clock::now();
        EXPECT_EQ(scp.sendFile("image", server.scratch.directory.string() + "/copy"), 0);
        fastest = std::min(fastest, steady_clock::now() - start);
    }
    EXPECT_LT(fastest, milliseconds(35));
}

// A late answer must not pass for that of the next request.
TEST(Transfer, EndsWithARequestThatGotNoAnswer)
{
    // The answer to the first open takes 1 s, but the client waits only 5 ms, so it is still on
    // its way when putFile gives up.
    Modules modules("", R"("at": "open", "do": "wait", "seconds": 1, "times": 1)");
    sshWaitTime = 5;
    writeFile("image", "new");
    TuvoSftp sftp;
    EXPECT_EQ(sftp.connect(bayOne, moduleUser, passwordOne), 0);
    EXPECT_EQ(sftp.putFile("image", "/images/archives/file"), TUVO_SFTP_OPEN);
    // Now long enough that a late answer could be received if the old session were still in use.
    sshWaitTime = 1000;
    ByteBuffer buffer;
    // There is no such file. Success would mean that the late answer for the first file was taken
    // for this one.
    EXPECT_EQ(sftp.readFile(&buffer, "/images/archives/other"), TUVO_SFTP_OPEN);
    EXPECT_EQ(sftp.connect(bayOne, moduleUser, passwordOne), 0); // and goes on with a new session
}

// As an update drives them.
TEST(Transfer, SeveralGoSideBySide)
{
    Modules modules;
    writeFile("image", numbers(5000000));
    std::vector<std::thread> uploads;
    for (int i = 0; i < 4; i++)
        uploads.emplace_back([i] {
            // Odd numbers go to the first module, even ones to the second, and the first two use
            // SFTP, the others SCP. So each module gets one upload of each kind, all from the same
            // local file.
            const std::string &host = i % 2 ? bayOne : bayTwo;
            const SecureString &password = i % 2 ? passwordOne : passwordTwo;
            const std::string target = "/images/archives/" + std::to_string(i);
            TuvoSftp sftp;
            TuvoScp scp;
            // If connect fails, the upload is left out and the result is 1, so a single comparison
            // with 0 covers both steps.
            if (i < 2)
                EXPECT_EQ(sftp.connect(host, moduleUser, password) || sftp.putFile("image", target), 0);
            else
                EXPECT_EQ(scp.connect(host, moduleUser, password) || scp.sendFile("image", target), 0);
        });
    for (int i = 0; i < 4; i++) {
        // The copy is complete only when its thread has ended, so the join comes before reading
        // it.
        uploads[i].join();
        EXPECT_TRUE(readFile((i % 2 ? "1" : "2") + ("/images/archives/" + std::to_string(i))) ==
                    numbers(5000000));
    }
}

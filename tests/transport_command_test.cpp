// Commands, properties and images for the simulated modules.
#include "Enclosure.h"
#include "platform/System.h"
#include "SshServer.h"
#include "support/ErrorTable.h"
#include "transport/CliCommands.h"
#include "transport/Command.h"
#include "transport/TuvoSsh.h"

#include <algorithm>
#include <thread>

static const std::string bayOne = "127.0.0.11", bayTwo = "127.0.0.12";
static const SecureString passwordOne("bay-one-secret"), passwordTwo("bay-two-secret");

// Two modules, with a session on the first. The description adds to that of the simulated enclosure.
struct CommandModules {
    explicit CommandModules(const std::string &description = "")
        : enclosure(R"({"record": "requests.log", "modules": ".")" +
                    (description.empty() ? "" : ", " + description) + "}")
    {
        replaceSleep([this](unsigned milliseconds) { sleeps.push_back(milliseconds); });
    }
    ~CommandModules() { replaceSleep({}); }

    // A session on the first module.
    TuvoSsh &session()
    {
        if (ssh.host.empty()) {
            EXPECT_EQ(ssh.connect(bayOne, moduleUser, passwordOne), 0) << scratch.log();
        }
        return ssh;
    }

    // What the modules were asked, without logins; each line feed as "\n".
    std::vector<std::string> commands() const
    {
        std::vector<std::string> all;
        for (const std::string &line : enclosure.requests()) {
            size_t command = line.find(" exec ");
            if (command != std::string::npos)
                all.push_back(line.substr(command + 6));
        }
        return all;
    }

    Scratch scratch;
    SimulatedEnclosure enclosure;
    TuvoSsh ssh;
    std::vector<unsigned> sleeps;
};

// Sets a property, so that one enclosure serves many cases.
static void set(CommandModules &modules, const std::string &name, const std::string &value)
{
    std::string output;
    EXPECT_EQ(send_commandCLI(modules.session(), "cli \"set / " + name + "='" + value + "'\"", output), 0);
}

TEST(CliProperty, IsTheFirstMatchingLineOfTheReply)
{
    const std::string longest(63, 'v');
    struct {
        std::string reply;
        int result;
        std::string value;
        const char *fault = R"("do": "answer")";
    } cases[] = {
        {"\\n\\nother=1\\nwlm_mode=primary\\n", 0, "primary"},
        {" Wlm_Mode  = primary\\r\\n", 0, " primary\r"},
        {"config_wlm_mode=auto\\nwlm_mode=slave", 0, "auto"},
        {"wlm_mode\\n", 0, ""},
        {"wlm_mode==a=b", 0, "a"},
        {"mode=primary", TUVO_SSH_READ, "before"},
        {"", TUVO_SSH_READ, "before"},
        {"wlm_mode=" + longest, 0, longest},
        {"wlm_mode=" + longest + "v", TUVO_SSH_READ, "before"},
        // Killed halfway, itself or below a shell that tells so.
        {"wlm_mode=primary and more", TUVO_SSH_READ, "before", R"("do": "signal")"},
        {"wlm_mode=prim", TUVO_SSH_READ, "before", R"("do": "answer", "status": 137)"},
    };
    std::string faults;
    for (const auto &c : cases)
        faults += (faults.empty() ? "" : ", ") +
                  (R"({"at": "exec", "times": 1, "body": ")" + c.reply + "\", " + c.fault + "}");
    CommandModules modules("\"faults\": [" + faults + "]");
    for (const auto &c : cases) {
        std::string value = "before";
        EXPECT_EQ(fw_get_cli_property(modules.session(), CLI_WLM_MODE, value), c.result) << c.reply;
        EXPECT_EQ(value, c.value) << c.reply;
        EXPECT_EQ(modules.commands().back(), R"(cli "show /ykt wlm_mode")");
    }
    EXPECT_FALSE(contains(modules.scratch.log(), longest)); // an over-long value may be anything
}

TEST(CliProperty, ReadsFlagsAndNumbersExactly)
{
    struct {
        const char *value;
        int valid, switches;
    } cases[] = {{"yes", 1, -1}, {"YES", 0, -1}, {" yes", 0, -1}, {"12", 0, 12}};
    CommandModules modules;
    for (const auto &c : cases) {
        for (const char *name : {"wlm_checkpoint_valid", "wlm_create_domain", "dip_switches"})
            set(modules, name, c.value);
        int valid = 7, switches = 7;
        bool createDomain = !c.valid;
        EXPECT_EQ(fw_get_cli_checkpoint_valid(modules.session(), valid), 0);
        EXPECT_EQ(fw_get_cli_create_domain(modules.session(), createDomain), 0);
        EXPECT_EQ(fw_get_cli_dip_switches(modules.session(), switches), 0);
        EXPECT_EQ(valid, c.valid) << c.value;
        EXPECT_EQ(createDomain, c.valid) << c.value;
        EXPECT_EQ(switches, c.switches) << c.value;
    }
}

TEST(CliProperty, IsSetAndReadBack)
{
    using Sleeps = std::vector<unsigned>;
    struct {
        int (*operation)(const std::string &, const SecureString &);
        Sleeps sleeps;
        std::vector<std::string> commands;
        int unchanged; // the result when the module doesn't take the value
        int noLogin;
    } cases[] = {
        {fw_set_cli_wlm_mode_slave,
         {5000, 5000},
         {R"(cli "set /ykt config_wlm_mode=slave"\n)", R"(cli "show /ykt config_wlm_mode"\n)"},
         TUVO_FAILED,
         TUVO_SSH_CONNECT},
        {fw_set_cli_wlm_mode_auto,
         {5000, 5000},
         {R"(cli "set /ykt config_wlm_mode=auto"\n)", R"(cli "show /ykt config_wlm_mode"\n)"},
         TUVO_FAILED,
         TUVO_SSH_CONNECT},
        {fw_set_cli_security_mode,
         {5000, 300000},
         {R"(cli "set / security_mode=2"\n)", R"(cli "show / security_mode"\n)"},
         TUVO_FAILED,
         TUVO_SSH_CONNECT},
        {fw_set_cli_failover_force, {5000}, {R"(cli "set /ykt wlm_failover_force=yes"\n)"}, 0, TUVO_SSH_INIT},
    };
    // The seven commands of the first round work.
    CommandModules modules(R"("faults": [{"at": "exec", "do": "answer", "skip": 7,
                                   "body": "config_wlm_mode=Auto\nsecurity_mode=20"}])");
    std::vector<std::string> expected;
    for (const auto &c : cases) {
        modules.sleeps.clear();
        EXPECT_EQ(c.operation(bayOne, passwordOne), 0) << modules.scratch.log();
        EXPECT_EQ(modules.sleeps, c.sleeps);
        expected.insert(expected.end(), c.commands.begin(), c.commands.end());
        EXPECT_EQ(modules.commands(), expected);
        EXPECT_EQ(c.operation(bayOne, passwordTwo), c.noLogin);
    }
    for (const auto &c : cases) {
        modules.sleeps.clear();
        EXPECT_EQ(c.operation(bayOne, passwordOne), c.unchanged);
        EXPECT_EQ(modules.sleeps, Sleeps{5000}); // it does not wait for a change that didn't take place
    }
}

TEST(CliProperty, TakesOnlyValuesThatLeaveTheCommandWhole)
{
    CommandModules modules;
    const std::string longest(31, 'v');
    EXPECT_EQ(fw_set_cli_property(modules.session(), CLI_SET_CONFIG_WLM_MODE, longest, true), 0);
    size_t before = modules.commands().size();
    for (const std::string &value : {longest + "v", std::string("a\" ; reboot \""), std::string()})
        EXPECT_EQ(fw_set_cli_property(modules.session(), CLI_SET_CONFIG_WLM_MODE, value, true), TUVO_FAILED);
    EXPECT_EQ(modules.commands().size(), before);
}

TEST(UpdateStatus, ComesFromPropertiesOrTheFile)
{
    const std::string file("\0\0\0d\0\0\0\2", 8);
    struct {
        const char *version;
        std::string file; // none when empty
        int result;
        const char *progress, *state;
    } cases[] = {
        {"1.20 b7", file, 0, "40", "busy"},
        {"1.10 b7", file, 0, "100", "2"},
        {"4.50", file, 0, "100", "2"}, // not a proper version
        {"1.10 b7", "", TUVO_SFTP_OPEN, "0", "0"},
        {"1.10 b7", file.substr(0, 7), TUVO_SSH_READ, "before", "before"},
        {"1.10 b7", "\xff\xff\xff\xff" + file, 0, "-1", "100"},
    };
    CommandModules modules(
        R"("bays": {"1": {"properties": {"update_progress": "40", "update_state": "busy"}}})");
    for (const auto &c : cases) {
        set(modules, "composite_fw_version", c.version);
        std::filesystem::remove("1/tmp/.lan_update_0000");
        if (!c.file.empty())
            writeFile("1/tmp/.lan_update_0000", c.file);
        std::string progress = "before", state = "before";
        EXPECT_EQ(fw_get_cli_update_progress(modules.session(), bayOne, passwordOne, progress), c.result)
            << modules.scratch.log();
        EXPECT_EQ(fw_get_cli_update_state(modules.session(), bayOne, passwordOne, state), c.result);
        EXPECT_EQ(progress, c.progress) << c.version;
        EXPECT_EQ(state, c.state) << c.version;
    }
}

TEST(Restart, FailsWhenItNeverBegan)
{
    CommandModules modules(
        R"("faults": [{"at": "restart_system", "do": "answer", "skip": 1, "status": 127}])");
    EXPECT_EQ(fw_exec_restartSystem(modules.session()), 0);
    EXPECT_TRUE(contains(modules.scratch.log(), "Text returned from send_commandCLI:Restarting"));
    EXPECT_EQ(fw_exec_restartSystem(modules.session()), TUVO_SSH_COMMAND);
    modules.ssh.disconnect();
    EXPECT_EQ(fw_exec_restartSystem(modules.ssh), TUVO_SSH_COMMAND);
}

// The restart may break the line. Only a module that keeps it and says nothing can't be told from a stuck
// one.
TEST(Restart, BeganWhenTheLineBreaks)
{
    CommandModules modules(R"("faults": [{"at": "restart_system", "do": "half", "times": 1},
                                         {"at": "restart_system", "do": "silence"}])");
    EXPECT_EQ(fw_exec_restartSystem(modules.session()), 0);

    sshWaitTime = 1;
    modules.ssh.disconnect();
    EXPECT_EQ(fw_exec_restartSystem(modules.session()), TUVO_SSH_COMMAND);

    sshWaitTime = 20;
    modules.ssh.disconnect();
    modules.session();
    watchForInterrupt();
    std::thread user([] {
        std::this_thread::sleep_for(std::chrono::milliseconds(300));
        kill(getpid(), SIGINT);
    });
    EXPECT_EQ(fw_exec_restartSystem(modules.ssh), TUVO_SSH_COMMAND);
    user.join();
    watchForInterrupt(); // forgets this one
    sshWaitTime = 10000;
}

TEST(Restart, ResetsTheModelGenerationOfOldModules)
{
    {
        CommandModules modules;
        EXPECT_EQ(fw_fix_model_generation(modules.session()), 0);
        std::string ports = "cli 'set /ports/port1 config_op_mode=disabled' ; ";
        for (int port = 2; port <= 24; port++)
            ports += "/usr/local/wleth/bin/cli 'set /ports/port" + std::to_string(port) +
                     " config_op_mode=disabled' ; ";
        std::vector<std::string> expected = {R"(cli "set /ykt model_generation='-2'")",
                                             R"(cli "show /ykt model_generation")",
                                             ports + R"(\n/usr/local/bin/restart_system)"};
        EXPECT_EQ(modules.commands(), expected);
    }
    struct {
        std::string faults;
        int result;
    } cases[] = {
        {R"("faults": [{"at": "exec", "do": "answer", "body": "model_generation=-1"}])", TUVO_FAILED},
        {R"("faults": [{"at": "exec", "do": "half", "skip": 1}])", TUVO_SSH_COMMAND},
        {R"("faults": [{"at": "exec", "do": "drop"}])", TUVO_SSH_COMMAND},
    };
    for (const auto &c : cases) {
        CommandModules modules(c.faults);
        EXPECT_EQ(fw_fix_model_generation(modules.session()), c.result) << c.faults;
        for (const std::string &command : modules.commands())
            EXPECT_FALSE(contains(command, "restart_system")) << c.faults;
    }
}

// A real shell's commands die at the first line that they print for nobody.
TEST(Restart, TakesPlaceInARealShell)
{
    NEED_SSH_SERVER();
    SshServer server;
    auto writeCommand = [](const std::string &path, const std::string &script) {
        writeFile(path, "#!/bin/sh\n" + script + "\n");
        std::filesystem::permissions(path, std::filesystem::perms::owner_all);
    };
    const std::string record = " >>" + server.scratch.directory.string() + "/record";
    std::filesystem::create_directories("local/wleth/bin");
    std::filesystem::create_directories("local/bin");
    for (const char *path : {"local/bin/cli", "local/wleth/bin/cli"})
        writeCommand(path, "sleep 0.01; echo model_generation=-2; echo \"$1\"" + record);

    struct {
        std::string end; // of the restart command
        int result;
    } cases[] = {
        {"exit 0", 0},
        {"exit 3", TUVO_SSH_COMMAND},
        {"p=$$; until grep -q sshd /proc/$p/comm; do p=$(cut -d' ' -f4 /proc/$p/stat); done; kill -9 $p", 0},
    };
    for (const auto &c : cases) {
        writeCommand("local/bin/restart_system",
                     "sleep 0.1; echo Restarting; echo restart" + record + "; " + c.end);
        for (auto restart : {fw_fix_model_generation, fw_exec_restartSystem}) {
            TuvoSsh ssh;
            EXPECT_EQ(ssh.connect(server.address, server.user, server.password), 0) << server.scratch.log();
            EXPECT_EQ(restart(ssh), c.result) << c.end;
            std::string all = readFile("record");
            EXPECT_TRUE(contains(all, "restart\n")) << c.end;
            bool ports = contains(all, "set /ports/port1 ") && contains(all, "set /ports/port24 ");
            EXPECT_EQ(ports, restart == fw_fix_model_generation) << c.end;
            std::filesystem::remove("record");
        }
    }
}

TEST(FtpControl, HandsTheExitStatusBack)
{
    struct {
        int operation;
        const char *command;
        int result; // when the command ends with status 3
    } cases[] = {{FTP_ENABLE, "ftpctl -e -t 120", TUVO_FAILED},
                 {FTP_DISABLE, "ftpctl -d", TUVO_FAILED},
                 {FTP_STATUS, "ftpctl -s", 0}};
    CommandModules modules(R"("faults": [{"at": "exec", "do": "answer", "skip": 3, "times": 3, "status": 3},
                                  {"at": "exec", "do": "signal", "times": 1}])");
    int status = 7;
    EXPECT_EQ(fw_exec_ftpctl(modules.session(), 3, status), TUVO_FAILED);
    EXPECT_EQ(status, 7);
    EXPECT_TRUE(modules.commands().empty());

    EXPECT_EQ(fw_exec_ftpctl(modules.session(), FTP_DISABLE, status), TUVO_FAILED); // it died
    EXPECT_NE(status, 0);
    for (int operation : {FTP_ENABLE, FTP_DISABLE}) {
        EXPECT_EQ(fw_exec_ftpctl(modules.session(), operation, status), 0);
        EXPECT_EQ(status, 0);
    }
    for (const auto &c : cases) {
        EXPECT_EQ(fw_exec_ftpctl(modules.session(), c.operation, status), c.result) << c.command;
        EXPECT_EQ(status, 3);
        EXPECT_EQ(modules.commands().back(), c.command);
    }
}

static std::string block(const std::string &command)
{
    return "\r\r" + command + "\r-- " + command.substr(5) + "\r\nStatus : OK\r\n";
}

TEST(Support, CollectsWhatTheFirmwareHas)
{
    CommandModules modules;
    std::string each;
    for (const char *command :
         {"show enclosure *", "show domain", "show network *", "show fabric *", "show profile *",
          "show stackinglink", "show interconnect *", "show firmware"})
        each += block(command);
    struct {
        const char *version;
        int result;
        std::string content;
    } cases[] = {{"1.19", TUVO_UNSUPPORTED_MODULE, ""}, {"1.25", 0, each}, {"1.30", 0, block("show all *")}};
    for (const auto &c : cases) {
        EXPECT_EQ(fw_collect_wlm_info(bayOne, moduleUser, c.version, "info.txt", passwordOne), c.result);
        EXPECT_EQ(readFile("info.txt"), c.content) << c.version;
    }
    EXPECT_EQ(fw_collect_wlm_show_all(bayOne, moduleUser, "all.txt", passwordOne), 0);
    EXPECT_EQ(readFile("all.txt"), "-- all\r\nStatus : OK\r\n");
}

TEST(Support, TellsWhenAFileIsNotComplete)
{
    struct {
        const char *path;
        int result;
    } cases[] = {{"missing/info.txt", TUVO_FILE_OPEN}, {"/dev/full", TUVO_FILE_WRITE}};
    CommandModules modules(
        R"("faults": [{"at": "show network *", "do": "half"}, {"at": "show all", "do": "drop", "skip": 2}])");
    for (const auto &c : cases) {
        EXPECT_EQ(fw_collect_wlm_info(bayOne, moduleUser, "1.30", c.path, passwordOne), c.result);
        EXPECT_EQ(fw_collect_wlm_show_all(bayOne, moduleUser, c.path, passwordOne), c.result);
    }
    EXPECT_EQ(fw_collect_wlm_info(bayOne, moduleUser, "1.25", "info.txt", passwordOne), TUVO_SSH_RESPONSE);
    EXPECT_EQ(readFile("info.txt"),
              block("show enclosure *") + block("show domain") + "\r\rshow network *\r");
    EXPECT_NE(fw_collect_wlm_show_all(bayOne, moduleUser, "all.txt", passwordOne), 0);
    EXPECT_FALSE(std::filesystem::exists("all.txt"));
    EXPECT_EQ(fw_collect_wlm_info(bayOne, moduleUser, "1.25", "none.txt", passwordTwo), TUVO_SSH_LOGIN);
}

TEST(Images, AreStagedAndApplied)
{
    CommandModules modules;
    writeFile("image.bin", "the image");
    EXPECT_NE(transfer_imagefiles(bayOne, "image.bin", passwordOne), 0); // without its description
    EXPECT_EQ(fw_exec_applyUpdate(modules.session(), "image.bin"), 0);
    EXPECT_EQ(modules.ssh.exitStatus, 1); // the command's own result

    writeFile("PackageDesc.xml", "<package/>");
    EXPECT_EQ(transfer_imagefiles(bayOne, "image.bin", passwordOne), 0) << modules.scratch.log();
    EXPECT_EQ(readFile("1/tmp/update.firmware/image.bin"), "the image");
    EXPECT_EQ(readFile("1/tmp/queued.firmware/PackageDesc.xml"), "<package/>");
    EXPECT_EQ(fw_exec_applyUpdate(modules.session(), "image.bin"), 0);
    EXPECT_EQ(modules.ssh.exitStatus, 0);
}

TEST(Images, HavePlainNames)
{
    CommandModules modules;
    for (const std::string name : {"", "..", "../x", "a b", "x;reboot", "$(reboot)", "x\nreboot", "-x"}) {
        EXPECT_EQ(fw_exec_applyUpdate(modules.session(), name), TUVO_SSH_COMMAND) << name;
        EXPECT_EQ(transfer_imagefiles(bayOne, name, passwordOne), TUVO_INVALID_PARAMETER) << name;
        EXPECT_EQ(fw_transfer_fc_image(bayOne, name, passwordOne), TUVO_INVALID_PARAMETER) << name;
    }
    EXPECT_TRUE(modules.commands().empty());
}

// How often the modules' file system was asked for this.
static long count(const CommandModules &modules, const std::string &request)
{
    auto all = modules.enclosure.requests();
    return std::count(all.begin(), all.end(), request);
}

TEST(Images, GoOnceToEachServingModule)
{
    // What was sent is remembered for the whole run, so no other test uses these names.
    CommandModules modules(R"("faults": [{"at": "write", "do": "error", "errno": "ENOSPC", "times": 1}],
                       "bays": {"1": {"files": {"/images/archives/fc-a.bin": "an older and longer one"}}})");
    writeFile("fc-a.bin", "image a");
    writeFile("fc-b.bin", "image b");
    EXPECT_EQ(fw_transfer_fc_image(bayOne, "fc-a.bin", passwordOne), TUVO_SFTP_WRITE);

    int results[2] = {7, 7};
    std::thread other([&] { results[0] = fw_transfer_fc_image(bayOne, "fc-a.bin", passwordOne); });
    results[1] = fw_transfer_fc_image(bayOne, "fc-a.bin", passwordOne);
    other.join();
    EXPECT_EQ(results[0], 0);
    EXPECT_EQ(results[1], 0);
    EXPECT_EQ(count(modules, "bay1 sftp wlmadm_ remove /images/archives/fc-a.bin"), 2); // one for each upload
    EXPECT_EQ(readFile("1/images/archives/fc-a.bin"), "image a");

    EXPECT_EQ(fw_transfer_fc_image(bayOne, "fc-b.bin", passwordOne), 0);
    EXPECT_EQ(readFile("1/images/archives/fc-b.bin"), "image b");
    EXPECT_NE(fw_transfer_fc_image(bayTwo, "fc-a.bin", passwordTwo), 0); // the fault is each module's own
    EXPECT_EQ(fw_transfer_fc_image(bayTwo, "fc-a.bin", passwordTwo), 0);
    EXPECT_EQ(readFile("2/images/archives/fc-a.bin"), "image a");
}

TEST(Images, GoAsAFolderToo)
{
    CommandModules modules(R"("bays": {"1": {"files": {"/images/archives/wlfc2/old/image": "old"}}},
                       "faults": [{"at": "write", "do": "error", "errno": "ENOSPC", "times": 1}])");
    std::filesystem::create_directories("wlfc2/boot");
    writeFile("wlfc2/image", "new");
    writeFile("wlfc2/boot/loader", "loader");
    EXPECT_EQ(fw_transfer_fc2_image(bayOne, passwordOne), TUVO_SFTP_WRITE);
    for (int i = 0; i < 2; i++)
        EXPECT_EQ(fw_transfer_fc2_image(bayOne, passwordOne), 0) << modules.scratch.log();
    EXPECT_FALSE(std::filesystem::exists("1/images/archives/wlfc2/old"));
    EXPECT_EQ(readFile("1/images/archives/wlfc2/image"), "new");
    EXPECT_EQ(readFile("1/images/archives/wlfc2/boot/loader"), "loader");
    EXPECT_EQ(count(modules, "bay1 sftp wlmadm_ mkdir /images/archives/wlfc2"), 2); // one for each upload
    EXPECT_NE(fw_transfer_fc2_image(bayTwo, passwordTwo), 0); // the fault is each module's own
    EXPECT_EQ(fw_transfer_fc2_image(bayTwo, passwordTwo), 0);
    EXPECT_EQ(readFile("2/images/archives/wlfc2/image"), "new");
}

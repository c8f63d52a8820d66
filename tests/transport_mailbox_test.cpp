// The mailbox of WL-FC modules. In the simulated enclosure bay 3 holds a first-generation module and bay 5 a
// WL-FC2 one; the record tells what they understood.
#include "Enclosure.h"
#include "peers/FkWrap.h"
#include "platform/System.h"
#include "platform/Thread.h"
#include "support/ErrorTable.h"
#include "transport/FcUpdate.h"
#include "transport/TuvoSftp.h"

#include <algorithm>
#include <csignal>
#include <functional>
#include <mutex>

// An enclosure with the administrator logged in. The description is what both modules have in common.
struct Mailbox {
    explicit Mailbox(const std::string &module = "{}", const std::string &faults = "")
        : enclosure(R"({"record": "requests.log", "faults": [)" + faults + R"(], "bays": {"3": )" + module +
                    R"(, "5": )" + module + "}}")
    {
        connection->SessionUserName = "admin";
        connection->SessionPassword = SecureString("admin-secret");
        EXPECT_EQ(reloginFk(fk), 0);
        replaceSleep([this](unsigned milliseconds) {
            std::lock_guard<std::mutex> guard(lock);
            sleeps.push_back(milliseconds);
        });
    }
    ~Mailbox() { replaceSleep(nullptr); }

    // The sleeps since the last call, equal ones together: "10000 5000*60".
    std::string pauses()
    {
        std::string all;
        for (size_t i = 0, next; i < sleeps.size(); i = next) {
            for (next = i; next < sleeps.size() && sleeps[next] == sleeps[i];)
                next++;
            all += (all.empty() ? "" : " ") + std::to_string(sleeps[i]) +
                   (next - i > 1 ? "*" + std::to_string(next - i) : "");
        }
        sleeps.clear();
        return all;
    }

    // What the module in this bay was told.
    std::vector<std::string> told(int bay) const
    {
        std::string start = "module " + std::to_string(bay) + " ";
        std::vector<std::string> lines;
        for (const std::string &line : enclosure.requests())
            if (line.rfind(start, 0) == 0)
                lines.push_back(line.substr(start.size()));
        return lines;
    }

    Scratch scratch;
    SimulatedEnclosure enclosure;
    std::shared_ptr<fk_info_t> connection = fw_fk_init("127.0.0.2", "admin", SecureString("admin-secret"));
    fk_info_t *fk = connection.get();
    std::mutex lock;
    std::vector<unsigned> sleeps;
};

using Lines = std::vector<std::string>;

TEST(FcCommands, EndWithTheModulesAnswer)
{
    struct {
        const char *module;
        int result;
        const char *pauses;
        int result2; // of the WL-FC2 module
        const char *pauses2;
    } cases[] = {
        {"{}", 0, "", 0, ""},
        {R"({"mailbox": {"late": 2}})", 0, "5000*2", 0, "5000*2"},
        {R"({"mailbox": {"running": 2}})", 0, "5000*2", 0, "5000*2"},
        {R"({"mailbox": {"late": 1, "running": 2}, "blocks": {"15": "07"}})", 0, "5000*3", 0, "5000*3"},
        {R"({"mailbox": {"late": 1, "running": 2, "status": {"27": [5, 0]}}, "blocks": {"15": "07"}})",
         TUVO_FC_COMMAND, "5000*3", 0, "5000*63"},
        // An installation may take longer than the program waits for its start.
        {R"({"mailbox": {"late": 1, "running": 100}, "blocks": {"15": "07"}})", 0, "5000*60",
         TUVO_FC_NOT_RESPONDING, "5000*120"},
        {R"({"mailbox": {"silent": true}})", TUVO_FC_NOT_RESPONDING, "5000*60", TUVO_FC_NOT_RESPONDING,
         "5000*120"},
        {R"({"mailbox": {"status": {"27": [5]}}})", TUVO_FC_COMMAND, "", TUVO_FC_NOT_RESPONDING, "5000*120"},
        {R"({"mailbox": {"status": {"27": [5, 0]}, "late": 1}, "blocks": {"15": "07"}})", TUVO_FC_COMMAND,
         "5000", 0, "5000*61"},
        {R"({"damaged": {"15": "00000000000000"}})", TUVO_INVALID_INFO_BLOCK, "", TUVO_INVALID_INFO_BLOCK,
         ""},
        {R"({"damaged": {"15": "no digits"}})", TUVO_INVALID_INFO_BLOCK, "", TUVO_INVALID_INFO_BLOCK, ""},
    };
    for (const auto &c : cases) {
        Mailbox mailbox(c.module);
        EXPECT_EQ(fc_runCommand(mailbox.fk, 3, FcCommand::START_FIRMWARE_UPDATE), c.result) << c.module;
        EXPECT_EQ(mailbox.pauses(), c.pauses) << c.module;
        EXPECT_EQ(fc2_runCommand(mailbox.fk, 5, Fc2Command::START_FIRMWARE_UPDATE), c.result2) << c.module;
        EXPECT_EQ(mailbox.pauses(), c.pauses2) << c.module;
    }
}

// After id 255 comes 0 for the first generation and 256 for the second, of which the program reads back 0.
TEST(FcCommands, GoOnWhenTheIdWraps)
{
    Mailbox mailbox(R"({"blocks": {"15": "ffff"}, "mailbox": {"status": {"10": [2, 2, 0]}}})");
    int status = 7;
    EXPECT_EQ(fc_runCommand(mailbox.fk, 3, FcCommand::START_FIRMWARE_UPDATE), 0);
    EXPECT_EQ(fc_execCommand(mailbox.fk, 3, 256, FcCommand::RESET), 0);
    EXPECT_EQ(fc_poll_command_complete_tmo(mailbox.fk, 3, 256, status), 0);
    EXPECT_EQ(status, 0);
    EXPECT_EQ(mailbox.told(3), (Lines{"command 27 id 00", "command 2 id 00"}));

    EXPECT_EQ(fc2_runCommand(mailbox.fk, 5, Fc2Command::START_FIRMWARE_UPDATE), 0);
    EXPECT_EQ(fc2_wait_activate_status(mailbox.fk, 5, 255, status), 0);
    EXPECT_EQ(fc2_execCommand(mailbox.fk, 5, 512, Fc2Command::RESET), 0);
    EXPECT_EQ(fc2_poll_command_complete_tmo(mailbox.fk, 5, 512, status), 0);
    EXPECT_EQ(mailbox.told(5), (Lines{"command 27 id 0100", "command 10 id 00ff", "command 10 id 0100",
                                      "command 10 id 0101", "command 3 id 0200"}));
}

TEST(FcCommands, StopWhenTheRunIsInterrupted)
{
    int value = 0;
    struct {
        const char *module;
        std::function<int(fk_info_t *)> operation;
        int result, commands; // that it sends
        const char *pauses;
    } cases[] = {
        {R"({"mailbox": {"silent": true}})",
         [](fk_info_t *fk) { return fc2_runCommand(fk, 5, Fc2Command::START_FIRMWARE_UPDATE); },
         TUVO_FC_NOT_RESPONDING, 1, "5000"},
        {R"({"mailbox": {"silent": true}})",
         [&](fk_info_t *fk) { return fc2_wait_activate_status(fk, 5, 9, value); }, TUVO_INFO_BLOCK_ERROR, 1,
         "10000"},
        {R"({"mailbox": {"progress": [10]}})",
         [&](fk_info_t *fk) { return fc_get_update_progress(fk, 3, value); }, TUVO_FC_PROGRESS, 2, "5000"},
        {R"({"mailbox": {"silent": true}, "damaged": {"18": ""}})",
         [](fk_info_t *fk) { return fc_modify_services(fk, 3, true); }, TUVO_FC_NOT_RESPONDING, 1, "10000"},
    };
    for (const auto &c : cases) {
        Mailbox mailbox(c.module);
        watchForInterrupt();
        replaceSleep([&](unsigned milliseconds) {
            mailbox.sleeps.push_back(milliseconds);
            raise(SIGINT);
        });
        EXPECT_EQ(c.operation(mailbox.fk), c.result) << c.pauses;
        EXPECT_EQ(mailbox.pauses(), c.pauses);
        auto requests = mailbox.enclosure.requests(); // a silent module records none itself
        EXPECT_EQ(std::count_if(requests.begin(), requests.end(),
                                [](const std::string &line) {
                                    return contains(line, "setInterconnectTrayVendorInfoBlock") &&
                                           contains(line, "=14 ");
                                }),
                  c.commands)
            << c.pauses;
    }
    watchForInterrupt(); // forgets this one
}

// The poll succeeds when the module answered; what it answered is for the caller to judge.
TEST(FcCommands, HandBackTheStatus)
{
    struct {
        const char *module;
        int result, status, result2;
        const char *pauses;
    } cases[] = {
        {R"({"mailbox": {"status": {"2": [7], "3": [7]}}})", 0, 7, 0, ""},
        {R"({"mailbox": {"silent": true}})", TUVO_FC_COMMAND, 1, TUVO_FAILED, "5000*60"},
        {R"({"damaged": {"15": "01"}})", TUVO_INVALID_INFO_BLOCK, -1, TUVO_INVALID_INFO_BLOCK, ""},
    };
    for (const auto &c : cases) {
        Mailbox mailbox(c.module);
        int status = -1, status2 = -1;
        fc_execCommand(mailbox.fk, 3, 5, FcCommand::RESET);
        EXPECT_EQ(fc_poll_command_complete_tmo(mailbox.fk, 3, 5, status), c.result) << c.module;
        EXPECT_EQ(status, c.status) << c.module;
        EXPECT_EQ(mailbox.pauses(), c.pauses) << c.module;
        fc2_execCommand(mailbox.fk, 5, 5, Fc2Command::RESET);
        EXPECT_EQ(fc2_poll_command_complete_tmo(mailbox.fk, 5, 5, status2), c.result2) << c.module;
        EXPECT_EQ(status2, c.status) << c.module;
        EXPECT_EQ(mailbox.pauses(), c.pauses) << c.module;
    }
    Mailbox mailbox(R"({"mailbox": {"running": 100}})"); // for longer than the program looks
    int status = -1;
    fc_execCommand(mailbox.fk, 3, 5, FcCommand::RESET);
    EXPECT_EQ(fc_poll_command_complete_tmo(mailbox.fk, 3, 5, status), 0);
    EXPECT_EQ(status, 22);
}

TEST(FcUpdate, TellsModulesWhereTheirImageIs)
{
    Mailbox mailbox;
    fk_info_t *fk = mailbox.fk;
    const SecureString password(std::string(32, 'p'));
    const std::string user(11, 'u'), path37(37, 'i'), path40(40, 'i');
    EXPECT_EQ(set_ftpCredentials(fk, 3, user, password), 0);
    EXPECT_EQ(set_firmwareLocation(fk, 3, "10.0.200.5", path37, 2121, true), 0);
    EXPECT_EQ(fc_runCommand(fk, 3, FcCommand::ACTIVATE_FIRMWARE_WITH_PORT), 0);
    EXPECT_EQ(set_firmwareLocation(fk, 3, "10.0.200.5", path40, 2121, false), 0);
    EXPECT_EQ(fc_runCommand(fk, 3, FcCommand::ACTIVATE_FIRMWARE), 0);
    std::string login = " as " + user + " " + password.text();
    EXPECT_EQ(mailbox.told(3),
              (Lines{"command 23 id 01", "fetches " + path37 + " from 10.0.200.5:2121" + login,
                     "command 6 id 02", "fetches " + path40 + " from 10.0.200.5:21" + login}));

    EXPECT_EQ(fc_set_ftpCredentials(fk, 5, user, password), 0);
    for (bool withPort : {true, false}) {
        EXPECT_EQ(fc_set_firmwareLocation(fk, 5, "10.0.200.5", "wlfc2", 2121, withPort), 0);
        EXPECT_EQ(fc2_runCommand(fk, 5, Fc2Command::ACTIVATE_FIRMWARE_UPDATE), 0);
    }
    EXPECT_EQ(mailbox.told(5), (Lines{"command 9 id 0001", "fetches wlfc2 from 10.0.200.5:2121" + login,
                                      "command 9 id 0002", "fetches wlfc2 from 10.0.200.5:21" + login}));

    // One character more is refused, before the module hears of it.
    size_t requests = mailbox.enclosure.requests().size();
    const SecureString longPassword(std::string(33, 'p'));
    EXPECT_EQ(set_firmwareLocation(fk, 3, "10.0.0.5", path37 + "i", 21, true), TUVO_INVALID_PARAMETER);
    EXPECT_EQ(set_firmwareLocation(fk, 3, "10.0.0.5", path40 + "i", 21, false), TUVO_INVALID_PARAMETER);
    EXPECT_EQ(set_ftpCredentials(fk, 3, user + "u", password), TUVO_INVALID_PARAMETER);
    EXPECT_EQ(set_ftpCredentials(fk, 3, user, longPassword), TUVO_INVALID_PARAMETER);
    EXPECT_EQ(set_firmwareLocation(fk, 3, "module.example", "image", 21, true), TUVO_FTP_ADDRESS);
    EXPECT_EQ(mailbox.enclosure.requests().size(), requests);
    EXPECT_FALSE(contains(mailbox.scratch.log(), "ppp"));
}

TEST(FcUpdate, TakesThisMachineForTheServerUnlessOneIsGiven)
{
    Mailbox mailbox;
    FcFtpInfo info;
    EXPECT_EQ(fc_get_ftpServerAddress("user", "10.0.0.9", "image", "", SecureString("x"), info), 0);
    EXPECT_EQ(info.serverAddress, "10.0.0.9");
    EXPECT_EQ(fc_get_ftpServerAddress("user", "", "image", "127.0.0.2", SecureString("x"), info),
              TUVO_FTP_ADDRESS); // from here the controller is reached as 127.0.0.1
    EXPECT_TRUE(contains(mailbox.scratch.log(), "Invalid FTP server IP address"));
    EXPECT_EQ(fc_get_ftpServerAddress("user", "", "image", "127.0.0.99", SecureString("x"), info),
              TUVO_FTP_ADDRESS);
    EXPECT_TRUE(contains(mailbox.scratch.log(), "getlocalip failed"));
}

TEST(FcUpdate, OpensAndClosesTheServices)
{
    struct {
        const char *module;
        bool enable;
        int result;
        Lines told;
        const char *pauses;
    } cases[] = {
        {R"({"blocks": {"18": "4102030405"}})", true, 0, {"command 9 id 01", "services 4902030405"}, "10000"},
        {R"({"blocks": {"18": "4902030405"}})",
         false,
         0,
         {"command 9 id 01", "services 4102030405"},
         "10000"},
        {R"({"damaged": {"18": "49020304"}})", true, 0, {"command 9 id 01", "services 1800000000"}, "10000"},
        {R"({"damaged": {"18": "490203040x"}})",
         false,
         0,
         {"command 9 id 01", "services 1000000000"},
         "10000"},
        // an earlier command failed
        {R"({"mailbox": {"late": 1}, "blocks": {"15": "01000005"}})",
         true,
         0,
         {"command 9 id 02", "services 0800000000"},
         "10000 5000"},
        {R"({"mailbox": {"silent": true}})", true, TUVO_FC_NOT_RESPONDING, {}, "10000 5000*60"},
        {R"({"mailbox": {"silent": true}, "damaged": {"18": ""}})",
         true,
         TUVO_FC_NOT_RESPONDING,
         {},
         "10000 5000*304"},
    };
    for (const auto &c : cases) {
        Mailbox mailbox(c.module);
        EXPECT_EQ(fc_modify_services(mailbox.fk, 3, c.enable), c.result) << c.module;
        EXPECT_EQ(mailbox.told(3), c.told) << c.module;
        EXPECT_EQ(mailbox.pauses(), c.pauses) << c.module;
    }
}

TEST(FcUpdate, FollowsTheProgress)
{
    const std::string last = std::string(88, '0') + "64"; // an earlier update's 100 percent
    const std::string slow = R"({"mailbox": {"late": 1, "running": 1, "progress": [40, 100]},
                                  "blocks": {"15": "07", "17": ")" +
                             last + R"(", "24": ")" + last + "\"}}";
    struct {
        const char *module;
        int result, progress;
        const char *pauses;
    } cases[] = {
        {R"({"mailbox": {"progress": [10, 255, 100]}})", 0, 100, "5000*2"},
        {slow.c_str(), 0, 100, "5000*5"},
        {R"({"damaged": {"17": "64", "24": "64"}})", TUVO_INVALID_INFO_BLOCK, -1, ""},
    };
    for (const auto &c : cases) {
        Mailbox mailbox(c.module);
        int progress = -1, progress2 = -1;
        EXPECT_EQ(fc_get_update_progress(mailbox.fk, 3, progress), c.result) << c.module;
        EXPECT_EQ(progress, c.progress) << c.module;
        EXPECT_EQ(mailbox.pauses(), c.pauses) << c.module;
        EXPECT_EQ(fc2_get_update_progress(mailbox.fk, 5, progress2), c.result) << c.module;
        EXPECT_EQ(progress2, c.progress) << c.module;
    }
    Mailbox stuck(R"({"mailbox": {"progress": [60, 255]}})");
    int progress = -1;
    EXPECT_EQ(fc_get_update_progress(stuck.fk, 3, progress), TUVO_FC_PROGRESS);
    EXPECT_EQ(progress, 60);
    EXPECT_EQ(stuck.pauses(), "5000*180");
}

TEST(FcUpdate, AsksForTheStatusOfAnUpdateUntilItEnds)
{
    struct {
        const char *module;
        int result, status;
        const char *pauses;
    } cases[] = {
        {R"({"mailbox": {"status": {"10": [2, 6]}}})", 0, 6, "10000 5000 10000"},
        {R"({"damaged": {"15": "01"}})", TUVO_INVALID_INFO_BLOCK, -1, "10000"},
    };
    for (const auto &c : cases) {
        Mailbox mailbox(c.module);
        int status = -1;
        EXPECT_EQ(fc2_wait_activate_status(mailbox.fk, 5, 9, status), c.result) << c.module;
        EXPECT_EQ(status, c.status) << c.module;
        EXPECT_EQ(mailbox.pauses(), c.pauses) << c.module;
    }
    Mailbox silent(R"({"mailbox": {"silent": true}})");
    int status = -1;
    EXPECT_EQ(fc2_wait_activate_status(silent.fk, 5, 9, status), TUVO_INFO_BLOCK_ERROR);
    EXPECT_EQ(status, 1);
    EXPECT_EQ(silent.sleeps.size(), 360u);
}

TEST(FcUpdate, LearnsWhereToCopyImages)
{
    // Texts that fill their fields, so that nothing ends them.
    std::string module = R"({"mailbox": {"login": ["copyuser", "0123456789abcdef", "0123456789/image"]}})";
    struct {
        const char *failedReads;
        int result;
        const char *pauses;
    } cases[] = {{"0", 0, ""}, {"4", 0, "2000*4"}, {"5", TUVO_INVALID_INFO_BLOCK, "2000*5"}};
    for (const auto &c : cases) {
        Mailbox mailbox(module, R"({"at": "getInterconnectTrayVendorInfoBlock", "do": "answer", "body": "",
                                    "skip": 2, "times": )" +
                                    std::string(c.failedReads) + "}");
        std::string user, location;
        SecureString password;
        EXPECT_EQ(fc2_get_scp_credentials(mailbox.fk, 5, user, password, location), c.result);
        EXPECT_EQ(user + "|" + password.text() + "|" + location,
                  c.result ? "||" : "copyuser|0123456789abcdef|0123456789/image");
        EXPECT_EQ(mailbox.pauses(), c.pauses);
        EXPECT_FALSE(contains(mailbox.scratch.log(), "0123456789abcdef"));
    }
    struct {
        int running, result;
    } slowCases[] = {{1, 0}, {100, TUVO_FC_NOT_RESPONDING}};
    for (const auto &c : slowCases) {
        Mailbox mailbox(stringPrintf(R"({"mailbox": {"late": 1, "running": %d,
                                         "login": ["", "", "0123456789/image"]}, "blocks": {"15": "07"}})",
                                     c.running));
        std::string location;
        EXPECT_EQ(fc_get_login_credentials(mailbox.fk, 3, location), c.result);
        EXPECT_EQ(location, c.result ? "" : "0123456789/image");
    }
}

TEST(FcUpdate, CopiesOnlyWithALoginFromTheSettings)
{
    Mailbox mailbox(R"({"users": {"fcuser": "fc-secret"}})");
    TuvoSftp sftp;
    EXPECT_EQ(fc_connect_sftp(sftp, "127.0.0.13"), TUVO_SSH_LOGIN);
    EXPECT_TRUE(contains(mailbox.scratch.log(), "set TUVO_FC_USERNAME and TUVO_FC_PASSWORD"));
    setFcModuleLogin("fcuser", SecureString("fc-secret"));
    EXPECT_EQ(fc_connect_sftp(sftp, "127.0.0.13"), 0);
    setFcModuleLogin("", SecureString());
}

// As updates do: one thread for each module, and others that look after the enclosure, all on its one
// connection, which loses its session again and again.
TEST(FcUpdate, DrivesModulesSideBySide)
{
    std::string faults;
    for (int calls = 2; calls < 60; calls += 3)
        faults +=
            stringPrintf(R"(%s{"at": "getInterconnectTrayStatus", "do": "expired", "skip": %d, "times": 1})",
                         faults.empty() ? "" : ", ", calls);
    Mailbox mailbox(R"({"mailbox": {"late": 1, "progress": [10, 20, 30, 100]}})", faults);
    int progress[] = {-1, -1};
    std::thread first =
        startThread([&] { EXPECT_EQ(fc_get_update_progress(mailbox.fk, 3, progress[0]), 0); });
    std::thread second =
        startThread([&] { EXPECT_EQ(fc2_get_update_progress(mailbox.fk, 5, progress[1]), 0); });
    for (int i = 0; i < 60; i++) {
        TrayStatus status;
        EXPECT_EQ(fw_fk_get_interconnectTrayStatus(mailbox.fk, 3, &status), 0);
    }
    first.join();
    second.join();
    EXPECT_EQ(progress[0], 100);
    EXPECT_EQ(progress[1], 100);
}

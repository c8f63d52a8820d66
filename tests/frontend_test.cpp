// Whole runs of the program against the simulated enclosure.
#include "Enclosure.h"
#include "frontend/GetDomainInfo.h"
#include "frontend/Inventory.h"
#include "frontend/TuvoInterface.h"
#include "peers/FkWrap.h"
#include "platform/System.h"
#include "support/ErrorTable.h"
#include "transport/TuvoSsh.h"

#include <csignal>
#include <map>
#include <sys/resource.h>

using namespace std::string_literals;
using Settings = std::map<std::string, std::string>;

// Tests copy these settings and change one or a few entries. Both passwords contain the word
// "secret", so expectCleanedUp can look for either of them in the log with one search. The
// relative file names end up in the test's own current directory, because the child inherits it.
static const Settings discovery = {
    {"DELVO_MODE", "1"},          {"WL_LOG_FILE", "host.log"}, // relative to where the program starts
    {"FK_ADDRESS", "127.0.0.2"},  {"FK_USERNAME", "admin"},           {"FK_PASSWORD", "admin-secret"},
    {"WL_ADDRESS", "127.0.0.11"}, {"WL_USERNAME", "domain-admin"},    {"WL_PASSWORD", "domain-secret"},
    {"WL_DISCOVERY", "1"},        {"WL_DISCOVERY_FILE", "report.xml"}};

// Returns as soon as the child is forked, so a test can signal the process while it runs; the
// returned id must then go to finish, which reaps it. The settings are laid over the environment
// of the test process: a variable that the map lacks keeps whatever value it has there.
static pid_t start(const Settings &settings)
{
    pid_t process = fork();
    if (process == 0) {
        for (const auto &[name, value] : settings)
            setenv(name.c_str(), value.c_str(), 1);
        // Done in the child, so the test's own standard output is untouched. The redirection
        // outlives execl, and mode "w" empties what an earlier run in the same directory left.
        freopen("output.txt", "w", stdout);
        execl(TUVO, "tuvo", nullptr);
        // Reached only if execl failed. Without it the child would carry on as a second copy of
        // the test process; _exit also skips the exit handlers and buffered output inherited from
        // the parent.
        _exit(127);
    }
    return process;
}

// Blocks until the process ends. An exit code lies between 0 and 255, so -1 for a process killed
// by a signal can't be mistaken for a status that the program chose.
static int finish(pid_t process)
{
    int status = 0;
    waitpid(process, &status, 0);
    return WIFEXITED(status) ? WEXITSTATUS(status) : -1;
}

// Replaces the entry or adds it: ENET_ACTIVATION_ORDER, for instance, is not in discovery and
// becomes an eleventh setting. An empty value leaves the variable set but empty, unlike without,
// which leaves it out of the map.
static Settings with(const std::string &name, const std::string &value)
{
    Settings settings = discovery;
    settings[name] = value;
    return settings;
}

// A name that discovery doesn't hold is no error: erase then removes nothing and the plain copy
// comes back.
static Settings without(const std::string &name)
{
    Settings settings = discovery;
    settings.erase(name);
    return settings;
}

// What must hold after every run that got as far as the controller.
static void expectCleanedUp(SimulatedEnclosure &enclosure)
{
    // The enclosure is stopped before its record is read. In the text looked for, nothing stands
    // between "sessions:" and "users:", so a session left open, or an account left beside the
    // administrator's, breaks the match.
    enclosure.stop();
    std::string requests = readFile("requests.log");
    EXPECT_TRUE(
        contains(requests, "controller sessions: users: admin\ndomain sessions: users: domain-admin\n"))
        << requests;
    // rfind with position 0 can match only at the start of the name, so it gives 0 for a leftover
    // such as "tuvo-x" and npos for other names. The iterator doesn't descend into subdirectories.
    for (const auto &entry : std::filesystem::directory_iterator("."))
        EXPECT_NE(entry.path().filename().string().rfind("tuvo-", 0), 0u) << entry.path();
    // This holds for failed runs too: an error message may name the address and the user, but not
    // the password.
    EXPECT_FALSE(contains(readFile("host.log"), "secret")) << readFile("host.log");
    // The enclosure administrator's name must not have been used to log in at these paths. The
    // space after "admin" ends the name, so a longer one that starts the same way doesn't match.
    for (const char *path : {"/tuvo", "/wl"}) // a domain manager's
        EXPECT_FALSE(contains(requests, path + " - userLogIn username=admin "s)) << requests;
}

TEST(Discovery, ReportsModulesDomainAndSettings)
{
    Scratch scratch;
    SimulatedEnclosure enclosure(R"({"record": "requests.log"})");
    // An assertion that ends the test, since the checks of the report below mean little if the run
    // failed. The activation order given here has to come back as enet_order in the report.
    ASSERT_EQ(finish(start(with("ENET_ACTIVATION_ORDER", "odd-even"))), 0) << readFile("host.log");
    expectCleanedUp(enclosure);

    std::string report = readFile("report.xml");
    for (const char *part :
         {"<ts_rom_discovery>", "<id>USE123:1</id>", "<type>WL-ENET</type>", "<id>USE123:3</id>",
          "<firmware_version>3.08 20110405</firmware_version>", "<type>WL-FC2</type>",
          "<firmware_version>4.10 201303122</firmware_version>", "<health>Degraded</health>",
          "<role>primary</role>", "<firmware_version>4.40 2013-05-01T10:22:31Z</firmware_version>",
          "<role>backup</role>", "<installed_version>4.40</installed_version>", "<locked>false</locked>",
          "<enet_order>odd-even</enet_order>"})
        EXPECT_TRUE(contains(report, part)) << part << "\n" << report;
    // An id is the enclosure's serial number and the bay number, so this says that bay 4 gets no
    // entry.
    EXPECT_FALSE(contains(report, "USE123:4")) << report;

    std::string log = readFile("host.log");
    EXPECT_TRUE(contains(log, "Framekeeper Role: Active")) << log;
    EXPECT_TRUE(contains(log, "\nReturned status value is 0.")) << log;
    // Catches a step that logged a failure although the run still ended with 0.
    EXPECT_FALSE(contains(log, "failed")) << log;
    // Compared as a whole: anything else printed to standard output would break it.
    EXPECT_EQ(readFile("output.txt"), "Library Version: 1.15.0.1\n");
}

TEST(Discovery, SeesThatADomainIsOnlyPossible)
{
    Scratch scratch;
    SimulatedEnclosure enclosure(R"({"domain": {"mode": "MODE-POTENTIAL-LOCAL"}})");
    // A domain that is merely possible is a normal finding, so the run still ends with 0 and the
    // log tells the difference.
    EXPECT_EQ(finish(start(discovery)), 0);
    EXPECT_TRUE(contains(readFile("host.log"), "Domain is not present")) << readFile("host.log");
}

TEST(Domain, IsConfirmedByAManager)
{
    for (const char *mode : {"MODE-POTENTIAL-LOCAL", "MODE-MASTER-LOCAL"}) {
        Scratch scratch;
        // The pieces join to {"domain": {"mode": "MODE-MASTER-LOCAL"}}, for example; the first raw
        // string ends with the quote that opens the mode.
        SimulatedEnclosure simulated(R"({"domain": {"mode": ")" + std::string(mode) + "\"}}");
        // Filled in by hand instead of by enterEnclosure and readEnclosure, so that
        // getDomainModeState is tried alone. The one module to ask sits at index 7, which means
        // bay 8, and the search has to get that far yet stay inside the array whatever trayCount
        // says.
        Enclosure enclosure;
        enclosure.hasDomain = true;
        enclosure.trayCount = 200; // more than there are bays
        enclosure.bays[7].moduleType = WL_ENET;
        enclosure.bays[7].status = {BAY_PRESENT, 2, POWERED_ON};
        enclosure.bays[7].managementAddress = "127.0.0.11";
        bool present = false;
        EXPECT_EQ(getDomainModeState(enclosure, present), 0);
        // Both modes are good answers and return 0; only the master mode sets the flag.
        EXPECT_EQ(present, std::string(mode) == "MODE-MASTER-LOCAL");
    }
}

TEST(Discovery, GoesOnWithoutAModuleThatDoesNotAnswer)
{
    Scratch scratch;
    // "skip" lets that many matching operations through first. Bay 2 therefore answers its first
    // command, which brings the version 4.40, and loses the second, which would have told its
    // role. Bay 1 refuses the login and so has neither.
    SimulatedEnclosure enclosure(R"({"record": "requests.log", "faults": [
        {"device": "bay1", "at": "login", "do": "refuse"},
        {"device": "bay2", "at": "exec", "do": "drop", "skip": 1}]})");
    ASSERT_EQ(finish(start(discovery)), 0) << readFile("host.log");
    expectCleanedUp(enclosure);
    std::string report = readFile("report.xml");
    EXPECT_TRUE(contains(report, "<firmware_version></firmware_version>")) << report;
    EXPECT_TRUE(contains(report, "<firmware_version>4.40 2013-05-01T10:22:31Z</firmware_version>")) << report;
    EXPECT_FALSE(contains(report, "<role>primary")) << report;
    EXPECT_FALSE(contains(report, "<role>backup")) << report; // its line broke before it told
}

// Every question that a discovery asks, and every login and logout, loses its answer once.
TEST(Discovery, BringsTheSameReportOverABadLine)
{
    // reports[0] is from the good line and reports[1] from the bad one, indexed by the bool of the
    // loop below. The string collects one entry per operation, with a comma before each but the
    // first.
    std::string reports[2], faults;
    for (const char *operation :
         {"getSoapInterfaceInfo", "userLogIn", "userLogOut", "getEnclosureInfo", "getFkNetworkInfo",
          "getFkInfo", "getFkStatus", "userExists", "getFkWlmMode", "getInterconnectTrayStatus",
          "getInterconnectTrayInfo", "getInterconnectTrayVendorInfoBlock", "getDomainMode",
          "showDomainOverview", "getCurrentAccessLevel", "getUserInfo", "showExternalManager"})
        faults +=
            (faults.empty() ? "" : ", ") + R"({"at": ")"s + operation + R"(", "do": "drop", "times": 1})";
    for (bool bad : {false, true}) {
        Scratch scratch;
        SimulatedEnclosure enclosure(
            R"({"record": "requests.log", "domain": {"mode": "MODE-MASTER-REMOTE", "lock": "LOCKED"}, "faults": [)" +
            (bad ? faults : "") + "]}");
        // With "times" 1 a repeated request gets its answer, so the run has to ask again and still
        // end with 0, and the clean-up has to succeed as well.
        EXPECT_EQ(finish(start(discovery)), 0) << readFile("host.log");
        expectCleanedUp(enclosure);
        reports[bad] = readFile("report.xml");
    }
    // Checked before the comparison, because two empty or equally incomplete reports would be
    // equal too.
    EXPECT_TRUE(contains(reports[0], "<locked>true</locked>")) << reports[0];
    EXPECT_EQ(reports[0], reports[1]);
}

TEST(Discovery, IsRefusedInALockedDomainOverABadLineToo)
{
    // The mode and the lock are those of the test above, which ends with 0; the roles and the
    // version 3.0 are what this one adds. An entry without "times" hits each matching request.
    // Losing getCurrentAccessLevel for good therefore still ends in the refusal, while losing
    // getDomainMode for good leaves the lock unknown and gives TUVO_WLM_SOAP.
    struct {
        const char *fault;
        int status;
    } cases[] = {{"", TUVO_EXTERNALLY_MANAGED},
                 {R"({"at": "userLogOut", "do": "drop", "times": 1})", TUVO_EXTERNALLY_MANAGED},
                 {R"({"at": "getDomainMode", "do": "drop", "skip": 1, "times": 1})", TUVO_EXTERNALLY_MANAGED},
                 {R"({"at": "getCurrentAccessLevel", "do": "drop"})", TUVO_EXTERNALLY_MANAGED},
                 {R"({"at": "getDomainMode", "do": "drop"})", TUVO_WLM_SOAP}};
    for (const auto &c : cases) {
        Scratch scratch;
        SimulatedEnclosure enclosure(
            R"({"domain": {"mode": "MODE-MASTER-REMOTE", "roles": ["network"], "lock": "LOCKED", "version": "3.0"},
                "faults": [)" +
            std::string(c.fault) + "]}");
        EXPECT_EQ(finish(start(discovery)), c.status) << c.fault << readFile("host.log");
    }
}

TEST(Discovery, AsksThePrimaryManagerForTheDomain)
{
    Scratch scratch;
    // The standby differs from the primary in each value checked below: version 4.01 against 4.40,
    // unlocked against locked, and no external manager against 127.0.0.99. A report made from the
    // answers of the address in WL_ADDRESS would fail all three.
    SimulatedEnclosure enclosure(
        R"({"record": "requests.log", "domain": {"lock": "LOCKED", "externalManager": "127.0.0.99"},
            "standby": {"address": "127.0.0.40", "lock": "UNLOCKED", "enclosures": 0, "version": "4.01",
                        "externalManager": ""}})");
    EXPECT_EQ(finish(start(with("WL_ADDRESS", "127.0.0.40"))), 0) << readFile("host.log");
    expectCleanedUp(enclosure);
    for (const char *part : {"<installed_version>4.40</installed_version>", "<locked>true</locked>",
                             "<external_manager>127.0.0.99</external_manager>"})
        EXPECT_TRUE(contains(readFile("report.xml"), part)) << part << "\n" << readFile("report.xml");
}

TEST(Discovery, GivesNoOtherControllerTheDomainManagersPassword)
{
    Scratch scratch;
    SimulatedEnclosure enclosure(R"({"record": "requests.log"})");
    // A second enclosure running beside the first, so each of its devices needs an address of its
    // own.
    SimulatedEnclosure other(R"({"record": "other.log", "controller": {"address": "127.0.0.3"},
                                 "domain": {"address": "127.0.0.4"},
                                 "bays": {"1": {"address": "127.0.0.5"}, "2": {"address": "127.0.0.6"}}})");
    // WL_ADDRESS names the other enclosure's controller. The run has to find out what kind of
    // device answers there before it logs in, or the domain password would already have been sent.
    EXPECT_EQ(finish(start(with("WL_ADDRESS", "127.0.0.3"))), TUVO_INVALID_ADDRESS);
    EXPECT_TRUE(contains(readFile("host.log"), "127.0.0.3 is an enclosure controller, but the run needs the "
                                               "domain manager"));
    EXPECT_FALSE(contains(readFile("other.log"), "userLogIn")) << readFile("other.log");
    expectCleanedUp(enclosure);
}

TEST(Discovery, ReportsWhatIsKnownOfAnIllModule)
{
    Scratch scratch;
    SimulatedEnclosure enclosure(R"({"record": "requests.log",
        "controller": {"enclosure": {"enclosureName": "Rack\ufffe1 \u00e4\uffff"}},
        "faults": [{"at": "getInterconnectTrayInfo", "do": "fault", "skip": 1, "times": 1}]})");
    EXPECT_EQ(finish(start(discovery)), 0) << readFile("host.log");
    expectCleanedUp(enclosure);
    std::string report = readFile("report.xml");
    for (const char *part :
         {"<name>Rack?1 \u00e4?</name>", "<id>USE123:2</id>\n      <bay>2</bay>\n      <type>Unknown</type>",
          "<firmware_version>3.08 20110405</firmware_version>"})
        EXPECT_TRUE(contains(report, part)) << part << "\n" << report;
    EXPECT_TRUE(contains(readFile("host.log"), "bay 2: getInterconnectTrayInfo failed"));
}

TEST(Discovery, EndsWithItsReportOrSaysWhatFailed)
{
    // The controller's settings filled with the domain manager's address, name and password, so
    // that the login itself would work and only the kind of device is wrong.
    Settings managerAsController = discovery;
    for (const char *name : {"ADDRESS", "USERNAME", "PASSWORD"})
        managerAsController["FK_"s + name] = discovery.at("WL_"s + name);
    // "devices" is a piece of JSON put into the enclosure's description, and "log" is a text that
    // the log must contain. A question lost once is overcome; when the controller's
    // getSoapInterfaceInfo is lost each time the run fails, yet the same loss at the domain
    // manager still ends with 0.
    struct {
        const char *devices;
        Settings settings;
        int status;
        const char *log;
    } cases[] = {
        {R"("controller": {"product": "Steward"})", discovery, 0, "Framekeeper Role"},
        {R"("faults": [{"at": "getSoapInterfaceInfo", "do": "drop", "times": 1}])", discovery, 0,
         "Framekeeper Role"},
        {R"("faults": [{"at": "getSoapInterfaceInfo", "do": "drop"}])", discovery, TUVO_FK_SOAP,
         "The enclosure controller 127.0.0.2 accepts connections but gives no proper answer"},
        {R"("faults": [{"device": "domain", "at": "getSoapInterfaceInfo", "do": "drop"}])", discovery, 0,
         "WLM Firmware Version"},
        {"", managerAsController, TUVO_INVALID_ADDRESS, "127.0.0.11 is not an enclosure controller"},
        {"", with("TUVO_KNOWN_HOSTS", "missing"), TUVO_INVALID_PARAMETER, "Could not read the known hosts"},
        {"", with("FK_PASSWORD", "wrong"), TUVO_FK_LOGIN,
         "Could not log in to the enclosure controller 127.0.0.2 as admin: check the user name"},
        {R"("faults": [{"at": "userLogIn", "do": "http", "status": 503}])", discovery, TUVO_FK_LOGIN,
         "Could not log in to the enclosure controller 127.0.0.2 as admin: it gave no proper answer"},
        {"", with("WL_PASSWORD", "wrong"), TUVO_NO_PRIVILEGE,
         "Could not log into Weavelink Manager 127.0.0.11 as domain-admin"},
        {R"("faults": [{"at": "showExternalManager", "do": "fault", "text": "PERMISSION-DENIED"}])",
         discovery, 0, "external manager: User does not have the required privileges"},
        // Overlong UTF-8, which no XML reader takes.
        {R"("faults": [{"device": "bay1", "at": "exec", "do": "answer", "times": 1,
                        "body": "composite_fw_version=4\u00c0\u00bc\n"}])",
         discovery, 0, "WLM Firmware Version"},
        {R"("faults": [{"at": "showExternalManager", "do": "fault", "text": "NOT-FOUND"}])", discovery, 0,
         "finds no external manager"},
    };
    for (const auto &c : cases) {
        Scratch scratch;
        // The comma goes in only if there is something to follow it, so an empty piece gives
        // {"record": "requests.log"}.
        SimulatedEnclosure enclosure(R"({"record": "requests.log")" + (*c.devices ? ", "s : ""s) + c.devices +
                                     "}");
        EXPECT_EQ(finish(start(c.settings)), c.status) << c.devices << readFile("host.log");
        EXPECT_TRUE(contains(readFile("host.log"), c.log)) << c.log << "\n" << readFile("host.log");
        // Compares two truths: a run that ends with 0 must have written the element, empty because
        // none of these cases yields a manager's address, and a failed run must not have written
        // it.
        EXPECT_EQ(contains(readFile("report.xml"), "<external_manager></external_manager>"), c.status == 0);
        // The byte 0xC0 can't occur in well-formed UTF-8, so finding it would mean that the
        // module's answer was copied into the report unchecked.
        EXPECT_FALSE(contains(readFile("report.xml"), "\xc0")) << readFile("report.xml");
        expectCleanedUp(enclosure);
    }
}

TEST(Discovery, NamesTheSettingsThatAreMissing)
{
    Scratch scratch;
    SimulatedEnclosure enclosure(R"({"record": "requests.log"})");
    for (const char *name : {"FK_ADDRESS", "FK_USERNAME", "FK_PASSWORD", "WL_DISCOVERY_FILE", "WL_BIN_URL",
                             "WL_ADDRESS", "WL_USERNAME", "WL_PASSWORD"}) {
        // WL_BIN_URL matters only for an update, so that case drops WL_DISCOVERY; the URL is
        // already absent from the base settings. The other names are set but empty, which must
        // count as missing.
        Settings settings = name == "WL_BIN_URL"s ? without("WL_DISCOVERY") : with(name, "");
        EXPECT_EQ(finish(start(settings)), TUVO_INVALID_PARAMETER) << name;
        EXPECT_TRUE(contains(readFile("host.log"), name + " is unset or empty"s)) << readFile("host.log");
        // Only the controller can tell whether the domain manager's are needed; they come last.
        bool askedController = contains("WL_ADDRESS WL_USERNAME WL_PASSWORD", name);
        // The first five names must be missed before any device is asked. They stand first in the
        // list because the enclosure is shared by all eight runs, and the last three do lead to
        // requests.
        EXPECT_EQ(enclosure.requests().empty(), !askedController) << name;
    }
    expectCleanedUp(enclosure);
}

TEST(Discovery, KnowsTheMakeOfTheController)
{
    // Gives the model name, the kind passed in and the kind expected. "t9400 Enclosure" leaves the
    // passed kind as it is, while "Steward Frame" overrides FRAMEKEEPER.
    struct {
        const char *model;
        int productKind, controllerKind;
    } cases[] = {{"t9400 Enclosure", TuvoContext::FRAMEKEEPER, TuvoContext::FRAMEKEEPER},
                 {"t9400 Enclosure", TuvoContext::STEWARD, TuvoContext::STEWARD},
                 {"Steward Frame", TuvoContext::FRAMEKEEPER, TuvoContext::STEWARD}};
    for (const auto &c : cases) {
        Scratch scratch;
        SimulatedEnclosure simulated(R"({"controller": {"enclosure": {"name": ")" + std::string(c.model) +
                                     "\"}}}");
        Enclosure enclosure;
        AuthInfo administrator = {"127.0.0.2", "admin", SecureString("admin-secret")};
        EXPECT_EQ(enterEnclosure(enclosure, administrator, c.productKind), 0);
        EXPECT_EQ(enclosure.fk->ControllerKind, c.controllerKind) << c.model;
        leaveEnclosure(enclosure);
    }
}

TEST(Discovery, HasAMinuteForEachModule)
{
    Scratch scratch;
    // Each bay tries one way of being slow or odd: bay 1 doesn't respond to a connection, bay 3
    // has no usable IPv4 address, bay 5 has a mailbox that stays silent, and bay 6 takes up its
    // command late.
    SimulatedEnclosure simulated(R"({"web": {"address": "::1"}, "bays": {
        "3": {"address": "0.0.0.0", "ipv6": {"swmIPv6DHCPAddress": "::1/64"}},
        "5": {"blocks": {"15": "0007"}, "mailbox": {"silent": true}},
        "6": {"kind": "FC", "name": "WL-FC2 16Gb Module", "version": "4.10", "build": "201303122", "address": "",
              "health": "OP_STATUS_OK", "mailbox": {"generation": 2, "late": 4}}},
        "faults": [{"device": "bay1", "at": "connect", "do": "silence"}]})");
    unsigned slept = 0;
    // Sleeps are added up instead of waited for, so the test can check minutes of waiting in
    // moments. The function refers to the local variable slept and has to be removed again before
    // the test returns.
    replaceSleep([&](unsigned milliseconds) { slept += milliseconds; });
    // Counted in milliseconds, as the restoring line below shows. It is a global, so later tests
    // would keep the short wait if it weren't put back.
    sshWaitTime = 100; // in place of ten seconds
    time_t start = time(nullptr);
    Enclosure enclosure;
    EXPECT_EQ(enterEnclosure(enclosure, {"127.0.0.2", "admin", SecureString("admin-secret")}), 0);
    EXPECT_EQ(readEnclosure(enclosure), 0);
    EXPECT_LT(time(nullptr) - start, 10) << "the module in bay 1 was waited for too long";
    leaveEnclosure(enclosure);
    replaceSleep(nullptr);
    sshWaitTime = sshWaitSeconds * 1000;

    const auto &bays = enclosure.bays;
    // The index is the bay number less one. Bay 1 is marked silent with no contact and no version,
    // and bay 2 right after it must not have suffered from that.
    EXPECT_TRUE(bays[0].silent && !bays[0].contact && bays[0].fullVersion.empty());
    EXPECT_TRUE(bays[1].contact && !bays[1].silent);
    EXPECT_EQ(bays[2].managementAddress, "::1");
    EXPECT_EQ(bays[4].fullVersion, "");
    EXPECT_EQ(bays[5].fullVersion, "4.10 201303122") << "it took the command up late";
    // A full minute for the mailbox in bay 5 that stays silent, and twenty seconds until bay 6
    // responds. The wait for bay 1 is not in the sum; the clock check above limits it.
    EXPECT_EQ(slept, 60000u + 20000u);
}

TEST(Discovery, CleansUpAfterEveryKindOfEnd)
{
    // Entries without "times" end the run with a status of their own, and those with it must be
    // overcome. An expired session has to be renewed and the request repeated. In the last case
    // the logins at the controller and the domain manager pass, so the third one loses its answer.
    struct {
        const char *faults;
        Settings settings;
        int status;
    } cases[] = {
        {"", with("WL_DISCOVERY_FILE", "missing/report.xml"), TUVO_FILE_WRITE},
        {"", with("WL_ADDRESS", "127.0.0.2"), TUVO_INVALID_ADDRESS}, // the controller once more
        {R"({"at": "getInterconnectTrayStatus", "do": "fault"})", discovery, TUVO_FK_SOAP},
        {R"({"at": "setUserFullname", "do": "fault"})", discovery, TUVO_SET_USER_NAME},
        {R"({"at": "addUserBayAccess", "do": "expired", "times": 1})", discovery, 0},
        {R"({"at": "getInterconnectTrayInfo", "do": "expired", "times": 1})", discovery, 0},
        {R"({"at": "getFkWlmMode", "do": "expired", "skip": 1, "times": 1})", discovery, 0}, // domain's name
        {R"({"at": "getDomainMode", "do": "drop", "times": 1})", discovery, 0},
        {R"({"at": "userLogIn", "do": "drop", "skip": 2, "times": 1})", discovery, 0}, // the clean-up's own
    };
    for (const auto &c : cases) {
        Scratch scratch;
        SimulatedEnclosure enclosure(R"({"record": "requests.log", "faults": [)" + std::string(c.faults) +
                                     "]}");
        EXPECT_EQ(finish(start(c.settings)), c.status) << c.faults << readFile("host.log");
        // The log must state the same number that the process returns.
        EXPECT_TRUE(contains(readFile("host.log"), stringPrintf("Returned status value is %d.", c.status)));
        expectCleanedUp(enclosure);
    }
}

TEST(Discovery, CleansUpWhenItsFilesMayNotGrow)
{
    Scratch scratch;
    SimulatedEnclosure enclosure(R"({"record": "requests.log"})");
    rlimit none = {1000, 1000}, before;
    getrlimit(RLIMIT_FSIZE, &before);
    // The hard limit stays as it was, since an unprivileged process that lowers it can't raise it
    // again. Only the soft limit drops to 1000 bytes.
    none.rlim_max = before.rlim_max;
    // The child inherits the limit through fork and exec, so it is in force just around the start.
    // The enclosure is already running and isn't limited, and the test can write freely again
    // afterwards.
    setrlimit(RLIMIT_FSIZE, &none);
    pid_t process = start(discovery);
    setrlimit(RLIMIT_FSIZE, &before);
    // Writing past the limit raises SIGXFSZ, which by default kills the process and would make
    // finish return -1. The program has to survive it and report the failed write itself.
    EXPECT_EQ(finish(process), TUVO_FILE_WRITE);
    EXPECT_FALSE(std::filesystem::exists("report.xml"));
    expectCleanedUp(enclosure);
}

TEST(Discovery, CleansUpWhenInterrupted)
{
    // The first request is answered after a short delay, the second not at all, so the signal is
    // tried both where the answer still comes and where waiting on would be in vain.
    for (const char *fault : {R"("do": "wait", "seconds": 0.3)", R"("do": "silence", "times": 1)"}) {
        Scratch scratch;
        SimulatedEnclosure enclosure(
            R"({"record": "requests.log", "faults": [{"at": "getInterconnectTrayStatus", )"s + fault + "}]}");
        pid_t process = start(discovery);
        // The signal is held back until the request is on record, so that it arrives in the middle
        // of the discovery, with sessions open that need closing.
        while (!contains(readFile("requests.log"), "getInterconnectTrayStatus"))
            usleep(10000);
        time_t interrupt = time(nullptr);
        kill(process, SIGHUP);
        // An exit code of 1 shows that the program caught the signal and ended by itself; death by
        // SIGHUP would give -1.
        EXPECT_EQ(finish(process), 1);
        EXPECT_LE(time(nullptr) - interrupt, 10) << fault;
        expectCleanedUp(enclosure);
        EXPECT_FALSE(contains(readFile("requests.log"),
                              "getInterconnectTrayStatus bayNumber=3")); // it did not go on to the end
        EXPECT_FALSE(std::filesystem::exists("report.xml"));
    }
}

TEST(Update, EndsAtOnceWhenInterruptedInADownload)
{
    Scratch scratch;
    SimulatedEnclosure enclosure(R"({"record": "requests.log", "web": {"address": "127.0.0.20"},
                                     "faults": [{"at": "/package.bin", "do": "silence"}]})");
    // Without WL_DISCOVERY the run is an update and fetches the package from WL_BIN_URL.
    Settings settings = without("WL_DISCOVERY");
    settings["WL_BIN_URL"] = "http://127.0.0.20/package.bin";
    pid_t process = start(settings);
    while (!contains(readFile("requests.log"), "/package.bin"))
        usleep(10000);
    usleep(100000); // until it waits for the answer
    kill(process, SIGINT);
    EXPECT_EQ(finish(process), 1);
    expectCleanedUp(enclosure);
}

// A domain that an external manager holds, in this firmware mode.
static std::string managed(const std::string &mode)
{
    // The piece ends with a comma, since more members follow it in the enclosure's description. It
    // already holds a "faults" list, so a case that uses it can't add another. For "4.45" the
    // answer contains "mode=4.45".
    return R"("domain": {"externalManager": "127.0.0.99"}, "faults": [{"at": "getWlUniqueConfiguration",
        "do": "answer", "body": "<configuration><commonUniqueConfig><ulmData>mode=)" +
           mode + R"(</ulmData></commonUniqueConfig></configuration>"}], )";
}

TEST(Update, SaysWhatIsNeededAndStopsBeforeAnythingChanges)
{
    // TUVO_NOT_IMPLEMENTED is the status of the runs that got as far as deciding what each module
    // needs. Bay 5 shows the choice: as simulated by default it needs wlfc2.img, but from version
    // 2.90 it can't go to 4.12.
    struct {
        const char *signer, *url;
        int status;
        std::vector<std::string> log;
        std::string devices; // what differs
    } cases[] = {
        {"signer1",
         "http://127.0.0.20/package.bin",
         TUVO_NOT_IMPLEMENTED,
         {"Module USE123:1: needs wlenet.img, version 4.45", "Module USE123:3: needs wlfc.img",
          "Module USE123:5: needs wlfc2.img"},
         ""},
        {"signer1",
         "http://127.0.0.20/package.bin",
         TUVO_NOT_IMPLEMENTED,
         {"Module USE123:5: can't go to version 4.12 201401201 from 2.90 201303122"},
         R"("bays": {"5": {"version": "2.90"}}, )" + managed("4.45")},
        {"signer1",
         "http://127.0.0.20/package.bin",
         TUVO_FIRMWARE_MODE,
         {"does not support firmware mode 4.10"},
         managed("4.10")},
        {"signer1",
         "http://127.0.0.20/package.bin",
         TUVO_NOT_IMPLEMENTED,
         {"tells no firmware mode", "Module USE123:1: needs wlenet.img"},
         R"("domain": {"externalManager": "127.0.0.99"}, )"}, // its own answer is UNIMPLEMENTED
        {"signer1",
         "http://127.0.0.20/package.bin",
         TUVO_NOT_IMPLEMENTED,
         {"Failed to get the firmware mode", "tells no firmware mode"},
         R"("domain": {"externalManager": "127.0.0.99"}, "faults": [{"at": "getWlUniqueConfiguration",
            "do": "answer", "body": ""}], )"},
        {"stranger", "http://127.0.0.20/package.bin", TUVO_FAILED, {"its signature is not valid"}, ""},
        {"signer1", "http://127.0.0.20/other.bin", TUVO_HTTP_STATUS, {"HTTP Error: Not found"}, ""},
        {"signer1", "", TUVO_INVALID_PARAMETER, {"WL_BIN_URL is unset or empty"}, ""},
    };
    for (const auto &c : cases) {
        Scratch scratch;
        std::string signers = SIGNERS;
        // Makes a key and certificate for the stranger, creates the example content and packs it
        // with the case's signer. The stranger's package is thus properly signed, but by a key
        // that the program doesn't accept. No other.bin is made, so that URL leads to the HTTP
        // error.
        std::string make =
            "openssl req -x509 -newkey rsa:2048 -nodes -subj /CN=stranger -keyout stranger.key "
            "-out stranger.pem 2>/dev/null; cp " +
            signers + "/signer1.* .; " PACK "-example content && " PACK " package.bin content " + c.signer +
            ".pem " + c.signer + ".key";
        ASSERT_EQ(std::system(make.c_str()), 0);
        // Here the case's piece comes first, which is why each one that isn't empty ends with a
        // comma.
        SimulatedEnclosure enclosure("{" + c.devices +
                                     R"("record": "requests.log", "web": {"address": "127.0.0.20"}})");
        Settings settings = without("WL_DISCOVERY");
        settings["WL_BIN_URL"] = c.url;
        EXPECT_EQ(finish(start(settings)), c.status) << readFile("host.log");
        expectCleanedUp(enclosure);
        for (const std::string &line : c.log)
            EXPECT_TRUE(contains(readFile("host.log"), line)) << line << "\n" << readFile("host.log");
    }
}

TEST(Update, CanBeDecidedAgain)
{
    Scratch scratch;
    ASSERT_EQ(std::system(PACK "-example content && mkdir work && " PACK
                               " work/WLPackage.bin content " SIGNERS "/signer1.pem " SIGNERS "/signer1.key"),
              0);
    // GetModuleUpdateInfo is given no path, so the package has to lie in the current directory
    // under the name WLPackage.bin.
    std::filesystem::current_path("work");
    TuvoInterface tuvo;
    EXPECT_EQ(tuvo.GetModuleUpdateInfo(0), 0) << scratch.log();
    // The second call on the same object must not be upset by what the first left in memory or in
    // the directory.
    EXPECT_EQ(tuvo.GetModuleUpdateInfo(0), 0) << scratch.log();
}

TEST(Program, TellsItsVersionWithoutAnEnclosure)
{
    Scratch scratch;
    // No enclosure is simulated, although the settings still name one. FEATURE_LIST has to be
    // acted on before anything is contacted.
    EXPECT_EQ(finish(start(with("FEATURE_LIST", "1"))), 0);
    EXPECT_TRUE(contains(readFile("host.log"), "Library Version: 1.15.0.1\n"));
}

TEST(Program, TellsTheHostThatItHasNoWorkingDirectory)
{
    Scratch scratch;
    // An absolute path, because the program starts in a directory where a relative log file
    // couldn't be created either.
    Settings settings = with("WL_LOG_FILE", scratch.directory / "host.log");
    std::filesystem::current_path("/proc/self"); // where nobody can make one
    // Left empty so that it offers no other place for the working directory.
    settings["TEMP"] = "";
    pid_t process = start(settings);
    // Back as soon as the child has been forked with the other directory, since host.log is read
    // below by its relative name.
    std::filesystem::current_path(scratch.directory);
    EXPECT_EQ(finish(process), 1);
    EXPECT_TRUE(contains(readFile("host.log"), "Could not create a working directory"));
}

TEST(Program, WantsToBeStartedByItsHost)
{
    Scratch scratch;
    for (const char *name : {"DELVO_MODE", "WL_LOG_FILE"}) {
        EXPECT_NE(finish(start(without(name))), 0);
        // Looked for in the output, as one of the two missing settings is the name of the log file
        // itself. Each start empties output.txt, so the second name can't be found in the first
        // run's text.
        EXPECT_TRUE(contains(readFile("output.txt"), name));
    }
}

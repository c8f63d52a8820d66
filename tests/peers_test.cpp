// The enclosure controller's operations against the simulated enclosure.
#include "core/TuvoLocks.h"
#include "Enclosure.h"
#include "peers/FkWrap.h"
#include "peers/WlmWrap.h"
#include "platform/Descriptor.h"
#include "platform/System.h"
#include "support/ErrorTable.h"
#include "support/PeerCheck.h"

#include <algorithm>
#include <arpa/inet.h>
#include <csignal>
#include <malloc.h>
#include <optional>
#include <sys/socket.h>
#include <thread>

using namespace std::string_literals;

static const SecureString secret("admin-secret");

// A controller with the administrator logged in. The description adds to that of the simulated enclosure.
struct Controller {
    explicit Controller(const std::string &description = "")
        : enclosure("{\"record\": \"requests.log\"" + (description.empty() ? "" : ", " + description) + "}")
    {
        fk->SessionUserName = "admin";
        fk->SessionPassword = secret;
        EXPECT_EQ(reloginFk(fk.get()), 0);
        fk->FkFirmwareVersion = "4.40";
    }

    // The operations asked for since the login, without their values.
    std::string operations() const
    {
        std::string all;
        auto requests = enclosure.requests();
        for (size_t i = 1; i < requests.size(); i++)
            all += (all.empty() ? "" : " ") + TokenList(requests[i]).tokenAt(3);
        return all;
    }

    std::string lastRequest() const { return enclosure.requests().back(); }

    Scratch scratch;
    SimulatedEnclosure enclosure;
    std::shared_ptr<fk_info_t> fk = fw_fk_init("127.0.0.2", "admin", secret);
};

TEST(FkCall, CopesWithEachKindOfFailure)
{
    struct {
        const char *fault;
        int result;
        const char *operations;
    } cases[] = {
        {R"({"do": "expired", "times": 1})", 0, "getFkWlmMode userLogOut userLogIn getFkWlmMode"},
        {R"({"do": "expired"})", 76, "getFkWlmMode userLogOut userLogIn getFkWlmMode"},
        {R"({"do": "fault", "subcode": "tsfk:other"})", 76, "getFkWlmMode"},
        {R"({"do": "fault"})", 76, "getFkWlmMode"},
        {R"({"do": "http"})", 76, "getFkWlmMode"},
        {R"({"do": "half"})", 76, "getFkWlmMode userLogOut userLogIn getFkWlmMode"},
        {R"({"do": "flood", "encoding": "gzip"})", 76, "getFkWlmMode userLogOut userLogIn getFkWlmMode"},
        {R"({"do": "flood", "encoding": "chunked"})", 76, "getFkWlmMode userLogOut userLogIn getFkWlmMode"},
        {R"({"do": "drop"})", 76, "getFkWlmMode userLogOut userLogIn getFkWlmMode"},
        {R"({"do": "drop", "times": 1})", 0, "getFkWlmMode userLogOut userLogIn getFkWlmMode"},
    };
    for (const auto &c : cases) {
        Controller controller(R"("faults": [{"at": "getFkWlmMode", )" + std::string(c.fault + 1) + "]");
        int wlmMode = 7;
        EXPECT_EQ(fw_fk_get_WlmMode(controller.fk.get(), wlmMode), c.result) << c.fault;
        EXPECT_EQ(wlmMode, c.result ? 7 : 1) << c.fault;
        EXPECT_EQ(controller.operations(), c.operations) << c.fault;
        EXPECT_FALSE(contains(controller.scratch.log(), "admin-secret"));

        int bays = 0; // the connection goes on
        EXPECT_EQ(fw_fk_get_InterconnectTrayBays(controller.fk.get(), bays), 0) << c.fault;
        EXPECT_EQ(bays, 8);
    }
}

TEST(FkCall, DoesNotRepeatWhatMayHaveChangedSomething)
{
    Controller controller(R"("faults": [{"at": "addUser", "do": "lose", "times": 1}])");
    EXPECT_EQ(fw_fk_add_User(controller.fk.get(), "user", secret), TUVO_FK_SOAP);
    EXPECT_EQ(controller.operations(), "addUser userLogOut userLogIn");
}

TEST(FkCall, WaitsOnceForASilentController)
{
    for (const char *fault : {"silence", "status"}) {
        Controller controller(R"("faults": [{"at": "getFkWlmMode", "do": ")" + std::string(fault) + "\"}]");
        int wlmMode;
        soapTimeout = 4;
        time_t start = time(nullptr);
        EXPECT_EQ(fw_fk_get_WlmMode(controller.fk.get(), wlmMode), 76) << fault;
        EXPECT_LT(time(nullptr) - start, 2 * soapTimeout) << fault;
        EXPECT_EQ(controller.operations(), "getFkWlmMode") << fault;
        soapTimeout = 120;
    }
}

TEST(FkCall, EndsWhenTheNewLoginIsRefused)
{
    Controller controller(R"("faults": [{"at": "getFkInfo", "do": "expired"}])");
    controller.fk->SessionPassword = SecureString("wrong");
    std::string version;
    controller.fk->FkBay = 2;
    EXPECT_EQ(fw_fk_get_FkVersion(controller.fk.get(), version), TUVO_FK_LOGIN);
    EXPECT_TRUE(contains(controller.scratch.log(), "FK Soap error value is wsse:FailedAuthentication"));
    EXPECT_TRUE(contains(controller.scratch.log(), "Could not login to FK"));
}

TEST(FkCall, LogsInThoughTheOldSessionCannotBeClosed)
{
    Controller controller(R"("faults": [{"at": "userLogOut", "do": "fault"}])");
    EXPECT_EQ(reloginFk(controller.fk.get()), 0);
    EXPECT_EQ(controller.operations(), "userLogOut userLogIn");
}

TEST(FkCall, KeepsNoMemory)
{
    Controller controller;
    size_t before = 0;
    for (int i = 0; i < 60; i++) {
        std::string model, serial, name;
        ASSERT_EQ(fw_fk_get_EnclosureName(controller.fk.get(), model, serial, name), 0);
        if (i == 10)
            before = mallinfo2().uordblks;
    }
    EXPECT_LE(mallinfo2().uordblks, before + 10000);
}

TEST(FkConnection, TakesAddressesOfBothFamilies)
{
    Scratch scratch;
    EXPECT_EQ(fw_fk_init("fe80::1", "", SecureString())->EndPoint, "https://[fe80::1]/tsfk");
    EXPECT_EQ(fw_fk_init("localhost", "", SecureString()), nullptr);
    EXPECT_TRUE(contains(scratch.log(), "Invalid IP Address localhost"));

    auto fk = fw_fk_init("10.0.0.1", "", SecureString());
    EXPECT_EQ(fw_fk_reinit_for_bay(fk.get(), 3, "10.0.0.2"), TUVO_INVALID_PARAMETER);
    EXPECT_EQ(fk->EndPoint, "https://10.0.0.1/tsfk");
    EXPECT_EQ(fw_fk_reinit_for_bay(fk.get(), 2, "10.0.0.2"), 0);
    EXPECT_EQ(fk->EndPoint, "https://10.0.0.2/tsfk");
    EXPECT_EQ(fk->FkBay, 2);

    setPeerCaFile("missing.pem");
    EXPECT_EQ(fw_fk_reinit_for_bay(fk.get(), 1, "127.0.0.99"), TUVO_FAILED);
    setPeerCaFile("");
    EXPECT_EQ(fw_fk_logout(fk.get()), TUVO_FK_LOGOUT); // as the clean-up does
}

TEST(PeerCheck, WantsATrustedCertificateForTheAddress)
{
    Scratch scratch;
    std::filesystem::create_directory("certificates");
    SimulatedEnclosure enclosure(R"({"certificates": "certificates"})");
    int kind;
    std::string version;
    setPeerCaFile("certificates/certificate.pem");
    EXPECT_EQ(fw_fk_identify("127.0.0.2", kind, version), 0);

    // Its own certificate, but made out to other addresses.
    std::filesystem::create_directory("other");
    SimulatedEnclosure other(R"({"certificates": "other", "controller": {"address": "127.0.0.3"},
                                 "domain": {"address": "127.0.0.4"},
                                 "bays": {"1": {"address": "127.0.0.5"}, "2": {"address": "127.0.0.6"}}})");
    EXPECT_EQ(fw_fk_identify("127.0.0.3", kind, version), TUVO_FK_SOAP);
    EXPECT_TRUE(contains(scratch.log(), "The peer's certificate is not trusted: self-signed certificate"))
        << scratch.log();

    // A session that was opened without the check is no way around it.
    setPeerCaFile("");
    EXPECT_EQ(fw_fk_identify("127.0.0.3", kind, version), 0);
    setPeerCaFile("certificates/certificate.pem");
    EXPECT_EQ(fw_fk_identify("127.0.0.3", kind, version), TUVO_FK_SOAP);
    setPeerCaFile("missing.pem");
    EXPECT_EQ(fw_fk_identify("127.0.0.2", kind, version), TUVO_FK_INIT);
    setPeerCaFile("");
}

// Both peers with the same TLS, asked four times each.
TEST(PeerTls, ResumesTheLastSessionOrSaysWhatFailed)
{
    struct {
        const char *tls;
        int result;
        std::ptrdiff_t whole; // handshakes of each peer
    } cases[] = {
        {R"({"version": "1.2"})", 0, 1},
        {R"({"version": "1.2", "tickets": false})", 0, 4},
        {R"({"version": "1.3"})", 0, 1},
        {R"({"version": "1.3", "tickets": false})", 0, 4},
        {R"({"version": "1.0"})", TUVO_WLM_SOAP, 0},
    };
    for (const auto &c : cases) {
        Scratch scratch;
        SimulatedEnclosure enclosure(stringPrintf(
            R"({"record": "requests.log", "controller": {"tls": %s}, "domain": {"tls": %s}})", c.tls, c.tls));
        for (int call = 0; call < 4; call++) {
            int kind, mode;
            std::string version;
            EXPECT_EQ(fw_fk_identify("127.0.0.2", kind, version), c.result ? TUVO_FK_SOAP : 0) << c.tls;
            EXPECT_EQ(fw_wlm_get_DomainMode("127.0.0.11", mode), c.result) << c.tls;
        }
        auto requests = enclosure.requests();
        for (const char *peer : {"controller", "domain"})
            EXPECT_EQ(std::count(requests.begin(), requests.end(), peer + " handshake whole"s), c.whole)
                << peer << c.tls;
        for (const char *address : {"127.0.0.2", "127.0.0.11"})
            EXPECT_EQ(contains(scratch.log(), "Could not open a TLS connection to "s + address +
                                                  ": legacy sigalg disallowed"),
                      c.result != 0)
                << scratch.log();
    }
}

// What the clean-up asks is not cut short. At 127.0.0.33 nothing answers: one connection waits for its
// handshake, and the others wait behind it. The domain manager's headers never end.
TEST(PeerInterrupt, EndsTheWaitForAPeer)
{
    Scratch scratch;
    SimulatedEnclosure enclosure(
        R"({"faults": [{"device": "controller", "at": "getSoapInterfaceInfo", "do": "silence"},
                       {"device": "domain", "at": "getSoapInterfaceInfo", "do": "headers"}]})");
    Descriptor deaf(socket(AF_INET, SOCK_STREAM, 0));
    sockaddr_in there = {AF_INET, htons(443), {inet_addr("127.0.0.33")}, {}};
    ASSERT_EQ(bind(deaf.get(), reinterpret_cast<sockaddr *>(&there), sizeof there), 0);
    ASSERT_EQ(listen(deaf.get(), 0), 0);

    const struct {
        const char *address;
        bool cleanUp;
    } cases[] = {{"127.0.0.2", false},  {"127.0.0.33", false}, {"127.0.0.33", false},
                 {"127.0.0.11", false}, {"127.0.0.2", true},   {"127.0.0.11", true}};
    soapTimeout = 5;
    for (const auto &c : cases) {
        watchForInterrupt();
        std::thread user([] {
            usleep(500000);
            kill(getpid(), SIGINT);
        });
        std::optional<UncutCalls> uncut;
        if (c.cleanUp)
            uncut.emplace();
        time_t start = time(nullptr);
        int kind;
        std::string version;
        EXPECT_EQ(fw_fk_identify(c.address, kind, version), TUVO_FK_SOAP);
        EXPECT_EQ(time(nullptr) - start > 3, c.cleanUp) << c.address;
        EXPECT_EQ(contains(scratch.log(), "To clean up, it waits for 127.0.0.2"), c.cleanUp) << scratch.log();
        user.join();
    }
    soapTimeout = 120;
    watchForInterrupt();
}

TEST(FkEnclosure, TellsWhatTheControllerSays)
{
    Controller controller;
    fk_info_t *fk = controller.fk.get();
    std::string model, serial, name, version;
    int role = 0;
    EXPECT_EQ(fw_fk_get_EnclosureName(fk, model, serial, name), 0);
    EXPECT_EQ(model + "|" + serial + "|" + name, "t9400 Enclosure|USE123|Rack1-Enc1");
    EXPECT_EQ(fw_fk_get_WlmDomainName(fk, name), 0);
    EXPECT_EQ(name, "Lab");
    EXPECT_EQ(fw_fk_get_FkVersion(fk, version), 0);
    EXPECT_EQ(version, "4.40");
    EXPECT_EQ(fk->FkBay, 1);
    EXPECT_EQ(fw_fk_get_FkRole(fk, role), 0);
    EXPECT_STREQ(fw_fk_role_to_string(role), "Active");
    EXPECT_STREQ(fw_fk_role_to_string(3), "Unknown");
}

TEST(FkEnclosure, FindsTheControllersBay)
{
    struct {
        const char *address, *answer;
        int result;
    } cases[] = {
        {"127.0.0.2", "<ipAddress>127.0.0.2</ipAddress>", 0},
        {"127.0.0.2", "<ipAddress>127.0.0.20</ipAddress>", TUVO_FK_SOAP},
        {"127.0.0.2", "", TUVO_FK_SOAP},
        {"fe80::1", "<extraData>x</extraData><extraData>FE80::1/64</extraData>", 0},
        {"fe80::1", "<extraData>fe80::10/64</extraData>", TUVO_FK_SOAP},
    };
    for (const auto &c : cases) {
        Controller controller(
            R"("faults": [{"at": "getFkNetworkInfo", "do": "answer", "body": "<fkNetworkInfo>)" +
            std::string(c.answer) + R"(</fkNetworkInfo>"}])");
        controller.fk->Address = c.address;
        int bay = 0;
        EXPECT_EQ(fw_fk_get_FkIpAddress(controller.fk.get(), 2, bay), c.result) << c.answer;
        EXPECT_EQ(bay, c.result ? 0 : 2) << c.answer;
    }
}

TEST(FkEnclosure, ReadsVlanIdsByTheirPlaces)
{
    struct {
        const char *ids;
        int defaultId, bayId;
    } cases[] = {{R"({"24": 5, "26": 12, "16": 7})", 5, 7}, {R"({"26": 12})", 12, 0}, {R"({"1": 3})", 0, 0}};
    for (const auto &c : cases) {
        Controller controller(R"("controller": {"vlanIds": )" + std::string(c.ids) + "}");
        bool tagged = false;
        int id = -1;
        EXPECT_EQ(fw_fk_get_VlanInfo(controller.fk.get()), 0);
        EXPECT_EQ(controller.fk->DefaultVlanId, c.defaultId) << c.ids;
        EXPECT_EQ(fw_fk_get_BayVlanId(controller.fk.get(), 1, tagged, id), 0);
        EXPECT_EQ(id, c.bayId) << c.ids;
        EXPECT_EQ(tagged, c.bayId > 0) << c.ids;

        controller.fk->FkFirmwareVersion = "2.9"; // knows no VLANs, so it is not asked
        size_t requests = controller.enclosure.requests().size();
        EXPECT_EQ(fw_fk_get_BayVlanId(controller.fk.get(), 1, tagged, id), 0);
        EXPECT_EQ(id, 0);
        EXPECT_EQ(controller.enclosure.requests().size(), requests);
    }
}

TEST(FkEnclosure, TellsPeersApart)
{
    struct {
        const char *product, *fault;
        int result, kind;
        size_t requests;
    } cases[] = {
        {"Framekeeper Steward", "", 0, 0, 1},
        {"Steward", "", 0, 1, 1},
        {"Printer", "", 0, 2, 1},
        {"", "", TUVO_FAILED, 7, 1},
        {"Steward", R"("do": "fault")", TUVO_FAILED, 7, 1},
        {"Steward", R"("do": "http")", TUVO_FAILED, 7, 1},
        {"Steward", R"("do": "http", "status": 503, "times": 1)", 0, 1, 2},
        {"Steward", R"("do": "half", "times": 1)", 0, 1, 2},
        {"Steward", R"("do": "drop", "times": 1)", 0, 1, 2},
        {"Steward", R"("do": "silence")", TUVO_FK_SOAP, 7, 1},
    };
    for (const auto &c : cases) {
        Scratch scratch;
        std::string fault = *c.fault ? R"({"at": "*", )" + std::string(c.fault) + "}" : "";
        SimulatedEnclosure enclosure(R"({"record": "requests.log", "controller": {"product": ")" +
                                     std::string(c.product) + R"("}, "faults": [)" + fault + "]}");
        int kind = 7;
        std::string version;
        soapTimeout = contains(fault, "silence") ? 4 : 120;
        EXPECT_EQ(fw_fk_identify("127.0.0.2", kind, version), c.result) << c.product << fault;
        EXPECT_EQ(kind, c.kind) << c.product << fault;
        EXPECT_EQ(enclosure.requests().size(), c.requests) << fault;
        EXPECT_FALSE(contains(scratch.log(), "failed")) << scratch.log();
    }
    soapTimeout = 120;
    int kind;
    std::string version;
    EXPECT_EQ(fw_fk_identify("localhost", kind, version), TUVO_FK_INIT);
}

// Any element can be missing: the program must neither crash nor read what is not there.
TEST(FkWrap, TakesEmptyAnswers)
{
    Controller controller(R"("faults": [{"at": "userLogIn", "do": "answer", "skip": 1, "body": ""},
                                        {"at": "*", "do": "answer", "skip": 1, "body": ""}])");
    fk_info_t *fk = controller.fk.get();
    std::string a = "x", b, c;
    int number = 1;
    bool flag = true;
    TrayStatus status;
    EXPECT_EQ(fw_fk_get_EnclosureName(fk, a, b, c), 0);
    EXPECT_EQ(a, "");
    EXPECT_EQ(fw_fk_get_WlmMode(fk, number), 0);
    EXPECT_EQ(number, 0);
    EXPECT_EQ(fw_fk_get_VlanInfo(fk), 0);
    EXPECT_EQ(fw_fk_get_BayVlanId(fk, 8, flag, number), 0);
    EXPECT_EQ(fw_fk_get_FkVersion(fk, a), TUVO_FK_NETWORK_INFO);
    EXPECT_EQ(fw_fk_userExists(fk, flag, "user"), 0);
    EXPECT_FALSE(flag);
    EXPECT_EQ(fw_fk_getUserFullName(fk, "user", a), 0);
    EXPECT_EQ(fw_fk_get_interconnectTrayStatus(fk, 1, &status), 0);
    EXPECT_EQ(status.presence, 0);
    EXPECT_EQ(fw_fk_get_InterconnectTrayInfo(fk, 1, number, a, b, c), 0);
    uint8_t bytes[4] = {1, 1, 1, 1};
    EXPECT_EQ(fw_get_vendor_info_block(fk, 1, 17, 4, bytes), TUVO_INVALID_INFO_BLOCK);
    EXPECT_EQ(bytes[0], 0);
    SecureString password;
    EXPECT_EQ(fw_fk_get_BayIpAndPassword(fk, 1, password, a), TUVO_INVALID_INFO_BLOCK);
    EXPECT_EQ(fw_fk_login(fk, "other", secret), TUVO_FK_LOGIN);
    EXPECT_EQ(fk->LoggedInUser, "admin");
}

TEST(FkUsers, MakesItsUserAnewButTouchesNobodyElses)
{
    struct {
        const char *fullName;
        int result, lastError;
    } cases[] = {{"created by fwlib", 0, 0}, {"", 0, 0}, {"Jane Doe", TUVO_ADD_USER, 101}};
    for (const auto &c : cases) {
        Controller controller;
        fk_info_t *fk = controller.fk.get();
        ASSERT_EQ(fw_fk_add_User(fk, "wlmuser", SecureString("old")), 0);
        ASSERT_EQ(fw_fk_set_UserFullname(fk, "wlmuser", c.fullName), 0);

        EXPECT_EQ(fw_fk_create_user(fk, "wlmuser", SecureString("new")), c.result) << c.fullName;
        EXPECT_EQ(fk->LastFkError, c.lastError) << c.fullName;
        std::string name;
        EXPECT_EQ(fw_fk_getUserFullName(fk, "wlmuser", name), 0);
        EXPECT_EQ(name, c.result ? c.fullName : "CREATED BY FWLIB");
        EXPECT_EQ(fw_fk_login(fk, "wlmuser", SecureString(c.result ? "old" : "new")), 0);
    }
}

TEST(FkUsers, GivesAccessToEveryBay)
{
    Controller controller;
    fk_info_t *fk = controller.fk.get();
    ASSERT_EQ(fw_fk_create_user(fk, "wlmuser", SecureString("x")), 0);
    EXPECT_EQ(fw_fk_set_UserBayAcl(fk, "wlmuser", FK_ADMINISTRATOR), 0);
    EXPECT_TRUE(contains(controller.lastRequest(), "acl=ADMINISTRATOR"));
    EXPECT_EQ(fw_fk_add_UserBayAccess(fk, "wlmuser"), 0);
    std::string expected = "username=wlmuser fkAccess=true";
    for (int last : {16, 8})
        for (int bay = 1; bay <= last; bay++)
            expected += " bayNumber=" + std::to_string(bay) + " access=true";
    EXPECT_TRUE(contains(controller.lastRequest(), expected)) << controller.lastRequest();
}

TEST(FkUsers, ReturnsToTheAdministratorToRemoveItsUser)
{
    Controller controller;
    fk_info_t *fk = controller.fk.get();
    ASSERT_EQ(fw_fk_create_user(fk, "wlmuser", SecureString("x")), 0);
    fk->SessionUserName = "wlmuser";
    fk->SessionPassword = SecureString("x");
    ASSERT_EQ(reloginFk(fk), 0);
    EXPECT_EQ(fw_fk_cleanup_temp_user(fk), 0);
    EXPECT_TRUE(contains(controller.lastRequest(), "admin removeUser username=wlmuser"));
    EXPECT_EQ(fw_fk_remove_user(fk, "wlmuser"), 0);
    EXPECT_TRUE(contains(controller.scratch.log(), "user does not exist!!"));
}

TEST(FkUsers, TriesAgainToRemoveItsUserAfterAFailure)
{
    for (const char *operation : {"userLogIn", "removeUser"}) {
        Controller controller(R"("faults": [{"at": ")" + std::string(operation) +
                              R"(", "do": "fault", "skip": )" + (operation == "userLogIn"s ? "2" : "0") +
                              R"(, "times": 2}])");
        fk_info_t *fk = controller.fk.get();
        ASSERT_EQ(fw_fk_create_user(fk, "wlmuser", SecureString("x")), 0);
        fk->SessionUserName = "wlmuser";
        fk->SessionPassword = SecureString("x");
        ASSERT_EQ(reloginFk(fk), 0);
        EXPECT_NE(fw_fk_cleanup_temp_user(fk), 0) << operation;
        EXPECT_TRUE(contains(controller.scratch.log(),
                             "Could not delete the User wlmuser on the enclosure controller 127.0.0.2"));
        EXPECT_EQ(fw_fk_cleanup_temp_user(fk), 0) << operation;
        controller.enclosure.stop();
        EXPECT_TRUE(contains(readFile("requests.log"), "users: admin\n")) << readFile("requests.log");
    }
}

TEST(FkUsers, NeverTouchesTheAccountOfTheConnection)
{
    Controller controller;
    fk_info_t *fk = controller.fk.get();
    for (const char *name : {"admin", "Admin"}) {
        EXPECT_EQ(fw_fk_create_user(fk, name, SecureString("x")), TUVO_ADD_USER);
        EXPECT_EQ(fw_fk_remove_user(fk, name), TUVO_REMOVE_USER);
        EXPECT_EQ(fw_fk_cleanup_temp_user(fk), 0);
    }
    EXPECT_EQ(controller.operations(), "");
    EXPECT_TRUE(contains(controller.scratch.log(), "log in as another administrator"));
}

TEST(FkTrays, TellStateAndIdentity)
{
    Controller controller;
    fk_info_t *fk = controller.fk.get();
    TrayStatus status;
    EXPECT_EQ(fw_fk_get_interconnectTrayStatus(fk, 3, &status), 0);
    EXPECT_EQ(status.presence, BAY_PRESENT);
    EXPECT_EQ(status.operationalStatus, 3);
    EXPECT_EQ(status.powerState, POWERED_ON);
    EXPECT_EQ(fw_fk_get_interconnectTrayStatus(fk, 3, nullptr), TUVO_FAILED);

    int type;
    std::string name, part, spare, address;
    EXPECT_EQ(fw_fk_get_InterconnectTrayInfo(fk, 3, type, name, part, spare), 0);
    EXPECT_EQ(type, 2);
    EXPECT_EQ(name + "|" + part + "|" + spare, "WL-FC 8Gb Module|WL2001-A1|");
    EXPECT_EQ(fw_fk_get_BayIpAddress(fk, 3, address), 0);
    EXPECT_EQ(address, "127.0.0.13");

    size_t requests = controller.enclosure.requests().size();
    uint8_t byte = 0;
    for (int bay : {0, 9}) {
        EXPECT_EQ(fw_fk_get_interconnectTrayStatus(fk, bay, &status), TUVO_INVALID_PARAMETER);
        EXPECT_EQ(fw_fk_get_InterconnectTrayInfo(fk, bay, type, name, part, spare), TUVO_INVALID_PARAMETER);
        EXPECT_EQ(fw_fk_get_BayIpAddress(fk, bay, address), TUVO_INVALID_PARAMETER);
        EXPECT_EQ(fw_fk_set_InterconnectTrayPower(fk, bay, POWER_BAY_OFF), TUVO_INVALID_PARAMETER);
        EXPECT_EQ(fw_get_vendor_info_block(fk, bay, 17, 1, &byte), TUVO_INVALID_PARAMETER);
        EXPECT_EQ(fw_set_vendor_info_block(fk, bay, 17, 1, &byte), TUVO_INVALID_PARAMETER);
    }
    EXPECT_EQ(controller.enclosure.requests().size(), requests);
}

TEST(FkTrays, ChooseTheBestIpv6AddressThatAnswers)
{
    // Only ::1 answers here; it is the domain manager's address in this enclosure.
    struct {
        const char *addresses;
        int wanted, result;
        const char *address;
        int kind;
    } cases[] = {
        {R"("swmIPv6LLAddress": "::1", "swmIPv6DHCPAddress": "::1/64")", 11, 0, "::1", 2},
        {R"("swmIPv6ZORVATAddress": "fd00::1/64", "swmIPv6LLAddress": "::1")", 11, 0, "::1", 9},
        {R"("swmIPv6ZORVATAddress": "fd00::1/64", "other": "::1")", 11, 1, "", 10},
        {R"("swmIPv6DHCPAddress": "10.0.0.1", "swmIPv6SLAACAddress1": "fd00::3/64")", 3, 0, "fd00::3", 3},
        {R"("swmIPv6DHCPAddress": "fd00::2")", 3, 1, "", 3},
    };
    for (const auto &c : cases) {
        Controller controller(R"("domain": {"address": "::1"}, "bays": {"1": {"ipv6": {)" +
                              std::string(c.addresses) + "}}}");
        int kind = c.wanted;
        std::string address;
        EXPECT_EQ(fw_fk_get_BayIpv6Address(controller.fk.get(), 1, 443, address, kind), c.result)
            << c.addresses;
        EXPECT_EQ(address, c.address) << c.addresses;
        EXPECT_EQ(kind, c.kind) << c.addresses;
        EXPECT_EQ(fw_fk_get_BayIpv6Address(controller.fk.get(), 1, 65535, address, kind),
                  TUVO_INVALID_PARAMETER);
        controller.fk->FkFirmwareVersion = "3.80";
        EXPECT_EQ(fw_fk_get_BayIpv6Address(controller.fk.get(), 1, 443, address, kind), TUVO_FAILED);
    }
}

TEST(FkTrays, WaitForThePowerStateButNotForEver)
{
    int pauses = 0;
    replaceSleep([&](unsigned) { pauses++; });
    {
        Controller controller;
        EXPECT_EQ(fw_fk_set_InterconnectTrayPower(controller.fk.get(), 1, POWER_BAY_CYCLE), 0);
        EXPECT_EQ(controller.operations(), "setInterconnectTrayPower getInterconnectTrayStatus "
                                           "setInterconnectTrayPower getInterconnectTrayStatus");
        EXPECT_EQ(fw_fk_set_InterconnectTrayPower(controller.fk.get(), 1, 5), 0);
        EXPECT_EQ(pauses, 0);
    }
    Controller stuck(R"("faults": [{"at": "setInterconnectTrayPower", "do": "answer", "body": ""}])");
    EXPECT_EQ(fw_fk_set_InterconnectTrayPower(stuck.fk.get(), 1, POWER_BAY_OFF), TUVO_FAILED);
    EXPECT_EQ(pauses, 150);
    replaceSleep(nullptr);
}

TEST(FkBlocks, TravelAsHexadecimalDigits)
{
    Controller controller;
    uint8_t bytes[] = {0x0a, 0xff};
    EXPECT_EQ(fw_set_vendor_info_block(controller.fk.get(), 3, 14, 2, bytes), 0);
    EXPECT_TRUE(contains(controller.lastRequest(), "bayNumber=3 blockNumber=14 blockData=0AFF"));
    uint8_t back[3];
    EXPECT_EQ(fw_get_vendor_info_block(controller.fk.get(), 3, 14, 3, back), 0);
    EXPECT_EQ(memcmp(back, "\x0a\xff\0", 3), 0);

    struct {
        const char *hex;
        int count;
        const char *bytes;
    } cases[] = {
        {"abc", 2, "\x0a\xbc"}, {"", 0, ""}, {"AbCd", 2, "\xab\xcd"}, {"abcde", -1, ""}, {"0g", -1, ""}};
    for (const auto &c : cases) {
        uint8_t buffer[2] = {};
        EXPECT_EQ(fw_hex2bin_block(buffer, c.hex, 2), c.count) << c.hex;
        EXPECT_EQ(memcmp(buffer, c.bytes, strlen(c.bytes)), 0) << c.hex;
    }
}

TEST(FkBlocks, HoldTheManagementAccount)
{
    std::string password = "0061626364", address = "0a000005"; // "abcd" from byte 1, 10.0.0.5 from byte 29
    struct {
        std::string data;
        int result;
    } cases[] = {
        {password + std::string(48, '0') + address, 0},
        {password + std::string(48, '0') + "0a0000", TUVO_INVALID_INFO_BLOCK},
        {std::string(58, '0') + address, TUVO_INVALID_INFO_BLOCK},
        {"not a block", TUVO_INVALID_INFO_BLOCK},
        {std::string(92, '1'), TUVO_INVALID_INFO_BLOCK},
    };
    for (const auto &c : cases) {
        Controller controller(
            R"("faults": [{"at": "getInterconnectTrayVendorInfoBlock", "do": "answer", "body": "<blockData>)" +
            c.data + R"(</blockData>"}])");
        SecureString found;
        std::string foundAddress;
        EXPECT_EQ(fw_fk_get_BayIpAndPassword(controller.fk.get(), 1, found, foundAddress), c.result)
            << c.data;
        EXPECT_STREQ(found.text(), c.result ? "" : "abcd") << c.data;
        EXPECT_EQ(foundAddress, c.result ? "" : "10.0.0.5") << c.data;
    }
}

static std::string hex(const std::string &text)
{
    std::string digits;
    for (unsigned char c : text)
        digits += stringPrintf("%02x", c);
    return digits;
}

TEST(FkBlocks, HoldTheVersion)
{
    struct {
        std::string response; // block 15
        int result;
        const char *version;
    } cases[] = {
        {std::string(8, '\0') + "\2" + std::string(25, '\0') + "201104051xx", 0, "3.08 201104051"},
        {std::string(8, '\0') + "\1" + std::string(36, 'e'), TUVO_INFO_BLOCK_ERROR, ""}, // no end to the text
        {std::string(45, '\0'), 0, "3.08 "},
    };
    for (const auto &c : cases) {
        Controller controller(R"("bays": {"3": {"blocks": {"15": ")" + hex(c.response) + "\"}}}");
        std::string version;
        EXPECT_EQ(fw_get_vendor_info_version(3, version, controller.fk.get(), 15, 45), c.result);
        EXPECT_EQ(version, c.version);
        EXPECT_EQ(contains(controller.scratch.log(), "returned error String: " + std::string(36, 'e')),
                  c.result != 0);
        EXPECT_EQ(fw_get_vendor_info_version(3, version, controller.fk.get(), 16, 16), 0);
        EXPECT_EQ(version, "3.08 20110405");
    }
}

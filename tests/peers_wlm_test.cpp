// The domain manager's operations against the simulated enclosure. An answer that a test states itself is the
// content of the response element, in the operation's own namespace.
#include "Enclosure.h"
#include "peers/WlmCall.h"
#include "support/ErrorTable.h"

#include <functional>

static const char address[] = "127.0.0.11";
static const char user[] = "domain-admin";
static const SecureString secret("domain-secret");

struct Domain {
    explicit Domain(const std::string &description = "")
        : enclosure("{\"record\": \"requests.log\"" + (description.empty() ? "" : ", " + description) + "}")
    {
        leaveWlmPath(address, "/wl"); // as an earlier test left it
    }

    Scratch scratch;
    SimulatedEnclosure enclosure;
};

static std::string fault(const std::string &operation, const std::string &rest)
{
    return R"("faults": [{"at": ")" + operation + "\", " + rest + "}]";
}

static std::string answer(const std::string &operation, const std::string &body)
{
    return fault(operation, R"("do": "answer", "body": ")" + body + "\"");
}

// Path, user and operation of each request.
static std::string trace(const Domain &domain)
{
    std::string all;
    for (const std::string &request : domain.enclosure.requests()) {
        TokenList words(request);
        all += words.tokenAt(1) + " " + words.tokenAt(2) + " " + words.tokenAt(3) + "\n";
    }
    return all;
}

TEST(WlmCall, OpensASessionForEachOperation)
{
    Domain domain;
    EXPECT_EQ(fw_wlm_get_UserPrivileges(address, user, secret), 0);
    EXPECT_EQ(trace(domain),
              "/tuvo - userLogIn\n/tuvo domain-admin getUserInfo\n/tuvo domain-admin userLogOut\n");
    EXPECT_EQ(fw_wlm_get_UserPrivileges(address, user, SecureString("wrong")), TUVO_NO_PRIVILEGE);
    EXPECT_TRUE(contains(domain.scratch.log(), "Could not log into Weavelink Manager"));
    EXPECT_FALSE(contains(domain.scratch.log(), "secret"));
}

TEST(WlmCall, MapsEachKindOfFailure)
{
    struct {
        const char *fault;
        int result;
        bool staysOnPath;
    } cases[] = {
        {R"("do": "fault", "text": "PERMISSION-DENIED, or NOT-FOUND")", TUVO_NO_PRIVILEGE, true},
        {R"("do": "fault", "text": "The operation is UNIMPLEMENTED here")", 0, true},
        {R"("do": "fault", "text": "NOT-FOUND")", TUVO_UNSUPPORTED_MODULE, true},
        {R"("do": "fault", "text": "not-found")", TUVO_WLM_SOAP, true},
        {R"("do": "http", "status": 500)", TUVO_WLM_SOAP, false},
        {R"("do": "http", "status": 405)", TUVO_WLM_SOAP, false},
        {R"("do": "half")", TUVO_WLM_SOAP, false},
        {R"("do": "drop")", TUVO_WLM_SOAP, false},
        {R"("do": "answer", "body": "<controlMode>")", TUVO_WLM_SOAP, false},
        {R"("do": "silence")", TUVO_WLM_SOAP, true},
    };
    for (const auto &c : cases) {
        Domain domain(fault("getDomainMode", c.fault));
        int mode = 77;
        soapTimeout = contains(c.fault, "silence") ? 4 : 120;
        EXPECT_EQ(fw_wlm_get_DomainMode(address, mode), c.result) << c.fault;
        EXPECT_EQ(mode, 77) << c.fault;
        EXPECT_STREQ(wlmPath(address), c.staysOnPath ? "/tuvo" : "/wl") << c.fault;
    }
    soapTimeout = 120;
    int mode;
    EXPECT_EQ(fw_wlm_get_DomainMode("127.0.0.99", mode), TUVO_WLM_SOAP); // nobody is there
    EXPECT_STREQ(wlmPath("127.0.0.99"), "/tuvo");
    EXPECT_EQ(fw_wlm_get_DomainMode("", mode), TUVO_INVALID_PARAMETER);
    EXPECT_EQ(fw_wlm_get_DomainMode("localhost", mode), TUVO_INVALID_PARAMETER);
}

TEST(WlmCall, FindsThePathOfOlderDomainManagers)
{
    Domain domain(R"("domain": {"path": "/wl"}, )" + fault("getUserInfo", R"("do": "drop")"));
    int mode;
    EXPECT_EQ(fw_wlm_get_DomainMode(address, mode), 0);
    EXPECT_EQ(fw_wlm_get_DomainMode("127.0.0.2", mode), TUVO_WLM_SOAP); // its path is its own
    EXPECT_EQ(fw_wlm_get_DomainMode(address, mode), 0);
    // The session is closed where it was opened, though the call in it failed.
    EXPECT_EQ(fw_wlm_get_UserPrivileges(address, user, secret), TUVO_WLM_SOAP);
    EXPECT_EQ(trace(domain), "/tuvo - getDomainMode\n/wl - getDomainMode\n"
                             "/tuvo - getDomainMode\n/wl - getDomainMode\n" // the other peer
                             "/wl - getDomainMode\n/wl - userLogIn\n/wl domain-admin getUserInfo\n"
                             "/wl domain-admin getUserInfo\n/wl domain-admin userLogOut\n");
}

TEST(WlmCall, StaysAtThePathThatHasProvenItself)
{
    for (const char *failure : {"drop", "half", "http"}) {
        Domain domain(fault("getDomainMode", R"("skip": 1, "do": ")" + std::string(failure) + "\""));
        int mode;
        EXPECT_EQ(fw_wlm_get_DomainMode(address, mode), 0);
        EXPECT_EQ(fw_wlm_get_DomainMode(address, mode), TUVO_WLM_SOAP);
        std::string version;
        EXPECT_EQ(fw_wlm_get_FirmwareVersion(address, version), 0) << failure;
    }
}

TEST(WlmSession, StaysOpenUntilItIsClosed)
{
    Domain domain(fault("userLogIn", R"("do": "answer", "body": "", "skip": 1)"));
    WlmSession session;
    EXPECT_EQ(fw_wlm_authenticate(address, user, session, SecureString()), TUVO_INVALID_PARAMETER);
    EXPECT_EQ(fw_wlm_authenticate(address, user, session, secret), 0);
    EXPECT_FALSE(session.key.empty());
    EXPECT_EQ(fw_wlm_logout(address, session), 0);
    EXPECT_EQ(fw_wlm_logout(address, {}), TUVO_INVALID_PARAMETER);
    EXPECT_EQ(trace(domain), "/tuvo - userLogIn\n/tuvo domain-admin userLogOut\n");

    WlmSession none;
    EXPECT_EQ(fw_wlm_authenticate(address, user, none, secret), TUVO_FAILED); // an answer without a key
    EXPECT_TRUE(contains(domain.scratch.log(), "userLogIn has invalid SessinKeyToken"));
}

TEST(WlmDomain, KnowsSecurityModesFromTheirFirmwareOn)
{
    struct {
        const char *version, *modes;
        int fips, cnsa;
        size_t requests;
    } cases[] = {
        {"4.25", "", TUVO_NOT_IMPLEMENTED, TUVO_NOT_IMPLEMENTED, 2},
        {"4.3", "<isFipsMode>true</isFipsMode>", 0, TUVO_NOT_IMPLEMENTED, 3},
        {"4.80", "<isCnsaMode>true</isCnsaMode>", TUVO_FAILED, 0, 4},
    };
    for (const auto &c : cases) {
        Domain domain(answer("showDomainOverview", "<currentFwVersion>" + std::string(c.version) +
                                                       "</currentFwVersion>" + c.modes));
        bool fips = false, cnsa = false;
        EXPECT_EQ(fw_wlm_get_FipsMode(address, fips), c.fips) << c.version;
        EXPECT_EQ(fw_wlm_get_CnsaMode(address, cnsa), c.cnsa) << c.version;
        EXPECT_EQ(fips, c.fips == 0);
        EXPECT_EQ(cnsa, c.cnsa == 0);
        EXPECT_EQ(domain.enclosure.requests().size(), c.requests) << c.version;
    }
}

TEST(WlmDomain, FindsThePrimaryManager)
{
    struct {
        const char *domain;
        int result;
        const char *primary;
    } cases[] = {
        {R"("mode": "MODE-MASTER-LOCAL", "primary": "")", 0, address},
        {R"("mode": "MODE-SLAVE", "primary": "127.0.0.2")", 0,
         "127.0.0.2"}, // answers on the port, that is all
        {R"("mode": "MODE-SLAVE", "primary": "127.0.0.99")", TUVO_NO_PRIMARY_WLM, ""},
        {R"("mode": "MODE-SLAVE", "primary": "")", TUVO_NO_PRIMARY_WLM, ""},
    };
    for (const auto &c : cases) {
        Domain domain("\"domain\": {" + std::string(c.domain) + "}");
        std::string primary;
        EXPECT_EQ(fw_wlm_probe_primary(address, primary), c.result) << c.domain;
        EXPECT_EQ(primary, c.primary) << c.domain;
    }
    // A manager that doesn't know its mode has not told an address.
    Domain domain(fault("getDomainMode", R"("do": "fault", "text": "UNIMPLEMENTED")") +
                  R"(, "domain": {"primary": ""})");
    std::string primary;
    EXPECT_EQ(fw_wlm_probe_primary(address, primary), TUVO_NO_PRIMARY_WLM);
}

// One operation with the answer that it gets, its result and what it hands out.
struct Case {
    const char *operation, *body;
    std::function<int(std::string &)> call;
    int result;
    std::string output;
};

static void check(const std::vector<Case> &cases)
{
    for (const Case &c : cases) {
        Domain domain(answer(c.operation, c.body));
        std::string output;
        EXPECT_EQ(c.call(output), c.result) << c.operation << c.body;
        EXPECT_EQ(output, c.output) << c.operation << c.body;
        EXPECT_TRUE(contains(trace(domain), c.operation));
    }
}

static std::string flag(bool value)
{
    return value ? "yes" : "no";
}

TEST(WlmDomain, ReadsTheDomainsState)
{
    auto multi = [](std::string &out) {
        bool several = true;
        int result = fw_wlm_get_EnclosureCount(address, several);
        out = flag(several);
        return result;
    };
    auto updateMode = [](std::string &out) {
        bool update = true;
        int result = fw_wlm_get_WlemFirmwareUpdateMode(update, address, user, secret);
        out = flag(update);
        return result;
    };
    auto groupMode = [](std::string &out) {
        VersionNumber mode("1.01");
        int result = fw_wlm_get_DomainGroupFirmwareMode(address, user, mode, secret);
        out = mode.text();
        return result;
    };
    auto manager = [](std::string &out) {
        bool managed = false;
        int result = fw_wlm_get_ExternalManager(out, address, user, managed, secret);
        out += " " + flag(managed);
        return result;
    };
    auto checkpoint = [](std::string &) { return fw_wlm_get_CheckpointStatus(address, user, secret); };
    auto import = [](std::string &) { return fw_wlm_get_EnclosureImportStatus(address, user, secret); };
    auto links = [](std::string &out) {
        bool redundancy = false, connection = false;
        int result = fw_wlm_get_StackingLinks(redundancy, address, user, connection, secret);
        out = flag(connection) + " " + flag(redundancy);
        return result;
    };
#define CONFIG(content) "<configuration><commonUniqueConfig>" content "</commonUniqueConfig></configuration>"
#define STATE(text)                                                                                          \
    "<wlDomain><status><configurationCheckpointState>" text                                                  \
    "</configurationCheckpointState></status></wlDomain>"
#define ENCLOSURES(items)                                                                                    \
    "<wlDomain><physcialResourceCollection><enclosures>" items                                               \
    "</enclosures></physcialResourceCollection></wlDomain>"
#define IMPORT(state) "<item><status><importStatus>" state "</importStatus></status></item>"
    check({
        {"showDomainOverview",
         "<currentFwVersion>1.2</currentFwVersion><numberOfEnclosures>3</numberOfEnclosures>", multi, 0,
         "no"},
        {"showDomainOverview",
         "<currentFwVersion>1.3</currentFwVersion><numberOfEnclosures>2</numberOfEnclosures>", multi, 0,
         "yes"},
        {"showDomainOverview", "", multi, 0, "no"},

        {"getWlUniqueConfiguration", CONFIG("<wlemOffline>true</wlemOffline>"), updateMode, 0, "yes"},
        {"getWlUniqueConfiguration", CONFIG(""), updateMode, 1, "no"},
        {"getWlUniqueConfiguration", "", updateMode, 1, "no"},

        {"getWlUniqueConfiguration", CONFIG("<ulmData>mode=4.45,other=1.0</ulmData>"), groupMode, 0, "4.45"},
        {"getWlUniqueConfiguration", CONFIG("<ulmData>mode,x=2.0</ulmData>"), groupMode, 0, "1.01"},
        {"getWlUniqueConfiguration", CONFIG("<ulmData></ulmData>"), groupMode, 0, "1.01"},
        {"getWlUniqueConfiguration", CONFIG(""), groupMode, 1, "1.01"},

        {"showExternalManager",
         "<userInfo><username>m</username><contactInfo>Call [10.0.0.7] first</contactInfo></userInfo>",
         manager, 0, "10.0.0.7 yes"},
        {"showExternalManager", "<userInfo><contactInfo>[some.host]</contactInfo></userInfo>", manager,
         TUVO_INVALID_ADDRESS, "some.host no"},
        {"showExternalManager", "<userInfo></userInfo>", manager, 0, " no"},
        {"showExternalManager", "", manager, 1, " no"},

        {"showWlDomain", STATE("REDUNDANT"), checkpoint, 0, ""},
        {"showWlDomain", STATE("REDUNDANCY-PENDING"), checkpoint, TUVO_CHECKPOINT_PENDING, ""},
        {"showWlDomain", STATE("CHECKPOINT-IN-QUEUE"), checkpoint, TUVO_CHECKPOINT_NOT_REDUNDANT, ""},
        {"showWlDomain", "<wlDomain></wlDomain>", checkpoint, 1, ""},

        {"showWlDomain", ENCLOSURES(IMPORT("IMPORTED") IMPORT("IMPORTED")), import, 0, ""},
        {"showWlDomain", ENCLOSURES(IMPORT("IMPORTED") IMPORT("NOT-IMPORTED")), import, 1, ""},
        {"showWlDomain", ENCLOSURES("<item></item>"), import, 1, ""},
        {"showWlDomain", "", import, 1, ""},

        {"showEnetInterConnectLinks",
         "<interconnects></interconnects><connectionStatusOk>true</connectionStatusOk>", links, 0, "yes no"},
        {"showEnetInterConnectLinks", "<connectionStatusOk>true</connectionStatusOk>", links, 1, "no no"},
    });
}

static std::string text(const std::vector<WlmModuleRecord> &modules)
{
    std::string all;
    for (const WlmModuleRecord &module : modules)
        all += module.ModuleId + " " + module.EnclosureId + " " + module.PartNumber + " " +
               module.ProductName + " " + module.FirmwareVersion + (module.IsMissing ? ";" : "?");
    return all;
}

TEST(WlmModules, AreReadFromOneEnclosure)
{
    auto missing = [](std::string &out) {
        std::vector<WlmModuleRecord> modules;
        int result = fw_wlm_get_EnclosureModules(address, user, 1, modules, secret);
        out = text(modules);
        return result;
    };
    auto incompatible = [](std::string &out) {
        bool found = false;
        int result = fw_wlm_get_FirmwareIncompatible(address, user, 0, 2, found, secret);
        out = flag(found);
        return result;
    };
    auto controllers = [](std::string &out) {
        std::string second;
        int result = fw_wlm_get_FkIpv4Addresses(second, address, user, 0, out, secret);
        out += " " + second;
        return result;
    };
#define MODULE(status, info) "<item><wlOperationalStatus>" status "</wlOperationalStatus>" info "</item>"
#define INFO(bay)                                                                                            \
    "<info><fwRev>4.10</fwRev><bay>" bay "</bay><enclosureId>enc1</enclosureId><partNumber>P1</partNumber>"  \
    "<productName>N1</productName></info>"
#define FK(import, info)                                                                                     \
    "<enclosure><info>" info "</info><status><importStatus>" import "</importStatus></status></enclosure>"
    check({
        {"showEnclosure",
         "<enclosure><info><productSerialNumber>USE123</productSerialNumber></info><enetModules>" MODULE(
             "OK", INFO("1"))
             MODULE("MISSING", INFO("3")) "</enetModules><fcModules>" MODULE(
                 "MISSING", INFO("5")) "</fcModules></enclosure>",
         missing, 0, "USE123:3 enc1 P1 N1 4.10;USE123:5 enc1 P1 N1 4.10;"},
        {"showEnclosure",
         "<enclosure><enetModules>" MODULE("MISSING", "")
             MODULE("MISSING", INFO("3")) "</enetModules><fcModules>" MODULE(
                 "MISSING", INFO("5")) "</fcModules></enclosure>",
         missing, 1, ":5 enc1 P1 N1 4.10;"},
        {"showEnclosure", "<enclosure></enclosure>", missing, 1, ""},

        {"showEnclosure",
         "<enclosure><enetModules>" MODULE("INCOMPATIBLE", INFO("1"))
             MODULE("INCOMPATIBLE", INFO("2")) "</enetModules></enclosure>",
         incompatible, 0, "yes"},
        {"showEnclosure",
         "<enclosure><enetModules>" MODULE("INCOMPATIBLE", INFO("1")) "</enetModules></enclosure>",
         incompatible, 0, "no"},

        {"showEnclosure", FK("IMPORTED", "<ipFk1>10.0.0.1</ipFk1><ipFk2>10.0.0.2</ipFk2>"), controllers, 0,
         "10.0.0.1 10.0.0.2"},
        {"showEnclosure", FK("NOT-IMPORTED", "<ipFk1>10.0.0.1</ipFk1>"), controllers,
         TUVO_ENCLOSURE_NOT_IMPORTED, " "},
        {"showEnclosure", FK("IMPORTED", ""), controllers, 1, " "},
        {"showEnclosure", "", controllers, 1, " "},
    });
}

TEST(WlmModules, AreReadFromTheWholeDomain)
{
    auto missing = [](std::string &out) {
        std::vector<WlmModuleRecord> modules;
        int result = fw_wlm_get_ManagedModules(address, user, modules, secret);
        out = text(modules);
        return result;
    };
    auto controllers = [](std::string &out) {
        std::string second;
        int result = fw_wlm_get_EnclosureFkAddresses(second, address, user, 0, out, secret);
        out += " " + second;
        return result;
    };
    auto servers = [](std::string &out) {
        bool on = true;
        int result = fw_wlm_get_ServerPowerState(address, user, on, secret);
        out = flag(on);
        return result;
    };
    auto normal = [](std::string &out) {
        bool all = false, odd = false;
        int result = fw_wlm_get_ModuleManagedStatus(all, address, user, false, secret);
        fw_wlm_get_ModuleManagedStatus(odd, address, user, true, secret);
        out = flag(all) + " " + flag(odd);
        return result;
    };
#define OBJECTS(content) "<managedObjects>" content "</managedObjects>"
#define DOMAIN_MODULE(enclosure, bay, status, managed)                                                       \
    "<module><commonAttrs><wlOperationalStatus>" status "</wlOperationalStatus><managedStatus>" managed      \
    "</managedStatus></commonAttrs><commonIoModuleAttrs><fwRev>4.10</fwRev><bay>" bay                        \
    "</bay><enclosureId>" enclosure                                                                          \
    "</enclosureId><partNumber>P1</partNumber><productName>N1</productName></commonIoModuleAttrs></module>"
#define IMPORTED "<importStatus>IMPORTED</importStatus>"
    check({
        {"showManagedObjects",
         OBJECTS(
             "<enclosures><enclosure><id>ENC0</id><serialNumber>USE0</serialNumber></enclosure></enclosures>"
             "<enetWlModuleG1s>" DOMAIN_MODULE("enc0", "1", "MISSING", "NORMAL")
                 DOMAIN_MODULE("enc9", "2", "MISSING", "NORMAL") "</enetWlModuleG1s>"),
         missing, 0, "USE0:1 enc0 P1 N1 4.10;:2 enc9 P1 N1 4.10;"},
        {"showManagedObjects", OBJECTS("<enetWlModuleG1s><module></module></enetWlModuleG1s>"), missing, 1,
         ""},
        {"showManagedObjects", OBJECTS(""), missing, 1, ""},

        {"showManagedObjects",
         OBJECTS("<enclosures><enclosure>" IMPORTED "<ipv6Fk1>fd00::1/64</ipv6Fk1><ipv6Fk2>fd00::2</ipv6Fk2>"
                 "</enclosure></enclosures>"),
         controllers, 0, "fd00::1 fd00::2"},
        {"showManagedObjects", OBJECTS("<enclosures><enclosure>" IMPORTED "</enclosure></enclosures>"),
         controllers, 1, " "},
        {"showManagedObjects", OBJECTS("<enclosures><enclosure></enclosure></enclosures>"), controllers,
         TUVO_ENCLOSURE_NOT_IMPORTED, " "},
        {"showManagedObjects", OBJECTS("<enclosures></enclosures>"), controllers, 1, " "},

        {"showManagedObjects",
         OBJECTS("<servers><server><powerState>OFF</powerState></server><server><powerState>on</powerState></"
                 "server>"
                 "</servers>"),
         servers, 0, "yes"},
        {"showManagedObjects", OBJECTS("<servers></servers>"), servers, 0, "no"},
        {"showManagedObjects", "", servers, 1, "no"},

        {"showManagedObjects",
         OBJECTS("<enetWlModuleG1s>" DOMAIN_MODULE("e", "1", "OK", "NORMAL")
                     DOMAIN_MODULE("e", "2", "OK", "CRITICAL") "</enetWlModuleG1s>"),
         normal, 0, "no yes"},
        {"showManagedObjects", "", normal, 1, "yes yes"},
    });
    std::string first, second;
    EXPECT_EQ(fw_wlm_get_EnclosureFkAddresses(second, address, user, 4, first, secret),
              TUVO_INVALID_PARAMETER);
}

TEST(WlmAccess, ListsRolesInTheOrderOfEachQuestion)
{
    Domain domain;
    std::vector<std::string> level, roles;
    EXPECT_EQ(fw_wlm_get_CurrentAccessLevel(level, address, user, secret), 0);
    EXPECT_EQ(level, (std::vector<std::string>{"network", "storage", "server", "domain"}));
    EXPECT_EQ(fw_wlm_get_UserRoles(roles, address, user, secret), 0);
    EXPECT_EQ(roles, (std::vector<std::string>{"network", "server", "storage", "domain"}));
}

TEST(WlmAccess, LetsRolesThroughThatMayDoAnyPartOfAnUpdate)
{
#define ROLE(role, operation, enabled)                                                                       \
    "<baseConfig><accessConfig><roleOperations><operationCfgList><roleType>" role                            \
    "</roleType><operationList>"                                                                             \
    "<operationList><operationType>" operation "</operationType><isEnabled>" enabled                         \
    "</isEnabled></operationList>"                                                                           \
    "</operationList></operationCfgList></roleOperations></accessConfig></baseConfig>"
    struct {
        const char *version, *config;
        int result;
    } cases[] = {
        {"4.00", ROLE("ROLE-STORAGE", "OPERATION-SUPPORT-FILES", "true"), 0},
        {"4.00", ROLE("ROLE-STORAGE", "OPERATION-FIRMWARE-UPDATE", "false"), TUVO_NO_PRIVILEGE},
        {"4.00", ROLE("ROLE-STORAGE", "OPERATION-RESTORE-CONFIG", "true"), TUVO_NO_PRIVILEGE},
        {"4.00", ROLE("ROLE-NETWORK", "OPERATION-FIRMWARE-UPDATE", "true"), TUVO_NO_PRIVILEGE},
        {"4.00", "", TUVO_NO_PRIVILEGE},
        {"3.70", ROLE("ROLE-STORAGE", "OPERATION-SUPPORT-FILES", "true"), TUVO_NO_PRIVILEGE},
    };
    for (const auto &c : cases) {
        Domain domain(R"("domain": {"roles": ["storage"], "version": ")" + std::string(c.version) + "\"}, " +
                      answer("getWlBaseConfiguration", c.config));
        EXPECT_EQ(fw_wlm_get_Permissions(address, user, secret), c.result) << c.version << c.config;
        EXPECT_EQ(contains(trace(domain), "getWlBaseConfiguration"), c.version[0] == '4');
    }
}

TEST(WlmAccess, KnowsWhetherAnExternalManagerLocksTheDomain)
{
    struct {
        const char *version, *lock, *offline;
        int result;
    } cases[] = {
        {"4.00", "UNLOCKED", "true", TUVO_WLM_NOT_LOCKED},
        {"1.20", "LOCKED", "true", TUVO_WLM_NOT_LOCKED},
        {"3.40", "LOCKED", "true", TUVO_WLM_LOCKED},
        {"4.00", "SUSPENDED", "false", TUVO_WLM_LOCKED},
        {"4.00", "LOCKED", "true", TUVO_WLM_LOCKED_FOR_FIRMWARE},
    };
    for (const auto &c : cases) {
        Domain domain(R"("domain": {"version": ")" + std::string(c.version) + R"(", "lock": ")" + c.lock +
                      "\"}, " +
                      answer("getWlUniqueConfiguration",
                             "<configuration><commonUniqueConfig><wlemOffline>" + std::string(c.offline) +
                                 "</wlemOffline></commonUniqueConfig></configuration>"));
        EXPECT_EQ(fw_wlm_get_DomainLockState(address, user, secret), c.result) << c.version << c.lock;
    }
    Domain old(fault("showDomainOverview", R"("do": "fault", "text": "UNIMPLEMENTED")"));
    EXPECT_EQ(fw_wlm_get_DomainLockState(address, user, secret), 0);
}

TEST(WlmAccess, SumsTheDomainUp)
{
    struct {
        const char *domain, *fault;
        int result;
    } cases[] = {
        {R"("mode": "MODE-MASTER-LOCAL")", "", 1},
        {R"("mode": "MODE-POTENTIAL-REMOTE")", "", 0},
        {R"("mode": "MODE-MASTER-REMOTE")", "getDomainMode", 0},
        {R"("mode": "MODE-MASTER-REMOTE")", "", 0},
        {R"("mode": "MODE-STANDBY", "enclosures": 2)", "", TUVO_MULTI_ENCLOSURE_DOMAIN},
        {R"("mode": "MODE-STANDBY", "primary": "127.0.0.99")", "", TUVO_NO_PRIMARY_WLM},
        {R"("mode": "MODE-STANDBY", "roles": [], "version": "3.70")", "", TUVO_NO_PRIVILEGE},
        {R"("mode": "MODE-STANDBY", "roles": [], "version": "3.40", "lock": "LOCKED")", "",
         TUVO_EXTERNALLY_MANAGED},
        {R"("mode": "MODE-STANDBY")", "getCurrentAccessLevel", 0}, // goes on, with a message
    };
    for (const auto &c : cases) {
        Domain domain("\"domain\": {" + std::string(c.domain) + "}, " + fault(c.fault, R"("do": "fault")"));
        EXPECT_EQ(fw_wlm_get_DomainSummary(address, user, secret), c.result) << c.domain << c.fault;
        EXPECT_EQ(contains(domain.scratch.log(), "Could not authenticate to WLM, continuing anyway"),
                  std::string(c.fault) == "getCurrentAccessLevel");
    }
}

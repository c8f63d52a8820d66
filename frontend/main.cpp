// The program: one run for the host, in the order of the steps below. The host gives environment variables
// (README.md lists them) and reads the exit status, 0 for success or else the error code, and the files that
// it named.
#include "frontend/Environment.h"
#include "frontend/TuvoInterface.h"
#include "platform/CrashDump.h"
#include "platform/System.h"
#include "support/ErrorTable.h"
#include "support/PeerCheck.h"
#include "support/Text.h"
#include "support/TuvoLog.h"
#include "transport/FcUpdate.h"
#include "transport/Ftp.h"
#include "transport/KnownHosts.h"

#include <cstdio>
#include <fstream>
#include <iostream>

static AuthInfo target(const char *address, const char *userName, const char *password)
{
    return {environmentText(address), environmentText(userName), SecureString(environmentText(password))};
}

// The result of a step, which is the last one when the user has interrupted the run.
static int step(int result)
{
    return result == TUVO_SUCCESS && interrupted() ? static_cast<int>(TUVO_FAILED) : result;
}

// Logs in to the enclosure's controller and, when it has a domain, to the domain manager.
static int logIn(TuvoInterface &tuvo, DomainInfo &domain)
{
    int result = requireSettings({"FK_ADDRESS", "FK_USERNAME", "FK_PASSWORD",
                                  getenv("WL_DISCOVERY") ? "WL_DISCOVERY_FILE" : "WL_BIN_URL"});
    if (result == TUVO_SUCCESS)
        result = step(tuvo.AuthenticateUser(target("FK_ADDRESS", "FK_USERNAME", "FK_PASSWORD")));
    if (result == TUVO_SUCCESS)
        result = step(tuvo.GetDomainInfo(domain));
    if (result != TUVO_SUCCESS || !domain.present)
        return result;
    result = requireSettings({"WL_ADDRESS", "WL_USERNAME", "WL_PASSWORD"});
    if (result == TUVO_SUCCESS)
        result = step(tuvo.AuthenticateUser(target("WL_ADDRESS", "WL_USERNAME", "WL_PASSWORD")));
    return result == TUVO_SUCCESS ? step(tuvo.GetDomainInfo(domain)) : result;
}

// A message for the host's own log, or else for standard error. Line ends are the message's business.
static void appendHostLog(const std::string &hostLog, const std::string &message)
{
    std::ofstream log(hostLog, std::ios::app);
    if (!(log << message << std::flush))
        std::cerr << message << std::endl;
}

static ActivationSettings activationSettings()
{
    return {environmentText("ENET_ACTIVATION_ORDER"), environmentText("FC_ACTIVATION_ORDER"),
            environmentText("ENET_ACTIVATION_DELAY"), environmentText("FC_ACTIVATION_DELAY")};
}

// What an update begins with. It ends before anything on a module changes.
static int prepareUpdate(TuvoInterface &tuvo)
{
    int result = step(tuvo.SetFirmwarePackage(environmentText("WL_BIN_URL")));
    if (result == TUVO_SUCCESS)
        result = tuvo.GetModuleUpdateInfo(getenv("FORCE_VERSION") ? FORCE_VERSION : 0u);
    return result == TUVO_SUCCESS ? static_cast<int>(TUVO_NOT_IMPLEMENTED) : result;
}

static int run(const std::string &hostLog)
{
    TuvoLogger::instance().setFile(hostLog); // until the run has a log of its own

    // Read before the run changes into its own directory.
    std::string reportFile = environmentFile("WL_DISCOVERY_FILE");
    setPeerCaFile(environmentFile("TUVO_CA_FILE"));
    const std::string knownHostsFile = environmentFile("TUVO_KNOWN_HOSTS");
    setFcModuleLogin(environmentText("TUVO_FC_USERNAME"), SecureString(environmentText("TUVO_FC_PASSWORD")));
    setFtpPassword(environmentText("TUVO_FTP_PASSWORD"));

    TuvoInterface tuvo;
    int result = tuvo.Initialize(hostLog);
    if (result != TUVO_SUCCESS)
        return result;
    std::string versionLine = stringPrintf("Library Version: %s\n", programVersion);
    printf("%s", versionLine.c_str());
    if (getenv("FEATURE_LIST")) {
        appendHostLog(hostLog, versionLine);
        return TUVO_SUCCESS;
    }

    DomainInfo domain;
    result = setKnownHostsFile(knownHostsFile);
    if (result == TUVO_SUCCESS)
        result = logIn(tuvo, domain);
    if (result == TUVO_SUCCESS)
        result = getenv("WL_DISCOVERY") ? tuvo.DiscoverModules(reportFile, domain, activationSettings())
                                        : prepareUpdate(tuvo);
    if (interrupted()) {
        TUVO_LOG("The run was interrupted");
        result = TUVO_FAILED;
    }
    if (result != TUVO_SUCCESS)
        TUVO_LOG_ERROR(result);
    return result;
}

int main()
{
    ExceptionFilter filter;
    std::string hostLog = environmentFile("WL_LOG_FILE");
    for (const char *required : {"DELVO_MODE", "WL_LOG_FILE"}) {
        if (!getenv(required)) {
            printf("%s is not set: this program is started by a host update manager.\n", required);
            return TUVO_FAILED;
        }
    }
    int result = run(hostLog);
    appendHostLog(hostLog, stringPrintf("Returned status value is %d.", result));
    return result;
}

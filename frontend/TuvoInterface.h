// The program as its host sees it: one object for one run. Its operations return error codes. Destroying it
// cleans up, whatever the run came to.
#pragma once

#include "core/TuvoContext.h"

constexpr char programVersion[] = "1.15.0.1";

struct DomainInfo {
    bool present = false;
    std::string name;
    std::string installedVersion;
    bool multiEnclosure = false;
    bool locked = false;                // by an external manager
    std::string externalManagerAddress; // empty when none holds the domain
};

// The external manager of a domain.
struct WlemInfo {
    bool holdsDomain = false;
    std::string address; // or a name
};

// The order in which updated modules are activated, and the minutes between them, as the host sets them.
struct ActivationSettings {
    std::string enetOrder, fcOrder;
    std::string enetDelay, fcDelay;
};

class TuvoInterface {
public:
    TuvoInterface() = default;
    ~TuvoInterface();
    TuvoInterface(const TuvoInterface &) = delete;
    TuvoInterface &operator=(const TuvoInterface &) = delete;

    // Starts the run: its working directory, its log, and what it needs of the system.
    int Initialize(const std::string &hostLog);

    // Logs in to a target, which tells itself whether it is an enclosure controller or a domain manager. The
    // first one must be a controller: the run goes on there as a temporary user, which the clean-up removes.
    // What follows must be the domain manager.
    int AuthenticateUser(const AuthInfo &target);

    // Whether the enclosure has a domain, and what its manager tells once the run has logged in to it.
    int GetDomainInfo(DomainInfo &domain);

    // Whether an external manager holds the domain. Without a domain there is none.
    int GetWlemInfo(WlemInfo &manager);

    // Writes the discovery report about all modules.
    int DiscoverModules(const std::string &reportFile, const DomainInfo &domain,
                        const ActivationSettings &activation);

    // Fetches the firmware package from its URL.
    int SetFirmwarePackage(const std::string &url);

    // Loads the fetched package, which must be signed properly, and logs which modules need which image.
    int GetModuleUpdateInfo(unsigned options); // UpdateOptions

private:
    int authenticateToFk(const AuthInfo &target, int controllerKind);
    int authenticateToWlm(const AuthInfo &target);
    int findAnsweringManager();
    int checkFirmwareMode(const FirmwarePackageInfo &package);

    TuvoContext context;
};

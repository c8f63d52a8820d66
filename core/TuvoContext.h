// The records of a run: the core context, the enclosures and their interconnect bays.
#pragma once

#include "core/FirmwarePackageInfo.h"
#include "support/SecureString.h"

#include <array>
#include <cstdint>
#include <memory>
#include <string>
#include <vector>

struct fk_info_t; // an enclosure controller's connection, see peers/

constexpr int bayCount = 8; // interconnect bays of an enclosure, numbered from 1

// A bay's state as the enclosure controller reports it.
struct TrayStatus {
    int presence = 0; // BAY_PRESENT
    int operationalStatus = 0;
    int powerState = 0; // POWERED_ON
};

enum { BAY_PRESENT = 3, POWERED_ON = 2 };

enum WlmRole {
    ROLE_UNKNOWN = -1,
    ROLE_SLAVE = 0,
    ROLE_AUTO = 1,
    ROLE_PRIMARY = 2,
    ROLE_BACKUP = 4,
    ROLE_UNINTEGRATED = 8
};

struct BayInfo_t {
    int bayNumber = 0;
    int moduleType = OTHER_MODULE;
    TrayStatus status;

    int trayType = 0;
    std::string productName;
    std::string partNumber;
    std::string sparePartNumber;

    std::string firmwareRevision; // a decimal number, such as "3.10"
    std::string fullVersion;      // the revision, a blank and the build id
    int role = ROLE_UNKNOWN;      // toward the domain manager

    std::string managementAddress;
    SecureString password; // of the module's own management account
    int ipv6Kind = 11;     // which of its IPv6 addresses to use; 11 is the automatic choice
    bool vlanTagged = false;
    int vlanId = 0;
    bool contact = false; // the module answers
    bool silent = false;  // it was given up, and is not asked again in this run

    int updatePercent = 0;
    bool hardwareSupported = false; // the package has an image for the bay's part number,
    std::string imageFile;          // this one
    bool hardResetRequired = false; // when the new firmware is activated
};

struct Enclosure {
    std::shared_ptr<fk_info_t> fk; // owned here alone; shared only since its type is unknown here
    std::string name;
    std::string model;
    std::string serialNumber;
    bool hasDomain = false; // the controller reports a domain manager
    int trayCount = 0;
    std::array<BayInfo_t, bayCount> bays;
};

// Who may log in to a target.
struct AuthInfo {
    std::string address;
    std::string userName;
    SecureString password;
};

struct TuvoContext {
    enum FkProductKind { FRAMEKEEPER = 0, STEWARD = 1, UNKNOWN_PRODUCT = 2 };
    int fkProductKind = UNKNOWN_PRODUCT;

    bool packageLoaded = false;
    bool packageSignatureValid = false;
    std::unique_ptr<FirmwarePackageInfo> packageInfo;

    int32_t ftpPort = -1;
    int32_t lowestDataPort = 1024;
    int32_t highestDataPort = 65535;
    bool generatedFtpPort = false; // the image server listens on ftpPort rather than on 21

    std::vector<Enclosure> enclosures;
    AuthInfo wlm; // the domain manager, once the run has logged in to it

    bool administrator = false;   // of this machine; others may not serve on port 21
    std::string workingDirectory; // absolute; empty unless this run made it
    std::string hostLog;          // absolute; empty when the host wants none
};

// The flags with which the host overrides checks of an update.
enum UpdateOptions : unsigned {
    FORCE_VERSION = 0x1,
    SKIP_PREVIOUS_UPDATE_CHECK = 0x8,
    SKIP_CHECKPOINT_VALIDATION = 0x10,
    FORCE_UNHEALTHY = 0x20
};

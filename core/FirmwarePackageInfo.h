// What the loaded firmware package describes.
#pragma once

#include "support/Version.h"

#include <string>
#include <vector>

// The kinds of interconnect modules. Each has its image in the package.
enum ModuleType {
    WL_ENET = 0,
    WL_FC = 1,
    WL_FC2 = 2,
    WL_FC3 = 3,
    WL_ENETFCOE = 4,
    WL_RACK = 5,
    WL_G2ENET = 6,
    WL_G2ENETFCOE = 7,
    OTHER_MODULE = 8
};

// The type's name, as packages and reports give it; "Unknown" for a module of none of the types.
const char *moduleTypeName(int moduleType);

// The domain manager runs on the Ethernet modules.
bool runsDomainManager(int moduleType);

// One module type's image.
struct ImageRecord {
    VersionInfo version;
    std::string location; // the image's file name, in the archive and on disk
    int moduleType = WL_ENET;
    std::vector<std::string> hardware; // the part numbers that take the image
};

struct FirmwarePackageInfo {
    struct {
        std::string text;
        int majorNumber = 0;
        int minorNumber = 0;
    } packageVersion;
    std::vector<ImageRecord> images; // one for each module type at most
    std::string tuvoMinimumVersion;  // the oldest program that may install the package; empty for any
    std::string fkMinimumVersion;    // the oldest controller firmware that the package needs; empty for any
    std::vector<std::string> supportedWsdlVersions;
    bool ipv6Supported = false;
};

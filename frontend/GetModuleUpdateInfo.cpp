// Fetching the firmware package, and deciding which modules need it.
#include "frontend/Inventory.h"
#include "frontend/TuvoInterface.h"
#include "package/TuvoFirmware.h"
#include "peers/FkWrap.h"
#include "peers/WlmWrap.h"
#include "support/ErrorTable.h"
#include "support/Text.h"
#include "support/TuvoLog.h"

static constexpr char packageName[] = "WLPackage.bin";

int TuvoInterface::SetFirmwarePackage(const std::string &url)
{
    return downloadFirmwarePackage(url, packageName);
}

// Whether this program and the enclosures' controllers are new enough for the package.
static int checkMinimumVersions(const FirmwarePackageInfo &package, const std::vector<Enclosure> &enclosures)
{
    if (VersionNumber(programVersion) < VersionNumber(package.tuvoMinimumVersion)) {
        TUVO_LOG("The package needs version %s of this program", package.tuvoMinimumVersion.c_str());
        return TUVO_TUVO_TOO_OLD;
    }
    for (const Enclosure &enclosure : enclosures) {
        if (VersionNumber(enclosure.fk->FkFirmwareVersion) < VersionNumber(package.fkMinimumVersion)) {
            TUVO_LOG("The package needs version %s of the Framekeeper firmware, and %s has %s",
                     package.fkMinimumVersion.c_str(), enclosure.name.c_str(),
                     enclosure.fk->FkFirmwareVersion.c_str());
            return TUVO_FK_TOO_OLD;
        }
    }
    return TUVO_SUCCESS;
}

// An external manager that holds the domain speaks to its modules in the firmware mode of their domain group,
// which the package's firmware must know.
int TuvoInterface::checkFirmwareMode(const FirmwarePackageInfo &package)
{
    WlemInfo manager;
    int result = GetWlemInfo(manager);
    if (result != TUVO_SUCCESS || !manager.holdsDomain)
        return result;

    const AuthInfo &wlm = context.wlm;
    VersionNumber mode;
    result = fw_wlm_get_DomainGroupFirmwareMode(wlm.address, wlm.userName, mode, wlm.password);
    if (result != TUVO_SUCCESS && result != TUVO_FAILED) // an answer without what was asked for
        return result;
    if (mode == VersionNumber()) {
        TUVO_LOG("The domain manager %s tells no firmware mode, so the package is not compared with it",
                 wlm.address.c_str());
        return TUVO_SUCCESS;
    }
    for (const std::string &supported : package.supportedWsdlVersions) {
        if (VersionNumber(supported) == mode)
            return TUVO_SUCCESS;
    }
    TUVO_LOG("The package does not support firmware mode %s, in which an external manager holds the domain",
             mode.text().c_str());
    return TUVO_FIRMWARE_MODE;
}

static void decide(BayInfo_t &bay, const Enclosure &enclosure, const FirmwarePackageInfo &package,
                   unsigned options)
{
    std::string id = moduleId(enclosure, bay);
    if (bay.productName.empty()) {
        TUVO_LOG("Module %s: the enclosure controller does not tell what it is", id.c_str());
        return;
    }
    const char *version = bay.fullVersion.empty() ? "an unknown one" : bay.fullVersion.c_str();
    std::string imageVersion;
    bool possible = checkBayPartNumber(&bay, package.images, "NULL");
    if (!findImageRecord(package.images, bay.moduleType) || (possible && !bay.hardwareSupported) ||
        getImageVersionText(bay.moduleType, package.images, imageVersion) != TUVO_SUCCESS)
        TUVO_LOG("Module %s: the package has no image for it", id.c_str());
    else if (!possible)
        TUVO_LOG("Module %s: can't go to version %s from %s", id.c_str(), imageVersion.c_str(), version);
    else if (bay.fullVersion == imageVersion && !(options & FORCE_VERSION))
        TUVO_LOG("Module %s: has version %s already", id.c_str(), imageVersion.c_str());
    else
        TUVO_LOG("Module %s: needs %s, version %s in place of %s", id.c_str(), bay.imageFile.c_str(),
                 imageVersion.c_str(), version);
}

int TuvoInterface::GetModuleUpdateInfo(unsigned options)
{
    FirmwarePackageInfo package;
    bool signatureValid = false;
    int result = TUVO_SUCCESS;
    if (context.packageLoaded) {
        package = *context.packageInfo;
        signatureValid = context.packageSignatureValid;
    } else if ((result = loadFirmwarePackage(context, packageName, package, signatureValid)) !=
               TUVO_SUCCESS) {
        return result;
    }
    if (!signatureValid) {
        TUVO_LOG("The firmware package is not used, because its signature is not valid");
        return TUVO_FAILED;
    }
    if ((result = checkMinimumVersions(package, context.enclosures)) != TUVO_SUCCESS ||
        (result = checkFirmwareMode(package)) != TUVO_SUCCESS)
        return result;
    for (Enclosure &enclosure : context.enclosures) {
        for (BayInfo_t &bay : enclosure.bays) {
            if (bay.status.presence == BAY_PRESENT)
                decide(bay, enclosure, package, options);
        }
    }
    return TUVO_SUCCESS;
}

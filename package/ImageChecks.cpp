// What the loaded package means for the modules.
#include "package/TuvoFirmware.h"
#include "support/ErrorTable.h"
#include "support/Text.h"
#include "support/TokenList.h"
#include "support/TuvoLog.h"

#include <algorithm>

// Gives the first record of the type, or null. The pointer leads into the vector, so it holds only
// until the vector changes.
const ImageRecord *findImageRecord(const std::vector<ImageRecord> &images, int moduleType)
{
    auto found = std::find_if(images.begin(), images.end(), [moduleType](const ImageRecord &image) {
        return image.moduleType == moduleType;
    });
    return found == images.end() ? nullptr : &*found;
}

// Success alone doesn't mean there is an image: a type in range that the package lacks gives
// TUVO_SUCCESS with a null record, so callers test both.
int getImageForModuleType(const std::vector<ImageRecord> &images, int moduleType, const ImageRecord *&record)
{
    // Set before the range check, so that a caller's uninitialised pointer is null after an error
    // too.
    record = nullptr;
    if (moduleType < WL_ENET || moduleType >= OTHER_MODULE) {
        TUVO_LOG("Unsupported module type passed");
        return TUVO_UNSUPPORTED_MODULE;
    }
    record = findImageRecord(images, moduleType);
    return TUVO_SUCCESS;
}

static std::string fullVersion(const VersionInfo &version)
{
    return version.version + " " + version.buildId;
}

int getImageVersionText(int moduleType, const std::vector<ImageRecord> &images, std::string &text)
{
    const ImageRecord *image;
    if (getImageForModuleType(images, moduleType, image) != TUVO_SUCCESS || !image) {
        TUVO_LOG("Image not found");
        return TUVO_IMAGE_NOT_FOUND;
    }
    if (image->version.version.empty() || image->version.buildId.empty()) {
        TUVO_LOG("Invalid module type: %d", moduleType);
        return TUVO_UNSUPPORTED_MODULE;
    }
    text = fullVersion(image->version);
    return TUVO_SUCCESS;
}

// WL-FC2 modules can't step over the versions between these two in either direction.
static bool isForbiddenJump(double from, double to)
{
    // From 2.30 to 3.10 is forbidden, and so is the way back; 2.30 to 3.01 and then 3.01 to 3.10
    // both pass.
    return (to >= 3.08 && from < 3.00) || (from >= 3.08 && to < 3.00);
}

// True means that the comparison was made, not that the module fits; hardwareSupported tells that.
// False comes from a missing bay or image, or from a forbidden jump.
bool checkBayPartNumber(BayInfo_t *bay, const std::vector<ImageRecord> &images,
                        const std::string &extraPartNumber)
{
    if (!bay)
        return false;
    bay->hardwareSupported = false;
    const ImageRecord *image;
    if (getImageForModuleType(images, bay->moduleType, image) != TUVO_SUCCESS || !image)
        return false;

    double active = stringToDouble(bay->firmwareRevision);
    if (image->moduleType == WL_FC2 && bay->status.powerState == POWERED_ON &&
        isForbiddenJump(active, stringToDouble(image->version.version))) {
        TUVO_LOG("Bay part number %s cannot be updated with this package", bay->partNumber.c_str());
        return false;
    }

    // A threshold of 3.00 asks for a hard reset from 2.30 but not from 3.01. Zero on either side
    // turns the test off. An earlier true in hardResetRequired is never cleared here.
    double threshold = stringToDouble(image->version.softResetThreshold);
    if (threshold != 0 && active != 0 && threshold > active)
        bay->hardResetRequired = true;
    if (bay->fullVersion > fullVersion(image->version)) // the module goes back to an older version
        bay->hardResetRequired = true;

    // The extra part number is compared inside the loop, so it counts only when the record lists
    // hardware at all. imageFile changes only on a match.
    for (const std::string &partNumber : image->hardware) {
        if (equalsIgnoreCase(partNumber, bay->partNumber) ||
            (image->moduleType == WL_ENET && equalsIgnoreCase(extraPartNumber, bay->partNumber))) {
            bay->hardwareSupported = true;
            bay->imageFile = image->location;
            break;
        }
    }
    return true;
}

int parseVersionParts(const std::string &text, VersionInfo &version)
{
    TokenList parts(text, " ");
    if (parts.count() != 2)
        return TUVO_FAILED;
    version.version = parts.tokenAt(0);
    version.buildId = parts.tokenAt(1);
    TokenList numbers(version.version, ".");
    if (numbers.count() != 2)
        return TUVO_FAILED;
    VersionNumber number(version.version);
    version.majorNumber = number.majorNumber;
    version.minorNumber = number.minorNumber;
    return TUVO_SUCCESS;
}

// Writes nothing but false into needed, so the caller sets it to true beforehand; it also keeps
// its value when fullVersion can't be parsed.
int backupNeedsCheckpointValidation(const BayInfo_t *bay, bool &needed)
{
    if (!bay) {
        needed = false;
        return TUVO_FAILED;
    }
    if (bay->status.presence != BAY_PRESENT) {
        TUVO_LOG("No backup module present. Returning true for checkpoint validation");
        needed = false;
        return TUVO_SUCCESS;
    }
    VersionInfo version;
    if (parseVersionParts(bay->fullVersion, version) != TUVO_SUCCESS)
        return TUVO_FAILED;
    if (bay->bayNumber > 2 && stringToDouble(version.version) < 3.00) {
        TUVO_LOG(
            "Backup bay has version less than 3.00 and is not in Bay 1 or 2. Returning true for checkpoint "
            "validation");
        needed = false;
    }
    return TUVO_SUCCESS;
}

int isCheckpointValidationNeeded(const BayInfo_t &bay, unsigned options, bool &needed, bool regardlessOfRole)
{
    bool backupNeeds = true;
    int result = backupNeedsCheckpointValidation(&bay, backupNeeds);
    // A version that can't be parsed is no error for a bay whose role rules validation out.
    if ((result == TUVO_SUCCESS && !backupNeeds) || (!regardlessOfRole && bay.role != ROLE_BACKUP)) {
        needed = false;
        return TUVO_SUCCESS;
    }
    // Tested before the result is returned, so the option also overrides a failed parse.
    if (options & SKIP_CHECKPOINT_VALIDATION) {
        TUVO_LOG("Force option specified to override checkpoint validation. Returning checkpoint valid");
        needed = false;
        return TUVO_SUCCESS;
    }
    // needed still holds what the caller put in.
    return result;
}

bool shouldCheckPreviousUpdate(const BayInfo_t &bay, unsigned options)
{
    if (options & SKIP_PREVIOUS_UPDATE_CHECK) {
        TUVO_LOG("Not checking previous update due to force parameter");
        return false;
    }
    return runsDomainManager(bay.moduleType) && bay.contact;
}

// The package description, "PackageDesc.xml". Only the first child of a name counts, but where a list is
// noted.
//
//   PackageDesc, or PackageDescription
//     TUVO / MinimumVersion        optional
//     FK / MinimumVersion          optional
//     WSDL / SupportedVersion      optional, a list
//     Ipv6Support                  optional, its presence alone counts
//     Images / Image               a list
//       ImageType                  the module type's name
//       ImageLocation              the image's file name
//       Version / VersionID        two numbers, joined by "."
//       Version / BuildID
//       SoftResetThreshold         optional, of WL-FC kinds only
//       FIPSCompliant              optional, "yes" in any letter case
//       Hardware                   the part numbers that take the image: a list of at least one
#include "package/TuvoFirmware.h"
#include "package/Xml.h"
#include "support/ErrorTable.h"
#include "support/Text.h"
#include "support/TokenList.h"
#include "support/TuvoLog.h"

// The readers of single elements each parse the file anew through this, so they share no document
// and can run in any order.
static int openDescription(XmlDocRoot &description)
{
    int result = xml_loadPackageDesc(descriptionName, description);
    if (result != TUVO_SUCCESS) {
        TUVO_LOG("Failed to load the package description file");
        TUVO_LOG_ERROR(result);
    }
    return result;
}

// A required element's text.
static bool readText(const xmlNode *parent, const char *name, std::string &text)
{
    // False stands for a missing element as well as for one whose text can't be read; only the
    // first is logged here.
    const xmlNode *node = xml_getChild_ByName(parent, name);
    if (!node)
        TUVO_LOG("failed xml_getChild_ByName for %s", name);
    return node && xml_getText(node, text);
}

// --- Minimum versions, IPv6, interface versions

static int readMinimumVersion(const char *element, const char *of, const char *firmware, std::string &version)
{
    // The arguments "of" and "firmware" only shape the log messages; "element" alone decides what
    // is looked up.
    XmlDocRoot description;
    int result = openDescription(description);
    if (result != TUVO_SUCCESS)
        return result;
    const xmlNode *node = xml_getChild_ByName(description.root, element);
    // A missing element is a success that leaves version as it was. Once the element is there, its
    // MinimumVersion must be there too and have content, or the read fails.
    if (!node) {
        TUVO_LOG("%s minimum %sversion tag not found", of, firmware);
        return TUVO_SUCCESS;
    }
    const xmlNode *minimum = xml_getChild_ByName(node, "MinimumVersion");
    if (!minimum || !minimum->children) {
        TUVO_LOG("Failed to read minimum %sversion information for %s", firmware, of);
        return TUVO_FAILED;
    }
    if (!xml_getText(minimum, version)) {
        TUVO_LOG("Failed to get minimum %sversion of %s", firmware, of);
        return TUVO_FAILED;
    }
    return TUVO_SUCCESS;
}

int readTuvoMinimumVersion(FirmwarePackageInfo &info)
{
    return readMinimumVersion("TUVO", "TUVO", "", info.tuvoMinimumVersion);
}

// The blank at the end of "firmware " belongs to it, as the messages put the word directly before
// "version".
int readFkMinimumVersion(FirmwarePackageInfo &info)
{
    return readMinimumVersion("FK", "Framekeeper", "firmware ", info.fkMinimumVersion);
}

int readIpv6Support(FirmwarePackageInfo &info)
{
    XmlDocRoot description;
    int result = openDescription(description);
    if (result != TUVO_SUCCESS)
        return result;
    // Assigned in both cases, so a value from an earlier read doesn't survive.
    info.ipv6Supported = xml_getChild_ByName(description.root, "Ipv6Support") != nullptr;
    if (!info.ipv6Supported)
        TUVO_LOG("IPV6 Support Info tag not found");
    return TUVO_SUCCESS;
}

int readSupportedWsdlVersions(FirmwarePackageInfo &info)
{
    XmlDocRoot description;
    int result = openDescription(description);
    if (result != TUVO_SUCCESS)
        return result;
    const xmlNode *wsdl = xml_getChild_ByName(description.root, "WSDL");
    if (!wsdl)
        TUVO_LOG("WSDL tag not found");
    for (auto version = xml_getChild_ByName(wsdl, "SupportedVersion"); version;
         version = xml_getNextSibling_SameName(version)) {
        std::string text;
        // One empty entry fails the whole list, though the entries before it are already in info.
        if (!version->children) {
            TUVO_LOG("Failed to read supported firmware modes");
            return TUVO_FAILED;
        }
        if (!xml_getText(version, text)) {
            TUVO_LOG("Failed to get supported firmware modes");
            return TUVO_FAILED;
        }
        // Appends without clearing, so info must come in with an empty list or the versions pile
        // up.
        info.supportedWsdlVersions.push_back(text);
    }
    return TUVO_SUCCESS;
}

// --- Images

// The first image of the type.
static const xmlNode *findImage(const XmlDocRoot &description, const std::string &typeName)
{
    const xmlNode *image = xml_getChild_ByName(xml_getChild_ByName(description.root, "Images"), "Image");
    for (; image; image = xml_getNextSibling_SameName(image)) {
        std::string type;
        // An entry without a readable type ends the search, even if a later one would match.
        if (!readText(image, "ImageType", type))
            return nullptr;
        // The comparison is exact, letter case included. The node returned is part of the
        // description, which must outlive its use.
        if (type == typeName)
            return image;
    }
    TUVO_LOG("Information for module type %s is not available in this package", typeName.c_str());
    return nullptr;
}

static bool readVersion(const xmlNode *image, VersionInfo &version)
{
    const xmlNode *node = xml_getChild_ByName(image, "Version");
    if (!node) {
        TUVO_LOG("failed xml_getChild_ByName for %s", "Version");
        return false;
    }
    if (!readText(node, "VersionID", version.version))
        return false;
    TokenList numbers(version.version, ".");
    version.majorNumber = stringToInt(numbers.tokenAt(0));
    version.minorNumber = stringToInt(numbers.tokenAt(1));
    // "3.10" gives 3 and 10; "3" and "3.1.2" are refused because they don't have two parts. The
    // fields are written by then, but loadPkgDescription drops the record of a failed read.
    return numbers.count() == 2 && readText(node, "BuildID", version.buildId);
}

// The caller sets record.moduleType first, as it decides whether the threshold is read. After
// false the record may be half filled.
static bool readImage(const xmlNode *image, ImageRecord &record)
{
    if (!readText(image, "ImageLocation", record.location) || !readVersion(image, record.version))
        return false;

    int type = record.moduleType;
    if (type == WL_FC || type == WL_FC2 || type == WL_FC3) {
        const xmlNode *threshold = xml_getChild_ByName(image, "SoftResetThreshold");
        // A threshold that is present but unreadable fails the image, while a missing one is
        // accepted for all three kinds and logged only for WL_FC.
        if (threshold && !xml_getText(threshold, record.version.softResetThreshold))
            return false;
        if (!threshold && type == WL_FC)
            TUVO_LOG("failed xml_getChild_ByName for %s", "SoftResetThreshold");
    }

    const xmlNode *fips = xml_getChild_ByName(image, "FIPSCompliant");
    // Stays empty when the element is missing, which then compares unequal to "yes" and leaves the
    // image marked as not compliant.
    std::string answer;
    if (!fips)
        TUVO_LOG("FIPSCompliant tag is not found");
    else if (!xml_getText(fips, answer))
        return false;
    record.version.fipsCompliant = equalsIgnoreCase(answer, "yes");

    const xmlNode *hardware = xml_getChild_ByName(image, "Hardware");
    if (!hardware)
        TUVO_LOG("failed xml_getChild_ByName for %s", "Hardware");
    for (; hardware; hardware = xml_getNextSibling_SameName(hardware)) {
        // The entry is added first and its text read straight into it.
        if (!xml_getText(hardware, record.hardware.emplace_back()))
            return false;
    }
    // An image without any part number is refused here, after the missing element was logged
    // above.
    return !record.hardware.empty();
}

// Fails only when the file can't be loaded. A type that is missing or can't be read is logged and
// skipped, so success may come with few images or none.
int loadPkgDescription(const std::string &fileName, FirmwarePackageInfo &info)
{
    XmlDocRoot description;
    int result = xml_loadPackageDesc(fileName, description);
    if (result != TUVO_SUCCESS) {
        TUVO_LOG("loadPkgDescription failed for %s", fileName.c_str());
        return result;
    }
    // The order matters: WL_G2ENET comes after WL_ENET, so where both are readable its major and
    // minor numbers replace the earlier ones. The version text is taken from WL_ENET alone.
    for (int type : {WL_ENET, WL_FC, WL_FC2, WL_FC3, WL_ENETFCOE, WL_G2ENET, WL_G2ENETFCOE}) {
        ImageRecord record;
        record.moduleType = type;
        const xmlNode *image = findImage(description, moduleTypeName(type));
        if (!image || !readImage(image, record)) {
            TUVO_LOG("xml_get_module_Info %s failed for %s", moduleTypeName(type), fileName.c_str());
            continue;
        }
        if (type == WL_ENET)
            info.packageVersion.text = record.version.version;
        if (type == WL_ENET || type == WL_G2ENET) {
            info.packageVersion.majorNumber = record.version.majorNumber;
            info.packageVersion.minorNumber = record.version.minorNumber;
        }
        info.images.push_back(record);
    }
    return TUVO_SUCCESS;
}

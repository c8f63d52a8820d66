/*
 * Turns a firmware package, a tar compressed with bzip2, into image files in the current directory
 * and a filled FirmwarePackageInfo. loadFirmwarePackage runs the steps: it clears leftovers,
 * checks the signature, unpacks the description and the images it names, and parses the
 * description. The steps hand data on through fixed file names, so their order matters:
 * saveReleaseNotes reads the tar that extractFirmwarePackage wrote, then deletes it. A bad
 * signature doesn't stop the load but is reported to the caller and kept in the context.
 */
#include "package/TuvoFirmware.h"

#include "package/Extract.h"
#include "package/SignedPackage.h"
#include "package/WlDownload.h"
#include "package/Xml.h"
#include "support/ErrorTable.h"
#include "support/Text.h"
#include "support/TuvoLog.h"
#include "support/Url.h"

#include <algorithm>
#include <filesystem>

namespace fs = std::filesystem;

static constexpr char archiveName[] = "WLpackage.tar";
static constexpr char releaseNotesName[] = "ReleaseNotes.txt";
static constexpr char savedReleaseNotes[] = "../ReleaseNotes.htm";

// The WL-FC2 image is an archive itself, which modules fetch file by file from this folder.
static constexpr char fc2Image[] = "wlfc2.img";
static constexpr char fc2Folder[] = "wlfc2";
// Lies inside the folder it is unpacked into, so the folder must be made first.
static constexpr char fc2Archive[] = "wlfc2/wlfc2.tgz";

int downloadFirmwarePackage(const std::string &url, const std::string &localPath)
{
    TUVO_LOG("Downloading from remote URL: %s", maskPassword(url).c_str());
    return downloadFromUrl(url, localPath);
}

static int extractFc2Image()
{
    std::error_code error;
    fs::create_directory(fc2Folder, error);
    int result = bunzip2File(fc2Image, fc2Archive);
    if (result == TUVO_SUCCESS)
        result = extractTar(fc2Archive, fc2Folder);
    // Removed after success and failure alike, so that the archive doesn't stay among the unpacked
    // files. Its own error doesn't change the result.
    fs::remove(fc2Archive, error);
    return result;
}

int extractFirmwarePackage(const std::string &package)
{
    int result = bunzip2File(package, archiveName);
    if (result != TUVO_SUCCESS) {
        TUVO_LOG("Failure in extracting tar package file");
        return result;
    }
    if ((result = extractTarMember(descriptionName, archiveName)) != TUVO_SUCCESS) {
        TUVO_LOG("Failure in extracting package desc file");
        return result;
    }
    XmlDocRoot description;
    if ((result = xml_loadPackageDesc(descriptionName, description)) != TUVO_SUCCESS)
        return result;
    std::vector<std::string> images;
    if (getImageNames(images, description) != TUVO_SUCCESS) {
        TUVO_LOG("getImageNames failed");
        return TUVO_XML_PARSE;
    }
    for (const std::string &image : images) {
        std::error_code error;
        // symlink_status doesn't follow links, so a link that leads nowhere counts as existing
        // too. A name that came twice in the list would fail here the second time.
        if (fs::exists(fs::symlink_status(image, error))) { // such as the run's log
            TUVO_LOG("The image %s would replace another file", image.c_str());
            return TUVO_PACKAGE_EXTRACTION;
        }
        if ((result = extractTarMember(image, archiveName)) != TUVO_SUCCESS)
            return result;
    }
    bool hasFc2Image = std::find(images.begin(), images.end(), fc2Image) != images.end();
    return hasFc2Image ? extractFc2Image() : TUVO_SUCCESS;
}

int saveReleaseNotes()
{
    int result = extractTarMember(releaseNotesName, archiveName);
    if (result != TUVO_SUCCESS)
        return result;
    std::error_code error;
    // A failed move is only logged and doesn't fail the load.
    fs::rename(releaseNotesName, savedReleaseNotes, error); // replaces those of an earlier run
    if (error)
        TUVO_LOG("Could not save %s - %s", savedReleaseNotes, error.message().c_str());
    else
        TUVO_LOG("ReleaseNotes.htm saved in current directory");
    fs::remove(archiveName, error);
    return TUVO_SUCCESS;
}

static int readDescription(FirmwarePackageInfo &info)
{
    // Run in this order until one fails. The lambda gives loadPkgDescription the signature of the
    // others by supplying the file name.
    struct {
        int (*read)(FirmwarePackageInfo &);
        const char *failure;
    } readers[] = {
        {readTuvoMinimumVersion, "Failed to get minimum TUVO version"},
        {readFkMinimumVersion, "Failed to get minimum Framekeeper firmware version"},
        {readIpv6Support, "Failed to get IPv6 Support info"},
        {[](FirmwarePackageInfo &all) { return loadPkgDescription(descriptionName, all); },
         "Failed to parse the xml file"},
        {readSupportedWsdlVersions, "Failed to get supported firmware modes"},
    };
    for (const auto &reader : readers) {
        int result = reader.read(info);
        if (result != TUVO_SUCCESS) {
            TUVO_LOG("%s", reader.failure);
            TUVO_LOG_ERROR(result);
            return result;
        }
    }
    return TUVO_SUCCESS;
}

int loadFirmwarePackage(TuvoContext &context, const std::string &package, FirmwarePackageInfo &info,
                        bool &signatureValid)
{
    // A repeated call leaves info and signatureValid untouched; the earlier results are in the
    // context.
    if (context.packageLoaded)
        return TUVO_SUCCESS;
    if (package.size() >= 255) {
        TUVO_LOG("Specified file path is too long");
        return TUVO_INVALID_PARAMETER;
    }

    deletePackageFiles(); // of an earlier load that failed
    TUVO_LOG("Verifying package signature...");
    // Must come before the extraction, which for a good signature reads the payload file that this
    // check writes.
    signatureValid = context.packageSignatureValid = verifyPackageSignature(package) == TUVO_SUCCESS;
    if (!signatureValid)
        TUVO_LOG("Package signature verification failed");

    TUVO_LOG("Extracting package ");
    // Of a genuine package only the signed bytes are read.
    int result = extractFirmwarePackage(signatureValid ? payloadName : package) == TUVO_SUCCESS
                     ? TUVO_SUCCESS
                     : TUVO_PACKAGE_EXTRACTION;
    if (result == TUVO_SUCCESS) {
        TUVO_LOG("Parsing package information ");
        if (signatureValid) // a stranger's notes must not outlive the run
            result = saveReleaseNotes();
    }
    if (result != TUVO_SUCCESS) {
        TUVO_LOG("Could not load Weavelink firmware package.");
        TUVO_LOG("Please verify the file path given in the -l parameter.");
        return result;
    }

    // Filled apart from info, so a reader that fails leaves both info and the context's
    // packageInfo as they were, and the next call starts afresh.
    auto description = std::make_unique<FirmwarePackageInfo>();
    result = readDescription(*description);
    if (result != TUVO_SUCCESS)
        return result;
    // Copied before the move, which leaves description null.
    info = *description;
    context.packageInfo = std::move(description);
    context.packageLoaded = true;
    return TUVO_SUCCESS;
}

// A support file is a text with CR LF at its lines' ends. A domain manager's has for each command
//   CR CR command CR output
#include "transport/Command.h"

#include "core/TuvoLocks.h"
#include "support/ErrorTable.h"
#include "support/TuvoLog.h"
#include "transport/TuvoSftp.h"

#include <iterator>
#include <set>
#include <utility>
#include <vector>

static constexpr const char *ftpCommands[] = {"ftpctl -e -t 120", "ftpctl -d", "ftpctl -s"};

static const std::vector<std::string> showAll = {"show all *"};
static const std::vector<std::string> showEach = {
    "show enclosure *", "show domain",       "show network *",      "show fabric *",
    "show profile *",   "show stackinglink", "show interconnect *", "show firmware",
};

// Where a module keeps images.
static const std::string ownImageFolder = "/tmp/update.firmware/";
static const std::string packageFolder = "/tmp/queued.firmware/";
static const std::string archiveFolder = "/images/archives/";

static const std::string packageDescription = "PackageDesc.xml";
static const std::string wlfc2Folder = "wlfc2";

// --- The FTP service

int fw_exec_ftpctl(TuvoSsh &ssh, int operation, int &exitStatus)
{
    if (operation < FTP_ENABLE || operation > FTP_STATUS) {
        TUVO_LOG("Invalid Ftp Operation");
        return TUVO_FAILED;
    }
    std::string output;
    if (send_commandCLI(ssh, ftpCommands[operation], output) != TUVO_SUCCESS) {
        TUVO_LOG("Command failed");
        return TUVO_SSH_COMMAND;
    }
    exitStatus = ssh.exitStatus;
    if (exitStatus != 0 && operation != FTP_STATUS) {
        TUVO_LOG("Unable to Control the FTP Service with exitStatus = %d", exitStatus);
        return TUVO_FAILED;
    }
    return TUVO_SUCCESS;
}

// --- Support texts

static void writeText(std::ofstream &file, const std::string &text)
{
    for (char c : text) {
        if (c == '\n')
            file.put('\r');
        file.put(c);
    }
}

static int openSupportFile(std::ofstream &file, const std::string &path)
{
    file.open(path, std::ios::binary);
    if (file)
        return TUVO_SUCCESS;
    TUVO_LOG("Unable to open file %s", path.c_str());
    return TUVO_FILE_OPEN;
}

static int closeSupportFile(std::ofstream &file, const std::string &path)
{
    file.close();
    if (file)
        return TUVO_SUCCESS;
    TUVO_LOG("Unable to write file %s", path.c_str());
    return TUVO_FILE_WRITE;
}

static int connectForSupport(TuvoSsh &ssh, const std::string &address, const std::string &userName,
                             const SecureString &password)
{
    int result = ssh.connect(address, userName, password);
    if (result != TUVO_SUCCESS)
        TUVO_LOG("Ssh connection failed");
    return result;
}

int fw_collect_wlm_show_all(const std::string &address, const std::string &userName, const std::string &path,
                            const SecureString &password)
{
    TuvoSsh ssh;
    std::string output;
    std::ofstream file;
    int result = connectForSupport(ssh, address, userName, password);
    if (result != TUVO_SUCCESS)
        return result;
    if ((result = send_commandCLI(ssh, "show all", output)) != TUVO_SUCCESS) {
        TUVO_LOG("Ssh command failed");
        return result;
    }
    if ((result = openSupportFile(file, path)) != TUVO_SUCCESS)
        return result;
    writeText(file, output);
    return closeSupportFile(file, path);
}

int fw_collect_wlm_info(const std::string &address, const std::string &userName,
                        const std::string &firmwareVersion, const std::string &path,
                        const SecureString &password)
{
    double firmware = stringToDouble(firmwareVersion);
    if (firmware < 1.2) {
        TUVO_LOG("Collect for WLM requires 1.20 or later firmware");
        return TUVO_UNSUPPORTED_MODULE;
    }
    TuvoSsh ssh;
    std::ofstream file;
    int result = connectForSupport(ssh, address, userName, password);
    if (result != TUVO_SUCCESS || (result = openSupportFile(file, path)) != TUVO_SUCCESS)
        return result;
    for (const std::string &command : firmware < 1.3 ? showEach : showAll) {
        if ((result = fw_append_cli_output(file, ssh, command, "\r\r" + command + "\r")) != TUVO_SUCCESS)
            return result;
    }
    return closeSupportFile(file, path);
}

int fw_append_cli_output(std::ofstream &file, TuvoSsh &ssh, const std::string &command,
                         const std::string &header)
{
    std::string output;
    writeText(file, header);
    int result = send_commandCLI(ssh, command, output);
    if (result != TUVO_SUCCESS) {
        TUVO_LOG("Ssh command failed");
        return result;
    }
    writeText(file, output);
    return file ? TUVO_SUCCESS : TUVO_FILE_WRITE;
}

// --- Images

static int connectForImages(TuvoSftp &sftp, const std::string &address, const SecureString &password)
{
    int result = sftp.connect(address, moduleUser, password);
    if (result != TUVO_SUCCESS)
        TUVO_LOG("SFTP create failed");
    return result;
}

static int checkImageName(const std::string &imageLocation)
{
    if (isPlainFileName(imageLocation))
        return TUVO_SUCCESS;
    TUVO_LOG("Invalid image name %s", imageLocation.c_str());
    return TUVO_INVALID_PARAMETER;
}

int transfer_imagefiles(const std::string &address, const std::string &imageLocation,
                        const SecureString &password)
{
    TuvoSftp sftp;
    int result = checkImageName(imageLocation);
    if (result != TUVO_SUCCESS || (result = connectForImages(sftp, address, password)) != TUVO_SUCCESS)
        return result;
    if ((result = sftp.putFile(imageLocation, ownImageFolder + imageLocation)) != TUVO_SUCCESS) {
        TUVO_LOG("WLEnet image transfer failed");
        return result;
    }
    if ((result = sftp.putFile(packageDescription, packageFolder + packageDescription)) != TUVO_SUCCESS)
        TUVO_LOG("WLEnet package xml file transfer failed");
    return result;
}

int fw_transfer_fc_image(const std::string &address, const std::string &imageLocation,
                         const SecureString &password)
{
    static std::set<std::pair<std::string, std::string>> wlfcImageSent; // address, image
    int result = checkImageName(imageLocation);
    if (result != TUVO_SUCCESS)
        return result;

    TuvoSftp sftp; // closes after the lock is free again
    CriticalSectionGuard guard(wlfcImageLock);
    if (wlfcImageSent.count({address, imageLocation}))
        return TUVO_SUCCESS;
    if ((result = connectForImages(sftp, address, password)) != TUVO_SUCCESS)
        return result;
    std::string target = archiveFolder + imageLocation;
    if (sftp.fileExists(target))
        sftp.removeFile(target);
    if ((result = sftp.putFile(imageLocation, target)) != TUVO_SUCCESS) {
        TUVO_LOG("WLFC image transfer failed");
        return result;
    }
    wlfcImageSent.insert({address, imageLocation});
    return TUVO_SUCCESS;
}

int fw_transfer_fc2_image(const std::string &address, const SecureString &password)
{
    static std::set<std::string> wlfc2ImageSent; // addresses: the folder is always the same
    TuvoSftp sftp;                               // closes after the lock is free again
    CriticalSectionGuard guard(wlfc2ImageLock);
    if (wlfc2ImageSent.count(address)) {
        TUVO_LOG("WLFC2 image already transfered");
        return TUVO_SUCCESS;
    }
    int result = connectForImages(sftp, address, password);
    if (result != TUVO_SUCCESS)
        return result;
    if (sftp.dirExists(archiveFolder + wlfc2Folder))
        sftp.removeTree(archiveFolder + wlfc2Folder);
    if ((result = sftp.putDirectory(wlfc2Folder, archiveFolder)) != TUVO_SUCCESS) {
        TUVO_LOG("WLFC2 image transfer failed");
        return result;
    }
    TUVO_LOG("WLFC2 image transferred successfully to %s%s", archiveFolder.c_str(), wlfc2Folder.c_str());
    wlfc2ImageSent.insert(address);
    return TUVO_SUCCESS;
}

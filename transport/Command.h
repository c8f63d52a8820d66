// Commands and files for Ethernet modules: the module's FTP service, support texts, and images. All return an
// error code.
#pragma once

#include "support/SecureString.h"

#include <fstream>
#include <string>

class TuvoSsh;

// --- The FTP service, from which other modules fetch their images

enum FtpControl { FTP_ENABLE = 0, FTP_DISABLE = 1, FTP_STATUS = 2 };

// The exit status is the module's own; for the status it is the answer.
int fw_exec_ftpctl(TuvoSsh &ssh, int operation, int &exitStatus);

// --- Support texts, each collected in a file

// Of an enclosure controller or manager.
int fw_collect_wlm_show_all(const std::string &address, const std::string &userName, const std::string &path,
                            const SecureString &password);

// Of a domain manager with this firmware.
int fw_collect_wlm_info(const std::string &address, const std::string &userName,
                        const std::string &firmwareVersion, const std::string &path,
                        const SecureString &password);

int fw_append_cli_output(std::ofstream &file, TuvoSsh &ssh, const std::string &command,
                         const std::string &header);

// --- Images, which lie in the current directory

// Copies a module's own image and the package description to it, ready for fw_exec_applyUpdate.
int transfer_imagefiles(const std::string &address, const std::string &imageLocation,
                        const SecureString &password);

// Copy the image of WL-FC modules, or the folder of images of WL-FC2 modules, to the module that serves them.
// What this run has sent there already is not sent again.
int fw_transfer_fc_image(const std::string &address, const std::string &imageLocation,
                         const SecureString &password);
int fw_transfer_fc2_image(const std::string &address, const SecureString &password);

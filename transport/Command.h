// Commands and files for Ethernet modules: access to single properties, the module's FTP service, support
// texts, and images. All return an error code.
#pragma once

#include "support/SecureString.h"

#include <fstream>
#include <optional>
#include <string>

class TuvoSsh;
struct CliGetProperty;
struct CliSetProperty;

// --- Steps that the properties of CliCommands.h stand on

// The property's value as the module shows it now; nothing when it doesn't.
std::optional<std::string> fw_query_cli_property(TuvoSsh &ssh, const CliGetProperty &property);

// Send the property's set command, which is complete here. Verified: reads the value back.
int fw_set_cli_property_verified(const CliSetProperty &property, TuvoSsh &ssh);
int fw_send_cli_command(TuvoSsh &ssh, const CliSetProperty &property);
int exec_commandCLI(const std::string &command, TuvoSsh &ssh);

// Runs a command that ends in the module's restart. True when the restart began: it may break the line or
// kill the command. A positive exit status is that of a shell that could not run it.
bool exec_restart(TuvoSsh &ssh, const std::string &command, std::string &output);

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

// --- Restart of a module with firmware before 3.3: resets its model generation and ports first.

int fw_fix_model_generation(TuvoSsh &ssh);

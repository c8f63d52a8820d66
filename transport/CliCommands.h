// The named properties of an Ethernet module's command-line interface, and the operations built on them.
//
// An operation that takes a session leaves it open; the others log in to the module by themselves. All return
// an error code, and write their out-values only on success unless they say otherwise.
#pragma once

#include "support/SecureString.h"

#include <string>

class TuvoSsh;

// The places of properties in their tables.
enum CliGetIndex {
    CLI_FW_VERSION = 1, // revision, blank, build id
    CLI_ALT_FW_VERSION = 2,
    CLI_INTENDED_VERSION = 3,
    CLI_VERSION_INFO_UPDATE_STATE = 4,
    CLI_WLM_MODE = 5,
    CLI_CONFIG_WLM_MODE = 6,
    CLI_UPDATE_STATE = 7,
    CLI_UPDATE_PROGRESS = 8,
    CLI_CHECKPOINT_VALID = 9,
    CLI_MODEL_GENERATION = 10,
    CLI_DISCOVERY_GENERATION = 11,
    CLI_FAILOVER_FORCE = 12,
    CLI_MAINTENANCE_MODE = 13,
    CLI_CREATE_DOMAIN = 14,
    CLI_DIP_SWITCHES = 15
};
enum CliSetIndex {
    CLI_SET_CONFIG_WLM_MODE = 1,
    CLI_SET_UPDATE_STATE = 2,
    CLI_SET_UPDATE_PROGRESS = 3,
    CLI_SET_CONFIG_WLM_MODE_AUTO = 4,
    CLI_SET_FAILOVER_FORCE = 5,
    CLI_SET_SECURITY_MODE = 6
};

int fw_get_cli_property(TuvoSsh &ssh, CliGetIndex index, std::string &value);

// With verify the property is read back after five seconds, and another value there is a failure.
int fw_set_cli_property(TuvoSsh &ssh, CliSetIndex index, const std::string &value, bool verify);

int fw_get_cli_checkpoint_valid(TuvoSsh &ssh, int &valid);
int fw_get_cli_create_domain(TuvoSsh &ssh, bool &createDomain);
int fw_get_cli_dip_switches(TuvoSsh &ssh, int &switches);

int fw_exec_restartSystem(TuvoSsh &ssh);

// The same for a module with firmware before 3.3: resets its model generation and ports first.
int fw_fix_model_generation(TuvoSsh &ssh);

// Installs an image that was staged under this name. The command's own result is the session's exitStatus.
int fw_exec_applyUpdate(TuvoSsh &ssh, const std::string &imageLocation);

// How far an update is, in percent, and its state. Modules with older firmware tell it in a file, so the
// session's address and password are needed too.
int fw_get_cli_update_state(TuvoSsh &ssh, const std::string &address, const SecureString &password,
                            std::string &state);
int fw_get_cli_update_progress(TuvoSsh &ssh, const std::string &address, const SecureString &password,
                               std::string &progress);

// Reads that file. Without one there is no update: the result is 46, and both texts are "0".
int fw_get_lan_update_status(const std::string &address, const SecureString &password, std::string &progress,
                             std::string &state);

// Change how the module takes part in its domain, and wait until it has settled.
int fw_set_cli_wlm_mode_slave(const std::string &address, const SecureString &password);
int fw_set_cli_wlm_mode_auto(const std::string &address, const SecureString &password);
int fw_set_cli_security_mode(const std::string &address, const SecureString &password);
int fw_set_cli_failover_force(const std::string &address, const SecureString &password);

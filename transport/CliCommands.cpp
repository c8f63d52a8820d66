// A reply holds a line KEY=VALUE for each property shown.
//
// The update status file of older firmware starts with two numbers in network byte order:
//   0  uint32  progress
//   4  uint32  state
#include "transport/CliCommands.h"

#include "platform/System.h"
#include "support/ErrorTable.h"
#include "support/TokenList.h"
#include "support/TuvoLog.h"
#include "transport/TuvoSftp.h"

#include <arpa/inet.h>
#include <cstring>
#include <optional>

// A property that can be read: the command that shows it and its name in the reply.
struct CliGetProperty {
    int index = 0;
    std::string command;
    std::string key;
    std::string value{};
};

// A property that can be set. The command and the key read it back.
struct CliSetProperty : CliGetProperty {
    std::string setCommand; // up to the value
};

static const CliGetProperty cli_get_properties[] = {
    {},
    {1, R"(cli "show composite_fw_version")", "composite_fw_version"},
    {2, R"(cli "show composite_alt_fw_version")", "composite_alt_fw_version"},
    {3, R"(cli "show intended_version")", "intended_version"},
    {4, R"(cli "show /version_info update_state")", "update_state"},
    {5, R"(cli "show /ykt wlm_mode")", "wlm_mode"},
    {6, R"(cli "show /ykt config_wlm_mode")", "config_wlm_mode"},
    {7, R"(cli "show version_info update_state")", "update_state"},
    {8, R"(cli "show version_info update_progress")", "update_progress"},
    {9, R"(cli "show /ykt wlm_checkpoint_valid")", "wlm_checkpoint_valid"},
    {10, R"(cli "show /ykt model_generation")", "model_generation"},
    {11, R"(cli "show /ykt discovery_generation")", "discovery_generation"},
    {12, R"(cli "show /ykt wlm_failover_force")", "wlm_failover_force"},
    {13, R"(cli "show / maintenance_mode")", "maintenance_mode"},
    {14, R"(cli "show /ykt wlm_create_domain")", "wlm_create_domain"},
    {15, R"(cli "show / dip_switches")", "dip_switches"},
};

static const CliSetProperty cli_set_properties[] = {
    {},
    {{1, "cli \"show /ykt config_wlm_mode\"\n", "config_wlm_mode", "slave"},
     R"(cli "set /ykt config_wlm_mode=)"},
    {{2, "cli \"show version_info update_state\"\n", "update_state", "idle"},
     R"(cli "set version_info update_state=)"},
    {{3, "cli \"show version_info update_progress\"\n", "update_progress", "0"},
     R"(cli "set version_info update_progress=)"},
    {{4, "cli \"show /ykt config_wlm_mode\"\n", "config_wlm_mode", "auto"},
     R"(cli "set /ykt config_wlm_mode=auto)"},
    {{5, "cli \"show /ykt wlm_failover_force\"\n", "wlm_failover_force", "yes"},
     R"(cli "set /ykt wlm_failover_force=)"},
    {{6, "cli \"show / security_mode\"\n", "security_mode", "2"}, R"(cli "set / security_mode=)"},
};

static constexpr char updateStatusFile[] = "/tmp/.lan_update_0000";

// --- Properties

// The property's value as the module shows it now; nothing when it doesn't.
static std::optional<std::string> fw_query_cli_property(TuvoSsh &ssh, const CliGetProperty &property)
{
    static constexpr size_t longestValue = 63;
    std::string output;
    if (send_commandCLI(ssh, property.command, output) != TUVO_SUCCESS) {
        TUVO_LOG("Command failed");
        return std::nullopt;
    }
    // Killed, itself or below a shell. Other statuses are the module's business as long as it answers.
    if (ssh.exitStatus < 0 || ssh.exitStatus > 128) {
        TUVO_LOG("%s was killed (status %d): its answer may be cut", property.command.c_str(),
                 ssh.exitStatus);
        return std::nullopt;
    }
    TokenList lines(output, "\n");
    for (size_t i = 0; i < lines.count(); i++) {
        TokenList parts(lines.tokenAt(i), "=");
        std::string key = parts.tokenAt(0), value = parts.tokenAt(1);
        if (!containsIgnoreCase(trim(key, " "), property.key))
            continue;
        if (value.size() <= longestValue)
            return value;
        TUVO_LOG("The value of %s is too long", property.key.c_str());
        return std::nullopt;
    }
    TUVO_LOG("Requested property is not found in the response:\n%s", output.c_str());
    return std::nullopt;
}

static int exec_commandCLI(const std::string &command, TuvoSsh &ssh)
{
    std::string output;
    int result = send_commandCLI(ssh, command, output);
    if (result != TUVO_SUCCESS)
        TUVO_LOG("SSH Command Failed");
    return result;
}

static int fw_send_cli_command(TuvoSsh &ssh, const CliSetProperty &property)
{
    int result = exec_commandCLI(property.setCommand, ssh);
    if (result != TUVO_SUCCESS)
        TUVO_LOG("exec_commandCLI failed ");
    return result;
}

static int fw_set_cli_property_verified(const CliSetProperty &property, TuvoSsh &ssh)
{
    int result = fw_send_cli_command(ssh, property);
    if (result != TUVO_SUCCESS) {
        TUVO_LOG("Set property value failed : %s", property.setCommand.c_str());
        return result;
    }
    sleepMs(5000);
    auto value = fw_query_cli_property(ssh, property);
    if (!value) {
        TUVO_LOG("get property cmd (%s) failed", property.command.c_str());
        return TUVO_FAILED;
    }
    if (*value != property.value) {
        TUVO_LOG("set property cmd (%s) failed", property.setCommand.c_str());
        return TUVO_FAILED;
    }
    return TUVO_SUCCESS;
}

int fw_get_cli_property(TuvoSsh &ssh, CliGetIndex index, std::string &value)
{
    auto found = fw_query_cli_property(ssh, cli_get_properties[index]);
    if (!found) {
        TUVO_LOG("Could not get property: %d", index);
        return TUVO_SSH_READ;
    }
    value = *found;
    return TUVO_SUCCESS;
}

int fw_set_cli_property(TuvoSsh &ssh, CliSetIndex index, const std::string &value, bool verify)
{
    static constexpr size_t longestCommand = 63; // with its closing quote and line feed
    CliSetProperty property = cli_set_properties[index];
    property.value = value;
    property.setCommand += value + "\"\n";
    if (!isPlainFileName(value) || property.setCommand.size() > longestCommand) {
        TUVO_LOG("Invalid value for property %s", property.key.c_str());
        return TUVO_FAILED;
    }
    return verify ? fw_set_cli_property_verified(property, ssh) : fw_send_cli_command(ssh, property);
}

static int getProperty(TuvoSsh &ssh, CliGetIndex index, std::string &value)
{
    int result = fw_get_cli_property(ssh, index, value);
    if (result != TUVO_SUCCESS)
        TUVO_LOG("fw_get_cli_property failed");
    return result;
}

int fw_get_cli_checkpoint_valid(TuvoSsh &ssh, int &valid)
{
    std::string value;
    int result = getProperty(ssh, CLI_CHECKPOINT_VALID, value);
    if (result == TUVO_SUCCESS)
        valid = value == "yes";
    return result;
}

int fw_get_cli_create_domain(TuvoSsh &ssh, bool &createDomain)
{
    std::string value;
    int result = getProperty(ssh, CLI_CREATE_DOMAIN, value);
    if (result == TUVO_SUCCESS)
        createDomain = value == "yes";
    return result;
}

int fw_get_cli_dip_switches(TuvoSsh &ssh, int &switches)
{
    std::string value;
    int result = getProperty(ssh, CLI_DIP_SWITCHES, value);
    if (result == TUVO_SUCCESS)
        switches = stringToInt(value);
    return result;
}

// --- Updates

// Runs a command that ends in the module's restart. True when the restart began: it may break the line or
// kill the command. A positive exit status is that of a shell that could not run it.
static bool exec_restart(TuvoSsh &ssh, const std::string &command, std::string &output)
{
    int result = send_commandCLI(ssh, command, output);
    bool lineBroke = result == TUVO_SSH_RESPONSE && !ssh.silent && !interrupted();
    return lineBroke || (result == TUVO_SUCCESS && ssh.exitStatus <= 0);
}

int fw_exec_restartSystem(TuvoSsh &ssh)
{
    std::string output;
    if (!exec_restart(ssh, "restart_system", output)) {
        TUVO_LOG("Command failed");
        return TUVO_SSH_COMMAND;
    }
    if (!output.empty())
        TUVO_LOG("Text returned from send_commandCLI:%s", output.c_str());
    return TUVO_SUCCESS;
}

int fw_fix_model_generation(TuvoSsh &ssh)
{
    ByteBuffer output;
    if (ssh_exec_command(R"(cli "set /ykt model_generation='-2'")", ssh, output) != TUVO_SUCCESS) {
        TUVO_LOG("Command execution failed");
        return TUVO_SSH_COMMAND;
    }
    std::string generation;
    if (fw_get_cli_property(ssh, CLI_MODEL_GENERATION, generation) != TUVO_SUCCESS) {
        TUVO_LOG("Get Gen number failed");
        return TUVO_SSH_COMMAND;
    }
    if (generation != "-2") {
        TUVO_LOG("Setting Gen number failed");
        return TUVO_FAILED;
    }

    std::string command = "cli 'set /ports/port1 config_op_mode=disabled' ; ";
    for (int port = 2; port <= 24; port++)
        command +=
            "/usr/local/wleth/bin/cli 'set /ports/port" + intToString(port) + " config_op_mode=disabled' ; ";
    command += "\n/usr/local/bin/restart_system";
    std::string text;
    if (!exec_restart(ssh, command, text)) {
        TUVO_LOG("Command execution failed");
        return TUVO_SSH_COMMAND;
    }
    return TUVO_SUCCESS;
}

int fw_exec_applyUpdate(TuvoSsh &ssh, const std::string &imageLocation)
{
    std::string output;
    if (!isPlainFileName(imageLocation) ||
        send_commandCLI(ssh, "apply.update " + imageLocation, output) != TUVO_SUCCESS) {
        TUVO_LOG("Command failed");
        return TUVO_SSH_COMMAND;
    }
    return TUVO_SUCCESS;
}

// Firmware before 1.2 has no properties for it, only the file.
static int getUpdateProperty(TuvoSsh &ssh, const std::string &address, const SecureString &password,
                             CliGetIndex index, std::string &value)
{
    std::string version;
    int result = fw_get_cli_property(ssh, CLI_FW_VERSION, version);
    if (result != TUVO_SUCCESS) {
        TUVO_LOG("Failed to get firmware version");
        return result;
    }
    size_t blank = version.find(' ');
    if (blank == std::string::npos)
        TUVO_LOG("Version (%s) does not seem proper.", version.c_str());

    if (blank != std::string::npos && stringToDouble(version.substr(0, blank)) >= 1.2) {
        result = fw_get_cli_property(ssh, index, value);
    } else {
        std::string progress = value, state = value;
        result = fw_get_lan_update_status(address, password, progress, state);
        value = index == CLI_UPDATE_STATE ? state : progress;
    }
    if (result != TUVO_SUCCESS)
        TUVO_LOG("Get update %s failed on IP: %s", index == CLI_UPDATE_STATE ? "state" : "progress",
                 address.c_str());
    return result;
}

int fw_get_cli_update_state(TuvoSsh &ssh, const std::string &address, const SecureString &password,
                            std::string &state)
{
    return getUpdateProperty(ssh, address, password, CLI_UPDATE_STATE, state);
}

int fw_get_cli_update_progress(TuvoSsh &ssh, const std::string &address, const SecureString &password,
                               std::string &progress)
{
    return getUpdateProperty(ssh, address, password, CLI_UPDATE_PROGRESS, progress);
}

int fw_get_lan_update_status(const std::string &address, const SecureString &password, std::string &progress,
                             std::string &state)
{
    TuvoSftp sftp;
    int result = sftp.connect(address, moduleUser, password);
    if (result != TUVO_SUCCESS) {
        TUVO_LOG("SFTP OPEN failed");
        return result;
    }
    ByteBuffer content;
    result = sftp.readFile(&content, updateStatusFile);
    if (result == TUVO_SFTP_OPEN) {
        TUVO_LOG("Did not find update file, assuming update not in progress");
        progress = state = "0";
    }
    if (result != TUVO_SUCCESS)
        return result;

    uint32_t numbers[2];
    // With the zero byte that ends every file read.
    if (content.size <= static_cast<int32_t>(sizeof numbers)) {
        TUVO_LOG("The update file is too short");
        return TUVO_SSH_READ;
    }
    memcpy(numbers, content.data, sizeof numbers);
    uint32_t progressNumber = ntohl(numbers[0]), stateNumber = ntohl(numbers[1]);
    TUVO_LOG("progress = %x, state = %x", progressNumber, stateNumber);
    progress = intToString(static_cast<int>(progressNumber));
    state = intToString(static_cast<int>(stateNumber));
    return TUVO_SUCCESS;
}

// --- The module's part in its domain

static int setMode(const std::string &address, const SecureString &password, CliSetIndex index,
                   const char *value, unsigned settleTime)
{
    TuvoSsh ssh;
    if (ssh.connect(address, moduleUser, password) != TUVO_SUCCESS) {
        TUVO_LOG("SSH session could not be established");
        return TUVO_SSH_CONNECT;
    }
    int result = fw_set_cli_property(ssh, index, value, true);
    if (result != TUVO_SUCCESS) {
        TUVO_LOG("fw_set_cli_property failed ");
        return result;
    }
    sleepMs(settleTime);
    return TUVO_SUCCESS;
}

int fw_set_cli_wlm_mode_slave(const std::string &address, const SecureString &password)
{
    return setMode(address, password, CLI_SET_CONFIG_WLM_MODE, "slave", 5000);
}

int fw_set_cli_wlm_mode_auto(const std::string &address, const SecureString &password)
{
    return setMode(address, password, CLI_SET_CONFIG_WLM_MODE, "auto", 5000);
}

int fw_set_cli_security_mode(const std::string &address, const SecureString &password)
{
    return setMode(address, password, CLI_SET_SECURITY_MODE, "2", 300000);
}

int fw_set_cli_failover_force(const std::string &address, const SecureString &password)
{
    TuvoSsh ssh;
    if (ssh.connect(address, moduleUser, password) != TUVO_SUCCESS) {
        TUVO_LOG("command session could not be established");
        return TUVO_SSH_INIT;
    }
    int result = fw_set_cli_property(ssh, CLI_SET_FAILOVER_FORCE, "yes", false);
    if (result != TUVO_SUCCESS) {
        TUVO_LOG("fw_set_cli_property failed");
        return result;
    }
    sleepMs(5000);
    return TUVO_SUCCESS;
}

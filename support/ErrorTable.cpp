#include "support/ErrorTable.h"

#include <algorithm>
#include <iterator>

struct ErrorMessage {
    int code;
    const char *text;
};

// Logs and the host know these texts, misspellings included.
static constexpr ErrorMessage messages[] = {
    {TUVO_SUCCESS, "The operation was successful"},
    {TUVO_FAILED, "The operation failed"},
    {TUVO_NO_PRIVILEGE, "User does not have the required privileges to perform this operation"},
    {TUVO_INVALID_PARAMETER, "One or more parameters are not valid"},
    {TUVO_FILE_NOT_FOUND, "The specified file could not be found"},
    {TUVO_FILE_READ, "The specified file could not be read"},
    {TUVO_UNSUPPORTED_MODULE, "One or more modules are not supported"},
    {TUVO_INVALID_URL, "The specified URL is not valid"},
    {TUVO_INVALID_ADDRESS, "The specified address is not valid or does not exist"},
    {TUVO_FILE_OPEN, "The specified file could not be opened"},
    {TUVO_FILE_WRITE, "Error in writing file to disk"},
    {TUVO_NOT_IMPLEMENTED, "The specified operation is not currently implemented"},
    {TUVO_NO_MEMORY, "Memory could not be allocated"},
    {TUVO_SOCKET_CREATE, "Socket could not be created"},
    {TUVO_SSH_CHANNEL, "Unable to open SSH session"},
    {TUVO_SFTP_OPEN, "Unable to open SFTP session"},
    {TUVO_SSH_READ, "Unable to read from SSH channel"},
    {TUVO_SFTP_WRITE, "The SFTP write failed"},
    {TUVO_SSH_COMMAND, "The specified SSH command failed"},
    {TUVO_SSH_RESPONSE, "An invalid SSH response was received"},
    {TUVO_SSH_INIT, "Unable to establish SSH session"},
    {TUVO_SSH_HANDSHAKE, "Unable to create SSH session"},
    {TUVO_SSH_LOGIN, "SSH login failed. Please verify credentials and remote address are correct."},
    {TUVO_SSH_CONNECT, "Unable to connect to remote SSH endpoint"},
    {TUVO_SSH_NO_SESSION, "The SSH sessin is not established"},
    {TUVO_SSH_EMPTY_COMMAND, "Invalid SSH command"},
    {TUVO_SFTP_SHUTDOWN, "Failed to shutdown Sftp"},
    {TUVO_CONNECT, "Socket or connection call to specified IP failed"},
    {TUVO_FK_INIT, "FK Initialization failed"},
    {TUVO_FK_LOGIN, "FK login failed"},
    {TUVO_FK_LOGOUT, "FK logout from current user failed"},
    {TUVO_FK_NETWORK_INFO, "Could not get network information from either Framekeeper"},
    {TUVO_FK_SOAP, "Communication to FK using SOAP failed"},
    {TUVO_WLM_SOAP, "Communication to WL using SOAP failed"},
    {TUVO_FK_WLM_MODE, "Unable to retrieve FK WLM mode information"},
    {TUVO_INVALID_INFO_BLOCK, "Invalid Info block from FK is received"},
    {TUVO_NO_WLM_ACCESS, "Unable to extract WLM access information"},
    {TUVO_INFO_BLOCK_ERROR, "Vendor Info block has returned error"},
    {TUVO_ENCLOSURE_NOT_IMPORTED, "Specified enclosure is not imported in domain"},
    {TUVO_MULTI_ENCLOSURE_DOMAIN, "WL ME domain"},
    {TUVO_EXTERNALLY_MANAGED, "This WL Domain is being managed by an external manager. Please consult the "
                              "external manager documentation for instructions on firmware updates"},
    {TUVO_WEB_SERVER_SILENT, "Web server is not responding"},
    {TUVO_CHECKPOINT_NOT_REDUNDANT, "Checkpoint not redundant"},
    {TUVO_CHECKPOINT_PENDING, "Checkpoint pending redundancy"},
    {TUVO_WLM_LOCKED, "WLM is in a locked state"},
    {TUVO_WLM_NOT_LOCKED, "WLM is not in a locked state"},
    {TUVO_WLM_LOCKED_FOR_FIRMWARE, "WLM is in Locked and Firmware maintenance state"},
    {TUVO_SSL_CONNECT, "SSL connection error"},
    {TUVO_SSL_INIT, "SSL initialization error"},
    {TUVO_SSL_WRITE, "SSL write error"},
    {TUVO_SSL_READ, "SSL read error"},
    {TUVO_FTP_NO_DATA, "No data recieved from FTP server"},
    {TUVO_FTP_NOT_READY, "FTP server is not ready"},
    {TUVO_FTP_USER, "FTP username is not valid"},
    {TUVO_FTP_PASSWORD, "FTP password is not valid"},
    {TUVO_FTP_PASSIVE_MODE, "FTP server rejected passive mode"},
    {TUVO_FTP_COMMAND, "FTP server rejected command"},
    {TUVO_FTP_RECEIVE, "FTP recieve error"},
    {TUVO_FTP_ADDRESS, "Invalid FTP server IP address"},
    {TUVO_CHECKPOINT_RENAME, "The checkpoint rename operation failed on specified modules"},
    {TUVO_CLI_COMMAND, "Unable to execute CLI command on target module"},
    {TUVO_TAR_EXTRACTION, "Extraction of WL FC2 firmware package failed"},
    {TUVO_CGI_OPERATION, "The specified CGI operation failed, Please retry"},
    {TUVO_XML_PARSE, "XML parsing of description file failed"},
    {TUVO_XML_EMPTY, "Empty XML file"},
    {TUVO_XML_FORMAT, "XML file format is invalid"},
    {TUVO_NO_PRIMARY_WLM, "Could not get Primary WLM IP Address"},
    {TUVO_HTTP_RESPONSE, "Invalid HTTP response"},
    {TUVO_HTTP_UNKNOWN, "Unknown HTTP error"},
    {TUVO_HTTP_GET, "HTTP GET failed"},
    {TUVO_HTTP_STATUS, "HTTP method returned error. Check log for error details"},
    {TUVO_PACKAGE_DECOMPRESSION, "The specified firmware file could not be extracted"},
    {TUVO_ADD_USER, "Unable to Add User"},
    {TUVO_REMOVE_USER, "Unable to Remove User"},
    {TUVO_SET_USER_NAME, "Unable to Set the Name Of User"},
    {TUVO_PACKAGE_EXTRACTION, "Failed to Extract the WL Firmware Package"},
    {TUVO_RESOLVE_HOST, "Failed to resolve the hostname"},
    {TUVO_SCP_WRITE, "The SCP write failed"},
};

const char *GetErrorString(int code)
{
    auto found = std::find_if(std::begin(messages), std::end(messages),
                              [code](const ErrorMessage &message) { return message.code == code; });
    return found == std::end(messages) ? "Unknown error" : found->text;
}

// The error codes that the program's operations return, and their messages.
#pragma once

enum TuvoError {
    TUVO_SUCCESS = 0,
    TUVO_FAILED = 1,
    TUVO_NO_PRIVILEGE = 3,
    TUVO_INVALID_PARAMETER = 4,
    TUVO_FILE_NOT_FOUND = 7,
    TUVO_FILE_READ = 8,
    TUVO_UNSUPPORTED_MODULE = 17,
    TUVO_IMAGE_NOT_FOUND = 18, // the package has no image for the module type
    TUVO_INVALID_URL = 19,
    TUVO_INVALID_ADDRESS = 21,
    TUVO_NO_PACKAGE_PATH = 22, // no package path was given
    TUVO_FILE_OPEN = 23,
    TUVO_FILE_WRITE = 25,
    TUVO_NOT_IMPLEMENTED = 28,
    TUVO_NO_MEMORY = 31,
    TUVO_SOCKET_CREATE = 33,
    TUVO_TUVO_TOO_OLD = 43, // the package needs a newer version of this program
    TUVO_FK_TOO_OLD = 44,   // the package needs newer controller firmware
    TUVO_SSH_CHANNEL = 45,
    TUVO_SFTP_OPEN = 46,
    TUVO_SSH_READ = 47,
    TUVO_SFTP_WRITE = 49,
    TUVO_SSH_COMMAND = 50,
    TUVO_SSH_RESPONSE = 51,
    TUVO_SSH_INIT = 52,
    TUVO_SSH_HANDSHAKE = 54,
    TUVO_SSH_LOGIN = 55,
    TUVO_SSH_CONNECT = 56,
    TUVO_SSH_NO_SESSION = 57,
    TUVO_SSH_EMPTY_COMMAND = 58,
    TUVO_SFTP_SHUTDOWN = 59,
    TUVO_CONNECT = 61,
    TUVO_FK_INIT = 67,
    TUVO_FK_LOGIN = 68,
    TUVO_FK_LOGOUT = 69,
    TUVO_FK_NETWORK_INFO = 70,
    TUVO_FK_SOAP = 73,
    TUVO_WLM_SOAP = 74,
    TUVO_FK_WLM_MODE = 76,
    TUVO_INVALID_INFO_BLOCK = 78,
    TUVO_NO_WLM_ACCESS = 79,
    TUVO_FC_NOT_RESPONDING = 81, // a WL-FC module did not answer a mailbox command
    TUVO_INFO_BLOCK_ERROR = 82,
    TUVO_ENCLOSURE_NOT_IMPORTED = 86,
    TUVO_MULTI_ENCLOSURE_DOMAIN = 89,
    TUVO_EXTERNALLY_MANAGED = 90,
    TUVO_WEB_SERVER_SILENT = 92,
    TUVO_CHECKPOINT_NOT_REDUNDANT = 93,
    TUVO_CHECKPOINT_PENDING = 94,
    TUVO_WLM_LOCKED = 95,
    TUVO_WLM_NOT_LOCKED = 96,
    TUVO_WLM_LOCKED_FOR_FIRMWARE = 97,
    TUVO_SSL_CONNECT = 101,
    TUVO_SSL_INIT = 102,
    TUVO_SSL_WRITE = 103,
    TUVO_SSL_READ = 104,
    TUVO_FTP_NO_DATA = 106,
    TUVO_FTP_NOT_READY = 107,
    TUVO_FTP_USER = 108,
    TUVO_FTP_PASSWORD = 109,
    TUVO_FTP_PASSIVE_MODE = 110,
    TUVO_FTP_COMMAND = 111,
    TUVO_FTP_RECEIVE = 113,
    TUVO_FTP_ADDRESS = 114,
    TUVO_CHECKPOINT_RENAME = 123,
    TUVO_CLI_COMMAND = 128,
    TUVO_FC_COMMAND = 130, // a WL-FC module did not complete a mailbox command
    TUVO_TAR_EXTRACTION = 136,
    TUVO_CGI_OPERATION = 146,
    TUVO_XML_PARSE = 147,
    TUVO_XML_EMPTY = 148,
    TUVO_XML_FORMAT = 149,
    TUVO_NO_PRIMARY_WLM = 150,
    TUVO_HTTP_RESPONSE = 152,
    TUVO_HTTP_UNKNOWN = 153,
    TUVO_HTTP_GET = 154,
    TUVO_HTTP_STATUS = 155,
    TUVO_PACKAGE_DECOMPRESSION = 156,
    TUVO_ADD_USER = 209,
    TUVO_REMOVE_USER = 210,
    TUVO_SET_USER_NAME = 211,
    TUVO_PACKAGE_EXTRACTION = 214,
    TUVO_RESOLVE_HOST = 221,
    TUVO_FIRMWARE_MODE = 228, // the package does not support the domain group's firmware mode
    TUVO_SCP_WRITE = 231,
    TUVO_FC_PROGRESS = 232, // the firmware update of a WL-FC module did not complete
};

// The code's message, as logs and reports show it.
const char *GetErrorString(int code);

// Logs the line that follows a failed step's own message: the code and its message.
#define TUVO_LOG_ERROR(code) TUVO_LOG("ErrorCode :%d  Error :%s", code, GetErrorString(code))

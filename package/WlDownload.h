// Fetches files for the run: the firmware package by HTTP, HTTPS or FTP, and backups and support dumps from
// the domain manager's web server. All operations return an error code.
#pragma once

#include "package/Connection.h"
#include "support/SecureString.h"
#include "support/Url.h"

struct DownloadUrl {
    UrlInfo url;
    AddressList addresses{nullptr, freeaddrinfo};
};

// --- The package (WlDownload.cpp)

int downloadFromUrl(const std::string &url, const std::string &localPath);
int buildDownloadUrl(const std::string &url, DownloadUrl &download);
int httpGet(const DownloadUrl &download, const std::string &localPath);
int httpsGet(const DownloadUrl &download, const std::string &localPath);
int ftpGet(const DownloadUrl &download, const std::string &localPath);

// Logs what the status means: 0 for 200, else 155, or 153 for an unknown one.
int checkHttpStatus(int status);

// --- The domain manager's files (WlmFile.cpp)

enum WlmFileType { CONFIGURATION_BACKUP = 1, SUPPORT_DUMP = 2 };

// The web server's page for the file; empty when the kind of controller (TuvoContext::FkProductKind) has
// none.
std::string getWlmCgiPath(int fkProductKind, int fileType);

// Has the domain manager make the file and saves it in the directory above the current one, under the given
// name or else under the one that the server gives. A file that is there already stays: the new one gets
// another name.
int fetchWlmFile(const std::string &address, const std::string &userName, int fileType,
                 const std::string &fileName, int fkProductKind, const SecureString &password,
                 const SecureString &encryptionPassword);
std::string addTimeToFileName(const std::string &name);

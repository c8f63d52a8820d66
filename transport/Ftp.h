// The image server: a small FTP server from which WL-FC modules fetch their firmware themselves.
//
// It serves the directory that is current when it starts, read-only, to clients that know the user name and
// the password. Transfers are passive and binary. The commands are a table in Ftp.cpp.
#pragma once

#include "core/TuvoContext.h"
#include "support/SecureString.h"

#include <memory>
#include <string>

// The login of the server, which modules are told.
constexpr char ftpUserName[] = "wlfcuser";
const SecureString &ftpPassword();

// Replaces the built-in password, before the server starts; an empty text leaves it.
void setFtpPassword(const std::string &password);

// How long a client may stay silent, in seconds, before its session ends. Servers take it when they start.
extern int ftpTimeout;

// Starts the server on the context's generated port, or else on port 21, which the context then holds. It
// serves until the returned handle goes, which ends its sessions as well. An empty handle: it did not start.
class FtpServer;
std::shared_ptr<FtpServer> runftpd(TuvoContext &context);

// Tells whether something on this host listens on a TCP port. 0 when that could be found out, else 1.
int check_ftp_inUse(int port, bool &inUse);

// A free port between the two, neither of them included; 0 when there is none.
int getFtpDataPort(int lowest, int highest);

// This host's IPv4 address as the peer sees it, found by a connection to the peer's port 443; empty when that
// fails.
std::string getlocalip(const std::string &peerAddress);

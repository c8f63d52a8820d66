// A real SSH server for one test (see sshd). It stops when the object goes.
#pragma once

#include "platform/System.h"
#include "Scratch.h"
#include "support/Address.h"
#include "support/SecureString.h"
#include "support/Text.h"

#include <csignal>
#include <string>
#include <sys/prctl.h>
#include <sys/wait.h>
#include <unistd.h>

struct SshServer {
    static constexpr char user[] = "tester";
    SshServer()
    {
        process = fork();
        if (process == 0) {
            prctl(PR_SET_PDEATHSIG, SIGTERM);
            execl(ENCLOSURE "/../sshd", "sshd", scratch.directory.c_str(), address.c_str(), nullptr);
            _exit(127);
        }
        for (int i = 0; i < 100 && checkConnection(address, 22) != 0; i++)
            sleepMs(50);
    }
    ~SshServer()
    {
        kill(process, SIGTERM);
        waitpid(process, nullptr, 0);
    }
    // Why there can't be one on this machine.
    static std::string missing()
    {
        if (access("/usr/sbin/sshd", X_OK) != 0)
            return "There is no SSH server to test with: install the package openssh-server";
        if (!contains(readFile("/proc/self/uid_map"), "4294967295"))
            return "A real SSH server only runs as root";
        return "";
    }

    Scratch scratch;
    const std::string address = "127.0.0.5";
    const SecureString password{"tester-secret"};
    pid_t process;
};

#define NEED_SSH_SERVER()                                                                                    \
    if (std::string missing = SshServer::missing(); !missing.empty())                                        \
    GTEST_SKIP() << missing

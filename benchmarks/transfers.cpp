// Measures uploads to a real SSH server: how long a file takes by SFTP and by SCP, and how long the system's
// own clients take for the same. benchmarks/transfers starts the server and runs this, for each distance.
//
//   transfers_benchmark HOST LOCAL_FILE REMOTE_FILE USER PASSWORD
#include "Seconds.h"
#include "support/TuvoLog.h"
#include "transport/TuvoScp.h"
#include "transport/TuvoSftp.h"

#include <algorithm>
#include <cstdio>
#include <cstdlib>
#include <functional>
#include <thread>
#include <vector>

int main(int count, char **arguments)
{
    if (count != 6)
        return 2;
    TuvoLogger::instance().setFile("/dev/null");
    const std::string host = arguments[1], local = arguments[2], remote = arguments[3], user = arguments[4];
    const SecureString password(arguments[5]);
    const std::string options = " -q -o StrictHostKeyChecking=no -o UserKnownHostsFile=/dev/null -o "
                                "NumberOfPasswordPrompts=1 -o BatchMode=no ";
    setenv("SSH_ASKPASS_REQUIRE", "force", 1); // the clients then ask the program that SSH_ASKPASS names

    auto bySftp = [&](const std::string &target) {
        TuvoSftp sftp;
        return sftp.connect(host, user, password) == 0 && sftp.putFile(local, target) == 0;
    };
    auto byScp = [&](const std::string &target) {
        TuvoScp scp;
        return scp.connect(host, user, password) == 0 && scp.sendFile(local, target) == 0;
    };
    struct {
        const char *name;
        std::function<bool(const std::string &)> upload;
        std::string client;
    } ways[] = {
        {"SFTP", bySftp,
         "echo 'put " + local + " " + remote + "' | sftp" + options + "-b - " + user + "@" + host +
             " >/dev/null"},
        {"SCP", byScp, "scp -O" + options + local + " " + user + "@" + host + ":" + remote},
    };

    for (const auto &way : ways) {
        // Turn by turn, and the best of each: other work on the machine only ever slows one down.
        double own = 1e9, client = 1e9;
        for (int round = 0; round < 5; round++) {
            client = std::min(client, seconds([&] { return system(way.client.c_str()) == 0; }));
            own = std::min(own, seconds([&] { return way.upload(remote); }));
        }
        printf("%-4s  tuvo %.2f s, client %.2f s, ratio %.2f\n", way.name, own, client, own / client);

        double together = seconds([&] {
            std::vector<std::thread> uploads;
            bool good[4];
            for (int i = 0; i < 4; i++)
                uploads.emplace_back([&, i] { good[i] = way.upload(remote + std::to_string(i)); });
            for (auto &upload : uploads)
                upload.join();
            return std::all_of(good, good + 4, [](bool each) { return each; });
        });
        printf("      four side by side %.2f s\n", together);
    }
}

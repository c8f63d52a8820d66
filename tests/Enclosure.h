// The simulated enclosure (see enclosure/) for one test. It stops when the object goes.
#pragma once

#include "Scratch.h"
#include "support/TokenList.h"

#include <fcntl.h>
#include <stdexcept>
#include <string>
#include <sys/wait.h>
#include <unistd.h>
#include <vector>

class SimulatedEnclosure {
public:
    // The description is JSON and names only what differs from enclosure/enclosure.json.
    explicit SimulatedEnclosure(const std::string &description = "{}")
    {
        int toProcess[2], fromProcess[2];
        if (pipe2(toProcess, O_CLOEXEC) != 0 || pipe2(fromProcess, O_CLOEXEC) != 0)
            throw std::runtime_error("no pipe");
        process = fork();
        if (process == 0) {
            dup2(toProcess[0], STDIN_FILENO);
            dup2(fromProcess[1], STDOUT_FILENO);
            execl("/usr/bin/python3", "python3", ENCLOSURE, description.c_str(), nullptr);
            _exit(127);
        }
        close(toProcess[0]);
        close(fromProcess[1]);
        input = toProcess[1];
        char ready = 0;
        while (ready != '\n' && read(fromProcess[0], &ready, 1) == 1) {
        }
        close(fromProcess[0]);
        if (ready != '\n')
            throw std::runtime_error("the simulated enclosure did not start");
    }
    ~SimulatedEnclosure() { stop(); }
    SimulatedEnclosure(const SimulatedEnclosure &) = delete;
    SimulatedEnclosure &operator=(const SimulatedEnclosure &) = delete;

    void stop()
    {
        if (input >= 0) {
            close(input);
            waitpid(process, nullptr, 0);
        }
        input = -1;
    }

    // What the program asked of the devices, one line for each request: device, path, user, operation,
    // values.
    std::vector<std::string> requests() const
    {
        TokenList lines(readFile("requests.log"), "\n");
        std::vector<std::string> all;
        for (size_t i = 0; i < lines.count(); i++)
            all.push_back(lines.next());
        return all;
    }

private:
    pid_t process;
    int input;
};

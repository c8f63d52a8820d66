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
        int input[2], output[2];
        if (pipe2(input, O_CLOEXEC) != 0 || pipe2(output, O_CLOEXEC) != 0)
            throw std::runtime_error("no pipe");
        process = fork();
        if (process == 0) {
            dup2(input[0], STDIN_FILENO);
            dup2(output[1], STDOUT_FILENO);
            execl("/usr/bin/python3", "python3", ENCLOSURE, description.c_str(), nullptr);
            _exit(127);
        }
        close(input[0]);
        close(output[1]);
        stop = input[1];
        char ready;
        bool started = read(output[0], &ready, 1) == 1;
        close(output[0]);
        if (!started)
            throw std::runtime_error("the simulated enclosure did not start");
    }
    ~SimulatedEnclosure()
    {
        close(stop);
        waitpid(process, nullptr, 0);
    }
    SimulatedEnclosure(const SimulatedEnclosure &) = delete;
    SimulatedEnclosure &operator=(const SimulatedEnclosure &) = delete;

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
    int stop;
};

// Owns a file descriptor or socket of the system, and closes it.
#pragma once

#include <unistd.h>
#include <utility>

class Descriptor {
public:
    explicit Descriptor(int opened = -1) : number(opened) {}
    Descriptor(Descriptor &&other) noexcept : number(std::exchange(other.number, -1)) {}
    Descriptor &operator=(Descriptor &&other) noexcept
    {
        std::swap(number, other.number);
        return *this;
    }
    ~Descriptor()
    {
        if (number >= 0)
            close(number);
    }

    explicit operator bool() const { return number >= 0; }
    int get() const { return number; }

private:
    int number;
};

// How long a piece of work takes. A benchmark ends when its work fails.
#pragma once

#include <chrono>
#include <cstdio>
#include <cstdlib>

template <class Work>
double seconds(Work work)
{
    auto start = std::chrono::steady_clock::now();
    if (!work()) {
        fprintf(stderr, "what is measured failed\n");
        exit(1);
    }
    return std::chrono::duration<double>(std::chrono::steady_clock::now() - start).count();
}

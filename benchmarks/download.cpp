// Measures how long the program takes to download a file by HTTPS, and how long curl takes for the same.
// benchmarks/download starts the server and runs this.
//
//   download_benchmark URL LOCAL_FILE
#include "package/WlDownload.h"
#include "Seconds.h"
#include "support/TuvoLog.h"

#include <algorithm>
#include <cstdio>
#include <cstdlib>

int main(int count, char **arguments)
{
    if (count != 3)
        return 2;
    TuvoLogger::instance().setFile("/dev/null");
    const std::string url = arguments[1], file = arguments[2];
    const std::string curl = "curl --silent --insecure --http1.0 --output " + file + " " + url;

    // Turn by turn, and the best of each: other work on the machine only ever slows one down.
    double own = 1e9, client = 1e9;
    for (int round = 0; round < 7; round++) {
        client = std::min(client, seconds([&] { return system(curl.c_str()) == 0; }));
        own = std::min(own, seconds([&] { return downloadFromUrl(url, file) == 0; }));
    }
    printf("tuvo %.2f s, curl %.2f s, ratio %.2f\n", own, client, own / client);
}

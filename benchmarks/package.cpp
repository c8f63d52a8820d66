// Measures how long the program takes to verify and unpack a package, and how long openssl and tar take for
// the same. benchmarks/package makes the package and runs this in an empty directory.
//
//   package_benchmark PACKAGE
#include "package/TuvoFirmware.h"
#include "Seconds.h"
#include "support/TuvoLog.h"

#include <algorithm>
#include <cstdio>
#include <cstdlib>
#include <sys/resource.h>

int main(int count, char **arguments)
{
    if (count != 2)
        return 2;
    TuvoLogger::instance().setFile("/dev/null");
    const std::string package = arguments[1];
    auto load = [&] {
        TuvoContext context;
        FirmwarePackageInfo info;
        bool signatureValid = false;
        return loadFirmwarePackage(context, package, info, signatureValid) == 0 && signatureValid;
    };
    // bzip2 warns of the signature blocks behind its stream.
    const std::string tools =
        "openssl dgst -sha512 " + package + " >/dev/null && tar xjf " + package + " 2>/dev/null";

    // Turn by turn, and the best of each: other work on the machine only ever slows one down.
    double own = 1e9, others = 1e9;
    for (int round = 0; round < 3; round++) {
        others = std::min(others, seconds([&] { return system(tools.c_str()) == 0; }));
        own = std::min(own, seconds(load));
    }
    rusage usage = {};
    getrusage(RUSAGE_SELF, &usage);
    printf("tuvo %.2f s, openssl and tar %.2f s, ratio %.2f; tuvo's memory %ld MB at most\n", own, others,
           own / others, usage.ru_maxrss / 1024);
}

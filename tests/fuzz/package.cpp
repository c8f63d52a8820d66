// Feeds any bytes to the readers of signed files, tar archives and package descriptions. They write into the
// current directory, so run this in one of its own, best in memory. With clang, after scripts/build:
//
//   clang++ -std=c++17 -g -O1 -fsanitize=fuzzer,address,undefined -fno-sanitize-recover=all -I. \
//       -Ibuild/plain/package $(pkg-config --cflags libxml-2.0) tests/fuzz/package.cpp \
//       package/{SignedPackage,Extract,Xml,PackageDescription}.cpp core/FirmwarePackageInfo.cpp \
//       support/*.cpp platform/*.cpp -lssl -lcrypto -lxml2 -lbz2 -lz -o build/package_fuzzer
//   package_fuzzer -max_total_time=300 CORPUS SEEDS
//
// SEEDS is a folder with small signed packages, archives and descriptions to start from.
#include "package/Extract.h"
#include "package/TuvoFirmware.h"
#include "package/Xml.h"
#include "support/TuvoLog.h"

#include <cstdlib>
#include <cstring>
#include <filesystem>
#include <fstream>

namespace fs = std::filesystem;

static void writeFile(const char *name, const std::string &content)
{
    std::ofstream(name, std::ios::binary) << content;
}

// No chance finds a good checksum, so each header gets one.
static std::string withChecksums(std::string archive)
{
    for (size_t start = 0; start + 512 <= archive.size(); start += 512) {
        if (archive.compare(start + 257, 6, "ustar ") != 0)
            continue;
        archive.replace(start + 148, 8, "        ");
        unsigned sum = 0;
        for (size_t i = 0; i < 512; i++)
            sum += static_cast<unsigned char>(archive[start + i]);
        char octal[8];
        snprintf(octal, sizeof octal, "%07o", sum);
        archive.replace(start + 148, 8, octal, 8);
    }
    return archive;
}

extern "C" int LLVMFuzzerTestOneInput(const uint8_t *data, size_t size)
{
    TuvoLogger::instance().setFile("/dev/null");
    std::string input(reinterpret_cast<const char *>(data), size);

    writeFile("signed", input);
    verifyPackageSignature("signed");
    bunzip2File("signed", "unpacked");

    writeFile("archive", withChecksums(input));
    fs::create_directory("folder");
    extractTar("archive", "folder");
    fs::remove_all("folder");
    for (const auto &file : fs::directory_iterator(".")) {
        std::string name = file.path().filename();
        if (name != "signed" && name != "unpacked" && name != "archive" && name != "wlpackage.binary" &&
            name != "PackageDesc.xml")
            abort(); // the archive wrote outside its folder
    }

    writeFile("PackageDesc.xml", input);
    FirmwarePackageInfo info;
    XmlDocRoot description;
    std::vector<std::string> images;
    if (xml_loadPackageDesc("PackageDesc.xml", description) == 0) {
        getImageNames(images, description);
        readTuvoMinimumVersion(info);
        readSupportedWsdlVersions(info);
        loadPkgDescription("PackageDesc.xml", info);
    }
    return 0;
}

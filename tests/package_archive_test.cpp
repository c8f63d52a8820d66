// Signed packages, archives and compressed files, against those that openssl, GNU tar, bzip2 and gzip make.
#include "package/Extract.h"
#include "package/SignedPackage.h"
#include "package/TuvoFirmware.h"
#include "Scratch.h"
#include "support/ErrorTable.h"

#include <algorithm>
#include <cstdlib>
#include <cstring>

namespace fs = std::filesystem;

static const std::string signer1 = " " SIGNERS "/signer1.pem " SIGNERS "/signer1.key ";
static const std::string signer2 = " " SIGNERS "/signer2.pem " SIGNERS "/signer2.key ";

static void run(const std::string &command)
{
    ASSERT_EQ(system(command.c_str()), 0) << command;
}

static void pack(const std::string &package, const std::string &folder, const std::string &signerAndOptions)
{
    run(PACK " " + package + " " + folder + signerAndOptions);
}

// Puts a text of the same length in the place of the last one like it.
static std::string changed(std::string content, const std::string &from, const std::string &to)
{
    size_t place = content.rfind(from);
    EXPECT_NE(place, std::string::npos) << from;
    EXPECT_EQ(from.size(), to.size()) << from;
    return content.replace(place, from.size(), to);
}

// --- Signatures

TEST(SignedPackage, IsAcceptedInEveryForm)
{
    Scratch scratch;
    fs::create_directory("content");
    writeFile("content/file", "firmware\n");
    const std::string chain = " --chain " SIGNERS "/signer2.pem", context = "--context", head = "--head ";
    const std::string texts = " text.pem " SIGNERS "/signer1.key ";
    run("openssl x509 -text -in " SIGNERS "/signer1.pem >text.pem");
    for (const std::string &options :
         {signer1, signer1 + context, signer1 + head, signer1 + head + context, signer2 + context,
          signer1 + "--digest sha1 " + context, signer1 + "--digest sha256 " + head + context,
          signer1 + chain + chain + chain + chain + chain, signer1 + head + chain, texts + head,
          texts + "--chain text.pem --chain text.pem"}) {
        SCOPED_TRACE(options);
        pack("package", "content", options);
        EXPECT_EQ(validate_signed_file("package"), 0) << scratch.log();

        std::string package = readFile("package"), lastLine = "-----END CERTIFICATE-----\n";
        bool blocksFirst = package.compare(0, 3, "--=") == 0;
        EXPECT_EQ(blocksFirst, options.find(head) != std::string::npos);
        EXPECT_EQ(readFile("wlpackage.binary"),
                  blocksFirst ? package.substr(package.rfind(lastLine) + lastLine.size())
                              : package.substr(0, package.find("--=</Begin")));
    }
}

TEST(SignedPackage, IsRefusedWhenAnythingIsWrong)
{
    Scratch scratch;
    fs::create_directory("content");
    writeFile("content/file", "firmware\n");
    run("openssl req -x509 -newkey rsa:2048 -nodes -subj /CN=stranger -keyout stranger.key -out stranger.pem "
        "2>/dev/null");
    const std::string chain = " --chain " SIGNERS "/signer1.pem";
    pack("good", "content", signer1 + "--context" + chain);
    pack("head", "content", signer1 + "--head --context");
    pack("bare", "content", signer1);
    pack("stranger", "content", " stranger.pem stranger.key" + chain);
    const std::string good = readFile("good"), head = readFile("head"), stranger = readFile("stranger"),
                      bare = readFile("bare");
    const size_t blocks = good.find("--=</Begin"), signature = good.find("Signature: ");

    // The one of the two length lines that is read here.
    const std::string length = "File Fingerprint\\>=--\nFingerprint Length: ";

    struct {
        const char *what;
        std::string package;
    } cases[] = {
        {"payload", changed(good, good.substr(20, 8), "tampered")},
        {"context", changed(good, "Records: none", "Records: some")},
        {"context before the payload", changed(head, "Records: none", "Records: some")},
        {"signature", changed(good, good.substr(signature, 20), "Signature: AAAAAAAAA")},
        {"no signature", changed(good, "\nSignature:", "\nsignature:")},
        {"other digest", changed(good, "Hash: sha512", "Hash: sha256")},
        {"unknown digest", changed(good, "Hash: sha512", "Hash: md5   ")},
        {"length over the end", changed(good, length + "000", length + "999")},
        {"negative length", changed(good, length + "0", length + "-")},
        {"damaged certificate of the signer", changed(good, good.substr(good.find("\nMII"), 4), "\nXXX")},
        {"signer unknown", stranger},
        {"certificate of another signer", changed(stranger, "-----BEGIN", "-----begin")},
        {"something else before the length", changed(bare, "--=</Begin TS", "BZh9 anything")},
        {"lines that end otherwise", "--=</Begin TS Signed File Context\\>=--\r\n" + head.substr(40)},
        {"no blocks", good.substr(0, blocks)},
        {"no certificates", good.substr(0, good.find("-----BEGIN"))},
        {"half a certificate", good.substr(0, good.find("-----BEGIN") + 200)},
        {"blocks only", good.substr(blocks)},
        {"length alone", "Fingerprint Length: 000100\n"},
        {"nothing", ""},
    };
    writeFile("package", good);
    ASSERT_EQ(validate_signed_file("package"), 0) << scratch.log();
    for (const auto &damaged : cases) {
        writeFile("package", damaged.package);
        EXPECT_EQ(validate_signed_file("package"), 1) << damaged.what;
    }
    EXPECT_EQ(validate_signed_file("missing"), 1);

    writeFile("package", good);
    fs::remove("wlpackage.binary");
    fs::create_symlink("/dev/full", "wlpackage.binary");
    EXPECT_EQ(validate_signed_file("package"), 1) << "with a full disk";
}

// --- Archives

// A tar entry as any program might write it.
static std::string entry(const std::string &name, char kind = '0', const std::string &data = "",
                         std::string size = "", const std::string &target = "target")
{
    char octal[13];
    snprintf(octal, sizeof octal, "%011zo", data.size());
    std::string header(512, '\0');
    header.replace(0, name.size(), name);
    header.replace(100, 7, "0000644");
    header.replace(124, 11, size.empty() ? octal : size);
    header.replace(148, 8, "        ");
    header[156] = kind;
    header.replace(157, target.size(), target);
    header.replace(257, 6, "ustar ");
    unsigned sum = 0;
    for (unsigned char byte : header)
        sum += byte;
    snprintf(octal, sizeof octal, "%06o", sum);
    header.replace(148, 7, octal, 7);
    return header + data + std::string((512 - data.size() % 512) % 512, '\0');
}

// A folder with names and sizes on both sides of every limit of the format.
static void makeTree(const std::string &folder)
{
    std::string deep = folder;
    for (char c : {'a', 'b', 'c'})
        deep += "/" + std::string(200, c);
    fs::create_directories(deep);
    writeFile(deep + "/file", "deep");
    fs::create_directory(folder + "/userDb");
    writeFile(folder + "/userDb/users", "secret");
    for (size_t length : {98, 99, 100, 101})
        writeFile(folder + "/" + std::string(length, 'n'), std::string(length, 'x'));
    for (size_t size : {0, 1, 511, 512, 513, 3000000})
        writeFile(folder + "/size" + std::to_string(size), std::string(size, 's'));
}

TEST(Tar, ReadsWhatGnuTarWrites)
{
    Scratch scratch;
    makeTree("tree");
    run("tar --format=gnu --label=tree -cf archive -C tree .");
    fs::create_directory("copy");
    EXPECT_EQ(extractTar("archive", "copy"), 0) << scratch.log();
    run("diff -r tree copy");
}

TEST(Tar, LeavesOutSymbolicLinksAndCopiesHardOnes)
{
    Scratch scratch;
    const std::string longName = "tree/" + std::string(150, 'n');
    makeTree("tree");
    writeFile(longName, "long");
    fs::create_hard_link("tree/size513", "tree/userDb/again");
    fs::create_hard_link(longName, "tree/userDb/long");
    run("tar --format=gnu -cf archive -C tree . && mkdir copy");
    EXPECT_EQ(extractTar("archive", "copy"), 0) << scratch.log();
    run("diff -r tree copy");

    fs::create_symlink("../size1", "tree/userDb/link");
    fs::create_hard_link("tree/userDb/link", "tree/userDb/link again");
    run("tar --format=gnu -cf archive -C tree .");
    EXPECT_EQ(extractTar("archive", "copy"), 0) << scratch.log();
    EXPECT_NE(scratch.log().find("Left out the symbolic link ./userDb/link to ../size1"), std::string::npos);
    EXPECT_FALSE(fs::exists(fs::symlink_status("copy/userDb/link")));
}

TEST(Tar, NamesTheKindsThatItDoesNotSupport)
{
    Scratch scratch;
    fs::create_symlink("nowhere", "link");
    writeFile("member", "data");
    // More holes than a header has room for.
    run("for i in 1 2 3 4 5 6; do printf x | dd of=sparse bs=1M seek=$i conv=notrunc status=none; done; "
        "tar --format=gnu -Scf archive sparse link member; mkdir copy");
    EXPECT_EQ(extractTarMember("sparse", "archive"), TUVO_FILE_NOT_FOUND);
    EXPECT_EQ(extractTarMember("link", "archive"), TUVO_FILE_NOT_FOUND);
    EXPECT_EQ(extractTarMember("member", "archive"), 0);
    EXPECT_EQ(extractTar("archive", "copy"), TUVO_TAR_EXTRACTION);
    EXPECT_NE(scratch.log().find("sparse is a sparse file in the archive"), std::string::npos);
    EXPECT_NE(scratch.log().find("link is a symbolic link in the archive"), std::string::npos);
}

TEST(Tar, EndsWithTheFileOnly)
{
    Scratch scratch;
    fs::create_directory("copy");
    writeFile("archive", entry("./one", '0', "1") + std::string(10240, '\0') + entry("./two", '0', "2") +
                             std::string(700, '\0'));
    EXPECT_EQ(extractTar("archive", "copy"), 0) << scratch.log();
    EXPECT_EQ(readFile("copy/one") + readFile("copy/two"), "12");
}

TEST(Tar, WritesWhatGnuTarReads)
{
    Scratch scratch;
    makeTree("tree");
    // With the folders above it this name fills whole blocks.
    std::string folder = "tree/" + std::string(200, 'd') + "/" + std::string(200, 'e');
    fs::create_directories(folder);
    writeFile(folder + "/" + std::string(110, 'f'), "512 characters");
    EXPECT_EQ(createTar("tree", "archive"), 0) << scratch.log();

    fs::create_directory("copy");
    run("tar -xf archive -C copy && diff -r tree copy");
    run("tar -tvf archive >list && grep -q '^drwxrwx--- .* userDb$' list && "
        "grep -q '^-rw------- .* userDb/users$' list && grep -q '^-rw-rw-rw- .* size1$' list");
}

TEST(Tar, FailsWhenItCannotWriteAll)
{
    Scratch scratch;
    makeTree("tree");
    EXPECT_EQ(createTar("tree", "/dev/full"), TUVO_FILE_WRITE);
    EXPECT_NE(createTar("missing", "archive"), 0);
    fs::create_directory("large");
    writeFile("large/file", "");
    fs::resize_file("large/file", 1ull << 33); // its size does not fit in a header
    EXPECT_EQ(createTar("large", "archive"), TUVO_FILE_WRITE);
    fs::create_symlink("nowhere", "tree/unreadable");
    EXPECT_NE(createTar("tree", "archive"), 0);

    writeFile("archive", entry("member", '0', "data"));
    fs::create_symlink("/dev/full", "member");
    EXPECT_EQ(extractTarMember("member", "archive"), TUVO_FILE_WRITE);
}

TEST(Tar, FindsMembersByTheirHeadersOnly)
{
    Scratch scratch;
    // The first entry's data look like the member that is asked for.
    writeFile("archive", entry("first", '0', entry("member", '0', "wrong")) + entry("member", '0', "right"));
    EXPECT_EQ(extractTarMember("member", "archive"), 0) << "an end marker may be missing";
    EXPECT_EQ(readFile("member"), "right");
    EXPECT_EQ(extractTarMember("missing", "archive"), TUVO_FILE_NOT_FOUND);
    EXPECT_EQ(extractTarMember("member", "missing"), TUVO_FILE_OPEN);
    EXPECT_FALSE(fs::exists("missing"));

    // A file with several names has its data under the first one.
    writeFile("archive", entry("first", '0', "data") + entry("member", '1', "", "", "first") +
                             entry("loop", '1', "", "", "member"));
    EXPECT_EQ(extractTarMember("member", "archive"), 0);
    EXPECT_EQ(readFile("member"), "data");
    EXPECT_EQ(extractTarMember("loop", "archive"), TUVO_FILE_NOT_FOUND);
}

TEST(Tar, RefusesHostileAndDamagedArchives)
{
    Scratch scratch;
    fs::create_directory("work");
    fs::current_path("work");
    const std::string outside = scratch.directory / "outside";
    const std::string good = entry("./good", '0', "good");
    std::string wrongSum = entry("./file");
    wrongSum[2]++;

    struct {
        const char *what;
        std::string archive;
    } cases[] = {
        {"name above", entry("../../outside", '0', "x")},
        {"name above behind a folder", entry("./folder/../../../outside", '0', "x")},
        {"folder above", entry("../../outside", '5')},
        {"absolute name", entry(outside, '0', "x")},
        {"absolute name behind a dot", entry("./" + outside, '0', "x")},
        {"long name above",
         entry("././@LongLink", 'L', "../../" + std::string(200, '/') + "outside") + entry("cut", '0', "x")},
        {"hard link to nothing", entry("./link", '1')},
        {"hard link above", entry("./link", '1', "", "", "../archive")},
        {"symbolic link above", entry("./link", '2', "", "", "folder/../../archive")},
        {"symbolic link to an absolute name", entry("./link", '2', "", "", outside)},
        {"long link above",
         entry("././@LongLink", 'K', std::string(200, '/') + "etc") + entry("./link", '2')},
        {"device", entry("./device", '3')},
        {"pipe", entry("./pipe", '6')},
        {"checksum", wrongSum},
        {"size over the end", entry("./file", '0', "x", "00000010000")},
        {"size that overflows", entry("./file", '0', "x", "77777777777")},
        {"size that is no number", entry("./file", '0', "x", "0000000000x")},
        {"anything behind the end", std::string(1024, '\0') + "anything"},
        {"half a header", entry("./file").substr(0, 300)},
        {"half the data", entry("./file", '0', std::string(2000, 'x')).substr(0, 1500)},
        {"long name without an entry", entry("././@LongLink", 'L', "name")},
        {"endless name", entry("././@LongLink", 'L', std::string(100000, 'x')) + entry("cut")},
        {"no header", std::string(512, 'x')},
    };
    for (const auto &bad : cases) {
        SCOPED_TRACE(bad.what);
        fs::remove_all("folder");
        fs::create_directory("folder");
        writeFile("archive", good + bad.archive);
        EXPECT_EQ(extractTar("archive", "folder"), TUVO_TAR_EXTRACTION);
        EXPECT_EQ(readFile("folder/good"), "good");
        EXPECT_FALSE(fs::exists(outside));
        EXPECT_FALSE(fs::exists("folder/cut"));
    }
}

// --- Compressed files

TEST(Compressed, FilesAreReadAndWrittenWhole)
{
    Scratch scratch;
    // Two streams, one behind the other as parallel packers write them, and one of nothing.
    run("head -c 3000001 /dev/urandom >plain && head -c 900000 plain | bzip2 >plain.bz2 && "
        "bzip2 </dev/null >>plain.bz2 && tail -c +900001 plain | bzip2 >>plain.bz2 && echo more >>plain.bz2 "
        "&& "
        "gzip -k plain");
    EXPECT_EQ(bunzip2File("plain.bz2", "copy"), 0);
    run("cmp plain copy");
    EXPECT_EQ(gunzipFile("plain.gz", "copy"), 0);
    run("cmp plain copy");
    EXPECT_EQ(gzipFile("plain", "own.gz"), 0);
    run("gunzip own.gz && cmp plain own");
}

TEST(Compressed, FailuresAreTold)
{
    Scratch scratch;
    run("head -c 3000000 /dev/urandom >plain && bzip2 -k plain && gzip -k plain");
    struct {
        int (*convert)(const std::string &, const std::string &);
        const char *input;
        int damage, fullDisk, missing;
    } cases[] = {
        {bunzip2File, "plain.bz2", TUVO_PACKAGE_DECOMPRESSION, TUVO_FILE_WRITE, TUVO_FILE_OPEN},
        {gunzipFile, "plain.gz", TUVO_FAILED, TUVO_FAILED, TUVO_FAILED},
        {gzipFile, "plain", TUVO_SUCCESS, TUVO_FAILED, TUVO_FAILED},
    };
    for (const auto &each : cases) {
        SCOPED_TRACE(each.input);
        EXPECT_EQ(each.convert(each.input, "/dev/full"), each.fullDisk);
        EXPECT_EQ(each.convert("missing", "copy"), each.missing);
        EXPECT_EQ(each.convert(each.input, "missing/copy"), each.missing);
        std::string content = readFile(each.input);
        writeFile("damaged", content.substr(0, 2000000));
        EXPECT_EQ(each.convert("damaged", "copy"), each.damage) << "cut off";
        content[2000000] = static_cast<char>(~content[2000000]);
        writeFile("damaged", content);
        EXPECT_EQ(each.convert("damaged", "copy"), each.damage) << "changed";
    }
}

// --- Whole loads

// The content of a package, and a working directory as a run has it: with another one above.
class Load : public testing::Test {
protected:
    Load()
    {
        run(PACK "-example content");
        fs::create_directory("work");
        fs::current_path("work");
    }

    int load(const std::string &signer = signer1)
    {
        pack("WLPackage.bin", "../content", signer);
        return loadFirmwarePackage(context, "WLPackage.bin", info, signatureValid);
    }

    Scratch scratch;
    TuvoContext context;
    FirmwarePackageInfo info;
    bool signatureValid = false;
};

static std::vector<std::string> filesIn(const std::string &folder)
{
    std::vector<std::string> names;
    for (const auto &file : fs::directory_iterator(folder))
        names.push_back(file.path().filename());
    std::sort(names.begin(), names.end());
    return names;
}

TEST_F(Load, UnpacksAndDescribesThePackageOnce)
{
    writeFile("../ReleaseNotes.htm", "of an earlier run");
    ASSERT_EQ(load(), 0) << scratch.log();
    EXPECT_TRUE(signatureValid && context.packageSignatureValid && context.packageLoaded);
    EXPECT_EQ(info.images.size(), 3u);
    EXPECT_EQ(info.packageVersion.text, context.packageInfo->packageVersion.text);
    run("cmp wlenet.img ../content/wlenet.img && cmp ../ReleaseNotes.htm ../content/ReleaseNotes.txt");
    EXPECT_EQ(filesIn("."), (std::vector<std::string>{"PackageDesc.xml", "WLPackage.bin", "wlenet.img",
                                                      "wlfc.img", "wlfc2", "wlfc2.img", "wlpackage.binary"}));
    EXPECT_EQ(filesIn("wlfc2"), (std::vector<std::string>{"boot", "release"}));

    FirmwarePackageInfo untouched;
    signatureValid = false;
    EXPECT_EQ(loadFirmwarePackage(context, "missing", untouched, signatureValid), 0);
    EXPECT_TRUE(untouched.images.empty() && !signatureValid);

    deletePackageFiles();
    EXPECT_EQ(filesIn("."), (std::vector<std::string>{"WLPackage.bin", "wlfc2"}));
}

TEST_F(Load, OnlyRecordsThatTheSignatureIsBad)
{
    signatureValid = true;
    EXPECT_EQ(load(" " SIGNERS "/signer1.pem " SIGNERS "/signer2.key"), 0) << scratch.log();
    EXPECT_FALSE(signatureValid || context.packageSignatureValid);
    EXPECT_EQ(info.images.size(), 3u);
    EXPECT_FALSE(fs::exists("../ReleaseNotes.htm"));
}

TEST_F(Load, UnpacksThePayloadThatWasVerified)
{
    EXPECT_EQ(load(signer1 + "--head"), 0) << scratch.log();
    EXPECT_TRUE(signatureValid);
}

TEST_F(Load, ReplacesNoFileOfTheRun)
{
    writeFile("host.log", "of the run");
    run("cd ../content && cp wlfc.img host.log && sed -i s/wlfc.img/host.log/ PackageDesc.xml");
    EXPECT_EQ(load(), TUVO_PACKAGE_EXTRACTION);
    EXPECT_EQ(readFile("host.log"), "of the run");
    run("sed -i s/host.log/wlenet.img/ ../content/PackageDesc.xml");
    EXPECT_EQ(load(), 0) << "with one image for two kinds of modules\n" << scratch.log();
}

TEST_F(Load, TellsWhenTheReleaseNotesAreNotSaved)
{
    fs::create_directories("../ReleaseNotes.htm/below");
    EXPECT_EQ(load(), 0);
    EXPECT_NE(scratch.log().find("Could not save ../ReleaseNotes.htm"), std::string::npos);
    EXPECT_EQ(scratch.log().find("saved in current directory"), std::string::npos);
}

TEST_F(Load, FailsWhenSomethingIsMissingOrDamaged)
{
    EXPECT_EQ(loadFirmwarePackage(context, std::string(255, 'x'), info, signatureValid),
              TUVO_INVALID_PARAMETER);
    EXPECT_EQ(loadFirmwarePackage(context, "missing", info, signatureValid), TUVO_PACKAGE_EXTRACTION);
    for (const char *missing : {"wlfc.img", "PackageDesc.xml"}) {
        fs::rename(std::string("../content/") + missing, "../kept");
        EXPECT_EQ(load(), TUVO_PACKAGE_EXTRACTION) << missing;
        fs::rename("../kept", std::string("../content/") + missing);
    }
    fs::rename("../content/ReleaseNotes.txt", "../kept");
    EXPECT_EQ(load(), TUVO_FILE_NOT_FOUND);
    fs::rename("../kept", "../content/ReleaseNotes.txt");

    std::string image = readFile("../content/wlfc2.img");
    writeFile("../content/wlfc2.img", image.substr(0, image.size() / 2));
    EXPECT_EQ(load(), TUVO_PACKAGE_EXTRACTION) << "with half a WL-FC2 image";
    writeFile("../content/wlfc2.img", image);

    std::string description = readFile("../content/PackageDesc.xml");
    writeFile("../content/PackageDesc.xml", changed(description, ">wlenet.img<", ">pack.image<"));
    fs::rename("../content/wlenet.img", "../content/pack.image");
    pack("pack.image", "../content", signer1);
    EXPECT_EQ(loadFirmwarePackage(context, "pack.image", info, signatureValid), TUVO_PACKAGE_EXTRACTION)
        << "with an image that replaces the package while its signature is checked";
    fs::rename("../content/pack.image", "../content/wlenet.img");
    writeFile("../content/PackageDesc.xml", description);
    EXPECT_FALSE(context.packageLoaded || context.packageInfo);

    EXPECT_EQ(load(), 0) << "a later load starts afresh\n" << scratch.log();
}

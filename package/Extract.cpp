// A tar archive is a row of 512-byte blocks: for each entry a header, then its data, padded with zero bytes
// to whole blocks; two blocks of zero bytes at the end. Archives may stand one behind the other. Numbers are
// octal digits.
//
//   offset  length
//        0     100   name, without an end when it fills the field
//      100       8   mode
//      124      12   size of the data
//      136      12   time of the last change
//      148       8   checksum: the sum of the header's bytes, these eight counted as blanks
//      156       1   kind: "0" or a zero byte for a file, "1" for a further name of one (a hard link),
//                    "2" for a symbolic link, "5" for a directory, "L" for a long name, "K" for a long
//                    target, "V" for the archive's label, "S" for a file that is stored without its holes
//      157     100   target of a link: for a hard link the name of an entry before it
//      257       6   "ustar "
//      265      32   owner, and behind it the group
//      482       1   of a file without its holes: not zero when a block with more of them stands before the
//                    data; its own byte 504 tells whether another one follows
//
// A name of 100 characters or more is the data of an entry of kind "L" before its own, whose own name is
// "././@LongLink"; a link's target is that of one of kind "K".
#include "package/Extract.h"

#include "package/SignedPackage.h"
#include "support/ErrorTable.h"
#include "support/Files.h"
#include "support/Text.h"
#include "support/TuvoLog.h"

#include <algorithm>
#include <bzlib.h>
#include <cerrno>
#include <cstdio>
#include <cstring>
#include <ctime>
#include <filesystem>
#include <memory>
#include <set>
#include <vector>
#include <zlib.h>

namespace fs = std::filesystem;

static constexpr size_t blockSize = 512;
static constexpr size_t pieceSize = 1 << 20; // of what is copied at once
static constexpr char longNameEntry[] = "././@LongLink";
static constexpr size_t longestName = 4096;
static constexpr uint64_t largestFile = 077777777777; // what eleven octal digits hold

struct TarHeader {
    char name[100];
    char mode[8];
    char userId[8], groupId[8];
    char size[12];
    char time[12];
    char checksum[8];
    char kind;
    char linkName[100];
    char magic[6];
    char version[2];
    char owner[32], group[32];
    char rest[153];
    char moreHoles;
    char end[29];
};
static_assert(sizeof(TarHeader) == blockSize);

static File openFile(const std::string &name, const char *mode)
{
    return File(fopen(name.c_str(), mode), fclose);
}

// Copies the bytes between two open files. Returns 0, 8 for a source that ends too early and 25 for a full
// disk.
static int copy(FILE *source, uint64_t count, FILE *target)
{
    std::vector<char> piece(std::min<uint64_t>(count, pieceSize));
    while (count > 0) {
        size_t part = fread(piece.data(), 1, std::min<uint64_t>(count, piece.size()), source);
        if (part == 0)
            return TUVO_FILE_READ;
        if (fwrite(piece.data(), 1, part, target) != part)
            return TUVO_FILE_WRITE;
        count -= part;
    }
    return TUVO_SUCCESS;
}

static uint64_t padding(uint64_t size)
{
    return (blockSize - size % blockSize) % blockSize;
}

static unsigned checksum(const TarHeader &header)
{
    TarHeader blanked = header;
    memset(blanked.checksum, ' ', sizeof blanked.checksum);
    auto bytes = reinterpret_cast<const unsigned char *>(&blanked);
    unsigned sum = 0;
    for (size_t i = 0; i < blockSize; i++)
        sum += bytes[i];
    return sum;
}

// --- Reading

// An octal field: blanks or zeros, digits, then a blank, a zero byte or the field's end.
static bool readOctal(const char *field, size_t size, uint64_t &value)
{
    std::string digits(field, strnlen(field, size));
    trim(digits, " ");
    value = 0;
    for (char c : digits) {
        if (c < '0' || c > '7')
            return false;
        value = value * 8 + static_cast<uint64_t>(c - '0'); // 12 digits at most
    }
    return !digits.empty();
}

// A name that fills its field has no end.
template <size_t size>
static std::string fieldText(const char (&field)[size])
{
    return std::string(field, strnlen(field, size));
}

struct TarEntry {
    enum Kind { FILE, DIRECTORY, HARD_LINK, SYMBOLIC_LINK, SPARSE_FILE, OTHER } kind = OTHER;
    std::string name;
    std::string target; // of a link
    uint64_t size = 0;
};

static int refuseKind(const TarEntry &entry, int result)
{
    static constexpr const char *names[] = {"file",          "directory",   "hard link",
                                            "symbolic link", "sparse file", "special file"};
    TUVO_LOG("%s is a %s in the archive, which is not supported", entry.name.c_str(), names[entry.kind]);
    return result;
}

// Goes through an archive entry by entry. The data of each can be read from the file until the next one is
// asked for.
class TarReader {
public:
    explicit TarReader(const std::string &archive) : file(openFile(archive, "rb"))
    {
        std::error_code error;
        uintmax_t size = fs::file_size(archive, error);
        if (error)
            file.reset();
        else
            archiveSize = size;
    }

    bool isOpen() const { return file != nullptr; }
    FILE *data() const { return file.get(); }

    // Moves to the next entry. False at the end, and when the archive is damaged: then damaged() is true.
    bool next(TarEntry &entry)
    {
        std::string longName, longTarget;
        TarHeader header;
        while (readHeader(header)) {
            if (header.kind == 'V') { // a name, a time and a checksum is all it has
                dataEnd = position;
                continue;
            }
            if (header.kind == 'S' && !skipHoles(header.moreHoles))
                return fail();
            if (!readOctal(header.size, sizeof header.size, entry.size) ||
                entry.size > archiveSize - position)
                return fail();
            dataEnd = position + entry.size + padding(entry.size);
            if (header.kind == 'L' || header.kind == 'K') {
                if (!readText(entry.size, header.kind == 'L' ? longName : longTarget))
                    return fail();
                continue;
            }
            entry.name = longName.empty() ? fieldText(header.name) : longName;
            entry.target = longTarget.empty() ? fieldText(header.linkName) : longTarget;
            entry.kind = kindOf(header);
            return true;
        }
        return longName.empty() && longTarget.empty() ? false : fail(); // a name without its entry
    }

    void rewind() { dataEnd = 0; }

    bool damaged() const { return broken; }

private:
    bool fail()
    {
        broken = true;
        return false;
    }

    static TarEntry::Kind kindOf(const TarHeader &header)
    {
        uint64_t mode = 0;
        readOctal(header.mode, sizeof header.mode, mode);
        switch (header.kind) {
        case '\0': // old archives leave the kind out; their directories have this mode
            return mode == 0775 ? TarEntry::DIRECTORY : TarEntry::FILE;
        case '0':
            return TarEntry::FILE;
        case '1':
            return TarEntry::HARD_LINK;
        case '2':
            return TarEntry::SYMBOLIC_LINK;
        case '5':
            return TarEntry::DIRECTORY;
        case 'S':
            return TarEntry::SPARSE_FILE;
        default:
            return TarEntry::OTHER;
        }
    }

    bool skipHoles(char more)
    {
        for (char block[blockSize]; more; more = block[504]) {
            if (fread(block, blockSize, 1, file.get()) != 1)
                return false;
            position += blockSize;
        }
        return true;
    }

    bool readText(uint64_t size, std::string &text)
    {
        if (size == 0 || size > longestName)
            return false;
        text.resize(size);
        if (fread(text.data(), 1, size, file.get()) != size)
            return false;
        text = copyString(text.c_str());
        return true;
    }

    // False at the end of the archive and for a damaged header. Only the file's end is the end: an archive
    // may lack its two empty blocks, and another one may follow them.
    bool readHeader(TarHeader &header)
    {
        static constexpr TarHeader empty = {};
        position = dataEnd;
        if (fseeko(file.get(), static_cast<off_t>(position), SEEK_SET) != 0)
            return fail();
        size_t count;
        do {
            if (position >= archiveSize)
                return false;
            header = empty;
            count = fread(&header, 1, blockSize, file.get());
            if (count == 0)
                return fail();
            position += count;
        } while (memcmp(&header, &empty, blockSize) == 0);
        uint64_t sum = 0;
        return (count == blockSize &&
                (header.kind == 'V' || memcmp(header.magic, "ustar ", sizeof header.magic) == 0) &&
                readOctal(header.checksum, sizeof header.checksum, sum) && sum == checksum(header)) ||
               fail();
    }

    File file;
    uint64_t archiveSize = 0;
    uint64_t position = 0; // behind the header
    uint64_t dataEnd = 0;  // where the next header stands
    bool broken = false;
};

static int writeEntry(TarReader &archive, const TarEntry &entry, const std::string &path)
{
    File file = openFile(path, "wb");
    if (!file)
        return TUVO_FILE_OPEN;
    int result = copy(archive.data(), entry.size, file.get());
    return closeWritten(file) || result != TUVO_SUCCESS ? result : TUVO_FILE_WRITE;
}

// Finds the entry of this name, or the one that it leads to when it is a further name.
static bool findEntry(TarReader &archive, const std::string &member, TarEntry &entry)
{
    std::string wanted = member;
    while (archive.next(entry)) {
        if (entry.name != wanted)
            continue;
        if (entry.kind != TarEntry::HARD_LINK || wanted != member || entry.target == member)
            return true;
        wanted = entry.target;
        archive.rewind();
    }
    return false;
}

int extractTarMember(const std::string &member, const std::string &archive)
{
    TarReader reader(archive);
    if (!reader.isOpen()) {
        TUVO_LOG("Can not open Tar");
        return TUVO_FILE_OPEN;
    }
    TarEntry entry;
    if (!findEntry(reader, member, entry)) {
        TUVO_LOG(reader.damaged() ? "The archive is damaged: %s" : "Could not find %s",
                 reader.damaged() ? archive.c_str() : member.c_str());
        return reader.damaged() ? TUVO_FILE_READ : TUVO_FILE_NOT_FOUND;
    }
    if (entry.kind != TarEntry::FILE)
        return refuseKind(entry, TUVO_FILE_NOT_FOUND);
    int result = writeEntry(reader, entry, member);
    if (result == TUVO_FILE_OPEN)
        TUVO_LOG("Can not open %s", member.c_str());
    else if (result != TUVO_SUCCESS)
        TUVO_LOG("Could not extract %s from %s", member.c_str(), archive.c_str());
    else
        TUVO_LOG("Done extracting %s from %s", member.c_str(), archive.c_str());
    return result;
}

// The path below the folder of an entry's name; empty when it would lead out of it.
static std::string pathBelow(const std::string &folder, std::string name)
{
    if (name.compare(0, 2, "./") == 0)
        name.erase(0, 2);
    fs::path path(name);
    bool leaves = path.is_absolute() || std::find(path.begin(), path.end(), "..") != path.end();
    return leaves ? "" : folder + "/" + name;
}

// Whether a symbolic link, which starts from its own directory, stays in the archive's folder.
static bool staysInside(const TarEntry &link)
{
    fs::path target = ("." / fs::path(link.name).parent_path() / link.target).lexically_normal();
    return target.is_relative() && *target.begin() != "..";
}

// Unpacks an entry into the folder. No link is ever made, so none can lead a later entry out of there.
static int unpackEntry(TarReader &archive, const TarEntry &entry, const std::string &folder)
{
    if (entry.kind == TarEntry::SPARSE_FILE || entry.kind == TarEntry::OTHER)
        return refuseKind(entry, TUVO_TAR_EXTRACTION);
    std::string path = pathBelow(folder, entry.name), source = pathBelow(folder, entry.target);
    bool safe = entry.kind == TarEntry::HARD_LINK       ? !source.empty()
                : entry.kind == TarEntry::SYMBOLIC_LINK ? staysInside(entry)
                                                        : true;
    if (path.empty() || !safe) {
        TUVO_LOG("The archive holds an unsafe entry: %s", entry.name.c_str());
        return TUVO_TAR_EXTRACTION;
    }
    std::error_code error;
    if (entry.kind == TarEntry::DIRECTORY) {
        fs::create_directory(path, error); // a file below it will tell of a failure
    } else if (entry.kind == TarEntry::SYMBOLIC_LINK) {
        TUVO_LOG("Left out the symbolic link %s to %s", entry.name.c_str(), entry.target.c_str());
    } else if (entry.kind == TarEntry::HARD_LINK) {
        if (!fs::copy_file(source, path, fs::copy_options::overwrite_existing, error)) {
            TUVO_LOG("Could not copy %s to %s - %s", source.c_str(), path.c_str(), error.message().c_str());
            return TUVO_TAR_EXTRACTION;
        }
    } else {
        int result = writeEntry(archive, entry, path);
        if (result != TUVO_SUCCESS)
            TUVO_LOG(result == TUVO_FILE_OPEN ? "Can not open %s with errorcode as %s"
                                              : "Could not extract %s - %s",
                     path.c_str(), strerror(errno));
        return result;
    }
    return TUVO_SUCCESS;
}

int extractTar(const std::string &archive, const std::string &folder)
{
    TarReader reader(archive);
    if (!reader.isOpen()) {
        TUVO_LOG("Can not open Tar %s with errorcode as %s", archive.c_str(), strerror(errno));
        return TUVO_FILE_OPEN;
    }
    TarEntry entry;
    std::set<std::string> links; // which are left out
    int count = 0;
    for (; reader.next(entry); count++) {
        if (entry.kind == TarEntry::HARD_LINK && links.count(entry.target) > 0)
            entry.kind = TarEntry::SYMBOLIC_LINK; // a further name of one
        if (entry.kind == TarEntry::SYMBOLIC_LINK)
            links.insert(entry.name);
        int result = unpackEntry(reader, entry, folder);
        if (result != TUVO_SUCCESS)
            return result;
    }
    if (reader.damaged() || count == 0) {
        TUVO_LOG("Could not find next file");
        return TUVO_TAR_EXTRACTION;
    }
    return TUVO_SUCCESS;
}

// --- Writing

static void setOctal(char *field, size_t size, uint64_t value)
{
    for (size_t i = size - 1; i-- > 0; value /= 8) // the last byte stays zero
        field[i] = static_cast<char>('0' + value % 8);
}

static bool writeHeader(FILE *archive, TarHeader &header)
{
    memcpy(header.magic, "ustar ", sizeof header.magic);
    setOctal(header.checksum, sizeof header.checksum, checksum(header));
    return fwrite(&header, blockSize, 1, archive) == 1;
}

static bool writePadding(FILE *archive, uint64_t size)
{
    static constexpr char zeros[blockSize] = {};
    return fwrite(zeros, 1, padding(size), archive) == padding(size);
}

static bool writeTarLongName(FILE *archive, const std::string &name)
{
    TarHeader header = {};
    memcpy(header.name, longNameEntry, sizeof longNameEntry);
    header.kind = 'L';
    setOctal(header.size, sizeof header.size, name.size());
    return writeHeader(archive, header) && fwrite(name.data(), 1, name.size(), archive) == name.size() &&
           writePadding(archive, name.size());
}

static bool writeTarHeader(FILE *archive, const std::string &name, uint64_t size, bool directory)
{
    if (name.size() >= sizeof TarHeader::name && !writeTarLongName(archive, name))
        return false;
    TarHeader header = {};
    memcpy(header.name, name.data(), std::min(name.size(), sizeof header.name));
    bool secret = contains(name, "userDb/users"); // the users' passwords
    setOctal(header.mode, sizeof header.mode, directory ? 0770 : secret ? 0600 : 0666);
    setOctal(header.size, sizeof header.size, size);
    setOctal(header.time, sizeof header.time, static_cast<uint64_t>(std::time(nullptr)));
    header.kind = directory ? '5' : '0';
    memcpy(header.owner, "root", 4);
    memcpy(header.group, "root", 4);
    return writeHeader(archive, header);
}

static int addFile(FILE *archive, const std::string &path, const std::string &name)
{
    File file = openFile(path, "rb");
    std::error_code error;
    uint64_t size = fs::file_size(path, error);
    if (!file || error) {
        TUVO_LOG("Could not get info on %s - %s", path.c_str(),
                 error ? error.message().c_str() : strerror(errno));
        return TUVO_FILE_READ;
    }
    if (size > largestFile) {
        TUVO_LOG("%s is too large for an archive", path.c_str());
        return TUVO_FILE_WRITE;
    }
    if (!writeTarHeader(archive, name, size, false))
        return TUVO_FILE_WRITE;
    int result = copy(file.get(), size, archive);
    return result == TUVO_SUCCESS && !writePadding(archive, size) ? TUVO_FILE_WRITE : result;
}

int createTar(const std::string &folder, const std::string &archive)
{
    std::vector<std::string> directories, files;
    if (listDirectory(folder, directories, files, true) < 0)
        return TUVO_FILE_READ;
    File output = openFile(archive, "wb");
    if (!output) {
        TUVO_LOG("Failed to create tar file");
        return TUVO_FAILED;
    }
    int result = TUVO_SUCCESS;
    for (const std::string &path : directories) {
        if (!writeTarHeader(output.get(), path.substr(folder.size() + 1), 0, true))
            result = TUVO_FILE_WRITE;
    }
    for (size_t i = 0; i < files.size() && result == TUVO_SUCCESS; i++)
        result = addFile(output.get(), files[i], files[i].substr(folder.size() + 1));

    static constexpr char end[2 * blockSize] = {};
    if (result == TUVO_SUCCESS && fwrite(end, sizeof end, 1, output.get()) != 1)
        result = TUVO_FILE_WRITE;
    return closeWritten(output) || result != TUVO_SUCCESS ? result : TUVO_FILE_WRITE;
}

// --- Compressed files

// Writes piece after piece. Returns 0 at the stream's end, and else what read gave last: a negative number
// when it failed, a positive one when the piece could not be written.
template <class Read>
static int unpack(FILE *output, Read read)
{
    std::vector<char> piece(pieceSize);
    int count;
    while ((count = read(piece.data())) > 0) {
        if (fwrite(piece.data(), 1, static_cast<size_t>(count), output) != static_cast<size_t>(count))
            break;
    }
    return count;
}

// The bytes of all bzip2 streams from the file's start on; what follows the last one is not read.
class Bzip2Reader {
public:
    explicit Bzip2Reader(FILE *source) : file(source) { open(); }

    // Returns as unpack expects it.
    int read(char *piece)
    {
        int count = 0;
        while (count == 0 && !ended) {
            int status;
            count = BZ2_bzRead(&status, stream.get(), piece, static_cast<int>(pieceSize));
            if (status == BZ_STREAM_END)
                openNext();
            else if (status != BZ_OK)
                return -1;
        }
        return count;
    }

private:
    struct Close {
        void operator()(BZFILE *stream) const
        {
            int ignored;
            BZ2_bzReadClose(&ignored, stream);
        }
    };

    void open()
    {
        int status;
        stream.reset(BZ2_bzReadOpen(&status, file, 0, 0, nullptr, 0));
    }

    void openNext()
    {
        // The library has read beyond the stream's end.
        int status, count = 0;
        void *ahead;
        BZ2_bzReadGetUnused(&status, stream.get(), &ahead, &count);
        stream.reset();
        char magic[3] = {};
        fseeko(file, -count, SEEK_CUR);
        off_t start = ftello(file);
        ended =
            fread(magic, 1, sizeof magic, file) != sizeof magic || memcmp(magic, "BZh", sizeof magic) != 0;
        fseeko(file, start, SEEK_SET);
        if (!ended)
            open();
    }

    FILE *file;
    bool ended = false;
    std::unique_ptr<BZFILE, Close> stream;
};

int bunzip2File(const std::string &compressed, const std::string &output)
{
    File source = openFile(compressed, "rb");
    if (!source) {
        TUVO_LOG("Can not open %s for reading.", compressed.c_str());
        return TUVO_FILE_OPEN;
    }
    File file = openFile(output, "wb");
    if (!file) {
        TUVO_LOG("Cannot open %s for writing.", output.c_str());
        return TUVO_FILE_OPEN;
    }
    Bzip2Reader input(source.get());
    int count = unpack(file.get(), [&](char *piece) { return input.read(piece); });
    if (count < 0) {
        TUVO_LOG("BZ2_bzread failed");
        return TUVO_PACKAGE_DECOMPRESSION;
    }
    if (!closeWritten(file)) {
        TUVO_LOG("Error occured while writing file");
        return TUVO_FILE_WRITE;
    }
    return TUVO_SUCCESS;
}

using GzipFile = std::unique_ptr<gzFile_s, int (*)(gzFile)>;

int gunzipFile(const std::string &compressed, const std::string &output)
{
    GzipFile input(gzopen(compressed.c_str(), "rb"), gzclose);
    File file = openFile(output, "wb");
    if (!input || !file) {
        TUVO_LOG(!input ? "Gzip File Open failed" : "File Open failed");
        return TUVO_FAILED;
    }
    int count = unpack(file.get(), [&](char *piece) { return gzread(input.get(), piece, pieceSize); });
    // A stream that breaks off shows only when the file is closed.
    if (gzclose(input.release()) != Z_OK || count < 0) {
        TUVO_LOG("Error occured while extracting");
        return TUVO_FAILED;
    }
    if (!closeWritten(file)) {
        TUVO_LOG("Error occured while writing file");
        return TUVO_FAILED;
    }
    return TUVO_SUCCESS;
}

int gzipFile(const std::string &input, const std::string &compressed)
{
    File file = openFile(input, "rb");
    if (!file) {
        TUVO_LOG("File Open failed for %s", input.c_str());
        return TUVO_FAILED;
    }
    GzipFile output(gzopen(compressed.c_str(), "wb"), gzclose);
    if (!output) {
        TUVO_LOG("Gzip File Open failed for %s", compressed.c_str());
        return TUVO_FAILED;
    }
    std::vector<char> piece(pieceSize);
    size_t count;
    bool written = true;
    while (written && (count = fread(piece.data(), 1, piece.size(), file.get())) > 0)
        written =
            gzwrite(output.get(), piece.data(), static_cast<unsigned>(count)) == static_cast<int>(count);
    if (ferror(file.get())) {
        TUVO_LOG("Error occured while reading");
        return TUVO_FAILED;
    }
    if (gzclose(output.release()) != Z_OK || !written) {
        TUVO_LOG("Error occured while creating zip file");
        return TUVO_FAILED;
    }
    return TUVO_SUCCESS;
}

// --- The package

int verifyPackageSignature(const std::string &package)
{
    return validate_signed_file(package);
}

void deletePackageFiles()
{
    for (const char *name :
         {"wlfc.img", "wlenet.img", "PackageDesc.xml", "wlfc.img.sig", "wlenet.img.sig", "PackageDesc.sig",
          "ReleaseNotes.txt", "wlenet.txt", "wlfc.txt", "wlfc2.img", "wlenetfcoe.img", "wlg2enet.img",
          "wlg2enetfcoe.img", "wlpackage.binary", "wlfc2"})
        remove(name); // a folder only when it is empty
}

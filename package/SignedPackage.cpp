// A signed file holds its payload and, before it or behind it, these blocks, whose lines end in "\n":
//
//   --=</Begin TS Signed File Context\>=--                 the context block may be missing
//   Context Length: 000123                                 in bytes, from its first line to its last
//   Key: ..., Hash: ..., Ext-Records: ...                  not read here
//   Context Length: 000123
//   --=</End TS Signed File Context\>=--
//   --=</Begin TS Signed File Fingerprint\>=--
//   Fingerprint Length: 000456
//   Key: ...                                               not read here
//   Hash: sha1, sha256 or sha512                           sha512 when it is missing
//   Signature: ...                                         in base64
//   Fingerprint Length: 000456
//   --=</End TS Signed File Fingerprint\>=--
//   Certificate: ...                                       any text, as openssl puts before a certificate
//   -----BEGIN CERTIFICATE-----                            the signer's, then those above it, each directly
//   ...                                                    behind the one before
//   -----END CERTIFICATE-----
//
// Blocks before the payload start at the first byte of the file, and the signature is over the context block
// and the payload. Blocks behind it start within the last 64 KB, and the signature is over the payload and
// the context block.
#include "package/SignedPackage.h"

#include "support/Files.h"
#include "support/Text.h"
#include "support/TuvoLog.h"
#include "trusted_certificates.h"

#include <algorithm>
#include <cctype>
#include <cstdio>
#include <cstdlib>
#include <cstring>
#include <memory>
#include <openssl/evp.h>
#include <openssl/pem.h>
#include <vector>

template <class Handle, void (*release)(Handle *)>
struct Release {
    void operator()(Handle *handle) const { release(handle); }
};
using Certificate = std::unique_ptr<X509, Release<X509, X509_free>>;
using Digest = std::unique_ptr<EVP_MD_CTX, Release<EVP_MD_CTX, EVP_MD_CTX_free>>;

static constexpr char beginContext[] = "--=</Begin TS Signed File Context\\>=--\n";
static constexpr char beginFingerprint[] = "--=</Begin TS Signed File Fingerprint\\>=--\n";
static constexpr char contextLength[] = "Context Length:";
static constexpr char fingerprintLength[] = "Fingerprint Length:";
static constexpr char beginCertificate[] = "-----BEGIN CERTIFICATE-----";
static constexpr char endCertificate[] = "-----END CERTIFICATE-----";
static constexpr long searchedEnd = 64 * 1024;
static constexpr size_t longestLine = 1023;
static constexpr long largestBlock = 1 << 20;

// What the blocks of a signed file say.
struct SignedFile {
    std::string context;
    std::string fingerprint;
    Certificate signer;
    long payloadStart = 0;
    long payloadEnd = 0;
    bool blocksFirst = false;
};

// A line with its end; a longer one than the blocks have comes in pieces. Empty at the end of the file.
static std::string readLine(FILE *file)
{
    std::string line;
    for (int c; line.size() < longestLine && (c = getc_unlocked(file)) != EOF;) {
        line.push_back(static_cast<char>(c));
        if (c == '\n')
            break;
    }
    return line;
}

static bool refuse(const char *reason)
{
    TUVO_LOG("The package is not signed properly: %s", reason);
    return false;
}

// The number behind the label, on the first line from here on that has the label; 0 when there is none.
static long findLength(FILE *file, const char *label)
{
    for (std::string line; !(line = readLine(file)).empty();) {
        size_t place = line.find(label);
        if (place != std::string::npos)
            return std::max(strtol(line.c_str() + place + strlen(label), nullptr, 10), 0L);
    }
    return 0;
}

static Certificate parseCertificate(const std::string &pem)
{
    std::unique_ptr<BIO, Release<BIO, BIO_free_all>> memory(
        BIO_new_mem_buf(pem.data(), static_cast<int>(pem.size())));
    return Certificate(memory ? PEM_read_bio_X509(memory.get(), nullptr, nullptr, nullptr) : nullptr);
}

// Reads the certificates from the first one on. All must be sound, though only the first one counts. The file
// then stands behind the last one.
static bool readCertificates(FILE *file, SignedFile &parts)
{
    long end = ftell(file);
    std::string line = readLine(file);
    while (!line.empty() && !contains(line, beginCertificate))
        line = readLine(file);
    while (contains(line, beginCertificate)) {
        std::string pem = line;
        while (!contains(line, endCertificate) && !(line = readLine(file)).empty() &&
               pem.size() < largestBlock)
            pem += line;
        Certificate certificate = parseCertificate(pem);
        if (!certificate)
            return refuse("a certificate is damaged");
        if (!parts.signer)
            parts.signer = std::move(certificate);
        end = ftell(file);
        line = readLine(file);
    }
    return fseek(file, end, SEEK_SET) == 0 && (parts.signer || refuse("it names no signer"));
}

static std::string readBytes(FILE *file, long count)
{
    std::string bytes(static_cast<size_t>(count), '\0');
    bytes.resize(fread(bytes.data(), 1, bytes.size(), file));
    return bytes;
}

// Finds the blocks: whether there is a context block, where the first one starts, and how long they are.
static bool findBlocks(FILE *file, long fileSize, SignedFile &parts, bool &hasContext, long &start)
{
    std::string line = readLine(file);
    parts.blocksFirst = line == beginContext || line == beginFingerprint;
    if (parts.blocksFirst) {
        hasContext = line == beginContext;
        start = 0;
        return true;
    }
    fseek(file, std::max(fileSize - searchedEnd, 0L), SEEK_SET);
    while (!(line = readLine(file)).empty()) {
        hasContext = contains(line, contextLength);
        if (hasContext || contains(line, fingerprintLength)) {
            // The block's first line stands before this one, perhaps right behind the payload's last byte.
            // Without it anything could stand between the payload and the rest of the block.
            const std::string begin = hasContext ? beginContext : beginFingerprint;
            const long next = ftell(file);
            start = next - static_cast<long>(line.size() + begin.size());
            bool found = start >= 0 && fseek(file, start, SEEK_SET) == 0 &&
                         readBytes(file, static_cast<long>(begin.size())) == begin &&
                         fseek(file, next, SEEK_SET) == 0;
            return found || refuse("its signature blocks are damaged");
        }
    }
    return refuse("it has no signature blocks");
}

static bool readBlocks(FILE *file, SignedFile &parts)
{
    fseek(file, 0, SEEK_END);
    long fileSize = ftell(file);
    rewind(file);
    bool hasContext = false;
    long start = 0;
    if (!findBlocks(file, fileSize, parts, hasContext, start))
        return false;

    // Each block tells its length twice; from here on the next label in the file is a good one.
    long context = hasContext ? findLength(file, contextLength) : 0;
    long fingerprint = findLength(file, fingerprintLength);
    if (context > largestBlock || fingerprint > largestBlock || start + context + fingerprint > fileSize)
        return refuse("its signature blocks are longer than the file");
    fseek(file, start, SEEK_SET);
    parts.context = copyString(readBytes(file, context).c_str());
    parts.fingerprint = readBytes(file, fingerprint);
    if (!readCertificates(file, parts))
        return false;
    parts.payloadStart = parts.blocksFirst ? ftell(file) : 0;
    parts.payloadEnd = parts.blocksFirst ? fileSize : start;
    return true;
}

static bool isTrusted(const X509 *signer)
{
    return std::any_of(std::begin(trustedCertificates), std::end(trustedCertificates),
                       [signer](const char *pem) {
                           Certificate trusted = parseCertificate(pem);
                           return trusted && X509_cmp(trusted.get(), signer) == 0;
                       });
}

// The value behind the label in the fingerprint block, without the blanks around it.
static std::string fingerprintValue(const std::string &fingerprint, const std::string &label)
{
    size_t line = fingerprint.find("\n" + label + ":");
    if (line == std::string::npos)
        return "";
    size_t start = line + label.size() + 2;
    std::string value = fingerprint.substr(start, fingerprint.find('\n', start) - start);
    return trim(value, " \t\r");
}

static const EVP_MD *digestNamed(const std::string &name)
{
    return name.empty() || equalsIgnoreCase(name, "sha512") ? EVP_sha512()
           : equalsIgnoreCase(name, "sha256")               ? EVP_sha256()
           : equalsIgnoreCase(name, "sha1")                 ? EVP_sha1()
                                                            : nullptr;
}

// Characters that are not of the alphabet don't count, and the padding may be missing.
static std::vector<unsigned char> decodeBase64(std::string text)
{
    text.erase(std::remove_if(text.begin(), text.end(),
                              [](unsigned char c) { return !isalnum(c) && c != '+' && c != '/'; }),
               text.end());
    size_t padding = (4 - text.size() % 4) % 4;
    text.append(padding, '=');
    std::vector<unsigned char> bytes(text.size());
    int count = EVP_DecodeBlock(bytes.data(), reinterpret_cast<const unsigned char *>(text.data()),
                                static_cast<int>(text.size()));
    bytes.resize(count > 0 ? static_cast<size_t>(count) - padding : 0);
    return bytes;
}

// Copies the payload into its own file and adds it to the digest on the way.
static bool readPayload(FILE *file, const SignedFile &parts, EVP_MD_CTX *digest)
{
    File payload(fopen(payloadName, "wb"), fclose);
    if (!payload)
        return refuse("its payload could not be written");
    std::vector<char> piece(1 << 20);
    fseek(file, parts.payloadStart, SEEK_SET);
    for (long left = parts.payloadEnd - parts.payloadStart; left > 0;) {
        size_t count = fread(piece.data(), 1, std::min(piece.size(), static_cast<size_t>(left)), file);
        if (count == 0)
            return refuse("it could not be read");
        if (fwrite(piece.data(), 1, count, payload.get()) != count)
            break; // closing it tells
        if (EVP_DigestVerifyUpdate(digest, piece.data(), count) != 1)
            return refuse("its digest could not be made");
        left -= static_cast<long>(count);
    }
    return closeWritten(payload) || refuse("its payload could not be written");
}

static bool checkSignature(FILE *file, const SignedFile &parts)
{
    const EVP_MD *hash = digestNamed(fingerprintValue(parts.fingerprint, "Hash"));
    if (!hash)
        return refuse("it names an unknown digest");
    auto signature = decodeBase64(fingerprintValue(parts.fingerprint, "Signature"));
    Digest digest(EVP_MD_CTX_new());
    if (!digest ||
        EVP_DigestVerifyInit(digest.get(), nullptr, hash, nullptr, X509_get0_pubkey(parts.signer.get())) != 1)
        return refuse("its signer's key can't be used");

    auto addContext = [&] {
        return EVP_DigestVerifyUpdate(digest.get(), parts.context.data(), parts.context.size());
    };
    if ((parts.blocksFirst && addContext() != 1) || !readPayload(file, parts, digest.get()) ||
        (!parts.blocksFirst && addContext() != 1))
        return false;
    return EVP_DigestVerifyFinal(digest.get(), signature.data(), signature.size()) == 1 ||
           refuse("its signature is wrong");
}

int validate_signed_file(const std::string &fileName)
{
    File file(fopen(fileName.c_str(), "rb"), fclose);
    SignedFile parts;
    bool genuine = (file || refuse("it could not be opened")) && readBlocks(file.get(), parts) &&
                   (isTrusted(parts.signer.get()) || refuse("its signer is not trusted")) &&
                   checkSignature(file.get(), parts);
    return genuine ? 0 : 1;
}

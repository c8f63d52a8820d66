// A line of the file, unless it is empty or a comment:
//
//   [MARKER] NAME[,NAME]... KIND KEY [COMMENT]
//
// The key is in base64. It consists of texts, each after its length, and begins with its kind.
#include "transport/KnownHosts.h"

#include "support/ErrorTable.h"
#include "support/TokenList.h"
#include "support/TuvoLog.h"

#include <algorithm>
#include <arpa/inet.h>
#include <cstring>
#include <fstream>
#include <libssh2.h>
#include <mutex>
#include <openssl/evp.h>
#include <set>
#include <vector>

// While this is empty no key is verified: the constructor and trustHost both ask it first. It is
// set before the file is read, so after a failed read keys are still verified, against the lines
// taken up to then.
static std::string file;
// The first text is the line as the library will read it, without marker and comment. The bytes
// beside it are there to be compared with the revoked keys.
static std::vector<std::pair<std::string, std::string>> trustedKeys; // names, kind and key; the key's bytes
// Raw bytes without padding, the form in which the library hands out a host's key, so trustHost
// can look that up directly.
static std::set<std::string> revokedKeys;

// The key's bytes; none when it isn't whole.
static std::string decodeKey(const std::string &kind, const std::string &text)
{
    std::string key(text.size(), '\0');
    // Padding is decoded to zero bytes and counted: 140 characters give 105 bytes even when only
    // 104 belong to the key. A negative size means that the text isn't base64.
    int size =
        EVP_DecodeBlock(reinterpret_cast<unsigned char *>(&key[0]),
                        reinterpret_cast<const unsigned char *>(text.data()), static_cast<int>(text.size()));
    if (size < 0)
        return "";
    key.resize(static_cast<size_t>(size));
    size_t end = 0;
    // Steps from text to text. For an ecdsa-sha2-nistp256 key, end goes 23, 35, 104 of 105 bytes,
    // and the one byte left can't hold another length. A key that was cut off takes end beyond the
    // size instead.
    while (end + 4 <= key.size()) { // padding is shorter
        uint32_t length;
        memcpy(&length, &key[end], sizeof length);
        end += 4 + size_t(ntohl(length));
    }
    // The length comes first, high byte first, so "ssh-rsa" must begin with 0 0 0 7.
    const std::string start = {0, 0, 0, static_cast<char>(kind.size())};
    // Cutting at end drops the padding. With it, a revoked key would not equal the bytes that a
    // host shows.
    return end <= key.size() && key.compare(0, 4 + kind.size(), start + kind) == 0 ? key.substr(0, end) : "";
}

int setKnownHostsFile(const std::string &path)
{
    file = path;
    trustedKeys.clear();
    revokedKeys.clear();
    std::ifstream stream(path);
    std::string line;
    for (int number = 1; std::getline(stream, line); number++) {
        TokenList words(line);
        std::string names = words.next(), marker;
        if (names.empty() || names[0] == '#')
            continue;
        // A marker moves the names one word on.
        if (names == "@revoked" || names == "@cert-authority") {
            marker = names;
            names = words.next();
        }
        const std::string kind = words.next(), text = words.next(), key = decodeKey(kind, text);
        // Such a line has a number where the kind belongs. It must be passed over before the key
        // is tested, since it has no base64 key and would count as broken. An empty kind isn't
        // passed over, so a line with nothing but a name is an error.
        if (!kind.empty() && kind.find_first_not_of("0123456789") == std::string::npos)
            continue; // a key for the protocol's first version
        if (key.empty()) {
            TUVO_LOG("Line %d of %s is broken: it holds no whole host key", number, path.c_str());
            return TUVO_INVALID_PARAMETER;
        }
        // Lines with @cert-authority need a whole key too, but fall through both branches and are
        // not kept.
        if (marker == "@revoked")
            revokedKeys.insert(key); // for all hosts, whatever the names
        else if (marker.empty() && names.find_first_of("*?!") == std::string::npos)
            trustedKeys.push_back({names + " " + kind + " " + text, key}); // the library knows no patterns
    }
    // An empty path can't be opened either, but is no failure. With another path, a stream that
    // stopped before its end was not readable.
    if (path.empty() || stream.eof())
        return TUVO_SUCCESS;
    TUVO_LOG("Could not read the known hosts from %s", path.c_str());
    return TUVO_INVALID_PARAMETER;
}

void KnownHosts::Free::operator()(LIBSSH2_KNOWNHOSTS *hosts) const
{
    libssh2_knownhost_free(hosts);
}

KnownHosts::KnownHosts(LIBSSH2_SESSION *opened, const std::string &address) : session(opened), host(address)
{
    if (file.empty()) {
        static std::once_flag once;
        std::call_once(once, [] { TUVO_LOG("Host keys of modules are not verified"); });
        return;
    }
    known.reset(libssh2_knownhost_init(session));
    // Revoked keys are left out here and not while reading, because the line that revokes a key
    // may come after the one that trusts it.
    for (const auto &[line, key] : trustedKeys) {
        if (known && !revokedKeys.count(key))
            libssh2_knownhost_readline(known.get(), line.data(), line.size(), LIBSSH2_KNOWNHOST_FILE_OPENSSH);
    }
    // Has to happen before the handshake, which settles the kind of key. Without a list there is
    // nothing to prefer, and trustHost will refuse the host.
    if (known)
        preferKnownKeys();
}

int KnownHosts::check(const char *key, size_t length, int encoding) const
{
    // The host's name is given in plain form; the library hashes it itself to compare it with
    // hashed entries.
    return libssh2_knownhost_check(known.get(), host.c_str(), key, length,
                                   LIBSSH2_KNOWNHOST_TYPE_PLAIN | encoding, nullptr);
}

// What the library calls the kind of key that belongs to a method of the key exchange; -1 for certificates.
static int keyKind(const std::string &method)
{
    // The three RSA methods differ in the hash of the signature but use the same kind of key, so
    // one RSA line in the file speaks for all of them.
    static constexpr struct {
        const char *method;
        int kind;
    } kinds[] = {
        {"ssh-ed25519", LIBSSH2_KNOWNHOST_KEY_ED25519},
        {"ecdsa-sha2-nistp256", LIBSSH2_KNOWNHOST_KEY_ECDSA_256},
        {"ecdsa-sha2-nistp384", LIBSSH2_KNOWNHOST_KEY_ECDSA_384},
        {"ecdsa-sha2-nistp521", LIBSSH2_KNOWNHOST_KEY_ECDSA_521},
        {"rsa-sha2-512", LIBSSH2_KNOWNHOST_KEY_SSHRSA},
        {"rsa-sha2-256", LIBSSH2_KNOWNHOST_KEY_SSHRSA},
        {"ssh-rsa", LIBSSH2_KNOWNHOST_KEY_SSHRSA},
        {"ssh-dss", LIBSSH2_KNOWNHOST_KEY_SSHDSS},
    };
    for (const auto &kind : kinds) {
        if (method == kind.method)
            return kind.kind;
    }
    return -1;
}

void KnownHosts::preferKnownKeys() const
{
    std::vector<int> kinds;
    libssh2_knownhost *entry = nullptr;
    // Passing the last entry back yields the next one; null yields the first.
    while (libssh2_knownhost_get(known.get(), &entry, entry) == 0) {
        // The entry's own name may be hashed, so its key is looked up for the host.
        if (entry->key && check(entry->key, strlen(entry->key), LIBSSH2_KNOWNHOST_KEYENC_BASE64) ==
                              LIBSSH2_KNOWNHOST_CHECK_MATCH)
            kinds.push_back(entry->typemask & LIBSSH2_KNOWNHOST_KEY_MASK);
    }

    const char **supported = nullptr;
    // A negative count is a failure and leaves the list of methods empty.
    int count = libssh2_session_supported_algs(session, LIBSSH2_METHOD_HOSTKEY, &supported);
    std::vector<std::string> methods(supported, supported + std::max(count, 0));
    libssh2_free(session, supported);
    // Known kinds move to the front and each group keeps its order: with only an RSA key on file,
    // rsa-sha2-512 and rsa-sha2-256 come before ssh-ed25519. Otherwise a host with several keys
    // might show one that the file lacks, and be refused. The other methods stay in the list, so
    // that the handshake can still succeed and trustHost can say what is wrong.
    std::stable_partition(methods.begin(), methods.end(), [&](const std::string &method) {
        return std::find(kinds.begin(), kinds.end(), keyKind(method)) != kinds.end();
    });
    std::string preference;
    for (const std::string &method : methods)
        preference += (preference.empty() ? "" : ",") + method;
    libssh2_session_method_pref(session, LIBSSH2_METHOD_HOSTKEY, preference.c_str());
}

bool KnownHosts::trustHost() const
{
    if (file.empty())
        return true;
    size_t length = 0;
    int type;
    const char *key = libssh2_session_hostkey(session, &length, &type);
    // Without a list or a key the result is a failure, so the host is refused.
    int result =
        known && key ? check(key, length, LIBSSH2_KNOWNHOST_KEYENC_RAW) : LIBSSH2_KNOWNHOST_CHECK_FAILURE;
    // Only chooses the message: a revoked key never got into the list, so it can't have matched.
    if (key && revokedKeys.count({key, length}))
        TUVO_LOG("The host key of %s is revoked in %s", host.c_str(), file.c_str());
    else if (result == LIBSSH2_KNOWNHOST_CHECK_MISMATCH)
        TUVO_LOG("The host key of %s is not the one in %s: it was changed, or this is another machine",
                 host.c_str(), file.c_str());
    else if (result != LIBSSH2_KNOWNHOST_CHECK_MATCH)
        TUVO_LOG("%s has no host key of %s", file.c_str(), host.c_str());
    return result == LIBSSH2_KNOWNHOST_CHECK_MATCH;
}

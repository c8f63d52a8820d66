#include "transport/TuvoSsh.h"

#include "core/TuvoLocks.h"
#include "platform/System.h"
#include "support/Address.h"
#include "support/ErrorTable.h"
#include "support/TuvoLog.h"
#include "transport/KnownHosts.h"

#include <cerrno>
#include <cstring>
#include <libssh2.h>
#include <netinet/in.h>
#include <netinet/tcp.h>
#include <poll.h>
#include <sys/socket.h>

static constexpr int sshPort = 22;

// Waiting

bool TuvoSsh::wouldBlock(ptrdiff_t result) const
{
    return result == LIBSSH2_ERROR_EAGAIN;
}

bool TuvoSsh::wouldBlock(const void *result) const
{
    return !result && session && libssh2_session_last_errno(session.get()) == LIBSSH2_ERROR_EAGAIN;
}

// False when the socket didn't become ready in that direction.
bool TuvoSsh::ssh_wait_socket(short direction)
{
    pollfd wanted = {socket.get(), direction, 0};
    // A peer may keep the second half of its answer until the first is acknowledged, which the system puts
    // off.
    int on = 1;
    setsockopt(socket.get(), IPPROTO_TCP, TCP_QUICKACK, &on, sizeof on);
    return poll(&wanted, 1, sshWaitTime) > 0;
}

bool TuvoSsh::waitForNextTry(short direction, int &tries, int &silentWaits)
{
    // A transfer on a healthy line blocks often and goes on at once. Only a socket that stays ready while
    // nothing moves is slowed down.
    static constexpr int quickTries = 100, maximumTries = 65534;
    bool tryable = !interrupted() && ++tries < maximumTries;
    silent = tryable && !ssh_wait_socket(direction) && --silentWaits <= 0;
    if (tryable && !silent) {
        if (tries > quickTries)
            sleepMs(25);
        return true;
    }
    // The library would take a late answer for that of its next request. A handshake is tried again.
    if (!host.empty())
        shutdown(socket.get(), SHUT_RDWR);
    return false;
}

// What the library sends with. It can do nothing else before a packet is out, so the wait for that is here.
// It would even forget an answer of its own to the server that went only in part, and be stuck behind it.
ptrdiff_t TuvoSsh::sendPacket(int, const void *packet, size_t size, int flags, void **session)
{
    TuvoSsh *ssh = static_cast<TuvoSsh *>(*session);
    const char *next = static_cast<const char *>(packet);
    int tries = 0, silentWaits = ssh->patienceWaits > 0 ? ssh->patienceWaits : usualWaits;
    for (size_t left = size; left > 0;) {
        ptrdiff_t sent = ::send(ssh->socket.get(), next, left, flags);
        if (sent >= 0) {
            next += sent;
            left -= static_cast<size_t>(sent);
        } else if (errno != EAGAIN && errno != EINTR) {
            return -errno;
        } else if (!ssh->waitForNextTry(POLLOUT, tries, silentWaits)) {
            return -ETIMEDOUT;
        }
    }
    return static_cast<ptrdiff_t>(size);
}

size_t TuvoSsh::send(const char *bytes, size_t count, size_t enough,
                     const std::function<ptrdiff_t(const char *, size_t)> &write)
{
    // A result of 0 is a packet on its way that is too large for one go.
    static constexpr int maximumZeros = 65534;
    size_t sent = 0;
    for (int zeros = 0; sent < enough && zeros < maximumZeros; zeros++) {
        ptrdiff_t result = repeat([&] { return write(bytes + sent, count - sent); });
        if (result < 0)
            break;
        if (result > 0)
            zeros = 0;
        sent += static_cast<size_t>(result);
    }
    return sent;
}

// Connecting

void TuvoSsh::SessionDeleter::operator()(LIBSSH2_SESSION *session) const
{
    libssh2_session_free(session);
}

TuvoSsh::~TuvoSsh()
{
    TuvoSsh::disconnect();
}

bool TuvoSsh::ssh_connect_socket(const std::string &address)
{
    int error;
    AddressList target = findAddresses(address, std::to_string(sshPort), error);
    if (!target) {
        TUVO_LOG("Failed to get address info");
        return false;
    }
    socket = Descriptor(::socket(target->ai_family, target->ai_socktype | SOCK_CLOEXEC, target->ai_protocol));
    if (!socket) {
        TUVO_LOG("Failed to create socket");
        return false;
    }
    timeval limit = {patienceWaits * sshWaitTime / 1000, 0}; // for connecting; 0 is the system's own
    setsockopt(socket.get(), SOL_SOCKET, SO_SNDTIMEO, &limit, sizeof limit);
    if (::connect(socket.get(), target->ai_addr, target->ai_addrlen) != 0) {
        silent = errno == EINPROGRESS || errno == ETIMEDOUT;
        TUVO_LOG("Failed to connect, errno = %d", errno);
        return false;
    }
    int on = 1; // requests are small, and each waits for its answer
    setsockopt(socket.get(), IPPROTO_TCP, TCP_NODELAY, &on, sizeof on);
    int idleSeconds = 60; // then the system asks whether a module that went down knows the connection still
    setsockopt(socket.get(), SOL_SOCKET, SO_KEEPALIVE, &on, sizeof on);
    setsockopt(socket.get(), IPPROTO_TCP, TCP_KEEPIDLE, &idleSeconds, sizeof idleSeconds);
    return true;
}

int TuvoSsh::connect(const std::string &address, const std::string &userName, const SecureString &password)
{
    disconnect();
    silent = false;
    int result = logIn(address, userName, password);
    if (result == TUVO_SUCCESS)
        host = address;
    else
        disconnect();
    return result;
}

int TuvoSsh::logIn(const std::string &address, const std::string &userName, const SecureString &password)
{
    if (userName.empty() || password.empty()) {
        TUVO_LOG("Invalid login credentials");
        return TUVO_FAILED;
    }
    if (address.empty()) {
        TUVO_LOG("Invalid IP Address");
        return TUVO_FAILED;
    }
    if (!ssh_connect_socket(address)) {
        TUVO_LOG("createsocket failed");
        return TUVO_SOCKET_CREATE;
    }
    {
        CriticalSectionGuard guard(sshLock);
        if (libssh2_init(0) != 0) {
            TUVO_LOG("Failed to initialize libssh2");
            return TUVO_SSH_INIT;
        }
    }
    session.reset(libssh2_session_init_ex(nullptr, nullptr, nullptr, this));
    if (!session) {
        TUVO_LOG("Failed to initialize libssh2 session");
        return TUVO_SSH_INIT;
    }
    libssh2_session_set_blocking(session.get(), 0);
    libssh2_session_callback_set2(session.get(), LIBSSH2_CALLBACK_SEND,
                                  reinterpret_cast<libssh2_cb_generic *>(sendPacket));

    int result = shakeHands(address);
    if (result != TUVO_SUCCESS)
        return result;
    TUVO_LOG("Connection established to %s", address.c_str());

    result = repeat([&] {
        return libssh2_userauth_password_ex(session.get(), userName.c_str(),
                                            static_cast<unsigned>(userName.size()), password.text(),
                                            static_cast<unsigned>(password.size()), nullptr);
    });
    if (result != 0) {
        TUVO_LOG("Failed to Login");
        return TUVO_SSH_LOGIN;
    }
    TUVO_LOG("Successfully established session to %s", address.c_str());
    return TUVO_SUCCESS;
}

// Agrees on keys with the peer and checks who it is.
int TuvoSsh::shakeHands(const std::string &address)
{
    KnownHosts known(session.get(), address);
    for (int attempt = 1; attempt <= 5 && !interrupted(); attempt++) {
        int result = repeat([&] {
            CriticalSectionGuard guard(sshLock);
            return libssh2_session_handshake(session.get(), socket.get());
        });
        if (result == 0)
            return known.trustHost() ? TUVO_SUCCESS : TUVO_SSH_CONNECT;
        TUVO_LOG("Failed to create session in iteration %d", attempt);
        if (silent && patienceWaits > 0)
            break;
        sleepMs(1000);
    }
    TUVO_LOG("Failed to create session");
    return TUVO_SSH_HANDSHAKE;
}

void TuvoSsh::disconnect()
{
    if (session) {
        libssh2_session_disconnect_ex(session.get(), SSH_DISCONNECT_BY_APPLICATION, nullptr, "");
        // Else the library might keep the session until the peer has answered.
        shutdown(socket.get(), SHUT_RDWR);
        session.reset();
    }
    socket = Descriptor();
    host.clear();
}

// Commands

void TuvoSsh::ChannelCloser::operator()(LIBSSH2_CHANNEL *channel) const
{
    ssh->repeat([=] { return libssh2_channel_free(channel); });
}

int TuvoSsh::runCommand(const std::string &command, ByteBuffer &output)
{
    exitStatus = -1;
    if (!session)
        return TUVO_SSH_NO_SESSION;
    if (command.empty())
        return TUVO_SSH_EMPTY_COMMAND;

    Channel channel(repeat([&] {
                        return libssh2_channel_open_ex(session.get(), "session", 7, 262144, 32768, nullptr,
                                                       0);
                    }),
                    {this});
    if (!channel) {
        TUVO_LOG("libssh2_channel_open_session failed");
        return TUVO_SSH_CHANNEL;
    }
    // Error output would fill the channel's window, since nobody reads it.
    repeat([&] {
        return libssh2_channel_handle_extended_data2(channel.get(), LIBSSH2_CHANNEL_EXTENDED_DATA_IGNORE);
    });
    if (repeat([&] {
            return libssh2_channel_process_startup(channel.get(), "exec", 4, command.c_str(),
                                                   static_cast<unsigned>(command.size()));
        }) != 0) {
        TUVO_LOG("libssh2_channel_exec failed");
        return TUVO_SSH_COMMAND;
    }

    char buffer[4096];
    ptrdiff_t count;
    do {
        count = repeat([&] { return libssh2_channel_read(channel.get(), buffer, sizeof buffer); }, 360);
    } while (count > 0 && ByteBuffer_append(output, buffer, static_cast<int32_t>(count)));
    bool complete = ByteBuffer_append(output, "", 1) && count == 0 && libssh2_channel_eof(channel.get());

    // Closing ends with the peer's next packet, whatever that is; the exit status may come later.
    bool closed = repeat([&] { return libssh2_channel_close(channel.get()); }) == 0 &&
                  repeat([&] { return libssh2_channel_wait_closed(channel.get()); }) == 0;
    size_t signalLength = 0;
    libssh2_channel_get_exit_signal(channel.get(), nullptr, &signalLength, nullptr, nullptr, nullptr,
                                    nullptr);
    if (closed && signalLength == 0)
        exitStatus = libssh2_channel_get_exit_status(channel.get());
    return complete ? TUVO_SUCCESS : TUVO_SSH_RESPONSE;
}

int ssh_exec_command(const std::string &command, TuvoSsh &ssh, ByteBuffer &output)
{
    return ssh.runCommand(command, output);
}

int send_commandCLI(TuvoSsh &ssh, const std::string &command, std::string &output)
{
    output.clear();
    ByteBuffer buffer;
    int result = ssh_exec_command(command, ssh, buffer);
    if (result == TUVO_SUCCESS)
        output = reinterpret_cast<const char *>(buffer.data);
    return result;
}

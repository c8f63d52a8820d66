#include "support/SecureString.h"

#include "support/TuvoLog.h"

#include <cstring>
#include <sys/random.h>
#include <utility>

SecureString::SecureString(const char *text) : length(text ? strlen(text) : 0)
{
    if (length > 0)
        data = static_cast<char *>(memcpy(new char[length + 1], text, length + 1));
}

SecureString::SecureString(SecureString &&other) noexcept
    : data(std::exchange(other.data, nullptr)), length(std::exchange(other.length, 0))
{
}

SecureString &SecureString::operator=(SecureString other) noexcept
{
    std::swap(data, other.data);
    std::swap(length, other.length);
    return *this;
}

SecureString::~SecureString()
{
    if (data)
        explicit_bzero(data, length); // unlike memset, never left out by the compiler
    delete[] data;
}

SecureString generatePassword(size_t length)
{
    static constexpr char characters[] = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789";
    static constexpr unsigned count = sizeof characters - 1;

    char text[128] = "";
    tuvoAssert(length < sizeof text);
    for (size_t i = 0; i < length;) {
        unsigned char random;
        tuvoAssert(getrandom(&random, 1, 0) == 1);
        if (random < 256 / count * count) // the rest would make some characters likelier than others
            text[i++] = characters[random % count];
    }
    SecureString password(text);
    explicit_bzero(text, sizeof text);
    return password;
}

// Holds a password, and wipes it from memory when it is replaced or no longer needed.
#pragma once

#include <string>

class SecureString {
public:
    SecureString() = default;
    explicit SecureString(const char *text); // an empty or absent text: no password
    explicit SecureString(const std::string &text) : SecureString(text.c_str()) {}
    SecureString(const SecureString &other) : SecureString(other.data) {}
    SecureString(SecureString &&other) noexcept;
    SecureString &operator=(SecureString other) noexcept;
    ~SecureString();

    bool empty() const { return length == 0; }
    size_t size() const { return length; }

    // The password, an empty text when there is none. Only for handing it on: a copy is not wiped.
    const char *text() const { return data ? data : ""; }

private:
    char *data = nullptr;
    size_t length = 0;
};

// A password of letters and digits from the system's secure random source.
SecureString generatePassword(size_t length);

// Text and number helpers. Letter case is that of ASCII, as in everything the peers send.
#pragma once

#include <cstdint>
#include <string>

// Prints as printf does; a text over 1023 characters is cut.
std::string stringPrintf(const char *format, ...) __attribute__((format(printf, 1, 2)));

// The text up to its first NUL; an absent text counts as empty.
std::string copyString(const char *text);

bool contains(const std::string &text, const std::string &part);
bool containsIgnoreCase(const std::string &text, const std::string &part);
bool equalsIgnoreCase(const std::string &left, const std::string &right);

// True for a name of letters, digits, ".", "_" and "-" that can't be taken for an option or a directory. Any
// name from outside must pass this before it becomes part of a shell command or a path.
bool isPlainFileName(const std::string &name);

// Remove the given characters at both ends, at the start or at the end; the text itself changes.
std::string &trim(std::string &text, const std::string &characters);
std::string &trimLeft(std::string &text, const std::string &characters);
std::string &trimRight(std::string &text, const std::string &characters);

// The number that the whole text is in decimal digits, after one "-" at most; -1 for any other text.
int stringToInt(const std::string &text);

// The number that the whole text is in digits, 0 for any other text. A leading 0 makes the digits octal,
// as in the fields of an archive: "010" is 8 and "08" is 0.
uint32_t stringToUnsigned(const std::string &text);

// The decimal number with which the text starts, 0 when it starts with none. Thresholds compare firmware
// versions in this form, so that "4.10" is 4.1.
double stringToDouble(const std::string &text);

std::string intToString(int number);
std::string ulongToString(uint32_t number);

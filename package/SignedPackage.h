// Decides whether a signed file is genuine: its first certificate must be one of the two that the program was
// built with, and its signature must be good.
#pragma once

#include <string>

constexpr char payloadName[] = "wlpackage.binary";

// Returns 0 for a genuine file and else 1, with the reason in the log. The file's payload is then in a file
// of the name above; only after 0 may it be used.
int validate_signed_file(const std::string &fileName);

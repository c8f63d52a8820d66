// What the host hands the program: environment variables, and nothing else.
#pragma once

#include <initializer_list>
#include <string>

// The variable's value; empty when it is unset.
std::string environmentText(const char *name);

// Logs which of these variables are unset or empty: 0 when none is, else 4.
int requireSettings(std::initializer_list<const char *> names);

// The file that the variable names, absolute: the run changes its directory, and later deletes that one.
// Empty when the variable is unset or empty.
std::string environmentFile(const char *name);

// Reading local files and directories.
#pragma once

#include <cstdio>
#include <memory>
#include <string>
#include <vector>

using File = std::unique_ptr<FILE, int (*)(FILE *)>; // with fclose

// Closes a file that was written. False when not everything reached it: then it is emptied, so that the log
// has room on a full disk.
bool closeWritten(File &file);

// Appends the directory's own directories and files to the two lists, each as directory + "/" + name and in
// the order of their names; names that begin with "." are left out. With descend, each directory is
// followed by its contents. Returns the number of files found, -1 when a directory can't be read.
int listDirectory(const std::string &directory, std::vector<std::string> &directories,
                  std::vector<std::string> &files, bool descend);

// Zeroes the buffer and fills it from the start of the file. Returns 0, or 7 when there is no such file and 8
// when it can't be read.
int readFileToBuffer(const std::string &path, void *buffer, size_t size);

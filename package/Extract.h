// Tar archives and compressed files. All paths are those of the current directory; all operations return an
// error code.
#pragma once

#include <string>

// Writes one member, named exactly so in the archive, under its own name into the current directory.
int extractTarMember(const std::string &member, const std::string &archive);

// Unpacks the whole archive below the folder, which must exist. An entry that would leave it fails. Symbolic
// links are left out.
int extractTar(const std::string &archive, const std::string &folder);

// Packs what the folder holds; names that begin with "." are left out. A file of 8 GiB or more fails.
int createTar(const std::string &folder, const std::string &archive);

// Unpacks the bzip2 streams at the file's start; what follows the last one is not looked at.
int bunzip2File(const std::string &compressed, const std::string &output);

int gunzipFile(const std::string &compressed, const std::string &output);
int gzipFile(const std::string &input, const std::string &compressed);

// 0 when the package's signature is good, else 1.
int verifyPackageSignature(const std::string &package);

// Deletes the files that a load leaves in the current directory.
void deletePackageFiles();

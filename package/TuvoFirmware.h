// The firmware package: from its URL into the working directory, unpacked, described, and compared with the
// modules. Operations return an error code unless they say otherwise.
#pragma once

#include "core/TuvoContext.h"

// --- The load (TuvoFirmware.cpp)

int downloadFirmwarePackage(const std::string &url, const std::string &localPath);

// Checks the signature, unpacks the package into the current directory, saves its release notes in the
// directory above and reads its description. A bad signature does not end the load: the flag tells the
// caller, and no release notes are saved. A package is loaded once in a run; later calls return 0 and change
// nothing.
int loadFirmwarePackage(TuvoContext &context, const std::string &package, FirmwarePackageInfo &info,
                        bool &signatureValid);

// Unpacks a package, or its payload alone. An image that would replace a file fails.
int extractFirmwarePackage(const std::string &package);
int saveReleaseNotes();

// --- The description (PackageDescription.cpp), from this file in the current directory

constexpr char descriptionName[] = "PackageDesc.xml";

int readTuvoMinimumVersion(FirmwarePackageInfo &info);
int readFkMinimumVersion(FirmwarePackageInfo &info);
int readIpv6Support(FirmwarePackageInfo &info);
int readSupportedWsdlVersions(FirmwarePackageInfo &info);

// Appends a record for each module type whose image is described whole, and sets the package's version.
int loadPkgDescription(const std::string &fileName, FirmwarePackageInfo &info);

// --- What the package means for a module (ImageChecks.cpp)

const ImageRecord *findImageRecord(const std::vector<ImageRecord> &images, int moduleType);

// The record is none when the package has no image for the type.
int getImageForModuleType(const std::vector<ImageRecord> &images, int moduleType, const ImageRecord *&record);

// Version, blank, build id: the form of a bay's full version.
int getImageVersionText(int moduleType, const std::vector<ImageRecord> &images, std::string &text);

// Sets what the package means for the bay: hardwareSupported, imageFile, hardResetRequired. False when the
// module can't be updated with this package at all.
bool checkBayPartNumber(BayInfo_t *bay, const std::vector<ImageRecord> &images,
                        const std::string &extraPartNumber);

// Splits a full version. Returns 1 when it has another form.
int parseVersionParts(const std::string &text, VersionInfo &version);

// Whether the module's configuration checkpoint must be validated before an update; needed changes only to
// false.
int backupNeedsCheckpointValidation(const BayInfo_t *bay, bool &needed);
int isCheckpointValidationNeeded(const BayInfo_t &bay, unsigned options, bool &needed, bool regardlessOfRole);

// Whether to look for an earlier update of the module that never finished.
bool shouldCheckPreviousUpdate(const BayInfo_t &bay, unsigned options);

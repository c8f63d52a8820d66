#include "core/FirmwarePackageInfo.h"

const char *moduleTypeName(int moduleType)
{
    static constexpr const char *names[] = {"WL-ENET",     "WL-FC",   "WL-FC2",    "WL-FC3",
                                            "WL-ENETFCOE", "WL-RACK", "WL-G2ENET", "WL-G2ENETFCOE"};
    return moduleType >= WL_ENET && moduleType < OTHER_MODULE ? names[moduleType] : "Unknown";
}

bool runsDomainManager(int moduleType)
{
    return moduleType == WL_ENET || (moduleType >= WL_ENETFCOE && moduleType <= WL_G2ENETFCOE);
}

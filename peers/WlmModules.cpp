// The domain manager's operations for the enclosures of the domain, their modules and their servers.
#include "peers/WlmCall.h"
#include "support/ErrorTable.h"
#include "support/Text.h"
#include "support/TuvoLog.h"
#include "wlmbindH.h"

using namespace wlmbind;

static std::string enclosureId(int enclosure)
{
    return "enc" + intToString(enclosure);
}

// The module's own part of a record. Both of the domain manager's interfaces name the same things alike.
template <class Info>
static WlmModuleRecord missingModule(const Info &info, const std::string &enclosureSerial)
{
    WlmModuleRecord record;
    record.BayNumber = info.bay;
    record.EnclosureId = copyString(info.enclosureId.c_str());
    record.PartNumber = copyString(info.partNumber.c_str());
    record.ProductName = copyString(info.productName.c_str());
    record.FirmwareVersion = copyString(info.fwRev.c_str());
    record.EnclosureSerial = copyString(enclosureSerial.c_str());
    record.ModuleId = record.EnclosureSerial + ":" + intToString(record.BayNumber);
    record.IsMissing = true;
    return record;
}

// --- One enclosure

static _tswlm__showEnclosure enclosureRequest(int enclosure, bool configAndStatus = false)
{
    _tswlm__showEnclosure request;
    request.id = enclosureId(enclosure);
    request.toDepth = 4;
    request.showInformation = true;
    request.showConfig = configAndStatus;
    request.showStatus = configAndStatus;
    request.filterBays = false;
    return request;
}

template <class Module>
static int appendMissing(const std::vector<Module *> &found, const std::string &enclosureSerial,
                         std::vector<WlmModuleRecord> &modules)
{
    for (const Module *module : found) {
        if (!module || !module->info) {
            TUVO_LOG("The soap call response for showEnclosure has invalid info Pointer");
            return TUVO_FAILED;
        }
        if (module->wlOperationalStatus == tswlm__OperationalStatus__MISSING)
            modules.push_back(missingModule(*module->info, enclosureSerial));
    }
    return TUVO_SUCCESS;
}

int fw_wlm_get_EnclosureModules(const std::string &address, const std::string &userName, int enclosure,
                                std::vector<WlmModuleRecord> &modules, const SecureString &password)
{
    auto read = [&](const _tswlm__showEnclosureResponse &answer) -> int {
        auto found = answer.enclosure;
        if (!found || !found->enetModules) {
            TUVO_LOG("The soap call response for showEnclosure has invalid pointer");
            return TUVO_FAILED;
        }
        std::string serial = found->info ? found->info->productSerialNumber : "";
        int result = appendMissing(found->enetModules->item, serial, modules);
        if (!found->fcModules)
            TUVO_LOG("There are no WL FC modules in the domain");
        else if (appendMissing(found->fcModules->item, serial, modules) != TUVO_SUCCESS)
            result = TUVO_FAILED;
        return result;
    };
    return wlmSessionCall(address, userName, password, soap_call___tswlm__showEnclosure,
                          enclosureRequest(enclosure), read);
}

int fw_wlm_get_FirmwareIncompatible(const std::string &address, const std::string &userName, int enclosure,
                                    int bay, bool &incompatible, const SecureString &password)
{
    if (address.empty())
        return TUVO_INVALID_PARAMETER;
    auto read = [&](const _tswlm__showEnclosureResponse &answer) -> int {
        if (!answer.enclosure || !answer.enclosure->enetModules) {
            TUVO_LOG("The soap call response for showEnclosure has invalid pointer");
            return TUVO_FAILED;
        }
        for (const tswlm__EnetWlModuleG1 *module : answer.enclosure->enetModules->item) {
            if (!module || !module->info) {
                TUVO_LOG("The soap call response for showEnclosure has invalid info Pointer");
                return TUVO_FAILED;
            }
            if (module->info->bay == bay &&
                module->wlOperationalStatus == tswlm__OperationalStatus__INCOMPATIBLE) {
                incompatible = true;
                break;
            }
        }
        return TUVO_SUCCESS;
    };
    return wlmSessionCall(address, userName, password, soap_call___tswlm__showEnclosure,
                          enclosureRequest(enclosure), read);
}

int fw_wlm_get_FkIpv4Addresses(std::string &second, const std::string &address, const std::string &userName,
                               int enclosure, std::string &first, const SecureString &password)
{
    auto read = [&](const _tswlm__showEnclosureResponse &answer) -> int {
        auto found = answer.enclosure;
        if (!found || !found->status || !found->info) {
            TUVO_LOG("The soap call response for showEnclosure has invalid pointer");
            return TUVO_FAILED;
        }
        if (found->status->importStatus != tswlm__ImportStatus__IMPORTED)
            return TUVO_ENCLOSURE_NOT_IMPORTED;
        if (found->info->ipFk1.empty() && found->info->ipFk2.empty()) {
            TUVO_LOG("Unable to find FK IPv4 addresses");
            return TUVO_FAILED;
        }
        first = found->info->ipFk1;
        second = found->info->ipFk2;
        return TUVO_SUCCESS;
    };
    return wlmSessionCall(address, userName, password, soap_call___tswlm__showEnclosure,
                          enclosureRequest(enclosure, true), read);
}

// --- The whole domain

static _tswld__showManagedObjects managedObjectsRequest()
{
    _tswld__showManagedObjects request;
    request.depth = 1;
    request.logFileName = "";
    return request;
}

template <class Module>
static int appendMissing(const std::vector<Module *> &found, const tswld__ArrayOfEnclosure *enclosures,
                         std::vector<WlmModuleRecord> &modules)
{
    int result = TUVO_SUCCESS;
    for (const Module *module : found) {
        if (!module || !module->commonIoModuleAttrs) {
            TUVO_LOG("The soap call response for ManagedObject has invalid info Pointer");
            return TUVO_FAILED;
        }
        if (!module->commonAttrs ||
            module->commonAttrs->wlOperationalStatus != tswld__OperationalStatus__MISSING)
            continue;
        std::string serial;
        for (const tswld__Enclosure *enclosure :
             enclosures ? enclosures->enclosure : std::vector<tswld__Enclosure *>()) {
            if (!enclosure) {
                TUVO_LOG("The soap call response for ManagedObject has invalid Pointer");
                result = TUVO_FAILED;
                break;
            }
            if (equalsIgnoreCase(enclosure->id, module->commonIoModuleAttrs->enclosureId))
                serial = enclosure->serialNumber;
        }
        modules.push_back(missingModule(*module->commonIoModuleAttrs, serial));
    }
    return result;
}

int fw_wlm_get_ManagedModules(const std::string &address, const std::string &userName,
                              std::vector<WlmModuleRecord> &modules, const SecureString &password)
{
    auto request = managedObjectsRequest();
    request.showEnclosures = request.showEnetWlModuleG1s = request.showFcWlModuleG1s = true;
    auto read = [&](const _tswld__showManagedObjectsResponse &answer) -> int {
        auto objects = answer.managedObjects;
        if (!objects || !objects->enetWlModuleG1s) {
            TUVO_LOG("The soap call response for ManagedObject has invalid pointer");
            return TUVO_FAILED;
        }
        int result = appendMissing(objects->enetWlModuleG1s->module, objects->enclosures, modules);
        if (!objects->fcWlModuleG1s)
            TUVO_LOG("The soap call response for ManagedObject has invalid pointer");
        else if (appendMissing(objects->fcWlModuleG1s->module, objects->enclosures, modules) != TUVO_SUCCESS)
            result = TUVO_FAILED;
        return result;
    };
    return wlmSessionCall(address, userName, password, soap_call___tswlm__showManagedObjects, request, read);
}

static std::string withoutPrefixLength(const std::string &address)
{
    return address.substr(0, address.find('/'));
}

int fw_wlm_get_EnclosureFkAddresses(std::string &second, const std::string &address,
                                    const std::string &userName, int enclosure, std::string &first,
                                    const SecureString &password)
{
    if (address.empty() || userName.empty() || password.empty())
        return TUVO_INVALID_PARAMETER;
    if (enclosure < 0 || enclosure > 3) {
        TUVO_LOG("Invalid enclosure index %d", enclosure);
        return TUVO_INVALID_PARAMETER;
    }
    auto request = managedObjectsRequest();
    request.id = enclosureId(enclosure);
    request.fwMode = "4.10";
    request.showEnclosures = true;
    auto read = [&](const _tswld__showManagedObjectsResponse &answer) -> int {
        if (!answer.managedObjects || !answer.managedObjects->enclosures) {
            TUVO_LOG("The soap call response for ManagedObject has invalid pointer");
            return TUVO_FAILED;
        }
        const auto &found = answer.managedObjects->enclosures->enclosure;
        if (found.empty()) {
            TUVO_LOG("Enclosure %s not found", request.id.c_str());
            return TUVO_FAILED;
        }
        for (const tswld__Enclosure *entry : found) {
            if (!entry) {
                TUVO_LOG("The soap call response for ManagedObject has invalid info Pointer");
                return TUVO_FAILED;
            }
            if (!entry->importStatus || *entry->importStatus != tswld__ImportStatus__IMPORTED) {
                TUVO_LOG("Enclosure %s not imported", request.id.c_str());
                return TUVO_ENCLOSURE_NOT_IMPORTED;
            }
            if (!entry->ipv6Fk1 && !entry->ipv6Fk2) {
                TUVO_LOG("Invalid FK IPv6 Addresses");
                return TUVO_FAILED;
            }
            if (entry->ipv6Fk1) {
                first = withoutPrefixLength(*entry->ipv6Fk1);
                TUVO_LOG("FK1 IP Address: %s", first.c_str());
            }
            if (entry->ipv6Fk2) {
                second = withoutPrefixLength(*entry->ipv6Fk2);
                TUVO_LOG("FK2 IP Address: %s", second.c_str());
            }
        }
        return TUVO_SUCCESS;
    };
    return wlmSessionCall(address, userName, password, soap_call___tswlm__showManagedObjects, request, read);
}

int fw_wlm_get_ServerPowerState(const std::string &address, const std::string &userName, bool &anyServerOn,
                                const SecureString &password)
{
    anyServerOn = false;
    auto request = managedObjectsRequest();
    request.showServers = request.showEnclosures = true;
    auto read = [&](const _tswld__showManagedObjectsResponse &answer) -> int {
        if (!answer.managedObjects || !answer.managedObjects->servers) {
            TUVO_LOG("The soap call response for ManagedObject has invalid pointer");
            return TUVO_FAILED;
        }
        for (const tswld__PhysicalServer *server : answer.managedObjects->servers->server) {
            if (!server) {
                TUVO_LOG("The soap call response for ManagedObject has invalid pointer");
                return TUVO_FAILED;
            }
            if (equalsIgnoreCase(server->powerState, "ON")) {
                anyServerOn = true;
                break;
            }
        }
        return TUVO_SUCCESS;
    };
    return wlmSessionCall(address, userName, password, soap_call___tswlm__showManagedObjects, request, read);
}

int fw_wlm_get_ModuleManagedStatus(bool &allNormal, const std::string &address, const std::string &userName,
                                   bool oddBaysOnly, const SecureString &password)
{
    allNormal = true;
    auto request = managedObjectsRequest();
    request.showEnetWlModuleG1s = true;
    auto read = [&](const _tswld__showManagedObjectsResponse &answer) -> int {
        if (!answer.managedObjects || !answer.managedObjects->enetWlModuleG1s) {
            TUVO_LOG("The soap call response for ManagedObject has invalid pointer");
            return TUVO_FAILED;
        }
        for (const auto *module : answer.managedObjects->enetWlModuleG1s->module) {
            if (!module || !module->commonIoModuleAttrs || !module->commonAttrs) {
                TUVO_LOG("The soap call response for ManagedObject has invalid info Pointer");
                return TUVO_FAILED;
            }
            bool counts = !oddBaysOnly || module->commonIoModuleAttrs->bay % 2 != 0;
            if (counts && module->commonAttrs->managedStatus != tswld__ManagedStatus__NORMAL) {
                allNormal = false;
                break;
            }
        }
        return TUVO_SUCCESS;
    };
    return wlmSessionCall(address, userName, password, soap_call___tswlm__showManagedObjects, request, read);
}

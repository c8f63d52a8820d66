// The discovery report, an XML file for the host:
//
//   ts_rom_discovery
//     enclosure          for each: name, serial_number, controller_version
//       module           for each present one: id, bay, type, product_name, part_number, firmware_version,
//                        role, address, power, health
//     domain             present; for a domain also name, installed_version, multi_enclosure, locked and
//                        external_manager
//     activation         enet_order, enet_delay, fc_order, fc_delay, as the host set them
#include "frontend/Inventory.h"
#include "frontend/TuvoInterface.h"
#include "peers/FkWrap.h"
#include "support/ErrorTable.h"
#include "support/TuvoLog.h"

#include <filesystem>
#include <iterator>
#include <libxml/parserInternals.h>
#include <libxml/tree.h>

using XmlDocument = std::unique_ptr<xmlDoc, decltype(&xmlFreeDoc)>;

static xmlNode *add(xmlNode *parent, const char *name)
{
    return xmlNewChild(parent, nullptr, BAD_CAST name, nullptr);
}

// Modules can send anything as their texts; what XML does not take becomes a question mark, as do line ends
// and other control characters.
static void add(xmlNode *parent, const char *name, const std::string &text)
{
    std::string clean;
    for (size_t at = 0; at < text.size();) {
        int length = static_cast<int>(text.size() - at);
        int character = xmlGetUTF8Char(BAD_CAST text.c_str() + at, &length);
        if (character < 0) // no UTF-8
            length = 1;
        xmlChar shortest[4]; // the only form that counts, though the library reads longer ones too
        bool printable = character >= ' ' && character != 0x7f && xmlIsCharQ(character) &&
                         xmlCopyCharMultiByte(shortest, character) == length;
        clean += printable ? text.substr(at, static_cast<size_t>(length)) : "?";
        at += static_cast<size_t>(length);
    }
    xmlNewTextChild(parent, nullptr, BAD_CAST name, BAD_CAST clean.c_str());
}

static void add(xmlNode *parent, const char *name, bool value)
{
    add(parent, name, std::string(value ? "true" : "false"));
}

// The controller's operational states, in the order of their codes.
static constexpr const char *healthTexts[] = {"Unknown",
                                              "Other",
                                              "OK",
                                              "Degraded",
                                              "Stressed",
                                              "Predictive failure",
                                              "Error",
                                              "Non-recoverable error",
                                              "Starting",
                                              "Stopping",
                                              "Stopped",
                                              "In service",
                                              "No contact",
                                              "Lost communication",
                                              "Aborted",
                                              "Dormant",
                                              "Supporting entity in error",
                                              "Completed",
                                              "Power mode",
                                              "Reserved",
                                              "Reserved"};

static const char *healthText(int state)
{
    return state >= 0 && state < static_cast<int>(std::size(healthTexts)) ? healthTexts[state]
                                                                          : healthTexts[0];
}

static void addModule(xmlNode *parent, const Enclosure &enclosure, const BayInfo_t &bay)
{
    xmlNode *module = add(parent, "module");
    add(module, "id", moduleId(enclosure, bay));
    add(module, "bay", intToString(bay.bayNumber));
    add(module, "type", std::string(moduleTypeName(bay.moduleType)));
    add(module, "product_name", bay.productName);
    add(module, "part_number", bay.partNumber);
    add(module, "firmware_version", bay.fullVersion);
    add(module, "role", std::string(roleName(bay.role)));
    add(module, "address", bay.managementAddress);
    add(module, "power", std::string(bay.status.powerState == POWERED_ON ? "on" : "off"));
    add(module, "health", std::string(healthText(bay.status.operationalStatus)));
}

static void addEnclosure(xmlNode *root, const Enclosure &enclosure)
{
    xmlNode *node = add(root, "enclosure");
    add(node, "name", enclosure.name);
    add(node, "serial_number", enclosure.serialNumber);
    add(node, "controller_version", enclosure.fk->FkFirmwareVersion);
    for (const BayInfo_t &bay : enclosure.bays) {
        if (bay.status.presence == BAY_PRESENT)
            addModule(node, enclosure, bay);
    }
}

static void addDomain(xmlNode *root, const DomainInfo &domain)
{
    xmlNode *node = add(root, "domain");
    add(node, "present", domain.present);
    if (!domain.present)
        return;
    add(node, "name", domain.name);
    add(node, "installed_version", domain.installedVersion);
    add(node, "multi_enclosure", domain.multiEnclosure);
    add(node, "locked", domain.locked);
    add(node, "external_manager", domain.externalManagerAddress);
}

int TuvoInterface::DiscoverModules(const std::string &reportFile, const DomainInfo &domain,
                                   const ActivationSettings &activation)
{
    if (context.enclosures.empty()) {
        TUVO_LOG("There is no enclosure to report: the run has logged in to no enclosure controller");
        return TUVO_INVALID_ADDRESS;
    }
    XmlDocument report(xmlNewDoc(BAD_CAST "1.0"), xmlFreeDoc);
    xmlNode *root = xmlNewNode(nullptr, BAD_CAST "ts_rom_discovery");
    xmlDocSetRootElement(report.get(), root);
    for (const Enclosure &enclosure : context.enclosures)
        addEnclosure(root, enclosure);
    addDomain(root, domain);

    xmlNode *node = add(root, "activation");
    add(node, "enet_order", activation.enetOrder);
    add(node, "enet_delay", activation.enetDelay);
    add(node, "fc_order", activation.fcOrder);
    add(node, "fc_delay", activation.fcDelay);

    if (xmlSaveFormatFileEnc(reportFile.c_str(), report.get(), "UTF-8", 1) < 0) {
        TUVO_LOG("Could not write the discovery report to %s", reportFile.c_str());
        std::error_code error;
        if (std::filesystem::is_regular_file(reportFile, error))
            std::filesystem::remove(reportFile, error); // a part of it helps nobody
        return TUVO_FILE_WRITE;
    }
    return TUVO_SUCCESS;
}

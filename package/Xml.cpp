#include "package/Xml.h"

#include "support/ErrorTable.h"
#include "support/Text.h"
#include "support/TuvoLog.h"

#include <algorithm>
#include <filesystem>
#include <libxml/hash.h>
#include <libxml/parser.h>

// A description has some kilobytes. Its tree takes over thirty times as much memory as the file.
static constexpr uintmax_t largestDescription = 1 << 20;

// A description needs no entities of its own. They could name files, or grow without measure. Naming a
// document type in another file is harmless: that file is never read.
static bool declaresEntities(const xmlDoc *document)
{
    const xmlDtd *declarations = document->intSubset;
    return declarations && (xmlHashSize(static_cast<xmlHashTable *>(declarations->entities)) > 0 ||
                            xmlHashSize(static_cast<xmlHashTable *>(declarations->pentities)) > 0);
}

int xml_loadPackageDesc(const std::string &fileName, XmlDocRoot &description)
{
    std::error_code error;
    uintmax_t size = std::filesystem::file_size(fileName, error);
    if (!error && size > largestDescription) {
        TUVO_LOG("%s is too large for a description: %ju bytes", fileName.c_str(), size);
        return TUVO_XML_PARSE;
    }
    description.document.reset(
        xmlReadFile(fileName.c_str(), nullptr, XML_PARSE_NONET | XML_PARSE_NOERROR | XML_PARSE_NOWARNING));
    if (!description.document || declaresEntities(description.document.get())) {
        TUVO_LOG("Document not parsed successfully. ");
        return TUVO_XML_PARSE;
    }
    description.root = xmlDocGetRootElement(description.document.get());
    if (!description.root) {
        TUVO_LOG("empty document");
        return TUVO_XML_EMPTY;
    }
    std::string name = reinterpret_cast<const char *>(description.root->name);
    if (name != "PackageDesc" && name != "PackageDescription") {
        TUVO_LOG("Document of the wrong type, root node must be either PackageDesc or PackageDescription");
        return TUVO_XML_FORMAT;
    }
    return TUVO_SUCCESS;
}

static xmlNode *firstNamed(xmlNode *node, const xmlChar *name)
{
    while (node && !xmlStrEqual(node->name, name))
        node = node->next;
    return node;
}

xmlNode *xml_getChild_ByName(const xmlNode *node, const char *name)
{
    return node ? firstNamed(node->children, BAD_CAST name) : nullptr;
}

xmlNode *xml_getNextSibling_SameName(const xmlNode *node)
{
    return node ? firstNamed(node->next, node->name) : nullptr;
}

bool xml_getText(const xmlNode *node, std::string &text)
{
    std::unique_ptr<xmlChar, decltype(xmlFree)> content(xmlNodeListGetString(node->doc, node->children, 1),
                                                        xmlFree);
    if (!content) {
        TUVO_LOG("xmlNodeListGetString failed");
        return false;
    }
    text = reinterpret_cast<const char *>(content.get());
    return true;
}

int getImageNames(std::vector<std::string> &names, const XmlDocRoot &description)
{
    const xmlNode *images = xml_getChild_ByName(description.root, "Images");
    const xmlNode *image = xml_getChild_ByName(images, "Image");
    if (!image) {
        TUVO_LOG("failed xml_getChild_ByName for %s", images ? "Image" : "Images");
        return TUVO_FAILED;
    }
    for (; image; image = xml_getNextSibling_SameName(image)) {
        const xmlNode *location = xml_getChild_ByName(image, "ImageLocation");
        if (!location) {
            TUVO_LOG("failed xml_getChild_ByName for %s", "ImageLocation");
            return TUVO_FAILED;
        }
        std::string name;
        if (!xml_getText(location, name))
            return TUVO_FAILED;
        if (!isPlainFileName(name)) { // it goes into paths here and into commands on the modules
            TUVO_LOG("The image name %s is not a plain file name", name.c_str());
            return TUVO_FAILED;
        }
        if (std::find(names.begin(), names.end(), name) == names.end())
            names.push_back(name);
    }
    return TUVO_SUCCESS;
}

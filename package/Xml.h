// Reading the package description, "PackageDesc.xml", as a tree. Names of elements are compared exactly.
#pragma once

#include <libxml/tree.h>

#include <memory>
#include <string>
#include <vector>

struct XmlDocRoot {
    std::unique_ptr<xmlDoc, decltype(&xmlFreeDoc)> document{nullptr, xmlFreeDoc};
    xmlNode *root = nullptr;
};

// Returns 0, or 147 for a file that is missing, too large or no XML, 148 for an empty one and 149 for other
// documents.
int xml_loadPackageDesc(const std::string &fileName, XmlDocRoot &description);

// None when there is no such child or sibling, or no node.
xmlNode *xml_getChild_ByName(const xmlNode *node, const char *name);
xmlNode *xml_getNextSibling_SameName(const xmlNode *node);

// The element's text. False, with a line in the log, when it has none.
bool xml_getText(const xmlNode *node, std::string &text);

// Appends the file name of every image, whatever module it is for, and each name once. Returns 1 when one is
// missing or unsafe.
int getImageNames(std::vector<std::string> &names, const XmlDocRoot &description);

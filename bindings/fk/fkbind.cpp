/*
 * Supplies the global symbols that the gSOAP runtime links against: the hooks for SOAP headers and
 * faults, and the namespace table. A hook does no work of its own; it passes its context to the
 * generated function of the same name inside fkbind. The runtime expects the envelope row first
 * and the encoding row second in the table, and stops at the row of null pointers, so a new
 * namespace goes between them, under the prefix that the generated code uses.
 */
#include "fkbind.h"

// The runtime calls these hooks for every context, the domain manager's included.
#define HOOK(result, name)                                                                                   \
    namespace fkbind {                                                                                       \
    result name(soap *);                                                                                     \
    }                                                                                                        \
    result name(soap *context)                                                                               \
    {                                                                                                        \
        return fkbind::name(context);                                                                        \
    }
// The runtime calls ::soap_serializeheader, which returns fkbind::soap_serializeheader(context).
// The macro also declares the inner function, so the list doesn't depend on what the generated
// header declares. A hook missing from the list would surface as an unresolved symbol at link
// time.
HOOK(void, soap_serializeheader)
HOOK(int, soap_putheader)
HOOK(int, soap_getheader)
HOOK(void, soap_serializefault)
HOOK(int, soap_putfault)
HOOK(int, soap_getfault)
HOOK(const char **, soap_faultcode)
HOOK(const char **, soap_faultsubcode)
HOOK(const char **, soap_faultstring)
HOOK(const char **, soap_faultdetail)
HOOK(const char *, soap_fault_subcode)
HOOK(const char *, soap_fault_string)
HOOK(const char *, soap_fault_detail)

#define WSS "http://docs.oasis-open.org/wss/2004/01/oasis-200401-wss-wssecurity-"

// One table for both peers: prefix, name, and a pattern that is accepted as well.
Namespace namespaces[] = {
    {"SOAP-ENV", "http://www.w3.org/2003/05/soap-envelope", "http://schemas.xmlsoap.org/soap/envelope/",
     nullptr},
    {"SOAP-ENC", "http://www.w3.org/2003/05/soap-encoding", "http://schemas.xmlsoap.org/soap/encoding/",
     nullptr},
    {"xsi", "http://www.w3.org/2001/XMLSchema-instance", "http://www.w3.org/*/XMLSchema-instance", nullptr},
    {"xsd", "http://www.w3.org/2001/XMLSchema", "http://www.w3.org/*/XMLSchema", nullptr},
    {"wsu", WSS "utility-1.0.xsd", nullptr, nullptr},
    {"wsse", WSS "secext-1.0.xsd", nullptr, nullptr},
    {"tsfk", "tsfk.xsd", nullptr, nullptr},
    {"tswlm", "http://" TUVO_WLM_HOST "/qrn/net/wlm/resourceModel", nullptr, nullptr},
    {"tswld", "http://" TUVO_WLM_HOST "/qrn/net/wlm/resourceDomain", nullptr, nullptr},
    {"ds", "http://www.w3.org/2000/09/xmldsig#", nullptr, nullptr},
    {nullptr, nullptr, nullptr, nullptr},
};

#include "fkbind.h"

namespace fkbind {

// Controllers of newer firmware may send enumeration texts that fk.h does not list: they count as
// the code 0. The generated readers call this object in place of the runtime's function.
static constexpr auto soap_code = [](const soap_code_map *codes, const char *text) {
    static const soap_code_map zero = {0, ""};
    const soap_code_map *found = ::soap_code(codes, text);
    return found || (*text >= '0' && *text <= '9') ? found : &zero;
};

#include "fkbindC.cpp"
#include "fkbindClient.cpp"

}

// The runtime calls these hooks for every context, the domain manager's included.
#define HOOK(result, name) result name(soap *context) { return fkbind::name(context); }
HOOK(void, soap_serializeheader)
HOOK(int, soap_putheader)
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

int soap_getheader(soap *context)
{
    context->header = nullptr; // or the reader would write into the caller's record
    return fkbind::soap_getheader(context);
}

#define WSS "http://docs.oasis-open.org/wss/2004/01/oasis-200401-wss-wssecurity-"

// One table for both peers: prefix, name, and a pattern that is accepted as well.
Namespace namespaces[] = {
    {"SOAP-ENV", "http://www.w3.org/2003/05/soap-envelope", "http://schemas.xmlsoap.org/soap/envelope/", nullptr},
    {"SOAP-ENC", "http://www.w3.org/2003/05/soap-encoding", "http://schemas.xmlsoap.org/soap/encoding/", nullptr},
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

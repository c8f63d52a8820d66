// What the binding generated from wlm.h needs of the SOAP runtime. wlm.h includes this file first
// of all, so a source file that uses the binding includes just "wlmbindH.h".
#pragma once

// Both bindings have envelope records of their own. A context seen from here holds these, and the
// runtime's hooks of the same names, which the whole program shares, stay out of sight.
#define WITH_STATIC
namespace wlmbind {
struct SOAP_ENV__Header;
struct SOAP_ENV__Fault;
}
using wlmbind::SOAP_ENV__Fault;
using wlmbind::SOAP_ENV__Header;
#include <stdsoap2.h>

namespace wlmbind {

// Generated in one source file and called from another, but declared nowhere.
int soap_putheader(soap *context);
void soap_serializeheader(soap *context);

// Domain managers of newer firmware may send enumeration texts that wlm.h does not list: they count
// as the code 0. The generated readers call this object in place of the runtime's function.
inline constexpr auto soap_code = [](const soap_code_map *codes, const char *text) {
    static const soap_code_map zero = {0, ""};
    const soap_code_map *found = ::soap_code(codes, text);
    return found || (text && *text >= '0' && *text <= '9') ? found : &zero;
};

// The runtime takes an envelope with an empty body for a successful answer, and a caller would read
// the defaults of a response that never came. Such a call fails with SOAP_NO_TAG instead.
inline constexpr auto soap_recv_fault = [](soap *context, int check) {
    const int missing = context->error;
    return ::soap_recv_fault(context, check) ? context->error : context->error = missing;
};

}

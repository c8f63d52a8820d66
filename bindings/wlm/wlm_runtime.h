// What the binding generated from wlm.h needs of the SOAP runtime. wlm.h includes this file first
// of all, so a source file that uses the binding includes just "wlmbindH.h".
#pragma once

// Both bindings have envelope records of their own. A context seen from here holds these, and the
// runtime's hooks of the same names, which the whole program shares, stay out of sight.
#define WITH_STATIC
namespace wlmbind {
struct SOAP_ENV__Header;
struct SOAP_ENV__Fault;
} // namespace wlmbind
using wlmbind::SOAP_ENV__Fault;
using wlmbind::SOAP_ENV__Header;
#include <stdsoap2.h>

namespace wlmbind {

// Generated in one source file and called from another, but declared nowhere.
int soap_putheader(soap *context);
void soap_serializeheader(soap *context);

} // namespace wlmbind

// The enclosure controller's SOAP binding, which soapcpp2 generates from fk.h at build time.
// Include it in source files only: it takes seconds to compile.
#pragma once

// The generated code knows no namespace, so it is included inside one. The runtime's own header
// must then refer to the envelope records there, and must not declare the hooks of fkbind.cpp.
#define WITH_STATIC
namespace fkbind {
struct SOAP_ENV__Header;
struct SOAP_ENV__Fault;
} // namespace fkbind
using fkbind::SOAP_ENV__Fault;
using fkbind::SOAP_ENV__Header;
#include <stdsoap2.h>

namespace fkbind {
#include "fkbindH.h"
int soap_putheader(soap *context);
void soap_serializeheader(soap *context);
} // namespace fkbind

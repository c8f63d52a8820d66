// The enclosure as its controller tells it: the program's stay there as a temporary user, and what stands in
// the interconnect bays. The operations return error codes.
#pragma once

#include "core/TuvoContext.h"

// Logs in as the administrator, makes the run's own user and goes on as that one. Whatever this comes to,
// leaveEnclosure must follow.
int enterEnclosure(Enclosure &enclosure, const AuthInfo &administrator,
                   int controllerKind = TuvoContext::FRAMEKEEPER);

// Logs out, and removes the run's own user.
void leaveEnclosure(Enclosure &enclosure);

// Fills the bay records, and whether there is a domain.
int readEnclosure(Enclosure &enclosure);

// How reports and logs name a module.
std::string moduleId(const Enclosure &enclosure, const BayInfo_t &bay);

// What modules and reports call a WlmRole; empty for an unknown one.
const char *roleName(int role);

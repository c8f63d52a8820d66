// What the run learns of the enclosure's domain.
#pragma once

#include "core/TuvoContext.h"

// Whether the enclosure has a domain: the controller may still report one that its managers only could have.
int getDomainModeState(const Enclosure &enclosure, bool &domainPresent);

#include "frontend/TuvoInterface.h"

#include "core/TuvoInit.h"
#include "frontend/Inventory.h"

int TuvoInterface::Initialize(const std::string &hostLog)
{
    return tuvoInit(context, hostLog);
}

TuvoInterface::~TuvoInterface()
{
    for (Enclosure &enclosure : context.enclosures)
        leaveEnclosure(enclosure);
    tuvoCleanUpFiles(context);
}

#include "frontend/TuvoInterface.h"

#include "core/TuvoInit.h"
#include "frontend/Inventory.h"
#include "package/Extract.h"

int TuvoInterface::Initialize(const std::string &hostLog)
{
    return tuvoInit(context, hostLog);
}

TuvoInterface::~TuvoInterface()
{
    for (Enclosure &enclosure : context.enclosures)
        leaveEnclosure(enclosure);
    if (!context.workingDirectory.empty()) // else the current directory is not the run's own
        deletePackageFiles();
    tuvoCleanUpFiles(context);
}

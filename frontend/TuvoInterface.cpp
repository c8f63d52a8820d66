#include "frontend/TuvoInterface.h"

#include "core/TuvoInit.h"
#include "frontend/Environment.h"

int TuvoInterface::Initialize()
{
    return tuvoInit(context, environmentFile("WL_LOG_FILE"));
}

TuvoInterface::~TuvoInterface()
{
    tuvoCleanUpFiles(context);
}

// The locks that several folders share. Who needs two of them takes them in the order of this list.
#pragma once

#include "platform/CriticalSection.h"

// Held by the WL-FC2 and the WL-FC image push to a staging module, upload included.
inline CriticalSection wlfc2ImageLock;
inline CriticalSection wlfcImageLock;

// Every read and write of a vendor-information block that belongs to a WL-FC mailbox.
inline CriticalSection mailboxLock;

// Every call to an enclosure controller.
inline CriticalSection fkSoapLock;

// The SSH library's initialisation and its single calls that need it, never a wait for a peer.
inline CriticalSection sshLock;

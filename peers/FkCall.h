// The call frame of the enclosure controller's operations, for the source files that implement them.
#pragma once

#include "peers/FkWrap.h"

#include <functional>
#include <utility>

// One exchange: makes the call with the session's header and, when it succeeded, copies its answer out, all
// under fkSoapLock. Returns the SOAP runtime's result; a fault's subcode goes to the text.
int fkExchange(fk_info_t *fk, const std::function<int()> &call, const std::function<void()> &read,
               std::string *faultSubcode = nullptr);

// An exchange that can be made once more when it was lost. For what happens outside of a session's
// operations.
int fkExchangeAgain(fk_info_t *fk, const std::function<int()> &call, const std::function<void()> &read);

enum class FkOperation { QUESTION, CHANGE };

// The same for an operation of a session: logs its failure, and logs in again when the session or the
// exchange was lost. Then the call is made a second time, unless it may have changed something already.
// Returns an error code.
int fkCall(fk_info_t *fk, FkOperation kind, const std::function<int()> &call,
           const std::function<void()> &read);

// Calls an operation's stub with the request's values and hands the answer to read. The answer lives in
// memory that the exchange releases, so read copies what it needs.
template <class Answer, class Stub, class Read, class... Values>
int fkAsk(fk_info_t *fk, Stub stub, Read read, const Values &...values)
{
    Answer answer;
    return fkCall(
        fk, FkOperation::QUESTION,
        [&] { return stub(fk->Soap.get(), fk->EndPoint.c_str(), "", values..., &answer); },
        [&] { read(std::as_const(answer)); });
}

// The same for what changes something. Its answer says no more than that all went well.
template <class Answer, class Stub, class... Values>
int fkChange(fk_info_t *fk, Stub stub, const Values &...values)
{
    Answer answer;
    return fkCall(
        fk, FkOperation::CHANGE,
        [&] { return stub(fk->Soap.get(), fk->EndPoint.c_str(), "", values..., &answer); }, [] {});
}

// Whether this is the number of an interconnect bay; logs when it is not.
bool isBay(int bay);

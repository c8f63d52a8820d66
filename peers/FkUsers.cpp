// The enclosure controller's operations for its user accounts.
#include "fkbind.h"
#include "peers/FkCall.h"
#include "support/ErrorTable.h"
#include "support/TuvoLog.h"

#include <array>

using namespace fkbind;

// The binding's requests hold texts that it only reads as pointers to changeable ones.
static char *text(const std::string &value)
{
    return const_cast<char *>(value.c_str());
}

int fw_fk_userExists(fk_info_t *fk, bool &exists, const std::string &userName)
{
    return fkAsk<xsd__boolean>(
        fk, soap_call_tsfk__userExists, [&](const auto &answer) { exists = answer == 1; }, text(userName));
}

int fw_fk_add_User(fk_info_t *fk, const std::string &userName, const SecureString &password)
{
    return fkChange<_tsfk__addUserResponse>(fk, soap_call_tsfk__addUser, text(userName),
                                            const_cast<char *>(password.text()));
}

int fw_fk_set_UserFullname(fk_info_t *fk, const std::string &userName, const std::string &fullName)
{
    return fkChange<_tsfk__setUserFullnameResponse>(fk, soap_call_tsfk__setUserFullname, text(userName),
                                                    text(fullName));
}

int fw_fk_getUserFullName(fk_info_t *fk, const std::string &userName, std::string &fullName)
{
    return fkAsk<_tsfk__getUserInfoResponse>(
        fk, soap_call_tsfk__getUserInfo,
        [&](const auto &answer) { fullName = copyString(answer.userInfo.fullname); }, text(userName));
}

int fw_fk_set_UserBayAcl(fk_info_t *fk, const std::string &userName, int acl)
{
    return fkChange<_tsfk__setUserBayAclResponse>(fk, soap_call_tsfk__setUserBayAcl, text(userName),
                                                  static_cast<tsfk__userAcl>(acl));
}

template <size_t count>
static void fillBays(std::array<_tsfk__bayAccess, count> &bays)
{
    for (size_t i = 0; i < count; i++) {
        bays[i].bayNumber = static_cast<xsd__byte>(i + 1);
        bays[i].access = xsd__boolean__true;
    }
}

int fw_fk_add_UserBayAccess(fk_info_t *fk, const std::string &userName)
{
    std::array<_tsfk__bayAccess, 16> blades;
    std::array<_tsfk__bayAccess, bayCount> trays;
    fillBays(blades);
    fillBays(trays);
    _tsfk__enclosureBaysSelection everything = {};
    everything.fkAccess = xsd__boolean__true;
    everything.bladeBays = {static_cast<int>(blades.size()), blades.data()};
    everything.interconnectTrayBays = {static_cast<int>(trays.size()), trays.data()};
    return fkChange<_tsfk__addUserBayAccessResponse>(fk, soap_call_tsfk__addUserBayAccess, text(userName),
                                                     everything);
}

// Controllers may compare user names without regard to case.
static bool isOwnAccount(const fk_info_t *fk, const std::string &userName)
{
    return equalsIgnoreCase(userName, fk->UserName);
}

int fw_fk_create_user(fk_info_t *fk, const std::string &userName, const SecureString &password)
{
    if (isOwnAccount(fk, userName)) {
        TUVO_LOG("The login for the enclosure controller %s is %s, but that name is the one of the temporary "
                 "user: log in as another administrator",
                 fk->Address.c_str(), fk->UserName.c_str());
        return TUVO_ADD_USER;
    }
    fk->TemporaryUser = userName;
    bool exists = false;
    if (fw_fk_userExists(fk, exists, userName) == TUVO_SUCCESS && exists) {
        TUVO_LOG("User already exists");
        if (fw_fk_remove_user(fk, userName) != TUVO_SUCCESS) {
            TUVO_LOG("Failed to delete the user");
            return TUVO_REMOVE_USER;
        }
    }
    if (fw_fk_add_User(fk, userName, password) != TUVO_SUCCESS) {
        if (fk->LastFkError == FK_ERROR_WLMUSER_NOT_CREATED_BY_FWLIB)
            TUVO_LOG("The enclosure controller %s has a user %s that this program did not make: rename or "
                     "delete that user",
                     fk->Address.c_str(), userName.c_str());
        return TUVO_ADD_USER;
    }
    if (fw_fk_set_UserFullname(fk, userName, ownUserFullName) != TUVO_SUCCESS) {
        TUVO_LOG("Failed to set the name of the User");
        return TUVO_SET_USER_NAME;
    }
    return TUVO_SUCCESS;
}

int fw_fk_remove_user(fk_info_t *fk, const std::string &userName)
{
    if (isOwnAccount(fk, userName)) {
        TUVO_LOG("The user %s is not deleted: the connection to %s was made with it", userName.c_str(),
                 fk->Address.c_str());
        return TUVO_REMOVE_USER;
    }
    bool exists = false;
    if (fw_fk_userExists(fk, exists, userName) == TUVO_SUCCESS && !exists) {
        TUVO_LOG("user does not exist!!");
        return TUVO_SUCCESS;
    }
    std::string fullName;
    int result = fw_fk_getUserFullName(fk, userName, fullName);
    if (result != TUVO_SUCCESS) {
        TUVO_LOG("fw_fk_getUserFullName failed");
        return result;
    }
    // An empty full name is that of a user whom an earlier run made but could not name any more.
    if (!fullName.empty() && !equalsIgnoreCase(fullName, ownUserFullName)) {
        fk->LastFkError = FK_ERROR_WLMUSER_NOT_CREATED_BY_FWLIB;
        TUVO_LOG("FK_ERROR_WLMUSER_NOT_CREATED_BY_FWLIB");
        return TUVO_SUCCESS;
    }
    result = fkChange<_tsfk__removeUserResponse>(fk, soap_call_tsfk__removeUser, text(userName));
    if (result == TUVO_SUCCESS)
        TUVO_LOG("User successfully deleted");
    return result;
}

int fw_fk_cleanup_temp_user(fk_info_t *fk)
{
    if (fk->TemporaryUser.empty())
        return TUVO_SUCCESS;
    fk->SessionUserName = fk->UserName;
    fk->SessionPassword = fk->Password;
    auto removeUser = [&] {
        int result = reloginFk(fk);
        return result == TUVO_SUCCESS ? fw_fk_remove_user(fk, fk->TemporaryUser) : result;
    };
    // An administrator that stays is worse than a second try, and one lost exchange is enough for that.
    int result = removeUser();
    if (result != TUVO_SUCCESS)
        result = removeUser();
    if (result == TUVO_SUCCESS)
        fk->TemporaryUser.clear();
    else
        TUVO_LOG("Could not delete the User %s on the enclosure controller %s: %s. It is an administrator: "
                 "delete it there, or let the next run do so",
                 fk->TemporaryUser.c_str(), fk->Address.c_str(), GetErrorString(result));
    return result;
}

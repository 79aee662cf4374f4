#pragma once

#include "core/SORepository.h"
#include "player/LocalPlayerInfo.h"
#include "player/RemoteUserInfo.h"

namespace quorbel {

// The player of this device; instance() is his only record. It joins what he has entered in the game, what
// the social network tells and what the server knows. Others see the name that he has entered, and either a
// preset avatar or, when the avatar's index is -1, his picture on the social network.
class UserInfo : public RemoteUserInfo {
 public:
  // SAVE_DATA carries a bool: true asks to fetch the server's copy, false asks to update it.
  static constexpr const char *SAVE_DATA = "SAVE_DATA", *LOAD_DATA = "LOAD_DATA", *CHANGE = "CHANGE";
  static const std::shared_ptr<UserInfo>& instance();
  static bool exists();  // whether instance() has been called; for callers that must not create the record
  UserInfo();

  using RemoteUserInfo::name;
  std::string name() const override { return local_.name; }
  void name(std::string v) override;
  const std::string& surname() const { return local_.surname; }  // how texts address him
  void surname(std::string v) { local_.surname = std::move(v); }
  LocalPlayerInfo& local() { return local_; }  // e-mail, birthday and the like; call save() after a change
  const LocalPlayerInfo& local() const { return local_; }

  int gender() const override { return fbInfo()->gender; }
  void gender(int code) { fbInfo()->gender = code; }
  using RemoteUserInfo::avatarStr;
  std::string avatarStr() const override;
  using RemoteUserInfo::avatarIndex;
  void avatarIndex(int v) override;

  bool hasData() const { return hasData_; }  // whether he has ever saved his profile
  void load();
  void save(bool justUpdate = false);
  // Saves the record on this device only, without having it sent to the server.
  void keep();
  // Forgets the player's account on the social network.
  void reinit();
  // Forgets the access token after a logout from the social network. The profile stays as it was saved.
  void loggedOut();

  using RemoteUserInfo::setFBinfo;
  // `data` is the social network's reply to a login. It replaces the profile the first time, and later
  // whenever the account, the gender, the name or the e-mail has changed.
  void setFBinfo(const Value& data, bool needSave = true) override;
  void fromGameObject(const Value& data) override;  // takes over the server's copy without saving it
  Value toGameObject() const override;              // what is sent to the server

 protected:
  void build() override;

 private:
  bool isNews(const Value& data) const;
  void fromObject(const Value& stored);
  Value toObject() const;  // the record as it is stored, with the access token

  SORepository store_, token_;
  LocalPlayerInfo local_;
  // The social account in use before the last reinit(). A login with another account clears the e-mail.
  std::string former_;
  bool hasData_ = false, fbPriority_ = true;
};

}  // namespace quorbel

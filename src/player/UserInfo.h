#pragma once

#include "core/SORepository.h"
#include "player/LocalPlayerInfo.h"
#include "player/RemoteUserInfo.h"

namespace quorbel {

// The player of this device; the one record is instance(). Joins what was entered in the game, what the
// social network tells and the server's copy. Shown are the name entered here and either a preset avatar or,
// with the index -1, the network's picture.
class UserInfo : public RemoteUserInfo {
 public:
  // SAVE_DATA brings a bool: true when the server's copy should be fetched, false when it should be updated.
  static constexpr const char *SAVE_DATA = "SAVE_DATA", *LOAD_DATA = "LOAD_DATA", *CHANGE = "CHANGE";
  static const std::shared_ptr<UserInfo>& instance();
  static bool exists();  // for callers that must not create it
  UserInfo();

  using RemoteUserInfo::name;
  std::string name() const override { return local_.name; }
  void name(std::string v) override;
  const std::string& surname() const { return local_.surname; }  // how texts address the player
  void surname(std::string v) { local_.surname = std::move(v); }
  LocalPlayerInfo& local() { return local_; }  // e-mail, birthday and the like; save() keeps changes
  const LocalPlayerInfo& local() const { return local_; }

  int gender() const override { return fbInfo()->gender; }
  void gender(int code) { fbInfo()->gender = code; }
  using RemoteUserInfo::avatarStr;
  std::string avatarStr() const override;
  using RemoteUserInfo::avatarIndex;
  void avatarIndex(int v) override;

  bool hasData() const { return hasData_; }  // saved at least once
  void load();
  void save(bool justUpdate = false);
  void keep();       // on this device only: the server knows it
  void reinit();     // forgets the social account
  void loggedOut();  // of the social network: its token goes, the profile stays as it was saved

  using RemoteUserInfo::setFBinfo;
  // What a login at the social network answers. It replaces the profile the first time and whenever account,
  // gender, name or e-mail are others than before.
  void setFBinfo(const Value& data, bool needSave = true) override;
  void fromGameObject(const Value& data) override;  // the server's copy; saves nothing
  Value toGameObject() const override;              // what the server is told

 protected:
  void build() override;

 private:
  bool isNews(const Value& data) const;
  void fromObject(const Value& stored);
  Value toObject() const;  // with the token

  SORepository store_, token_;
  LocalPlayerInfo local_;
  std::string former_;  // the social account before the last reset: it tells whose the e-mail is
  bool hasData_ = false, fbPriority_ = true;
};

}  // namespace quorbel

#pragma once

#include "player/FBPlayerInfo.h"
#include "player/PlayerInfo.h"

namespace quorbel {

// Another person, as the server and the social network describe them.
class RemoteUserInfo : public PlayerInfo {
 public:
  using Profile = std::shared_ptr<FBPlayerInfo>;
  RemoteUserInfo() : PlayerInfo(AvatarBorderEnum::FRIEND) {}

  // The social profile: a record to hold from now on, or data to fill the held one with.
  virtual void setFBinfo(Profile profile, bool needSave = true);
  virtual void setFBinfo(const Value& data, bool needSave = true);
  const Profile& fbInfo() const { return fbInfo_; }
  const std::string& facebook_id() const { return facebook_id_; }
  void facebook_id(std::string id);

  std::string avatarStr() const override;  // the profile's picture unless a preset is chosen
  using PlayerInfo::avatarStr;
  std::string avatarURL() const;

  virtual void fromGameObject(const Value& data);
  virtual Value toGameObject() const;
  void updateGameInfo(const Value& data);
  bool hasDefenseChallenge() const { return hasDefenseChallenge_; }
  bool isFBFriend() const { return isFBFriend_; }

  int getEndLockTime() const;  // seconds until nobody else's duel holds this person
  bool canPlayMultiplayer() const { return getEndLockTime() <= 0; }
  virtual void dispose();  // lists fill the record anew

 private:
  std::string facebook_id_;
  Profile fbInfo_;
  bool hasDefenseChallenge_ = false, isFBFriend_ = false;
  int lockEnd_ = 0;  // seconds since the program started
};
using PlayerRef = std::shared_ptr<RemoteUserInfo>;

}  // namespace quorbel

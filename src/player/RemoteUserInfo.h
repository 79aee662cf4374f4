#pragma once

#include "player/FBPlayerInfo.h"
#include "player/PlayerInfo.h"

namespace quorbel {

// A player as the server and the social network describe him.
class RemoteUserInfo : public PlayerInfo {
 public:
  using Profile = std::shared_ptr<FBPlayerInfo>;
  RemoteUserInfo() : PlayerInfo(AvatarBorderEnum::FRIEND) {}

  // Sets the profile on the social network. The first function takes over a whole profile, the second fills
  // the present one with the network's data.
  virtual void setFBinfo(Profile profile, bool needSave = true);
  virtual void setFBinfo(const Value& data, bool needSave = true);
  const Profile& fbInfo() const { return fbInfo_; }
  const std::string& facebook_id() const { return facebook_id_; }
  void facebook_id(std::string id);

  std::string avatarStr() const override;  // the social profile's picture unless a preset is chosen
  using PlayerInfo::avatarStr;
  std::string avatarURL() const;

  virtual void fromGameObject(const Value& data);
  virtual Value toGameObject() const;
  void updateGameInfo(const Value& data);
  bool hasDefenseChallenge() const { return hasDefenseChallenge_; }
  bool isFBFriend() const { return isFBFriend_; }

  // Seconds until the player of this device may challenge this person again.
  int getEndLockTime() const;
  bool canPlayMultiplayer() const { return getEndLockTime() <= 0; }
  // Empties the record, so that it can be filled for somebody else.
  virtual void dispose();

 private:
  std::string facebook_id_;
  Profile fbInfo_;
  bool hasDefenseChallenge_ = false, isFBFriend_ = false;
  int lockEnd_ = 0;  // seconds since the program started
};
using PlayerRef = std::shared_ptr<RemoteUserInfo>;

}  // namespace quorbel

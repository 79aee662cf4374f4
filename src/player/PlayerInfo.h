#pragma once

#include <memory>
#include <string>

#include "device/EventDispatcher.h"
#include "player/BasePlayerInfo.h"

namespace quorbel {

// The ring around an avatar tells who it is.
struct AvatarBorderEnum {
  static constexpr int SELF = 0, CHAMPION = 1, SUPER_CHAMPION = 2, BEATEN_CHAMPION = 3, FRIEND = 4;
};

// Somebody who takes part in a game or stands in a list: the player, a friend, a champion or another
// opponent. Raises "change" each time the score is written.
class PlayerInfo : public EventDispatcher {
 public:
  static constexpr int FB_AVATAR_ID = -1;  // the index of somebody who has no preset avatar
  static constexpr const char* CHANGE = "change";
  explicit PlayerInfo(int type) : type_(type) {}

  const std::string& userID() const { return userID_; }  // the number that the server knows him by
  void userID(std::string v) { userID_ = std::move(v); }
  virtual std::string name() const { return name_; }
  virtual void name(std::string v) { name_ = std::move(v); }
  int type() const { return type_; }  // an AvatarBorderEnum
  void type(int v) { type_ = v; }
  virtual int gender() const { return 1; }

  // The text that describes a drawn avatar ("v3:..."), a picture's address, the paths of a champion's two
  // pictures joined by ",", or "empty".
  virtual std::string avatarStr() const { return avatarStr_; }
  virtual void avatarStr(std::string v) { avatarStr_ = std::move(v); }
  int avatarIndex() const { return avatarIndex_; }
  virtual void avatarIndex(int v);  // chooses a preset avatar and takes its text

  int score() const { return score_; }  // the points in the running game
  void score(int v);
  virtual int getScore(bool /*saveScoreAndShowAtNextTime*/ = false) { return score_; }

 private:
  std::string userID_, name_, avatarStr_ = BasePlayerInfo::EMPTY;
  int type_, avatarIndex_ = FB_AVATAR_ID, score_ = 0;
};
using PlayerPtr = std::shared_ptr<PlayerInfo>;

}  // namespace quorbel

#include "player/RemoteUserInfo.h"

#include <algorithm>

#include "core/TextUtils.h"
#include "device/Clock.h"

namespace quorbel {

void RemoteUserInfo::setFBinfo(Profile profile, bool /*needSave*/) {
  if (!profile) return;
  fbInfo_ = std::move(profile);
  PlayerInfo::name(fbInfo_->name.empty() ? fbInfo_->firstName + " " + fbInfo_->lastName : fbInfo_->name);
  facebook_id_ = fbInfo_->facebook_id;
  isFBFriend_ = true;
}

void RemoteUserInfo::setFBinfo(const Value& data, bool needSave) {
  auto profile = fbInfo_ ? fbInfo_ : std::make_shared<FBPlayerInfo>();
  profile->fill(data);
  setFBinfo(profile, needSave);
}

void RemoteUserInfo::facebook_id(std::string id) {
  facebook_id_ = std::move(id);
  if (fbInfo_) fbInfo_->facebook_id = facebook_id_;
}

std::string RemoteUserInfo::avatarStr() const {
  return fbInfo_ && avatarIndex() == FB_AVATAR_ID ? fbInfo_->avatar : PlayerInfo::avatarStr();
}

std::string RemoteUserInfo::avatarURL() const {
  return fbInfo_ && !fbInfo_->avatar.empty() ? fbInfo_->avatar : BasePlayerInfo::EMPTY;
}

void RemoteUserInfo::fromGameObject(const Value& data) {
  userID(data["id"].text());
  PlayerInfo::name(TextUtils::replace(data["name"].text()));
  PlayerInfo::avatarStr(data["avatar"].text());
  if (data.has("facebook_id")) facebook_id(data["facebook_id"].text());
  if (data.has("fb_friend")) isFBFriend_ = data["fb_friend"].truthy();
  constexpr std::int64_t LONGEST = 1000000000;  // seconds
  const int reserved = int(std::min(data["reserve_expiration_timeout"].integer(), LONGEST));
  lockEnd_ = reserved > 0 ? reserved + int(Clock::uptime() / 1000) : 0;
  updateGameInfo(data);
}

Value RemoteUserInfo::toGameObject() const {
  Value data = Value::Map{{"id", userID()}, {"name", name()}, {"avatar", avatarStr()}};
  if (!facebook_id_.empty()) data.set("facebook_id", facebook_id_);
  return data;
}

void RemoteUserInfo::updateGameInfo(const Value& data) {
  userID(data["id"].text());
  hasDefenseChallenge_ = data["has_defense_challenge"].integer() != 0;
}

int RemoteUserInfo::getEndLockTime() const { return lockEnd_ - int(Clock::uptime() / 1000); }

void RemoteUserInfo::dispose() {
  userID("");
  PlayerInfo::name("");
  facebook_id_.clear();
  if (fbInfo_) fbInfo_->hardDispose();
  fbInfo_ = nullptr;
}

}  // namespace quorbel

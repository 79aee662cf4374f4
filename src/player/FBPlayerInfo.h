#pragma once

#include <memory>

#include "player/BasePlayerInfo.h"

namespace quorbel {

// Somebody's profile on the social network: the player's own, or a friend's.
class FBPlayerInfo : public BasePlayerInfo {
 public:
  std::string facebook_id, email;
  int gender = 0;  // 1 man, 2 woman
  std::string genderStr;
  std::string birthdate;  // DD-MM-YYYY
  std::string city, country;
  std::string firstName;
  std::string lastName;  // its initial and "."

  // The address of somebody's picture; empty without an id.
  static std::string getAvatarURL(const std::string& id, const std::string& type = "large");
  static std::shared_ptr<FBPlayerInfo> getFromObject(const Value& item);  // an item of the friend list

  void fill(const Value& data) override;  // what a login answers, or the stored form
  // The stored form. It holds the access token, which may be kept in protected storage only.
  Value toObject() const;
  void reinit() { facebook_id.clear(); }
  void forgetToken() { accessToken_.clear(); }
  void hardDispose() { *this = FBPlayerInfo(); }

 private:
  void fillBirthdate(const Value& user);
  void fillPlace(const Value& user);

  std::string accessToken_;  // nobody reads it from here
};

}  // namespace quorbel

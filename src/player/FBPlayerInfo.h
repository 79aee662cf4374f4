#pragma once

#include <memory>

#include "player/BasePlayerInfo.h"

namespace quorbel {

// The profile of the player or of a friend on the social network.
class FBPlayerInfo : public BasePlayerInfo {
 public:
  std::string facebook_id, email;
  int gender = 0;  // 1 man, 2 woman
  std::string genderStr;
  std::string birthdate;  // DD-MM-YYYY
  std::string city, country;
  std::string firstName;
  std::string lastName;  // only the initial and a full stop

  // Returns the address of the person's picture; empty without an id.
  static std::string getAvatarURL(const std::string& id, const std::string& type = "large");
  // Makes the profile of one friend in the network's friend list.
  static std::shared_ptr<FBPlayerInfo> getFromObject(const Value& item);

  // `data` is the network's reply to a login, or what toObject() has returned.
  void fill(const Value& data) override;
  // Returns the profile as it is stored. It includes the access token, which may be kept in protected storage
  // only.
  Value toObject() const;
  void reinit() { facebook_id.clear(); }
  void forgetToken() { accessToken_.clear(); }
  void hardDispose() { *this = FBPlayerInfo(); }

 private:
  void fillBirthdate(const Value& user);
  void fillPlace(const Value& user);

  std::string accessToken_;  // only toObject() gives it out
};

}  // namespace quorbel

#pragma once

#include "player/BasePlayerInfo.h"

namespace quorbel {

// The profile that the player entered in the game.
class LocalPlayerInfo : public BasePlayerInfo {
 public:
  std::string birthdate;  // DD-MM-YYYY
  std::string genderStr, city, country, email;
  bool subsNews = false, subsTips = false;

  void fill(const Value& data) override;
  Value toObject() const;  // the profile as it is stored
};

}  // namespace quorbel

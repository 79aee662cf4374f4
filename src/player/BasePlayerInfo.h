#pragma once

#include <string>

#include "device/Value.h"

namespace quorbel {

// A profile: entered by the player, or told by the social network.
class BasePlayerInfo {
 public:
  static constexpr const char* EMPTY = "empty";
  virtual ~BasePlayerInfo() = default;

  std::string name, avatar = EMPTY;
  std::string surname;  // how texts address the player

  virtual void fill(const Value& data) {
    name = data["name"].text();
    avatar = data["avatar"].text();
  }
};

}  // namespace quorbel

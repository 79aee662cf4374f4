#pragma once

#include <string>

#include "device/Value.h"

namespace quorbel {

// What is known of a person: his name, his avatar and how texts address him. LocalPlayerInfo adds what the
// player enters in the game, FBPlayerInfo what the social network tells.
class BasePlayerInfo {
 public:
  static constexpr const char* EMPTY = "empty";
  virtual ~BasePlayerInfo() = default;

  std::string name, avatar = EMPTY;
  std::string surname;  // how texts address the person

  virtual void fill(const Value& data) {
    name = data["name"].text();
    avatar = data["avatar"].text();
  }
};

}  // namespace quorbel

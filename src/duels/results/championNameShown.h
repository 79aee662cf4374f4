#pragma once

#include "core/Config.h"
#include "device/Utf8.h"
#include "player/PlayerInfo.h"

namespace quorbel {

// A champion's name as the results of duels tell it: a very long one is cut.
inline std::string championNameShown(const PlayerPtr& champion) {
  const auto name = Utf8::decode(champion ? champion->name() : "");
  const auto limit = std::size_t(Config::championNameLimit());
  return Utf8::encode(name.size() > limit ? name.substr(0, limit - 3) + U"..." : name);
}

}  // namespace quorbel

#pragma once

#include <memory>
#include <string>

#include "device/Value.h"

namespace quorbel {

// A champion as the game's content describes him. Levels that name the same champion share one record.
struct ChampionVO {
  int id = 0;
  std::string name, avatar;
  int gender = 1;        // 2: a woman
  int missionID = -1;    // above 0: the mission that guards the champion
  bool isSuper = false;  // the super champion of some level
  int low_min_score = 0, low_max_score = 0;
  int medium_min_score = 0, medium_max_score = 0;
  int high_min_score = 0, high_max_score = 0;

  // Reads a row of the table Champion. `resolution` is "sd" or "hd".
  void parse(const Value& row, const std::string& resolution);
};

using ChampionPtr = std::shared_ptr<ChampionVO>;

}  // namespace quorbel

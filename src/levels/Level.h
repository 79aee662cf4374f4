#pragma once

#include <array>
#include <memory>
#include <vector>

#include "duels/ChampionVO.h"
#include "levels/LevelEnum.h"

namespace quorbel {

// One level of the map: six champions and their super champion.
struct Level {
  int id = 0;
  int index = 0;  // the level number; its place on the map is its position (see LevelSystem)
  int type = LevelEnum::TYPE_DEFAULT;
  int special_theme = 0;  // restricts the level's questions and quizzes; 0: none
  int location = 0;       // their pool: 1 the first level, 2 special levels, 0 the others
  std::array<ChampionPtr, 6> champions;
  ChampionPtr superChampion;

  std::vector<int> misisons() const;  // ids of the missions that guard its champions
};

using LevelPtr = std::shared_ptr<const Level>;

}  // namespace quorbel

#pragma once

#include <array>
#include <memory>
#include <vector>

#include "duels/ChampionVO.h"
#include "levels/LevelEnum.h"
#include "server/content/QuestionEnum.h"

namespace quorbel {

// One level of the map: six champions and their super champion.
struct Level {
  int id = 0;
  int index = 0;  // the level's number; its place on the map is its position (see LevelSystem)
  int type = LevelEnum::TYPE_DEFAULT;
  int special_theme = 0;  // its questions and quizzes come from this special theme; 0: from the ordinary ones
  int location = QuestionEnum::LOCATION_REGULAR_GAME;  // the pool that they are taken from
  std::array<ChampionPtr, 6> champions;
  ChampionPtr superChampion;

  // Returns the ids of the missions that the player has to accomplish before some of the champions.
  std::vector<int> misisons() const {
    std::vector<int> ids;
    for (const auto& champion : champions)
      if (champion->missionID > 0) ids.push_back(champion->missionID);
    return ids;
  }
};

using LevelPtr = std::shared_ptr<const Level>;

}  // namespace quorbel

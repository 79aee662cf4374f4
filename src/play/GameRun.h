#pragma once

#include "duels/ChampionInfo.h"
#include "levels/Level.h"
#include "play/GameRoad.h"
#include "play/QuestionGameTimer.h"
#include "play/QuestionManager.h"
#include "player/UserInfo.h"

namespace quorbel {

// One game from its start to its result: where it is played, by whom and with what.
struct GameRun {
  const GameRoad& road;
  int position, championIndex, questionIndex;  // see LevelSystem
  LevelPtr level;
  std::shared_ptr<UserInfo> player;
  std::shared_ptr<ChampionInfo> playerAI;  // the champion of a duel, played by the computer
  std::shared_ptr<QuestionManager> questions;
  std::shared_ptr<QuestionGameTimer> timer;
  ThemeVO playerTheme{}, opponentTheme{};  // only in duels, once they are chosen
};

}  // namespace quorbel

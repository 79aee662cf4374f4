#pragma once

namespace quorbel {

struct GameTypeEnum {
  static constexpr int QUESTION = 0;        // one question for one token of a champion
  static constexpr int CHAMPION = 1;        // duel against one of a level's six champions
  static constexpr int SUPER_CHAMPION = 2;  // duel against the level's super champion
  static constexpr int DEFI_DEFENSE = 3;    // duel between players: the defender records the score to beat
  static constexpr int DEFI_ATTACK = 4;     // duel between players: the attacker tries to beat that score
  static constexpr int MISSION = 5;

  static constexpr bool isDuel(int gameType) { return gameType >= CHAMPION && gameType <= DEFI_ATTACK; }
};

}  // namespace quorbel

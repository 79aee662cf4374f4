#pragma once

#include <string>

#include "Player.h"
#include "achievements/AchievementController.h"
#include "duels/ChampionInfo.h"
#include "levels/LevelProgress.h"

namespace quorbel {

// Half a year of one simulated player with the game: sittings of a quarter of an hour, on most days, mostly
// in the evening. He works his way along the map; after the last level he plays against others.
class Life {
 public:
  static constexpr int DAYS = 183;
  struct Moment {
    double minutes = 0;  // played so far
    int sitting = 0, day = 0;
    auto operator<=>(const Moment&) const = default;
  };
  struct Step {
    std::string badge;  // its id
    int target;
    Moment when;
  };

  Life();
  void live();
  const std::vector<Step>& steps() const { return steps_; }  // of all badges, in the order they were reached
  const std::vector<int>& sittings() const { return sittings_; }  // the day of each

 private:
  void sit(double minutes);
  void playOne();
  void playQuestion(int champion, int slot);
  void playDuel(int champion);
  void playOthers();
  void count(const BadgeEvent& event);
  void answered(int gameType, const Player::Answer& answer);
  void finished(BadgeEvent result);
  void check(const AchievementSet::Ids& ids = {});
  void pass(double seconds);

  Player player_;
  bool isSocial_, isEarly_;
  std::string birthdate_;
  AchievementSet badges_;
  AchievementController controller_{badges_};
  std::shared_ptr<ChampionInfo> champion_ = make<ChampionInfo>();
  LevelProgress level_;
  int position_ = 1;  // the position of the level that he plays
  std::vector<Step> steps_;
  std::vector<int> sittings_;
  Moment now_;
};

}  // namespace quorbel

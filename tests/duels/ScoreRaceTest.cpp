#include "duels/scores/ScoreRace.h"

#include <gtest/gtest.h>

namespace quorbel {

TEST(ScoreRaceTest, NothingTellsTheOutcomeBeforeOneOfThemStops) {
  for (int player = 0; player <= 30; ++player) {
    const ScoreRace longest(player, 30);
    for (int champion = 0; champion <= 30; ++champion) {
      const ScoreRace race(player, champion);
      EXPECT_LT(race.length(), 4.2);  // the verdict is seen before the screen leaves
      EXPECT_EQ(race.at(race.length()), (ScoreRace::Scores{player, champion}));
      for (double time = 0; time < race.decided() - 0.001; time += 0.05) {
        const auto shown = race.at(time);
        EXPECT_EQ(shown.player, shown.champion);
        if (champion < player) {
          EXPECT_LE(shown.champion, champion);
        }
      }
      // Up to there it runs as against every other champion.
      const double last = std::min(race.decided(), longest.decided()) - 0.76;
      if (last > 0) {
        EXPECT_EQ(race.at(last), longest.at(last)) << player << " against " << champion;
      }
    }
  }
}

}  // namespace quorbel

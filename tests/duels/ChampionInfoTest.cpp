#include "duels/ChampionInfo.h"

#include <set>

#include "server/content/ThemeVO.h"
#include "support/DeviceTest.h"

namespace quorbel {

struct ChampionInfoTest : DeviceTest {
  ChampionInfoTest() {
    auto definition = std::make_shared<ChampionVO>();
    definition->low_min_score = definition->low_max_score = 5;
    definition->medium_min_score = definition->medium_max_score = 10;
    definition->high_min_score = 20, definition->high_max_score = 22;
    champion->initChampion(definition);
  }
  std::set<int> draws() {
    std::set<int> scores;
    for (int i = 0; i < 200; ++i) scores.insert(champion->getScore());
    return scores;
  }
  std::shared_ptr<ChampionInfo> champion = make<ChampionInfo>();
};

TEST_F(ChampionInfoTest, TheStrengthBeatenLastIsNotPlayedAgain) {
  EXPECT_EQ(draws(), (std::set{5, 10, 20, 21, 22}));
  while (champion->getScore() != 10) {
  }
  champion->saveNewRangeIndex();
  EXPECT_EQ(draws(), (std::set{5, 20, 21, 22}));
}

TEST_F(ChampionInfoTest, AScoreShownBeforeTheDuelCountsAfterIt) {
  for (int i = 0; i < 20; ++i) {
    const int shown = champion->getScore(true);
    EXPECT_EQ(champion->getScore(), shown);
  }
}

// An update of the content brings them, and the map would need half a minute to fit in a name without end.
TEST(ContentNamesTest, AreCutLikeThoseOfPlayers) {
  const Value endless(std::string(10'000, 'a'));
  ChampionVO champion;
  champion.parse(Value::Map{{"name", endless}}, "");
  ThemeVO theme;
  theme.parse(Value::Map{{"label", endless}});
  EXPECT_LT(champion.name.size(), 40u);
  EXPECT_LT(theme.label.size(), 40u);
}

}  // namespace quorbel

#include "levels/ProgressManager.h"
#include "support/DeviceTest.h"

namespace quorbel {

namespace {

using Values = std::vector<int>;

struct LevelProgressTest : testing::Test {
  void win(int champion) {
    for (int slot = 0; slot < 6; ++slot) progress.addToProgress(champion, slot, 1);
    progress.setProgress(champion, 1);
  }
  LevelProgress progress;
};

}  // namespace

TEST_F(LevelProgressTest, TokensGrowToFivePoints) {
  const struct {
    int points;
    bool isNew;
    int now, before;
  } answers[] = {{0, false, 0, -1}, {1, true, 1, -1}, {3, false, 4, 1}, {5, false, 5, 4}, {0, false, 5, 5}};
  for (const auto& answer : answers) {
    const auto change = progress.addToProgress(2, 1, answer.points);
    EXPECT_EQ(change.isNew, answer.isNew);
    EXPECT_EQ(change.points, answer.now);
    EXPECT_EQ(change.prevPoints, answer.before);
  }
  EXPECT_EQ(progress.tokens(2), (Values{0, 5}));
  EXPECT_EQ(progress.canPlayToQuestion(2, 1), Playable::SLOT_FULL);
  EXPECT_EQ(progress.canPlayToQuestion(2, 0), Playable::NOW);
  EXPECT_EQ(progress.canPlayToQuestion(2, 6), Playable::NOT_YET);
}

TEST_F(LevelProgressTest, SixTokensOpenTheDuelUntilItIsWon) {
  for (int slot = 0; slot < 6; ++slot) {
    EXPECT_EQ(progress.canPlayWithChampion(0), Playable::NOT_YET);
    progress.addToProgress(0, slot, 1);
  }
  EXPECT_EQ(progress.canPlayWithChampion(0), Playable::NOW);
  progress.setProgress(0, 0);  // a lost duel may be played again
  EXPECT_EQ(progress.canPlayWithChampion(0), Playable::NOW);
  EXPECT_TRUE(progress.setProgress(0, 1).isNew);
  EXPECT_FALSE(progress.setProgress(0, 1).isNew);
  progress.setProgress(0, 0);
  EXPECT_EQ(progress.canPlayWithChampion(0), Playable::DONE);
}

TEST_F(LevelProgressTest, SixBeatenChampionsOpenTheSuperChampion) {
  for (int champion = 0; champion < 6; ++champion) {
    EXPECT_EQ(progress.canPlayWithSuperChampion(), Playable::NOT_YET);
    win(champion);
  }
  EXPECT_EQ(progress.canPlayWithSuperChampion(), Playable::NOW);
  progress.setLevelProgress(0);
  EXPECT_EQ(progress.duels(), (Values{1, 1, 1, 1, 1, 1, 0}));
  progress.setLevelProgress(1);
  EXPECT_EQ(progress.canPlayWithSuperChampion(), Playable::DONE);
}

TEST_F(LevelProgressTest, ListsReadLikeMaps) {
  const auto list = LevelProgress::fromObject(Value::parse("[[1,3,null,5],null,[0,0,0,0,0,0,1]]"));
  const auto map = LevelProgress::fromObject(
      Value::parse(R"({"0":{"0":1,"1":3,"3":5},"2":{"0":0,"1":0,"2":0,"3":0,"4":0,"5":0,"6":1}})"));
  EXPECT_EQ(list.toObject(), map.toObject());
  EXPECT_EQ(list.tokens(0), (Values{1, 3, 0, 5}));
  EXPECT_EQ(list.duels(), (Values{0, 0, 1}));
}

struct ProgressManagerTest : DeviceTest {
  static Level level(int id, int index, int type = LevelEnum::TYPE_DEFAULT) {
    Level level;
    level.id = id, level.index = index, level.type = type;
    return level;
  }
};

TEST_F(ProgressManagerTest, ProgressSurvivesARestart) {
  const Level first = level(10, 1), second = level(20, 2), special = level(2, 9, LevelEnum::TYPE_SPECIAL);
  {
    const auto before = make<ProgressManager>();
    before->getSpecialLevels().init({{2, std::make_shared<Level>(special)}});
    before->addToProgress(first, 0, 3, 5);
    before->setLevelProgress(first, 1);
    before->addToProgress(special, 1, 0, 3);
    EXPECT_TRUE(before->levelIsOpen(second));
    EXPECT_FALSE(before->levelIsOpen(level(30, 3)));
  }
  Store::forgetAll();
  const auto after = make<ProgressManager>();
  EXPECT_EQ(after->of(first).tokens(0), (Values{0, 0, 0, 5}));
  EXPECT_EQ(after->of(special).tokens(1), (Values{3}));
  EXPECT_TRUE(after->of(second).tokens(1).empty());  // a special level's id is no level number
  EXPECT_TRUE(after->levelIsOpen(second));

  after->getDefaultLevels().init({{10, nullptr}, {20, nullptr}, {30, nullptr}});
  after->openNextLevel();  // the second is open already: what was paid for is the one behind it
  after->addToProgress(second, 0, 0, 1);
  after->setLevelProgress(second, 0);
  EXPECT_EQ(after->levelStatus(level(30, 3)), LevelEnum::STATUS_IS_OPENED);
  EXPECT_EQ(after->incLevelVisitsCount(special), 0);
  EXPECT_EQ(after->incLevelVisitsCount(special), 1);
  EXPECT_EQ(after->incLevelVisitsCount(first), -1);

  after->resetProgress();
  Store::forgetAll();
  EXPECT_FALSE(make<ProgressManager>()->levelIsOpen(second));
}

}  // namespace quorbel

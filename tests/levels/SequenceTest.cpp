#include <gtest/gtest.h>

#include "levels/sequence/SyncCreateLevelSequenceStrategy.h"

namespace quorbel {

namespace {

using Levels = BaseLevelsProgress::Levels;
using Ids = std::vector<int>;

Levels levels(const Ids& ids, int type) {
  Levels made;
  for (const int id : ids) {
    auto level = std::make_shared<Level>();
    level->id = id, level->type = type;
    level->index = 106 - id;  // default levels: 105 is the first, 101 the fifth
    made[id] = level;
  }
  return made;
}

struct SequenceTest : testing::Test {
  template <class Strategy = BaseCreateLevelSequenceStrategy>
  Ids create(const Ids& specials, int open) {
    const Levels made = levels(specials, LevelEnum::TYPE_SPECIAL);
    progress.init(made);
    return Strategy(defaults, made, progress, open).create();
  }
  int place(int id) { return progress.place(id).viewIndex; }

  const Levels defaults = levels({101, 102, 103, 104, 105}, LevelEnum::TYPE_DEFAULT);
  LevelsProgress progress;
};

}  // namespace

TEST_F(SequenceTest, SpecialLevelsKeepThePlaceThatTheyGotOnce) {
  EXPECT_EQ(create({}, 1), (Ids{105, 104, 103, 102, 101}));
  EXPECT_EQ(create({7, 3}, 1), (Ids{105, 3, 7, 104, 103, 102, 101}));
  // Two levels later there is a new one, then an old one goes.
  EXPECT_EQ(create({7, 3, 5}, 3), (Ids{105, 3, 7, 104, 103, 5, 102, 101}));
  EXPECT_EQ(create({7, 5}, 3), (Ids{105, 7, 104, 103, 5, 102, 101}));
  EXPECT_EQ(place(7), 1);
  EXPECT_EQ(place(5), 4);
  EXPECT_EQ(progress.records().count(3), 0u);
  progress.reset();
  EXPECT_EQ(create({7, 5}, 1), (Ids{105, 5, 7, 104, 103, 102, 101}));
}

TEST_F(SequenceTest, AStoredPlaceOutsideTheMapIsTheNearestOnIt) {
  progress.fromLocalObj(Value::parse(
      R"([null,{"id":1,"viewIndex":0},{"id":2,"viewIndex":0},{"id":3,"viewIndex":0,"status":2}])"));
  EXPECT_EQ(create({3}, 1).front(), 3);
  progress.deleteLevel(3);
  progress.fromLocalObj(Value::parse(R"([{"id":7,"viewIndex":40,"status":2}])"));
  EXPECT_EQ(create({7}, 1).back(), 7);
  EXPECT_EQ(place(7), 40);
}

TEST_F(SequenceTest, AnotherAccountHasItsCompletedOnesBeforeItsLastOpenLevel) {
  progress.fromLocalObj(Value::parse(
      R"([{"id":7,"viewIndex":5,"status":3},{"id":3,"viewIndex":1,"status":2},{"id":10,"viewIndex":2,"status":3}])"));
  EXPECT_EQ(create<SyncCreateLevelSequenceStrategy>({3, 7, 10}, 3), (Ids{105, 104, 10, 7, 103, 3, 102, 101}));
  EXPECT_EQ(place(7), 3);
  EXPECT_EQ(place(3), 5);
}

}  // namespace quorbel

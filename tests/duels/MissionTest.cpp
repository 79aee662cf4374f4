#include <gtest/gtest.h>

#include "duels/missions/MissionPool.h"
#include "duels/missions/MissionsProgress.h"

namespace quorbel {

TEST(MissionTest, AnswersCountTowardsTheGoal) {
  const struct {
    int goal, questions, target;
    std::vector<std::string> modes;
    std::vector<int> answers;
    int status;
    double ratio;
  } games[] = {
      {0, 4, 12, {}, {3, 0}, -1, 5 / 12.0},      // 7 points missing, 10 possible
      {0, 4, 12, {}, {3, 0, 0}, 0, 5 / 12.0},    // 5 possible
      {0, 4, 12, {}, {3, 3, 2}, 1, 13 / 12.0},   //
      {0, 4, 0, {}, {}, 1, 1},                   // nothing to do
      {1, 5, 4, {}, {0, 0, 1}, 0, 0.25},         // three more in a row, two questions
      {1, 5, 4, {}, {1, 1}, -1, 0.5},            //
      {1, 5, 2, {}, {1, 1, 0}, 1, 1},            // a complete row stays
      {2, 5, 3, {}, {0, 0, 0}, 0, 0},            //
      {2, 5, 3, {}, {1, 0, 2, 3}, 1, 1},         //
      {3, 3, 8, {"1", "3", "3"}, {0}, -1, 0},    // 5 + 5 possible
      {3, 3, 8, {"1", "3", "3"}, {0, 0}, 0, 0},  //
      {3, 3, 8, {"1", "4", "3"}, {0}, -1, 0},    // 4 names no mode: any may come
      {3, 3, 8, {}, {0}, -1, 0},                 //
  };
  MissionPool pool;
  for (const auto& game : games) {
    auto mission = std::make_shared<MissionVO>();
    mission->goal = game.goal, mission->amount_questions = game.questions;
    mission->amount_points = mission->amount_good_answers = game.target;
    mission->answer_modes = game.modes;
    const auto played = pool.getMission(*mission);
    played->bind(mission, std::make_shared<MissionProgressVO>());
    played->start();
    for (int i = 0; i < int(game.answers.size()); ++i) {
      const double promised = played->percentAfter(game.answers[std::size_t(i)]);
      played->updateQuestionStats(i, game.answers[std::size_t(i)]);
      EXPECT_DOUBLE_EQ(played->getPecent(), promised);
    }
    EXPECT_EQ(played->status(), game.status) << "goal " << game.goal << ", " << game.answers.size();
    EXPECT_EQ(played->check(), game.status == 1);
    EXPECT_DOUBLE_EQ(played->getPecent(), game.ratio);
  }
  MissionVO unknown;
  unknown.goal = 4;
  EXPECT_FALSE(pool.getMission(unknown));
}

TEST(MissionTest, OfTwoDevicesTheBetterResultsCount) {
  const struct {
    const char *own, *sent, *merged;
    bool wasBetter, needSave;
  } cases[] = {
      {R"([{"champion":1,"fails":1,"id":7,"level":2,"progress":0}])",
       R"([{"champion":1,"fails":3,"id":7,"level":2,"progress":-1}])",
       R"([{"champion":1,"fails":3,"id":7,"level":2,"progress":0}])", true, true},
      {R"([{"champion":1,"fails":1,"id":7,"level":2,"progress":1}])",
       R"([{"champion":1,"fails":1,"id":7,"level":2,"progress":2}])",
       R"([{"champion":1,"fails":1,"id":7,"level":2,"progress":2}])", true, false},
      {R"([{"champion":1,"fails":1,"id":7,"level":2,"progress":1}])", "[]",
       R"([{"champion":1,"fails":1,"id":7,"level":2,"progress":1}])", false, true},
      {R"([{"champion":1,"fails":1,"id":7,"level":2,"progress":0}])",
       R"([{"champion":1,"fails":99999999999,"id":7,"level":2,"progress":77}])",
       R"([{"champion":1,"fails":999,"id":7,"level":2,"progress":2}])", true, false},
      {"[]", "null", "[]", false, true},
      // Eleventh level and first: their places must not be taken for one another.
      {R"([{"champion":1,"fails":0,"id":7,"level":1,"progress":1}])",
       R"([{"champion":1,"fails":0,"id":7,"level":1,"progress":1},{"champion":1,"fails":0,"id":8,"level":11,"progress":0}])",
       R"([{"champion":1,"fails":0,"id":7,"level":1,"progress":1},{"champion":1,"fails":0,"id":8,"level":11,"progress":0}])",
       true, false},
  };
  for (const auto& c : cases) {
    MissionsProgress progress;
    progress.replace(Value::parse(c.own));
    const SyncResult result = progress.takeBetter(Value::parse(c.sent));
    EXPECT_EQ(progress.toArray().json(), c.merged);
    EXPECT_EQ(result.wasBetterResults, c.wasBetter) << c.sent;
    EXPECT_EQ(result.needSave, c.needSave) << c.sent;
  }
}

}  // namespace quorbel

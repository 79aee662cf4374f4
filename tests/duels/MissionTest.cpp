#include <gtest/gtest.h>

#include "duels/BaseMission.h"

namespace quorbel {

TEST(MissionTest, AnswersCountTowardsTheGoal) {
  const struct {
    int goal, questions, target;
    std::vector<std::string> modes;
    std::vector<int> answers;
    int status;
  } games[] = {
      {0, 4, 12, {}, {3, 0}, -1},             // 7 points missing, 10 possible
      {0, 4, 12, {}, {3, 0, 0}, 0},           // 5 possible
      {0, 4, 12, {}, {3, 3, 2}, 1},           //
      {1, 5, 4, {}, {0, 0, 1}, 0},            // three more in a row, two questions
      {1, 5, 4, {}, {1, 1}, -1},              //
      {1, 5, 2, {}, {1, 1, 0}, 1},            // a complete streak stays
      {2, 5, 3, {}, {0, 0, 0}, 0},            //
      {2, 5, 3, {}, {1, 0, 2, 3}, 1},         //
      {3, 3, 8, {"1", "3", "3"}, {0}, -1},    // 5 + 5 possible
      {3, 3, 8, {"1", "3", "3"}, {0, 0}, 0},  //
  };
  for (const auto& game : games) {
    auto mission = std::make_shared<MissionVO>();
    mission->goal = game.goal, mission->amount_questions = game.questions;
    mission->amount_points = mission->amount_good_answers = game.target;
    mission->answer_modes = game.modes;
    BaseMission played(mission, std::make_shared<MissionProgressVO>());
    played.start();
    for (int i = 0; i < int(game.answers.size()); ++i)
      played.updateQuestionStats(i, game.answers[std::size_t(i)]);
    EXPECT_EQ(played.status(), game.status) << "goal " << game.goal << ", " << game.answers.size();
    EXPECT_EQ(played.check(), game.status == 1);
  }
}

}  // namespace quorbel

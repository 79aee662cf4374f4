#pragma once

namespace quorbel {

// How the content marks questions, and the pools that a game may draw them from: its location.
struct QuestionEnum {
  static constexpr int TYPE_ACCUMULATION = 0;  // stands alone
  static constexpr int TYPE_QUIZ = 1;          // reached only through its quiz
  static constexpr int LOCATION_REGULAR_GAME = 0, LOCATION_TUTORIAL_GAME = 1, LOCATION_SPECIAL_GAME = 2,
                       LOCATION_MULTIPLAYER_GAME = 3;
};

}  // namespace quorbel

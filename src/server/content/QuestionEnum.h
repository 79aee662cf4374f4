#pragma once

namespace quorbel {

// The types of questions in the content, and their locations: each kind of game draws its questions from one
// of them.
struct QuestionEnum {
  static constexpr int TYPE_ACCUMULATION = 0;  // a single question
  static constexpr int TYPE_QUIZ = 1;          // reached only through its quiz
  static constexpr int LOCATION_REGULAR_GAME = 0, LOCATION_TUTORIAL_GAME = 1, LOCATION_SPECIAL_GAME = 2,
                       LOCATION_MULTIPLAYER_GAME = 3;
};

}  // namespace quorbel

#pragma once

namespace quorbel {

// The player wants a game: the data of the level page's event of this name.
struct StartQuestionGameEvent {
  static constexpr const char* START_QUESTION_GAME_EVENT = "startQuestionGameEvent";
  int gameType;            // a GameTypeEnum
  int levelIndex;          // position
  int championIndex = -1;  // none: the super champion
  int index = -1;          // the question slot
};

}  // namespace quorbel

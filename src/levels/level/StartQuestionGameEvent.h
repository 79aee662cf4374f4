#pragma once

namespace quorbel {

// Raised by a level's page when the player wants to play: this is the data of the event.
struct StartQuestionGameEvent {
  static constexpr const char* START_QUESTION_GAME_EVENT = "startQuestionGameEvent";
  int gameType;            // a GameTypeEnum
  int levelIndex;          // the level's position on the map
  int championIndex = -1;  // -1: the super champion
  int index = -1;          // the question slot; -1: it is a duel
};

}  // namespace quorbel

#pragma once

#include <algorithm>
#include <memory>

#include "device/Value.h"

namespace quorbel {

// What the player has achieved on the mission that guards one champion.
struct MissionProgressVO {
  static constexpr int MOST_FAILS = 999;  // no more are counted, whatever the server says
  static constexpr int NEW = -1, PRESENTED = 0, ACCOMPLISHED = 1, SKIPPED = 2;

  // These belong to the running game and aren't saved.
  int points = 0, goodAnswers = 0, goodAnswersInRow = 0, globalTimer = 0, numQuestions = 0;

  int level = 0, champion = 0;  // the level's position, from 1, and the champion's index in it, from 0
  int fails = 0;
  int id = 0;  // of the mission
  int progress = NEW;
  int canSkip = 0;  // see MissionsProgress::updateCanSkip()

  Value toObject() const {
    return Value::Map{
        {"level", level}, {"champion", champion}, {"fails", fails}, {"id", id}, {"progress", progress}};
  }
  void fromObject(const Value& stored) {
    const auto number = [&stored](const char* key) { return int(stored[key].integer()); };
    level = number("level");
    champion = number("champion");
    id = number("id");
    fails = int(std::clamp<std::int64_t>(stored["fails"].integer(), 0, MOST_FAILS));
    progress = int(std::clamp<std::int64_t>(stored["progress"].integer(), NEW, SKIPPED));
  }
};

using MissionProgressPtr = std::shared_ptr<MissionProgressVO>;

}  // namespace quorbel

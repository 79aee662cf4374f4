#pragma once

#include "achievements/AchievementSet.h"
#include "notes/BadgeNotes.h"

namespace quorbel {

// Turns what happens in the game into operations on badges.
class AchievementController {
 public:
  explicit AchievementController(AchievementSet& badges) : badges_(badges) {}

  struct Outcome {
    bool isCounted = false;          // something has changed that must be saved
    std::vector<std::string> check;  // badges to evaluate at once; the others wait for the end of the game
  };
  Outcome counting(const BadgeEvent& event);

 private:
  struct Row {
    bool applies;
    const char *badge, *operation;
    Value argument;
  };
  bool run(const std::vector<Row>& rows);  // whether a row has applied
  bool onQuestionComplete(const BadgeEvent& event);
  bool onResult(const BadgeEvent& event);

  AchievementSet& badges_;
};

}  // namespace quorbel

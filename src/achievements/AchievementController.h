#pragma once

#include "achievements/AchievementSet.h"
#include "notes/BadgeNotes.h"

namespace quorbel {

// Decides which badges change when something happens in the game, and runs the operations on them.
class AchievementController {
 public:
  explicit AchievementController(AchievementSet& badges) : badges_(badges) {}

  struct Outcome {
    bool isCounted = false;          // something has changed that must be saved
    std::vector<std::string> check;  // badges to check at once; the others wait for the end of the game
  };
  Outcome counting(const BadgeEvent& event);

 private:
  struct Row {
    bool applies;
    const char *badge, *operation;
    Value argument;
  };
  bool run(const std::vector<Row>& rows);  // returns whether any row applies
  bool onQuestionComplete(const BadgeEvent& event);
  bool onResult(const BadgeEvent& event);

  AchievementSet& badges_;
};

}  // namespace quorbel

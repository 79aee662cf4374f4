#pragma once

#include "device/Database.h"

namespace quorbel {

// Takes the lists of questions and quizzes that the player has been shown over into newer content, where
// questions may have other ids. Call it before the newer content replaces the working copy: then both are
// complete, even if the game is killed in between.
struct ShownLists {
  // Reads the working copy, which must be closed.
  static void takeAlong(Database& newer, Database::OnError failed);
};

}  // namespace quorbel

#pragma once

#include "device/Database.h"

namespace quorbel {

// What the player has been shown goes along into newer content, which may have given its questions other
// numbers. To be called before that replaces the working copy: a sudden end then leaves one or the other.
struct ShownLists {
  static void takeAlong(Database& newer, Database::OnError failed);  // from the closed working copy
};

}  // namespace quorbel

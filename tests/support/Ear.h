#pragma once

#include "core/Core.h"

namespace quorbel {

// Lets a test hear the notes that the game sends.
struct Ear : Core {
  using Core::listen;
};

}  // namespace quorbel

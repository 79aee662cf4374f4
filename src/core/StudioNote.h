#pragma once

#include "core/Notification.h"

namespace quorbel {

// Changes the mood of the studio's lights, which answer what happens on the stage.
struct StudioNote : Notification {
  static constexpr const char* NAME = "StudioNote";
  enum Mood { CHEER, GASP, TENSION, CALM };
  explicit StudioNote(Mood mood, double strength = 1) : Notification(NAME), mood(mood), strength(strength) {}
  Mood mood;
  double strength;  // up to 1; GASP and TENSION last until the next mood
};

}  // namespace quorbel

#pragma once

#include "core/Notification.h"

namespace quorbel {

// The hall lives with the player: its lights answer what happens on the stage.
struct StudioNote : Notification {
  static constexpr const char* NAME = "StudioNote";
  enum Mood { CHEER, GASP, TENSION, CALM };
  explicit StudioNote(Mood mood, double strength = 1) : Notification(NAME), mood(mood), strength(strength) {}
  Mood mood;
  double strength;  // up to 1; a gasp and a tension last until something else happens
};

}  // namespace quorbel

#pragma once

#include "tutorial/overlay/Guide.h"

namespace quorbel {

// How the guide says a message: her mood, the size of the letters and the place where she stands. The table
// in the .cpp has only the messages that differ from these defaults.
struct GuideMessage {
  const char* id;
  Guide::Mood mood = Guide::SMILE;
  int size = 30;
  const char* tag = "";  // for the audience measurement
  // Where she stands, so that she doesn't hide what she speaks of.
  enum Place { BELOW, BEHIND_EDGE, ABOVE } place = BELOW;

  static const GuideMessage& of(const std::string& id);
};

}  // namespace quorbel

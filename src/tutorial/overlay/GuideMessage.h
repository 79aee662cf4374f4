#pragma once

#include "tutorial/overlay/Guide.h"

namespace quorbel {

// How a text is said, by its id. Most are said with a smile.
struct GuideMessage {
  const char* id;
  Guide::Mood mood = Guide::SMILE;
  int size = 30;
  const char* tag = "";                                    // for the audience measurement
  enum Place { BELOW, BEHIND_EDGE, ABOVE } place = BELOW;  // where she hides least of what she speaks of

  static const GuideMessage& of(const std::string& id);
};

}  // namespace quorbel

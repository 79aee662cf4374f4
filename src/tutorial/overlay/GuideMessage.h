#pragma once

#include "tutorial/overlay/Guide.h"

namespace quorbel {

// How a text is said, by its id. Most are said with a smile.
struct GuideMessage {
  const char* id;
  Guide::Mood mood = Guide::SMILE;
  int size = 30;
  const char* tag = "";  // for the audience measurement
  bool above = false;    // it speaks of what lies in the lower part of the screen

  static const GuideMessage& of(const std::string& id);
};

}  // namespace quorbel

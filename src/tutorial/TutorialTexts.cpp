#include "tutorial/TutorialTexts.h"

#include "device/EventLoop.h"

namespace quorbel {

void TutorialParser::load() {
  const Callback<> ready{this, [this] { dispatchEvent(COMPLETE); }};
  EventLoop::post([ready] { ready(); });
}

}  // namespace quorbel

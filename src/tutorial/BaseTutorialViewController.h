#pragma once

#include <functional>
#include <string>

#include "core/Params.h"
#include "stage/Sprite.h"
#include "tutorial/Tutorial.h"

namespace quorbel {

// What a screen asks the tutorial at fixed points of its life. Nothing happens once the tutorial is complete.
class BaseTutorialViewController : public EventDispatcher {
 public:
  static bool inProgress() { return Tutorial::inProgress(); }
  static bool waitToUserAction() { return Tutorial::instance().waitToUserAction(); }
  static const TutorialConditions& conditions() { return Tutorial::conditions(); }
  // The step of the screen that has just come: true when a message was put up, and the screen waits for it.
  bool hasPopupForMethod(const std::string& /*name*/, const Params& /*data*/ = {}) { return false; }
  void pushCallback(const std::function<void()>& call) { Tutorial::instance().pushCallback(call); }
  void hidePopup() {}
};

}  // namespace quorbel

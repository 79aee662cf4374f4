#pragma once

#include <functional>
#include <string>

#include "stage/Sprite.h"
#include "tutorial/Tutorial.h"

namespace quorbel {

// What a screen asks the tutorial at fixed points of its life. Nothing happens once the tutorial is complete.
class BaseTutorialViewController : public EventDispatcher {
 public:
  bool inProgress() const { return Tutorial::inProgress(); }
  bool waitToUserAction() const { return Tutorial::instance().waitToUserAction(); }
  bool hasPopupForMethod(const std::string& /*name*/) { return false; }  // a message was put up
  void pushCallback(std::function<void()> call) { call(); }              // once no message is up
  void hidePopup() {}
};

}  // namespace quorbel

#pragma once

#include <optional>

#include "stage/DisplayObject.h"

namespace quorbel {

// A button that the player can press while the game's keyboard is up. The keyboard takes all touches then,
// and presses the button itself when one hits it.
class IButton {
 public:
  virtual ~IButton() = default;
  virtual void setStateToDown() = 0;
  virtual void setStateToUp() = 0;
  virtual int state() const = 0;  // 1: down
  virtual void dipatchTapEvent() = 0;
  virtual std::optional<Rectangle> getViewPort(const DisplayObject* space) const = 0;
};

}  // namespace quorbel

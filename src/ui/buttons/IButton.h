#pragma once

#include <optional>

#include "stage/DisplayObject.h"

namespace quorbel {

// A button that the on-screen keyboard can press while it covers the screen.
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

#pragma once

#include "device/EventDispatcher.h"

namespace quorbel {

// An item of a ScrollableList. Raises "change" whenever what its row shows has changed.
class IScrollableDataVO : public EventDispatcher {
 public:
  static constexpr const char* CHANGE = "change";
  virtual bool removable() const = 0;  // whether the player can remove it, by swiping its row to the left
  virtual void doAction() = 0;         // called when the player taps its row
  virtual void dispose() = 0;
};

}  // namespace quorbel

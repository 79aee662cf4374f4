#pragma once

#include "device/EventDispatcher.h"

namespace quorbel {

// An item of a ScrollableList. Raises "change" whenever what its row shows has changed.
class IScrollableDataVO : public EventDispatcher {
 public:
  static constexpr const char* CHANGE = "change";
  virtual bool removable() const = 0;  // by swiping its row to the left
  virtual void doAction() = 0;         // what a tap on its row does
  virtual void dispose() = 0;
};

}  // namespace quorbel

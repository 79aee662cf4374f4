#pragma once

#include "stage/Sprite.h"
#include "ui/lists/ScrollableData.h"

namespace quorbel {

// A row of a ScrollableList. The list has only as many as are seen and gives each the cell it has to show,
// often the same one again: a row should then do nothing.
class IScrollableRenderer : public Sprite {
 public:
  virtual bool isRemovable() const = 0;
  virtual void rendererNum(int v) = 0;  // told once
  virtual const ScrollableDataPtr& data() const = 0;
  virtual void data(const ScrollableDataPtr& cell) = 0;
  virtual bool active() const = 0;
  virtual void active(bool v) = 0;  // false while its cell is about to be removed: it takes no taps
};

using ScrollableRowPtr = std::shared_ptr<IScrollableRenderer>;

}  // namespace quorbel

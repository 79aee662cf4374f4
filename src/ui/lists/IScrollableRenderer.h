#pragma once

#include "stage/Sprite.h"
#include "ui/lists/ScrollableData.h"

namespace quorbel {

// A row of a ScrollableList. The list has only as many rows as can be seen, and tells each which cell to
// show. Often that is the cell that the row shows already: then it should do nothing.
class IScrollableRenderer : public Sprite {
 public:
  virtual bool isRemovable() const = 0;
  virtual void rendererNum(int v) = 0;  // the number of the row, set once
  virtual const ScrollableDataPtr& data() const = 0;
  virtual void data(const ScrollableDataPtr& cell) = 0;
  virtual bool active() const = 0;
  virtual void active(bool v) = 0;  // false while the row is swiped: then it takes no taps
};

using ScrollableRowPtr = std::shared_ptr<IScrollableRenderer>;

}  // namespace quorbel

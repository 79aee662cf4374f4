/*
 * Moves the cell's change listener along when its item is swapped or disposed, so that the old
 * item no longer reports to the cell.
 */
#include "ui/lists/ScrollableData.h"

namespace quorbel {

void ScrollableData::data(std::shared_ptr<IScrollableDataVO> item) {
  // Must be read first, as removeListener() clears listening_.
  const bool listened = listening_;
  removeListener();
  data_ = std::move(item);
  if (listened) addListener();
}

void ScrollableData::addListener() {
  listening_ = true;
  if (data_) data_->addEventListener(IScrollableDataVO::CHANGE, {this, &ScrollableData::onChange});
}

void ScrollableData::removeListener() {
  listening_ = false;
  if (data_) data_->removeEventListener(IScrollableDataVO::CHANGE, {this, &ScrollableData::onChange});
}

void ScrollableData::dispose() {
  removeListener();
  if (const auto item = std::exchange(data_, nullptr)) item->dispose();
}

}  // namespace quorbel

#pragma once

#include "ui/lists/IScrollableDataVO.h"

namespace quorbel {

// One cell of a ScrollableList with its item. While listening it passes the item's "change" on.
class ScrollableData : public EventDispatcher {
 public:
  explicit ScrollableData(std::shared_ptr<IScrollableDataVO> item) : data_(std::move(item)) {}

  const std::shared_ptr<IScrollableDataVO>& data() const { return data_; }
  void data(std::shared_ptr<IScrollableDataVO> item);
  bool removable() const { return data_ && data_->removable(); }
  void addListener();
  void removeListener();
  void dispose();  // also disposes the item

 private:
  void onChange() { dispatchEvent(IScrollableDataVO::CHANGE); }

  std::shared_ptr<IScrollableDataVO> data_;
  bool listening_ = false;
};

using ScrollableDataPtr = std::shared_ptr<ScrollableData>;

}  // namespace quorbel

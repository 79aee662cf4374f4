#pragma once

#include "stage/ListView.h"

namespace quorbel::scroller {

// A tile that only keeps what it is given: its item and its position.
class BaseItemRenderer : public ItemView {
 public:
  void data(std::any value) override { data_ = std::move(value); }
  const std::any& data() const override { return data_; }

  int pos = 0;

 private:
  std::any data_;
};

}  // namespace quorbel::scroller

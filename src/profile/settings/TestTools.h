#pragma once

#include "ui/layout/Stack.h"

namespace quorbel {

// The buttons that only test builds have on the settings page: to skip the tutorial, and to begin it anew.
class TestTools : public Column {
 public:
  static constexpr double WIDTH = 70;
  TestTools() : Column(WIDTH) {}
  void refresh();  // hides the first button when there is no tutorial to skip

 protected:
  void build() override;

 private:
  DisplayPtr skip_;
};

}  // namespace quorbel

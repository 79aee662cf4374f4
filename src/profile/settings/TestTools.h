#pragma once

#include "ui/layout/Stack.h"

namespace quorbel {

// What test builds have besides on the settings page: buttons to skip the tutorial and to begin it anew.
class TestTools : public Column {
 public:
  static constexpr double WIDTH = 70;
  TestTools() : Column(WIDTH) {}
  void refresh();  // there is nothing to skip any more

 protected:
  void build() override;

 private:
  DisplayPtr skip_;
};

}  // namespace quorbel

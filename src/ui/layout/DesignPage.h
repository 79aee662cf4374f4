#pragma once

#include "ui/layout/Stack.h"

namespace quorbel {

// The page on which screens are laid out. On every device it is 640 wide and at least 1136 high, stands in
// the middle of the stage and is drawn at the same scale as popups. A wider stage leaves room beside the
// page, a higher one makes the page higher.
class DesignPage : public Sprite {
 public:
  static constexpr double WIDTH = 640, LOWEST = 1136;
  double pageHeight() const { return pageHeight_; }
  double roomy() const;  // how much larger a scene can be drawn on a high page
  // Adds a column for parts one below the other. `top` and `bottom` are the heights that it leaves free.
  std::shared_ptr<Column> column(double top = 0, double bottom = 0);
  void centre(DisplayObject& part, double top) const;  // between left and right

 protected:
  void build() override;

 private:
  double pageHeight_ = LOWEST;
};

using PagePtr = std::shared_ptr<DesignPage>;

}  // namespace quorbel

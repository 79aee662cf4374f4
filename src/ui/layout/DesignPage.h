#pragma once

#include "ui/layout/Stack.h"

namespace quorbel {

// The page on which screens are laid out: 640 wide and at least 1136 high, in the middle of the stage and at
// the size that popups have too. Wider stages leave room at the sides, higher ones make the page higher.
class DesignPage : public Sprite {
 public:
  static constexpr double WIDTH = 640, LOWEST = 1136;
  double pageHeight() const { return pageHeight_; }
  double roomy() const;  // how much larger a scene may be drawn where the page is high
  // The whole page, for parts one below the other.
  std::shared_ptr<Column> column(double top = 0, double bottom = 0);
  void centre(DisplayObject& part, double top) const;  // from left to right

 protected:
  void build() override;

 private:
  double pageHeight_ = LOWEST;
};

using PagePtr = std::shared_ptr<DesignPage>;

}  // namespace quorbel

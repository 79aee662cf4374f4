#pragma once

#include "stage/Sprite.h"

namespace quorbel {

// Content laid out on a page 640 wide and at least 960 high, which fills every screen: wider screens leave
// room at the sides, higher ones make the page higher.
class DesignPage : public Sprite {
 public:
  static constexpr double WIDTH = 640, LOWEST = 960;
  double pageHeight() const { return pageHeight_; }
  void centre(DisplayObject& part, double top) const;  // from left to right

 protected:
  void build() override;

 private:
  double pageHeight_ = LOWEST;
};

using PagePtr = std::shared_ptr<DesignPage>;

}  // namespace quorbel

#pragma once

#include "stage/Sprite.h"
#include "ui/Pictures.h"

namespace quorbel {

// One dot of a Pager. It can't be seen until showActivePoint() is called.
class PagePoint : public Sprite {
 public:
  static constexpr const char *EMPTY_POINT = "empty_page_dot", *CURRENT_POINT = "current_page_dot";

  void showActivePoint(bool active) {
    empty_->alpha(!active);
    current_->alpha(active);
  }

 protected:
  void build() override {
    for (const auto& dot : {empty_, current_}) {
      dot->centrePivot();
      dot->alpha(0);
      addChild(dot);
    }
  }

 private:
  ImagePtr empty_ = picture(EMPTY_POINT), current_ = picture(CURRENT_POINT);
};

}  // namespace quorbel

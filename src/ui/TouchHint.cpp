/*
 * Builds a boxed text and hands it to pop_; hold() and come() work only after build().
 */
#include "ui/TouchHint.h"

#include "ui/layout/Parts.h"

namespace quorbel {

namespace {
constexpr double HINT_WIDTH = 500, HINT_HEIGHT = 62;
}

void TouchHint::build() {
  DesignPage::build();
  const auto hint =
      boxed(words("Touchez l’écran pour continuer.", styles::CAPTION, HINT_WIDTH, HINT_HEIGHT - 6),
            HINT_WIDTH, HINT_HEIGHT, "rect_white");
  // Leaves (86 - 62) / 2 = 12 free below the box.
  centre(*hint, pageHeight() - (ROOM + HINT_HEIGHT) / 2);
  addChild(hint);
  touchable(false);
  pop_ = make<PopIn>();
  pop_->add(hint);
}

}  // namespace quorbel

#include "player/avatar/UserAvatarWithText.h"

#include "ui/layout/TextStyle.h"

namespace quorbel {

namespace {
constexpr double DISC = 256, BAND_WIDTH = 0.9 * DISC, BAND_HEIGHT = 73, ABOVE_BOTTOM = 10;
}

void UserAvatarWithText::build() {
  UserAvatarIcon::build();
  auto band = picture("avatar_background");
  band->window({0, 0.5, 1, 0.5});  // a half disc
  band->box(BAND_WIDTH, BAND_HEIGHT);
  band->color(0);
  band->alpha(0.5);
  band->place(-BAND_WIDTH / 2, BORDER_HEIGHT / 2 - ABOVE_BOTTOM - BAND_HEIGHT);
  addChildAt(band, childIndex(border().get()));
  caption_ = make<TextField>(DISC, 20, "", styles::BUTTON.font, 25, 0xFFFFFF);
  caption_->autoSize(AutoSize::Both);
  addChild(caption_);
}

void UserAvatarWithText::text(const std::string& caption) {
  caption_->text(caption);
  const Rectangle disc = getBackgraundBounds(this);
  caption_->place(disc.x + (disc.width - caption_->width()) / 2,
                  disc.y + disc.height - ABOVE_BOTTOM - caption_->height());
}

}  // namespace quorbel

#include "shop/bonus/BonusDefiIconWithStar.h"

#include <cmath>

#include "core/Dimension.h"
#include "server/BonusEnum.h"
#include "shop/PurchaseManager.h"
#include "shop/bonus/ApplyBonusCommand.h"
#include "shop/icons/ProductIcon.h"
#include "stage/Stage.h"
#include "stage/Tween.h"
#include "stage/mix.h"

namespace quorbel {

namespace {
constexpr double BUBBLE = 58, SLIDE = 20;
constexpr std::uint32_t WHITE = 0xFFFFFF, GREY = 0x808080;
}  // namespace

void BonusDefiIconWithStar::build() {
  BaseButton::build();
  name(BonusEnum::getBonusName(vo_->bonusType));
  const auto disc = ProductIcon::pictureOf(*vo_, SIZE);
  const auto star = picture("bonus_star", 0.6);
  star->place(SIZE - star->width() + 4, -4);
  pictures_ = {disc, star};
  bubble_ = make<CountBubble>(BUBBLE);
  bubble_->place(SIZE, SIZE);
  addChildren(disc, star, bubble_);
  updateCount();
  addEventListener(CLICK, {this, [this] { ApplyBonusCommand::inst().execute(vo_, count_); }});
}

void BonusDefiIconWithStar::button_touchHandler(const Touch& touch) {
  if (touch.phase == TouchPhase::Began) {
    pressedY_ = touch.global.y;
    slid_ = false;
  }
  if (slid_) return;
  slid_ = std::abs(touch.global.y - pressedY_) > SLIDE * Dimension::relativeScale();
  if (slid_)
    setUp();
  else
    BaseButton::button_touchHandler(touch);
}

void BonusDefiIconWithStar::updateCount() {
  count_ = PurchaseManager::instance().getBonuseValue(vo_->bonusType);
  bubble_->count(count_);
  bubble_->grey(isGrey_ || count_ == 0);
}

void BonusDefiIconWithStar::isGrey(bool v) {
  constexpr double FADES = 0.3;
  if (v == isGrey_) return;
  isGrey_ = v;
  const auto tint = [this](double grey) {
    grey_ = grey;
    for (const auto& part : pictures_) part->color(mix(WHITE, GREY, grey));
  };
  Stage::current()->clock()->tween(bubble_.get(), FADES)->value([this] { return grey_; }, tint, v ? 1 : 0);
  updateCount();
}

}  // namespace quorbel

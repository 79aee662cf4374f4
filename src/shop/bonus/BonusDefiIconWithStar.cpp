#include "shop/bonus/BonusDefiIconWithStar.h"

#include "server/BonusEnum.h"
#include "shop/PurchaseManager.h"
#include "shop/bonus/ApplyBonusCommand.h"
#include "ui/layout/Parts.h"

namespace quorbel {

namespace {
constexpr double BUBBLE = 58;
constexpr std::uint32_t WHITE = 0xFFFFFF, GREY = 0x808080;
}  // namespace

void BonusDefiIconWithStar::build() {
  BaseButton::build();
  const bool honour = vo_->bonusType == BonusEnum::BTplayAfterChampion;
  name(BonusEnum::getBonusName(vo_->bonusType));
  const auto disc = picture(honour ? "bonus_icon_AVousLHonneur" : "bonus_icon_CestMoiQuiDecide");
  disc->scale(SIZE / disc->width());
  const auto star = picture("bonus_star", 0.6);
  star->place(SIZE - star->width() + 4, -4);
  const auto bubble = picture("shop_redCircle");
  bubble->scale(BUBBLE / bubble->width());
  bubble->place(SIZE - BUBBLE, SIZE - BUBBLE);
  pictures_ = {disc, star, bubble};
  number_ = words("", styles::BUTTON.white(), BUBBLE, BUBBLE);
  number_->place(bubble->x(), bubble->y() - 2);
  addChildren(disc, star, bubble, number_);
  updateCount();
  addEventListener(CLICK, {this, [this] { ApplyBonusCommand::inst().execute(vo_, count_); }});
}

void BonusDefiIconWithStar::updateCount() {
  count_ = PurchaseManager::instance().getBonuseValue(vo_->bonusType);
  number_->text(std::to_string(count_));
}

void BonusDefiIconWithStar::isGrey(bool v) {
  for (const auto& part : pictures_) part->color(v ? GREY : WHITE);
  number_->color(v ? GREY : WHITE);
}

}  // namespace quorbel

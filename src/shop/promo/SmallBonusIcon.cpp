#include "shop/promo/SmallBonusIcon.h"

#include "server/BonusEnum.h"

namespace quorbel {

namespace {

constexpr const char* PICTURES[] = {"bonus_icon_Credits_small", "bonus_icon_CestMoiQuiDecide_small",
                                    "bonus_icon_AVousLHonneur_small", "bonus_icon_Maxijauge_small",
                                    "bonus_icon_Maxijauge_small"};
constexpr double BUBBLE = 0.5;  // of the size

}  // namespace

void SmallBonusIcon::build() {
  picture_ = picture(PICTURES[0]);
  picture_->box(size_, size_);
  bubble_ = make<CountBubble>(BUBBLE * size_);
  bubble_->place(size_, size_);
  addChildren(picture_, bubble_);
}

void SmallBonusIcon::protuctVO(const PurchasePtr& vo) {
  const bool known = vo->bonusType >= 0 && vo->bonusType < int(std::size(PICTURES));
  picture_->texture(textureNamed(PICTURES[known ? vo->bonusType : BonusEnum::BTcredits]));
  if (vo->bonusType == BonusEnum::BTpermExtension)
    bubble_->forever();
  else
    bubble_->count(vo->count);
}

}  // namespace quorbel

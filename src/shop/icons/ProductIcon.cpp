#include "shop/icons/ProductIcon.h"

#include <algorithm>
#include <numbers>

#include "core/Constants.h"
#include "server/BonusEnum.h"
#include "ui/GrayscaleFilter.h"
#include "ui/layout/Parts.h"

namespace quorbel {

namespace {

enum class Mark { NONE, COUNT, LABEL };

struct Look {
  int bonusType;
  const char *small, *large;
  Mark mark;
};

constexpr Look LOOKS[] = {
    {BonusEnum::BTcredits, "icon_product_question", "shop_product_icon_question", Mark::COUNT},
    {BonusEnum::BTthemeChoose, "icon_product_CestMoiQuiDecide", "bonus_icon_CestMoiQuiDecide", Mark::COUNT},
    {BonusEnum::BTplayAfterChampion, "icon_product_AVousLHonneur", "bonus_icon_AVousLHonneur", Mark::COUNT},
    {BonusEnum::BTpermExtension, "icon_product_maxijauge", "shop_product_icon_maxijauge", Mark::LABEL},
    {BonusEnum::BTtempExtension, "icon_product_maxijauge", "shop_product_icon_maxijauge", Mark::LABEL},
    {BonusEnum::BTopenNextLevel, "bonus_icon_NextLevel", "bonus_icon_NextLevel", Mark::NONE},
    {BonusEnum::BTsosJeton, "bonus_picto-cash", "bonus_picto-cash", Mark::NONE},
};

const Look& lookOf(int bonusType) {
  const auto found = std::ranges::find(LOOKS, bonusType, &Look::bonusType);
  return found == std::end(LOOKS) ? LOOKS[0] : *found;
}

// In parts of the icon's size.
constexpr double BUBBLE = 0.42;
constexpr Rectangle LABEL{0.5, 0.62, 0.44, 0.24};  // its middle, width and height
constexpr double SIGN = 1.6;                       // how much larger than a number
constexpr double TURNED = -12 * std::numbers::pi / 180;
constexpr double SMALL = 110;  // up to here the small pictures are sharper

}  // namespace

bool ProductIcon::isSmall() const { return size_ <= SMALL; }

void ProductIcon::build() {
  picture_ = make<Image>();
  label_ =
      words("", styles::BUTTON.sized(LABEL.height * size_), LABEL.width * size_, 2 * LABEL.height * size_);
  label_->color(Constants::COLOR_GREY);
  label_->centrePivot();
  label_->place(LABEL.x * size_, LABEL.y * size_);
  label_->rotation(TURNED);
  bubble_ = make<CountBubble>(BUBBLE * size_);
  bubble_->place(size_, size_);
  addChildren(picture_, label_, bubble_);
}

void ProductIcon::protuctVO(const PurchasePtr& vo) {
  const Look& look = lookOf(vo->bonusType);
  picture_->texture(textureNamed(isSmall() ? look.small : look.large));
  picture_->box(size_, size_);
  label_->visible(look.mark == Mark::LABEL);
  bubble_->visible(look.mark == Mark::COUNT);
  bubble_->count(vo->count);
  const bool isForever = vo->bonusType == BonusEnum::BTpermExtension;
  label_->fontSize((isForever ? SIGN : 1) * LABEL.height * size_);
  if (isForever) return label_->text("∞");
  // A row says how much the gauge grows, an offer for how many hours.
  const auto hours = int(Constants::getGameConst(GameConst::PARAM_TEMPORARY_EXTENSION_TIME_LIMIT).number());
  label_->text(std::to_string(isSmall() ? vo->count : hours));
}

void ProductIcon::grey(bool v) {
  picture_->filter(v ? GrayscaleFilter() : Filter());
  bubble_->grey(v);
}

}  // namespace quorbel

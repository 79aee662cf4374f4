#include "shop/icons/ProductIcon.h"

#include <algorithm>
#include <climits>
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

// Credits lie in what such a sum is kept in: it tells at once which pack holds more.
struct Pack {
  int most;
  Look look;
};

constexpr Pack PACKS[] = {
    {9, {BonusEnum::BTcredits, "icon_product_question_few", "shop_product_icon_question_few", Mark::COUNT}},
    {29, LOOKS[0]},
    {99,
     {BonusEnum::BTcredits, "icon_product_question_purse", "shop_product_icon_question_purse", Mark::COUNT}},
    {999,
     {BonusEnum::BTcredits, "icon_product_question_chest", "shop_product_icon_question_chest", Mark::COUNT}},
    {INT_MAX,
     {BonusEnum::BTcredits, "icon_product_question_vault", "shop_product_icon_question_vault", Mark::COUNT}},
};

const Look& lookOf(const PurchaseVO& vo) {
  const auto found = std::ranges::find(LOOKS, vo.bonusType, &Look::bonusType);
  if (found != std::end(LOOKS) && found != LOOKS) return *found;
  return std::ranges::find_if(PACKS, [&](const Pack& pack) { return vo.count <= pack.most; })->look;
}

// In parts of the icon's size.
constexpr double BUBBLE = 0.42;
constexpr Rectangle LABEL{0.5, 0.62, 0.44, 0.24};  // its middle, width and height
constexpr double SIGN = 1.6;                       // how much larger than a number
constexpr double TURNED = -12 * std::numbers::pi / 180;

const char* nameFor(double size, const Look& look) {
  constexpr double SMALL = 110;  // up to here the small pictures are sharper
  return size <= SMALL ? look.small : look.large;
}

}  // namespace

ImagePtr ProductIcon::pictureOf(const PurchaseVO& vo, double size) {
  const auto thing = picture(nameFor(size, lookOf(vo)));
  thing->box(size, size);
  return thing;
}

void ProductIcon::build() {
  picture_ = make<Image>();
  label_ =
      words("", styles::BUTTON.sized(LABEL.height * size_), LABEL.width * size_, 2 * LABEL.height * size_);
  label_->centrePivot();
  label_->place(LABEL.x * size_, LABEL.y * size_);
  label_->rotation(TURNED);
  bubble_ = make<CountBubble>(BUBBLE * size_);
  bubble_->place(size_, size_);
  addChildren(picture_, label_, bubble_);
}

void ProductIcon::protuctVO(const PurchasePtr& vo) {
  const Look& look = lookOf(*vo);
  picture_->texture(textureNamed(nameFor(size_, look)));
  picture_->box(size_, size_);
  label_->visible(look.mark == Mark::LABEL);
  bubble_->visible(look.mark == Mark::COUNT);
  bubble_->count(vo->count);
  const bool isForever = vo->bonusType == BonusEnum::BTpermExtension;
  label_->fontSize((isForever ? SIGN : 1) * LABEL.height * size_);
  label_->color(isForever ? Constants::COLOR_LILAC : Constants::COLOR_GREY);
  if (isForever) return label_->text("∞");
  const auto hours = Constants::gameNumber(GameConst::PARAM_TEMPORARY_EXTENSION_TIME_LIMIT);
  label_->text(std::to_string(forRow_ ? vo->count : hours));
}

void ProductIcon::grey(bool v) {
  picture_->filter(v ? GrayscaleFilter() : Filter());
  bubble_->grey(v);
}

}  // namespace quorbel

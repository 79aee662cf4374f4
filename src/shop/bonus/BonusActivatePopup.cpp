#include "shop/bonus/BonusActivatePopup.h"

#include <algorithm>
#include <cmath>
#include <numbers>

#include "core/Constants.h"
#include "core/Dimension.h"
#include "core/SoundEnum.h"
#include "server/BonusEnum.h"
#include "server/PurchaseVO.h"

namespace quorbel {

namespace {

constexpr const char *POP = SoundEnum::POPUP_OPEN, *AWAY = SoundEnum::POPUP_CLOSE;
constexpr double TURNED = -10 * std::numbers::pi / 180;  // a duel bonus, like a badge that is stuck on

// The height at a page's foot where the four themes wait, which a duel bonus is about.
constexpr double THEMES = 440;

// Duel bonuses have a jingle, which ends with the popup.
constexpr struct Look {
  int bonusType;
  const char *icon, *label, *sound;
  double volume;
  const char* away;
} LOOKS[] = {{BonusEnum::BTthemeChoose, "bonus_icon_CestMoiQuiDecide", "bonus_label_CestMoiQuiDecide",
              SoundEnum::BONUS_SELECT_THEME_USED, 0.35, ""},
             {BonusEnum::BTplayAfterChampion, "bonus_icon_AVousLHonneur", "bonus_label_AVousLHonneur",
              SoundEnum::BONUS_SCORE_CHAMPION_USED, Constants::SOUND_VOLUME, ""},
             {BonusEnum::BTpermExtension, "bonus_icon_Maxijauge", "bonus_label_Maxijauge", POP, 1, AWAY},
             {BonusEnum::BTtempExtension, "bonus_icon_Maxijauge", "bonus_label_Maxijauge", POP, 1, AWAY}};

// Around its origin. It reaches beyond the stage, also while the popup is still small.
SpritePtr darkBand() {
  constexpr double SOLID = 170, FADES = 90, DARK = 0.9;
  constexpr std::uint32_t NIGHT = 0x1C0440;
  const double scale = Dimension::relativeScale(), width = 2.0 * Dimension::stageWidth();
  auto band = make<Sprite>();
  band->touchable(false);
  const auto add = [&](double top, double height, double above, double below) {
    auto part = make<Quad>(width, height * scale);
    for (const auto corner : {Quad::TopLeft, Quad::TopRight}) part->corner(corner, NIGHT, above);
    for (const auto corner : {Quad::BottomLeft, Quad::BottomRight}) part->corner(corner, NIGHT, below);
    part->place(-width / 2, top * scale);
    band->addChild(part);
  };
  add(-SOLID / 2 - FADES, FADES, 0, DARK);
  add(-SOLID / 2, SOLID, DARK, DARK);
  add(SOLID / 2, FADES, DARK, 0);
  return band;
}

}  // namespace

void BonusActivatePopup::data(Params value) {
  const auto vo = value.get<PurchasePtr>("vo");
  const auto known = std::ranges::find(LOOKS, vo ? vo->bonusType : -1, &Look::bonusType);
  const Look& look = known == std::end(LOOKS) ? LOOKS[0] : *known;
  _appearSoundName = look.sound;
  _appearSoundVolume = look.volume;
  hideSoundName_ = look.away;
  turned_ = look.away == std::string(AWAY) ? 0 : TURNED;
  value.set("iconTextureName", look.icon);
  value.set("labelTextureName", look.label);
  ActivatePopup::data(value);
}

void BonusActivatePopup::addChildren() {
  ActivatePopup::addChildren();
  night_ = darkBand();
  _item->addChildAt(night_, _item->childIndex(_icon.get()));
  star_ = picture("bonus_star");
  star_->touchable(false);
  _item->addChild(star_);
}

void BonusActivatePopup::layout() {
  ActivatePopup::layout();
  if (turned_ != 0) {
    const double lowest = Dimension::stageHeight() - THEMES * Dimension::relativeScale();
    const double lift = std::max(0.0, _label->y() + _label->height() - lowest);
    for (const auto& part : {_galo, _icon, _label}) part->y(part->y() - lift);
  }
  night_->place(Dimension::halfStageWidth(), _label->y() + _label->height() / 2);
  star_->place(_icon->x() - star_->width() * 0.2, _icon->y() - star_->height() * 0.2);
  const double across = _icon->texture()->width() / 2, down = _icon->texture()->height() / 2;
  _icon->rotation(turned_);  // about its corner, so its middle has to be brought back
  _icon->place(_icon->x() + down * std::sin(turned_), _icon->y() - across * std::sin(turned_));
}

}  // namespace quorbel

/*
 * Dresses ActivatePopup for a bonus. data() picks the picture, label, sounds and tilt by bonus
 * type and hands them to the base class; addChildren() and layout() add a dark sheet and a star
 * and tilt the icon; appear() and exit() fade the sheet. Each override also runs the base version,
 * and layout() needs it first because it starts from the position the base gave the icon.
 */
#include "shop/bonus/BonusActivatePopup.h"

#include <algorithm>
#include <cmath>
#include <numbers>

#include "core/Constants.h"
#include "core/Dimension.h"
#include "core/SoundEnum.h"
#include "server/BonusEnum.h"
#include "server/PurchaseVO.h"
#include "stage/Stage.h"

namespace quorbel {

namespace {

constexpr const char *POP = SoundEnum::POPUP_OPEN, *AWAY = SoundEnum::POPUP_CLOSE;
constexpr double TURNED = -10 * std::numbers::pi / 180;  // a duel bonus, like a badge that is stuck on

constexpr std::uint32_t NIGHT = 0x1C0440;
constexpr double DARK = 0.94, FALLS = 0.25;  // seconds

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

}  // namespace

void BonusActivatePopup::data(Params value) {
  const auto vo = value.get(VO);
  // A missing purchase is looked up as -1. A type that the table lacks gets the first look.
  const auto known = std::ranges::find(LOOKS, vo ? vo->bonusType : -1, &Look::bonusType);
  const Look& look = known == std::end(LOOKS) ? LOOKS[0] : *known;
  _appearSoundName = look.sound;
  _appearSoundVolume = look.volume;
  hideSoundName_ = look.away;
  // The closing sound tells the two kinds apart: looks with AWAY stand upright, those with an
  // empty sound are tilted. Giving a duel bonus a closing sound would also straighten it.
  turned_ = look.away == std::string(AWAY) ? 0 : TURNED;
  value.set(ICON_TEXTURE_NAME(look.icon));
  value.set(LABEL_TEXTURE_NAME(look.label));
  ActivatePopup::data(value);
}

void BonusActivatePopup::addChildren() {
  ActivatePopup::addChildren();
  night_ = make<Quad>(Dimension::stageWidth(), Dimension::stageHeight(), NIGHT);
  night_->touchable(false);
  // Taking over the index of _item puts the sheet directly beneath it and above the children that
  // were added earlier.
  asset()->addChildAt(night_, asset()->childIndex(_item.get()));
  star_ = picture("bonus_star");
  star_->touchable(false);
  _item->addChild(star_);
}

void BonusActivatePopup::appear() {
  ActivatePopup::appear();
  night_->alpha(0);
  Stage::current()->clock()->tween(night_.get(), FALLS)->alpha(DARK);
}

TweenPtr BonusActivatePopup::exit() {
  // Only the base's tween is returned, so the caller follows that one and not the fading of the
  // sheet.
  Stage::current()->clock()->tween(night_.get(), FALLS, "easeIn")->alpha(0);
  return ActivatePopup::exit();
}

void BonusActivatePopup::layout() {
  ActivatePopup::layout();
  // The star sticks out over the icon's upper left corner by a fifth of its own size. It is placed
  // before the icon is shifted, so the tilt does not move it.
  star_->place(_icon->x() - star_->width() * 0.2, _icon->y() - star_->height() * 0.2);
  // For a 200 by 100 texture these are 100 and 50. With a sine of about -0.174 the icon then moves
  // 8.7 to the left and 17.4 down, which brings its middle back to within about 1.5. An upright
  // icon has a sine of 0 and stays put.
  const double across = _icon->texture()->width() / 2, down = _icon->texture()->height() / 2;
  _icon->rotation(turned_);  // about its corner, so its middle has to be brought back
  _icon->place(_icon->x() + down * std::sin(turned_), _icon->y() - across * std::sin(turned_));
}

}  // namespace quorbel

#include "shop/bonus/BonusActivatePopup.h"

#include <algorithm>

#include "core/Constants.h"
#include "core/SoundEnum.h"
#include "server/BonusEnum.h"
#include "server/PurchaseVO.h"

namespace quorbel {

namespace {

constexpr const char *POP = "shortpop", *AWAY = "pop2";

// Duel bonuses have a jingle, which ends with the popup.
constexpr struct Look {
  int bonusType;
  const char *icon, *label, *sound;
  double volume;
  const char* away;
} LOOKS[] = {{BonusEnum::BTthemeChoose, "bonus_icon_CestMoiQuiDecide", "bonus_label_CestMoiQuiDecide",
              SoundEnum::BONUS_SELECT_THEME_USED, Constants::SOUND_VOLUME, ""},
             {BonusEnum::BTplayAfterChampion, "bonus_icon_AVousLHonneur", "bonus_label_AVousLHonneur",
              SoundEnum::BONUS_SCORE_CHAMPION_USED, Constants::SOUND_VOLUME, ""},
             {BonusEnum::BTpermExtension, "bonus_icon_Maxijauge", "bonus_label_Maxijauge", POP, 1, AWAY},
             {BonusEnum::BTtempExtension, "bonus_icon_Maxijauge", "bonus_label_Maxijauge", POP, 1, AWAY}};

}  // namespace

void BonusActivatePopup::data(Params value) {
  const auto vo = value.get<PurchasePtr>("vo");
  const auto known = std::ranges::find(LOOKS, vo ? vo->bonusType : -1, &Look::bonusType);
  const Look& look = known == std::end(LOOKS) ? LOOKS[0] : *known;
  _appearSoundName = look.sound;
  _appearSoundVolume = look.volume;
  hideSoundName_ = look.away;
  value.set("iconTextureName", look.icon);
  value.set("labelTextureName", look.label);
  ActivatePopup::data(value);
}

void BonusActivatePopup::addChildren() {
  ActivatePopup::addChildren();
  star_ = picture("bonus_star");
  star_->touchable(false);
  _item->addChild(star_);
}

void BonusActivatePopup::layout() {
  ActivatePopup::layout();
  star_->place(_icon->x() - star_->width() * 0.2, _icon->y() - star_->height() * 0.2);
}

}  // namespace quorbel

#include "shop/bonus/BonusActivatePopup.h"

#include "core/Constants.h"
#include "core/SoundEnum.h"
#include "server/BonusEnum.h"
#include "server/PurchaseVO.h"

namespace quorbel {

void BonusActivatePopup::data(Params value) {
  const auto vo = value.get<PurchasePtr>("vo");
  const bool honour = vo && vo->bonusType == BonusEnum::BTplayAfterChampion;
  _appearSoundName = honour ? SoundEnum::BONUS_SCORE_CHAMPION_USED : SoundEnum::BONUS_SELECT_THEME_USED;
  _appearSoundVolume = Constants::SOUND_VOLUME;
  value.set("iconTextureName", honour ? "bonus_icon_AVousLHonneur" : "bonus_icon_CestMoiQuiDecide");
  value.set("labelTextureName", honour ? "bonus_label_AVousLHonneur" : "bonus_label_CestMoiQuiDecide");
  ActivatePopup::data(value);
}

}  // namespace quorbel

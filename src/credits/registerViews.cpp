#include "credits/registerViews.h"

#include "core/ViewRegistry.h"
#include "credits/GaugeFullPopup.h"
#include "credits/MoreQuestionsButtonsPopup.h"
#include "credits/MoreQuestionsSwitchPopup.h"
#include "credits/gift/DailyGifts.h"
#include "credits/gift/DailyRewardPopup.h"

namespace quorbel {

namespace {

Params lastDay() {
  auto gift = std::make_shared<DailyRewardVO>();
  gift->day = DailyRewardVO::MAX_DAY;
  gift->rewards = DailyGifts::ofDay(gift->day, false);
  return {DailyRewardPopup::VO(gift)};
}

}  // namespace

void registerCreditViews() {
  ViewRegistry::popup({.name = MoreQuestionsButtonsPopup::NAME, .make = view<MoreQuestionsButtonsPopup>});
  ViewRegistry::popup({.name = MoreQuestionsSwitchPopup::NAME, .make = view<MoreQuestionsSwitchPopup>});
  ViewRegistry::popup({.name = GaugeFullPopup::NAME, .make = view<GaugeFullPopup>});
  ViewRegistry::popup({.name = DailyRewardPopup::NAME,
                       .make = view<DailyRewardPopup>,
                       .pictures = {"dailyrewarditems"},
                       .sample = lastDay});
}

}  // namespace quorbel

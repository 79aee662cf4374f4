#include "credits/registerViews.h"

#include "core/ViewRegistry.h"
#include "credits/GaugeFullPopup.h"
#include "credits/MoreQuestionsButtonsPopup.h"
#include "credits/MoreQuestionsSwitchPopup.h"
#include "ui/popups/PlaceholderPopup.h"

namespace quorbel {

void registerCreditViews() {
  ViewRegistry::popup({.name = MoreQuestionsButtonsPopup::NAME, .make = view<MoreQuestionsButtonsPopup>});
  ViewRegistry::popup({.name = MoreQuestionsSwitchPopup::NAME, .make = view<MoreQuestionsSwitchPopup>});
  ViewRegistry::popup({.name = GaugeFullPopup::NAME, .make = view<GaugeFullPopup>});
  PlaceholderPopup::add({"DailyRewardPopup"});
}

}  // namespace quorbel

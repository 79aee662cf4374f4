#include "credits/registerViews.h"

#include "core/ViewRegistry.h"
#include "credits/GaugeFullPopup.h"
#include "credits/MoreQuestionsButtonsPopup.h"
#include "credits/MoreQuestionsSwitchPopup.h"
#include "ui/popups/PlaceholderPopup.h"

namespace quorbel {

void registerCreditViews() {
  ViewRegistry::popup(MoreQuestionsButtonsPopup::NAME, [] { return make<MoreQuestionsButtonsPopup>(); });
  ViewRegistry::popup(MoreQuestionsSwitchPopup::NAME, [] { return make<MoreQuestionsSwitchPopup>(); });
  ViewRegistry::popup(GaugeFullPopup::NAME, [] { return make<GaugeFullPopup>(); });
  PlaceholderPopup::add({"DailyRewardPopup"});
}

}  // namespace quorbel

#include "credits/registerViews.h"

#include "ui/PlaceholderPopup.h"

namespace quorbel {

void registerCreditViews() { PlaceholderPopup::add({"DailyRewardPopup"}); }

}  // namespace quorbel

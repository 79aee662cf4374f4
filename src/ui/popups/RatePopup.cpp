#include "ui/popups/RatePopup.h"

#include "core/Config.h"
#include "core/SOEnum.h"
#include "device/OpenAddress.h"
#include "device/Store.h"
#include "ui/buttons/RateFiveStarsButton.h"

namespace quorbel {

void RatePopup::fill(Column& content) {
  constexpr double BUTTONS = 380, LOW = 78;
  content.add(make<Showcase>(picture("logo_mini"), 210));
  content.spring();
  content.add(
      paragraph("Vous aimez QUORBEL Mobile ?\nQuelle note donneriez-vous\nau jeu ?", styles::TEXT, WIDTH));
  content.spring();
  content.add(make<RateFiveStarsButton>())
      ->addEventListener(BaseButton::CLICK, {this, &RatePopup::onFiveStars});
  content.add(button("3 étoiles ou moins", BUTTONS, {this, &RatePopup::hide}, LOW), 10);
  content.add(button("Plus tard", BUTTONS, {this, &RatePopup::hide}, LOW), 10);
}

void RatePopup::onFiveStars() {
  openAddress(Config::rateLink());
  Store::open(SOEnum::RATE_SO_NAME)->save(Value::Map{{SOEnum::RATE_SO_NAME, true}});
  hide();
}

}  // namespace quorbel

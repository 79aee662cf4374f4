/*
 * Builds the popup that asks for a rating: a starred logo, the question and three buttons. Only
 * the first button opens the rating link and saves a flag; the other two just hide the popup.
 */
#include "ui/popups/RatePopup.h"

#include <cmath>

#include "core/Config.h"
#include "core/SOEnum.h"
#include "device/OpenAddress.h"
#include "device/Store.h"
#include "ui/buttons/RateFiveStarsButton.h"

namespace quorbel {

namespace {

// Puts five stars in an arc over the logo.
SpritePtr crowned(const ImagePtr& logo) {
  constexpr int STARS = 5;
  constexpr double LOGO = 0.82, APART = 0.62, FAR_ASIDE = 172, HIGH = 92, LARGE = 1.5;  // APART: radians
  auto made = make<Sprite>();
  for (int i = 0; i < STARS; ++i) {
    // Runs from -1.24 to 1.24 radians, with 0 for the middle star. That one stands at (0, -92),
    // the last one at about (163, -30), as the arc is wider than it is high.
    const double angle = (i - STARS / 2) * APART;
    const auto star = picture("rating_star");
    star->centrePivot();
    star->scale(LARGE);
    star->rotation(angle / 2);
    star->place(FAR_ASIDE * std::sin(angle), -HIGH * std::cos(angle));
    made->addChild(star);
  }
  // Added after the stars, so the logo covers them where they overlap.
  logo->centrePivot();
  logo->scale(LOGO);
  made->addChild(logo);
  return made;
}

}  // namespace

void RatePopup::fill(Column& content) {
  constexpr double BUTTONS = 380, LOW = 78;
  content.add(make<Showcase>(crowned(picture("logo_mini")), 210));
  content.spring();
  say(content)->text("Vous aimez QUORBEL Mobile ?\nQuelle note donneriez-vous\nau jeu ?");
  content.spring();
  stand(content, make<RateFiveStarsButton>())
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

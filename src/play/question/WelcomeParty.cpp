#include "play/question/WelcomeParty.h"

#include <algorithm>
#include <cmath>

#include "levels/LevelSystem.h"
#include "player/avatar/AvatarCreator.h"
#include "stage/Easing.h"

namespace quorbel {

namespace {

constexpr int STEPS = 30;
constexpr double WIDE = 214, HIGH = 190, BELOW = 20;  // half the logo's disc, and how far below its middle
constexpr double APART = 0.56, HEAD = 0.76;           // radians between two of them; their size
constexpr double RISEN = 44, HIDDEN = 160;            // from the disc's edge, outwards and at first inwards
constexpr double FIRST = 0.45, NEXT = 0.2, RISING = 0.5;  // seconds: until the guide comes

}  // namespace

void WelcomeParty::build() {
  touchable(false);
  const auto level = LevelSystem::inst().getLevel(1);
  if (!level) return;
  const auto& six = level->champions;
  const ChampionPtr invited[] = {six[0], six[1], level->superChampion, six[2], six[4]};
  for (std::size_t i = 0; i < guests_.size(); ++i) {
    Guest& guest = guests_[i];
    guest.face = invited[i]->avatar;
    guest.angle = APART * (double(i) - double(guests_.size() - 1) / 2);
    guest.comes = FIRST + NEXT * double(i * 2 % guests_.size());
    guest.head = make<Image>();
    guest.head->visible(false);
    addChild(guest.head);
    const auto onDrawn = [this, &guest](const TexturePtr& texture, const std::string&) {
      guest.head->texture(texture);
      guest.head->sizeToTexture();
      guest.head->centrePivot();
      guest.comes = std::max(guest.comes, time_);
    };
    AvatarCreator::instance().drawIconAhead(guest.face, {this, onDrawn});
  }
  addFrameListener({this, &WelcomeParty::onFrame});
  addEventListener(REMOVED_FROM_STAGE, {this, &WelcomeParty::forgetFaces});
}

void WelcomeParty::forgetFaces() {
  for (const Guest& guest : guests_) AvatarCreator::instance().disposeAvatarTexture(guest.face);
}

void WelcomeParty::onFrame(double seconds) {
  scale(logo_->scale());
  if (!awake()) return;
  time_ += seconds;
  if (time_ > FIRST + NEXT * double(guests_.size()) + RISING && !stirs(STEPS)) return;
  for (const Guest& guest : guests_)
    if (guest.head->texture()) show(guest);
}

// Up from behind the disc; then he sways, each in his own time.
void WelcomeParty::show(const Guest& guest) {
  constexpr double SWAYS = 0.07, BOBS = 5, A_SECOND = 3.4;
  const double since = time_ - guest.comes, beat = A_SECOND * since + 3 * guest.angle;
  guest.head->visible(since > 0);
  if (since <= 0) return;
  const double up = easing("easeOutBack")(std::min(since / RISING, 1.0));
  const double out = RISEN - HIDDEN * (1 - up) + BOBS * std::sin(beat);
  guest.head->place((WIDE + out) * std::sin(guest.angle), BELOW - (HIGH + out) * std::cos(guest.angle));
  guest.head->rotation(guest.angle / 2 + SWAYS * std::sin(beat / 2));
  guest.head->scale(HEAD);
}

}  // namespace quorbel

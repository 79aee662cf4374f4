#include "ui/Background.h"

#include "core/NavigationNotes.h"
#include "core/ViewRegistry.h"
#include "stage/Stage.h"
#include "stage/Tween.h"

namespace quorbel {

namespace {
constexpr double FADE = 0.25, GREY_STAYS = 0.5, DAWN = 2;  // seconds
}

void Background::initializeContent() {
  studio_ = make<Studio>(Backdrop::STUDIO);
  asset()->addChild(studio_);
  asset()->addFrameListener({this, &Background::onFrame});
  addListener(ShowScreenNote::NAME, {this, &Background::onShowScreen});
  addListener(StudioNote::NAME,
              {this, [this](const Notification& note) { mood_.feel(note.as<StudioNote>()); }});
}

void Background::onShowScreen(const Notification& note) {
  const auto& screen = note.as<ShowScreenNote>().screenName;
  const Backdrop look = ViewRegistry::entry(screen).backdrop;
  if (greyEnd_) greyEnd_->cancel();
  if (lit_ > DAWN && !look.grey) mood_.greet();
  if (screen != "MapScreen" || !studio_->look().grey) return change(look);
  Backdrop meanwhile = look;
  meanwhile.grey = true;
  change(meanwhile);
  greyEnd_ = Stage::current()->clock()->delayCall({this, [this, look] { change(look); }}, GREY_STAYS);
}

void Background::change(const Backdrop& look) {
  if (look.looksLike(studio_->look())) return;
  auto next = make<Studio>(look);
  next->raiseFrom(studio_->raised());
  next->shine(lit_, mood_);
  next->alpha(0);
  asset()->addChild(next);
  studio_ = next;
  auto fade = make<Tween>(next.get(), FADE);
  fade->alpha(1);
  fade->onComplete = {this, [this, next = next.get()] {
                        while (asset()->childAt(0).get() != next) asset()->childAt(0)->removeFromParent(true);
                      }};
  Stage::current()->clock()->add(fade);
}

// An excitement ends before the lights may rest: or a form would stand in the dark, or in a flash.
void Background::onFrame(double seconds) {
  constexpr int STEPS = 20;  // a second
  const bool calm = mood_.isCalm();
  if (calm && !asset()->awake()) return;
  lit_ += mood_.advance(seconds);
  if (calm && !asset()->stirs(STEPS)) return;
  for (int i = 0; i < asset()->numChildren(); ++i)
    static_cast<Studio&>(*asset()->childAt(i)).shine(lit_, mood_);
}

}  // namespace quorbel

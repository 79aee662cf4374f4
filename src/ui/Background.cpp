/*
 * Keeps a studio behind the screens that suits the present one. onShowScreen() picks the look,
 * change() puts a new studio on top if the look differs, and travel() or fadeIn() brings it in,
 * after which dropOld() removes those beneath. studio_ is the newest; onFrame() lights old and new
 * ones with the same time and mood, so that they match.
 */
#include "ui/Background.h"

#include "core/BaseScreen.h"
#include "core/Dimension.h"
#include "core/MainScreens.h"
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
  listen(&Background::onShowScreen);
  listen([this](const StudioNote& note) { mood_.feel(note); });
}

void Background::onShowScreen(const ShowScreenNote& next) {
  const auto& screen = next.screenName;
  const auto& entry = ViewRegistry::entry(screen);
  const Backdrop look = entry.backdropWith ? entry.backdropWith(next.params) : entry.backdrop;
  // Otherwise a delay begun for the screen before could still bring in that screen's look.
  if (greyEnd_) greyEnd_->cancel();
  if (lit_ > DAWN && !look.grey) mood_.greet();
  const bool isStillGrey = screen == MainScreens::MAP && studio_->look().grey;
  Backdrop now = look;
  // The map first keeps the grey of the studio before it; endGrey brings its own look half a
  // second later.
  now.grey |= isStillGrey;
  if (change(now)) travel();
  const auto endGrey = [this, look] {
    if (change(look)) fadeIn();
  };
  if (isStillGrey) greyEnd_ = Stage::current()->clock()->delayCall({this, endGrey}, GREY_STAYS);
}

bool Background::change(const Backdrop& look) {
  if (look.looksLike(studio_->look())) {
    studio_->bare(look.bare);
    return false;
  }
  auto next = make<Studio>(look);
  // The new studio takes over height and light before it is seen, or both would jump.
  next->raiseFrom(studio_->raised());
  next->shine(lit_, mood_);
  asset()->addChild(next);
  studio_ = next;
  return true;
}

// With the screens, so that each keeps its own studio behind it.
void Background::travel() {
  const double width = Dimension::stageWidth();
  studio_->x(width);
  for (int i = 0; i < asset()->numChildren(); ++i) {
    DisplayObject* studio = asset()->childAt(i).get();
    // A studio may still be sliding or fading from the last change. Its old tweens must go before
    // it gets a new way, and a fade cut short would leave it half transparent.
    Stage::current()->clock()->removeTweens(studio);
    studio->alpha(1);
    auto slide = Stage::current()->clock()->tween(studio, BaseScreen::SLIDE, BaseScreen::SLIDING);
    slide->x(studio == studio_.get() ? 0 : -width);
    if (studio == studio_.get()) slide->onComplete = {this, &Background::dropOld};
  }
}

void Background::fadeIn() {
  studio_->alpha(0);
  auto fade = Stage::current()->clock()->tween(studio_.get(), FADE);
  fade->alpha(1);
  fade->onComplete = {this, &Background::dropOld};
}

void Background::dropOld() {
  // A slide can end while a later fade is still running; the end of that fade then clears up.
  if (studio_->alpha() < 1) return;  // the newest still fades in over them
  while (asset()->childAt(0) != studio_) asset()->childAt(0)->removeFromParent(true);
}

// An excitement ends before the lights may rest: or a form would stand in the dark, or in a flash.
void Background::onFrame(double seconds) {
  constexpr int STEPS = 15;  // a second
  // Read before the mood advances, so the frame in which an excitement ends is still drawn.
  const bool calm = mood_.isCalm();
  if (calm && !asset()->awake()) return;
  lit_ += mood_.advance(seconds);
  if (calm && !asset()->stirs(STEPS)) return;
  for (int i = 0; i < asset()->numChildren(); ++i)
    static_cast<Studio&>(*asset()->childAt(i)).shine(lit_, mood_);
}

}  // namespace quorbel

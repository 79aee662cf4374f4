#include "duels/results/BaseCompleteGameScreen.h"

#include <cmath>

#include "core/Dimension.h"
#include "core/InGameTextureManager.h"
#include "core/NavigationNotes.h"
#include "notes/ToMap.h"
#include "ui/motion/Verdict.h"

namespace quorbel {

namespace {
constexpr double RAYS = 900;
}

void BaseCompleteGameScreen::addedToStageHandler() {
  popIn_->hold();
  BaseScreen::addedToStageHandler();
}

void BaseCompleteGameScreen::onAppearCompleteHandler() {
  BaseScreen::onAppearCompleteHandler();
  popIn_->start();
  addListeners();
  addListener(ShowPopupNote::NAME, {this, &BaseCompleteGameScreen::onShowPopup});
}

bool BaseCompleteGameScreen::press() {
  const bool counts = armed_;
  removeListeners();
  return counts;
}

void BaseCompleteGameScreen::startGame(const Notification& request) { sendNotification(request); }

void BaseCompleteGameScreen::returnToMap(Params params) {
  InGameTextureManager::inst().unload();  // now, to make room for the map's
  ToMap::returnFromGame(std::move(params));
}

void BaseCompleteGameScreen::returnQuietly(Params params) {
  InGameTextureManager::inst().unload();
  sendNotification(ShowScreenNote("MapScreen", std::move(params)));
}

void BaseCompleteGameScreen::glorify(const DisplayObject& won, double size) {
  if (!rays_) rays_ = make<Sunburst>(RAYS * Dimension::relativeScale());
  const Point middle = won.bounds(asset().get()).centre();
  rays_->place(middle.x, middle.y);
  rays_->scale(size);
  asset()->addChildAt(rays_, 0);
  rays_->shine();
}

void BaseCompleteGameScreen::rain(double seconds) {
  if (!stars_) stars_ = make<ParticleAnim>();
  stars_->place(Dimension::stageWidth() / 2, -10);
  asset()->addChildAt(stars_, 0);  // behind what is to be read
  stars_->start(seconds);
}

void BaseCompleteGameScreen::regret(const DisplayPtr& title, const DisplayPtr& mark) {
  constexpr double POPPED_IN = 0.6, SECONDS = 1.6, REST = 0.07, SWINGS = 2.5;
  loose_ = title;
  const auto swing = [title = title.get()](double way) {
    const double left = (1 - way) * (1 - way);
    title->rotation(REST * (1 - left * std::cos(SWINGS * 2 * M_PI * way)));
  };
  auto fall = make<Tween>(title.get(), SECONDS);
  fall->value([] { return 0; }, swing, 1).delay(POPPED_IN);
  clock()->add(fall);
  if (mark) clock()->delayCall({mark.get(), [mark = mark.get()] { shakeHead(*mark); }}, POPPED_IN);
}

void BaseCompleteGameScreen::onShowPopup(const Notification& note) {
  const std::string& popup = note.as<ShowPopupNote>().popupName;
  if (popup == "MoreQuestionsButtonsPopup" || popup == "MoreQuestionsSwitchPopup") addListeners();
}

void BaseCompleteGameScreen::hide() {
  removeListeners();
  if (stars_) stars_->stop(true);
  BaseScreen::hide();
}

void BaseCompleteGameScreen::onHideCompleteHandler() {
  BaseScreen::onHideCompleteHandler();
  if (rays_) rays_->removeFromParent();
  if (loose_) {
    clock()->removeTweens(loose_.get());
    loose_->rotation(0);
  }
  removeListener(ShowPopupNote::NAME, {this, &BaseCompleteGameScreen::onShowPopup});
}

}  // namespace quorbel

#include "ui/popups/BasePopup.h"

#include <algorithm>
#include <utility>

#include "core/Dimension.h"
#include "core/Game.h"
#include "core/Music.h"
#include "core/NavigationNotes.h"
#include "stage/LastTap.h"
#include "stage/Stage.h"
#include "ui/popups/PopupPile.h"

namespace quorbel {

namespace {

constexpr double SMALL = 0.7, LARGE = 1.1;  // where its entry begins
constexpr double BREATH = 0.94;             // in the place of one of its own size

}  // namespace

void BasePopup::initializeContent() {
  if (!name().empty()) registerWithName(name());
  prepareComponents();
  addChildren();
  layout();
  asset()->addEventListener(DisplayObject::ADDED_TO_STAGE, {this, &BasePopup::addedToStageHandler});
}

void BasePopup::prepareComponents() {
  _item = make<Sprite>();
  blackBackground = make<Quad>(Dimension::stageWidth(), Dimension::stageHeight(), 0);
  blackBackground->name(PopupPile::DIM);
}

void BasePopup::addChildren() {
  asset()->addChild(blackBackground);
  asset()->addChild(_item);
}

void BasePopup::addedToStageHandler() {
  hiding_ = false;
  blackBackground->name(PopupPile::DIM);
  _item->visible(false);  // until its pictures are there
  asset()->alpha(1);
  blackBackground->alpha(dim_);
  blackBackground->alpha(std::max(dim_, PopupPile::showUppermost(*asset()->parent())));
  const auto onPictures = [this] {
    if (!asset()->stage() || hiding_) return;
    _item->visible(true);
    appear();
  };
  takePictures(*_item, {this, onPictures});
}

void BasePopup::play(TweenPtr tween, Callback<> done) {
  if (_tween) _tween->cancel();
  _item->touchable(false);
  _tween = std::move(tween);
  _tween->onComplete = std::move(done);
  Stage::current()->clock()->add(_tween);
}

void BasePopup::appear() {
  hiding_ = false;
  if (_appearSoundVolume < 1)
    playJingle(_appearSoundName, _appearSoundVolume);
  else
    Game::fxSound().playFx(_appearSoundName);
  _item->scale(Dimension::relativeScale());
  _item->scale(takePlace() * Dimension::relativeScale());
  auto tween = make<Tween>(_item.get(), 0.8, "easeOutElastic");
  tween->scale(Dimension::relativeScale());
  play(tween, {this, &BasePopup::onAppearCompleteHandler});
}

// The popup begins about as large as the one that it replaces, so that one panel seems to change.
double BasePopup::takePlace() {
  const auto* popups = asset()->parent();
  const double before = popups ? PopupPile::clearPlace(*popups, *asset()) : 0;
  return std::clamp(BREATH * before / _item->height(), SMALL, LARGE);
}

void BasePopup::playJingle(const std::string& name, double volume) {
  jingle_ = name;
  Music::interrupt(name, volume);
}

void BasePopup::hide() {
  if (hiding_) return;
  hiding_ = true;
  Music::cutOff(std::exchange(jingle_, ""));
  if (!hideSoundName_.empty()) Game::fxSound().playFx(hideSoundName_);
  play(exit(), {this, &BasePopup::onHideCompleteHandler});
  blackBackground->name(PopupPile::LEAVING);
  if (asset()->parent()) PopupPile::showUppermost(*asset()->parent());
}

void BasePopup::retire() {
  _item->visible(false);
  blackBackground->name(PopupPile::LEAVING);
}

TweenPtr BasePopup::exit() {
  auto tween = make<Tween>(_item.get(), 0.3, "easeInBack");
  tween->scale(0);
  return tween;
}

void BasePopup::finishHiding() {
  if (!asset()->stage() || !isHiding()) return;
  _tween->cancel();
  onHideCompleteHandler();
}

void BasePopup::onAppearCompleteHandler() {
  _item->touchable(true);
  LastTap::inst().recognised(*_item);
  sendTag();
}

void BasePopup::onHideCompleteHandler() {
  hiding_ = false;
  sendNotification(UpdateCurrentScreenTagNote(name(), notForScreenStateUpdate));
  const auto* popups = asset()->parent();
  asset()->removeFromParent();
  if (popups) PopupPile::showUppermost(*popups);
  leavePictures();
}

void BasePopup::destroy() {
  _data = {};
  if (_tween) _tween->cancel();
  _tween = nullptr;
  if (_item) _item->removeFromParent(true);
  _appearSoundName.clear();
}

}  // namespace quorbel

/*
 * Runs a popup from its building to its exit. Entering the stage starts an elastic entrance, and
 * hide() starts a shrinking exit whose end handler takes the popup off the stage. Both keep their
 * motion in _tween, so that hide() can break off an entrance, while hiding_ stops a second hide()
 * from starting the exit over.
 */
#include "ui/BasePopup.h"

#include "core/Dimension.h"
#include "core/Game.h"
#include "core/NavigationNotes.h"
#include "stage/Stage.h"

namespace quorbel {

void BasePopup::initializeContent() {
  prepareComponents();
  addChildren();
  layout();
  asset()->addEventListener(DisplayObject::ADDED_TO_STAGE, {this, &BasePopup::addedToStageHandler});
}

void BasePopup::prepareComponents() {
  _item = make<Sprite>();
  blackBackground = make<Quad>(Dimension::stageWidth(), Dimension::stageHeight(), 0);
}

void BasePopup::addChildren() {
  asset()->addChild(blackBackground);
  asset()->addChild(_item);
}

void BasePopup::appear() {
  hiding_ = false;
  // The content takes no taps while it grows; onAppearCompleteHandler() lets them in.
  _item->touchable(false);
  blackBackground->alpha(0.4);
  Game::fxSound().playFx(_appearSoundName, _appearSoundVolume);
  _item->scale(0.7 * Dimension::relativeScale());
  _tween = make<Tween>(_item.get(), 0.8, "easeOutElastic");
  _tween->scale(Dimension::relativeScale());
  _tween->onComplete = {this, &BasePopup::onAppearCompleteHandler};
  Stage::current()->clock()->add(_tween);
}

void BasePopup::hide() {
  if (hiding_) return;
  hiding_ = true;
  // An entrance still under way would pull the scale up against the exit and make the content
  // touchable again at its end.
  if (_tween) _tween->cancel();
  Game::fxSound().playFx("pop2");
  _item->touchable(false);
  _tween = make<Tween>(_item.get(), 0.3, "easeInBack");
  _tween->scale(0);
  _tween->onComplete = {this, &BasePopup::onHideCompleteHandler};
  Stage::current()->clock()->add(_tween);
}

void BasePopup::onAppearCompleteHandler() { _item->touchable(true); }

void BasePopup::onHideCompleteHandler() {
  hiding_ = false;
  sendNotification(UpdateCurrentScreenTagNote(name(), notForScreenStateUpdate));
  asset()->removeFromParent();
}

void BasePopup::destroy() {
  data_ = {};
  if (_tween) _tween->cancel();
  _tween = nullptr;
  _item->removeFromParent(true);
  _appearSoundName.clear();
}

}  // namespace quorbel

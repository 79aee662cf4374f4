/*
 * Slides the keyboard in and out, and sorts the touches while it is up. Each goes first to the
 * keys; what they don't take may press the field's button, and a finger lifted away from both
 * keyboard and field ends in leave(). Typed keys are passed on to whoever listens here. isUp_
 * changes as soon as a slide begins, while the sprite stays on the stage until it has slid out.
 */
#include "input/keyboard/VirtualKeyBoard.h"

#include "stage/Stage.h"
#include "ui/buttons/IButton.h"

namespace quorbel {

namespace {
constexpr double BELOW = 25;  // how far under the edge it leaves
std::shared_ptr<VirtualKeyBoard> only;
}  // namespace

VirtualKeyBoard& VirtualKeyBoard::getInstance() {
  if (!only) only = make<VirtualKeyBoard>();
  return *only;
}

bool VirtualKeyBoard::active() { return only && only->stage(); }

void VirtualKeyBoard::build() {
  keys_ = make<KeyBoardUI>();
  keys_->addEventListener(UPDATE, {this, [this](const Event& event) { dispatchEvent(UPDATE, event.data); }});
  addChild(keys_);
  lift_ = make<InterfaceLift>();
}

void VirtualKeyBoard::show(const std::shared_ptr<IEngineTextField>& field, const std::string& keys,
                           IButton* button) {
  Stage& stage = *Stage::current();
  // A keyboard that is still sliding out turns back from where it is.
  if (!this->stage()) {
    y(stage.stageHeight());
    stage.addChild(sharedOf(this));
  }
  if (!isUp_ || field_.lock() != field)
    keys_->type(keys == "number" ? KeyBoardTypes::NUMERIC : KeyBoardTypes::ALPHABETS_LOWER);
  field_ = field;
  button_ = button;
  // The place where the keyboard will stop, not its present y, as it may still be moving.
  lift_->showAbove(*field->parent(), top());
  if (isUp_) return;
  isUp_ = true;
  touchable(true);
  stage.fingerListener({this, &VirtualKeyBoard::onTouch});
  slide(top());
}

double VirtualKeyBoard::top() const { return Stage::current()->stageHeight() - ownBounds().height; }

void VirtualKeyBoard::hide() {
  if (!isUp_) return;
  isUp_ = false;
  touchable(false);  // what it still covers can be touched again
  Stage& stage = *Stage::current();
  stage.fingerListener(nullptr);
  keys_->letGo();
  field_.reset();
  lift_->lower();
  slide(stage.stageHeight() + BELOW, {this, [this] { removeFromParent(); }});
  dispatchEvent(HIDE);
}

void VirtualKeyBoard::hideOnDeactivate() {
  if (isUp_) leave();
}

void VirtualKeyBoard::slide(double to, Callback<> done) {
  if (slide_) slide_->cancel();
  slide_ = Stage::current()->clock()->tween(this, InterfaceLift::SECONDS, InterfaceLift::EASING);
  slide_->y(to);
  slide_->onComplete = std::move(done);
}

// Thumbs know where the keys are going to be, and don't wait for them.
void VirtualKeyBoard::onTouch(const Touch& touch) {
  Touch aimed = touch;
  // With y at 1000 on the way to 700, a touch at 750 becomes 1050: 50 below the upper edge, as it
  // will be once the keys have arrived.
  aimed.global.y += y() - top();
  if (keys_->onTouch(aimed)) return;
  touchButton(touch);
  const auto field = field_.lock();
  // The button's tap may have hidden the keyboard already.
  if (touch.phase != TouchPhase::Ended || !isUp_) return;
  const bool stays = bounds(nullptr).contains(aimed.global) ||
                     (field && field->parent() && field->parent()->bounds(nullptr).contains(touch.global));
  if (!stays) leave();
}

void VirtualKeyBoard::touchButton(const Touch& touch) {
  const auto area = button_ ? button_->getViewPort(nullptr) : std::nullopt;
  if (!area) return;
  const bool inside = area->contains(touch.global), lifted = touch.phase == TouchPhase::Ended;
  if (inside && !lifted)
    button_->setStateToDown();
  else
    button_->setStateToUp();
  if (!inside || !lifted) return;
  // Letters under resting fingers belong in the text before the button acts on it.
  keys_->typeHeld();
  button_->dipatchTapEvent();
}

void VirtualKeyBoard::leave() {
  // Must come before hide(), which forgets the field.
  if (const auto field = field_.lock()) field->resetFocus();
  hide();
}

}  // namespace quorbel

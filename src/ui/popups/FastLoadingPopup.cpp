#include "ui/popups/FastLoadingPopup.h"

#include <utility>

#include "stage/Stage.h"

namespace quorbel {

namespace {
constexpr std::uint32_t GOLD = 0xFFCB3D, NIGHT = 0x3B0A6E;
constexpr double DIM = 0.4, LONG = 2;  // the last one in seconds
}  // namespace

void FastLoadingPopup::prepareComponents() {
  FastPopup::prepareComponents();
  blackBackground->addTouchListener({this, &FastLoadingPopup::onTouch});
}

DisplayPtr FastLoadingPopup::makeIcon() {
  const auto made = make<Sprite>();
  for (const auto& [size, color] : {std::pair{0.72, GOLD}, {0.66, NIGHT}}) {
    const auto disc = picture("avatar_background", size);
    disc->color(color);
    disc->centrePivot();
    made->addChild(disc);
  }
  _busy = make<BusyIndicator>(GOLD);
  _busy->scale(0.7);
  made->addChild(_busy);
  return made;
}

void FastLoadingPopup::data(Params value) {
  FastPopup::data(std::move(value));
  isUnseen_ = _data.get(UNASKED);
  wanted_.reset();
  dim_ = isUnseen_ ? 0 : DIM;
}

void FastLoadingPopup::appear() {
  if (!isUnseen_) return FastPopup::appear();
  _item->visible(false);
  patience_ = Stage::current()->clock()->delayCall({this, &FastLoadingPopup::reveal}, LONG);
}

// As long as he doesn't see the popup, the player believes that he touches the button beneath it. When his
// finger slides off that button, he wants something else.
void FastLoadingPopup::onTouch(const Touch& touch) {
  if (isUnseen_) wanted_ = buttonBeneath(touch.global);
  if (touch.phase == TouchPhase::Moved && buttonBeneath(touch.global) != wanted()) wanted_.reset();
  reveal();
}

std::shared_ptr<BaseButton> FastLoadingPopup::buttonBeneath(Point at) {
  asset()->touchable(false);
  const auto touched = sharedOf(Stage::current()->touched(at));
  asset()->touchable(true);
  return std::dynamic_pointer_cast<BaseButton>(touched);
}

void FastLoadingPopup::reveal() {
  if (!std::exchange(isUnseen_, false)) return;
  _item->visible(true);
  blackBackground->alpha(DIM);
  FastPopup::appear();
}

void FastLoadingPopup::hide() {
  isUnseen_ = false;
  if (patience_) patience_->cancel();
  _busy->animate(false);
  FastPopup::hide();
}

}  // namespace quorbel

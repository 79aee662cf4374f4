#include "ui/popups/FastPopup.h"

#include "core/Dimension.h"
#include "stage/Stage.h"
#include "ui/Paper.h"
#include "ui/layout/Parts.h"
#include "ui/motion/Verdict.h"

namespace quorbel {

namespace {
constexpr double WIDTH = 487, HEIGHT = 418, LOW = 240;  // without an icon
constexpr double RIM = 17, LIP = 9;                     // of the panel, without pattern
constexpr Rectangle FRAME{28, 36, WIDTH - 56, 206};
constexpr double ICON = 0.8;      // clear of the frame's bulbs
constexpr double GAIN_FOOT = 18;  // behind the panel's upper edge
constexpr Rectangle SHADOW{WIDTH / 2 - 110, 3, 220, 11};
constexpr std::uint32_t SHADE = 0x2A0654;
constexpr double SHOWN = 1500;                          // milliseconds
constexpr double LIVELY = 3;                            // seconds: until it has gone
constexpr double GLAD_EVERY = 0.45, SORRY_EVERY = 0.7;  // seconds: it reacts more than once
// Below the icon.
constexpr double TEXT_MIDDLE = 313, TEXT_HEIGHT = 108;
}  // namespace

void FastPopup::data(Params value) {
  BasePopup::data(std::move(value));
  showGain(_data.get(GAIN));
  if (prize_) prize_->opened = _data.get(OPENED);
  if (!_data) return;
  _text = _data.get(TEXT);
  _textField->text(_text);
}

void FastPopup::showGain(const DisplayPtr& gain) {
  if (prize_) prize_->removeFromParent(true);
  prize_ = gain ? make<Prize>(gain) : nullptr;
  shadow_->visible(prize_ != nullptr);
  if (!prize_) return;
  _item->addChildAt(prize_, 0);
  prize_->place(WIDTH / 2, GAIN_FOOT);
}

void FastPopup::prepareComponents() {
  BasePopup::prepareComponents();
  _bg = panel(_bgTextureName, WIDTH, HEIGHT);
  shadow_ = picture("soft_disc");
  shadow_->window({0, 0.5, 1, 0.5});
  shadow_->color(SHADE);
  shadow_->alpha(0.6);
  shadow_->box(SHADOW.width, SHADOW.height);
  shadow_->place(SHADOW.x, SHADOW.y);
  shadow_->visible(false);
  _textField =
      words(_text, mood_ == Mood::GLAD ? styles::TITLE : styles::BUTTON.sized(40), WIDTH * 0.84, TEXT_HEIGHT);
  if (const auto icon = makeIcon()) {
    showcase_ = make<Showcase>(icon, FRAME.height, "rect_purpur", FRAME.width);
    showcase_->lively(LIVELY);
    if (mood_ != Mood::NONE) showcase_->lit();  // "Achat en cours..." was there
  }
  _timer = make<Timer>(SHOWN);
  _timer->onTimer = {this, [this] { hide(); }};
}

DisplayPtr FastPopup::makeIcon() {
  return _iconImage = iconName_.empty() ? nullptr : picture(iconName_, ICON);
}

void FastPopup::addChildren() {
  BasePopup::addChildren();
  _item->addChild(_bg);
  _item->addChild(shadow_);
  _item->addChild(make<Paper>(Point{WIDTH, showcase_ ? HEIGHT : LOW}, RIM, LIP));
  _item->addChild(_textField);
  _item->addChild(showcase_);
}

void FastPopup::layout() {
  BasePopup::layout();
  const double height = showcase_ ? HEIGHT : LOW;
  _bg->height(height);
  _textField->place((WIDTH - _textField->width()) / 2, (height - _textField->height()) / 2);
  if (showcase_) {
    showcase_->place(FRAME.x, FRAME.y);
    _textField->y(TEXT_MIDDLE - _textField->height() / 2);
  }
  _item->pivotX(WIDTH / 2);
  _item->pivotY(height / 2);
  _item->place(Dimension::halfStageWidth(), Dimension::halfStageHeight());
}

void FastPopup::appear() {
  BasePopup::appear();
  if (prize_) {
    prize_->wrap();
    if (mood_ == Mood::GLAD) prize_->unwrap();
    if (mood_ == Mood::SORRY) prize_->takeAway();
  }
  if (mood_ == Mood::NONE) return;
  const bool isGlad = mood_ == Mood::GLAD;
  Stage::current()->clock()->delayCall({this, &FastPopup::react}, isGlad ? GLAD_EVERY : SORRY_EVERY,
                                       isGlad ? 3 : 2);
}

void FastPopup::react() {
  if (mood_ == Mood::SORRY) return shakeHead(*_iconImage);
  if (prize_) return prize_->cheer();
  celebrate(*_bg, 1.7);  // from behind the whole panel
  celebrate(*_iconImage);
}

void FastPopup::onAppearCompleteHandler() {
  BasePopup::onAppearCompleteHandler();
  _timer->start();
}

void FastPopup::hide() {
  _timer->reset();
  BasePopup::hide();
}

void FastPopup::onHideCompleteHandler() {
  BasePopup::onHideCompleteHandler();
  closed();
}

}  // namespace quorbel

#include "ui/popups/BottomPopup.h"

#include <algorithm>

#include "core/Constants.h"
#include "core/Dimension.h"
#include "core/Game.h"
#include "stage/Stage.h"
#include "ui/Paper.h"
#include "ui/layout/Parts.h"

namespace quorbel {

namespace {
constexpr std::uint32_t BOARDS = 0x8A22D6;
constexpr double ASIDE = 3, TUCKED = 9, SUNK = 14;   // the frame: from the sides, below rail and screen
constexpr double EDGE = 17, ABOVE = 15, BELOW = 29;  // of the frame, around its sheet
constexpr double RIM = 14, LIP = 12;                 // of the frame, without pattern
constexpr double SIDE = 18, GAP = 6;                 // between the sheet's edge and the text
}  // namespace

void BottomPopup::prepareComponents() {
  BasePopup::prepareComponents();
  const double width = Dimension::stageWidth();
  _bg = panel(_bgTextureName);
  _bg->width(width + 2 * _bg->texture().centre.x);  // its sides lie off the screen
  _bg->height(SEEN);
  _bg->scaleY(2);  // half of it can stay below the edge
  _bg->color(BOARDS);
  _hotSpot = picture("hotspot");
  _hotSpot->window({0.6, 0.1, 0.02, 0.4});  // from its middle, one line of light
  _hotSpot->box(width, 6);
  _hotSpot->alpha(Constants::HOTSPOT_ALPHA);
  rail_ = make<LightRail>(width, Dimension::relativeScale());
  frame_ = panel(_bgTextureName, width - 2 * ASIDE, SEEN - rail_->height() + TUCKED + SUNK);
  paper_ = make<Paper>(Point{frame_->width(), frame_->height()}, RIM, LIP);
  _textTF = words("", styles::BUTTON.sized(36 * Dimension::relativeScale()),
                  frame_->width() - 2 * (EDGE + SIDE), frame_->height() - ABOVE - BELOW - 2 * GAP);
  _timer = make<Timer>(DELAY);
  _timer->onTimer = {this, [this] { hide(); }};
}

void BottomPopup::addChildren() {  // no dim layer
  asset()->addChild(_item);
  _item->addChildren(_bg, frame_, paper_, rail_, _hotSpot, _textTF);
}

void BottomPopup::layout() {
  BasePopup::layout();
  const double side = _bg->texture().centre.x;
  _hotSpot->place(side, 0);
  rail_->x(side);
  const Point frame{side + ASIDE, rail_->height() - TUCKED};
  frame_->place(frame.x, frame.y);
  paper_->place(frame.x + RIM, frame.y + RIM);
  _textTF->place(frame.x + EDGE + SIDE, frame.y + ABOVE + GAP);
  _item->x(-side);
}

void BottomPopup::data(Params value) {
  BasePopup::data(std::move(value));
  if (!_data) return;
  _textTF->text(_data.get(TEXT));
  if (coolDown_) coolDown_->cancel();
  coolDown_ = Stage::current()->clock()->delayCall({this, &BottomPopup::awaitTouch},
                                                   std::max(_data.get(COOL_DOWN), 0.1));
  if (_timer->running()) countDown();  // another message in place of the one that is up
}

void BottomPopup::awaitTouch() {
  if (_state != ST_HIDING) Stage::current()->addTouchListener({this, &BottomPopup::onTouch});
}

void BottomPopup::deafen() {
  if (coolDown_) coolDown_->cancel();
  Stage::current()->removeTouchListener({this, &BottomPopup::onTouch});
}

void BottomPopup::onTouch(const Touch& touch) {
  if (touch.phase != TouchPhase::Began) return;
  _state = ST_UNKNOWN;
  hide();
}

void BottomPopup::slide(double to, double seconds, const char* easing, Callback<> done) {
  Game::fxSound().playFx("Slide1");
  auto tween = make<Tween>(_item.get(), seconds, easing);
  tween->y(to);
  play(tween, std::move(done));
}

void BottomPopup::appear() {
  _state = ST_APEARING;
  _item->y(Dimension::stageHeight());
  const double stays = 2 + _data.get(STAYS, DELAY) / 1000;
  auto run = Stage::current()->clock()->tween(rail_.get(), stays);
  run->value(0, stays, [this](double seconds) { rail_->shine(seconds); });
  slide(Dimension::stageHeight() - SEEN, 0.8, "easeOutElastic",
        {this, &BottomPopup::onAppearCompleteHandler});
}

void BottomPopup::onAppearCompleteHandler() {
  BasePopup::onAppearCompleteHandler();
  countDown();
}

void BottomPopup::countDown() {
  _timer->reset();
  _timer->delay(_data.get(STAYS, DELAY));
  _timer->start();
}

void BottomPopup::hide() {
  if (_state == ST_HIDING) return;
  _state = ST_HIDING;
  deafen();
  _timer->reset();
  slide(Dimension::stageHeight(), 0.3, "easeInBack", {this, &BottomPopup::onHideCompleteHandler});
}

void BottomPopup::destroy() {
  deafen();
  _timer->reset();
  BasePopup::destroy();
}

}  // namespace quorbel

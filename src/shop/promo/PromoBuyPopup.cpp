/*
 * Turns the purchase popup into that of the timed promotion: it recolours the description, lays a
 * white note around it and adds a countdown. The base class does each step first, because the
 * changes here need the parts it has made.
 */
#include "shop/promo/PromoBuyPopup.h"

#include "core/Constants.h"
#include "core/Dimension.h"
#include "shop/promo/TimedPromoController.h"
#include "stage/Stage.h"

namespace quorbel {

namespace {
constexpr std::uint32_t PINK = 0xED1E79, DEEP = 0x840A42;
constexpr double LETTERS = 27, MARGIN = 16;  // on the note
constexpr double DIM = 0.5, DIM_TIME = 0.5, EXIT_TIME = 0.3;
}  // namespace

void PromoBuyPopup::fill(Column& content) {
  ShopBuyPopup::fill(content);
  dim_ = 0;  // it fades in
  description_->color(PINK);
  description_->shadow({});
  description_->fontSize(LETTERS);
  description_->width(WIDTH - 2 * MARGIN);
  price_->labelSetup(Value::Map{{"color", int(DEEP)}});
  TimersPool::inst().getTimer(1).add({this, &PromoBuyPopup::updateTimer});
}

void PromoBuyPopup::addAboveButtons(Column& content) {
  time_ = content.add(make<SimpleTextView>(textureNamed("shop_timer_bg_pink_big"), "00:00:00",
                                           styles::BUTTON.font, 36, Constants::COLOR_WHITE));
  content.spring(0.35);
}

void PromoBuyPopup::addChildren() {
  ShopBuyPopup::addChildren();
  room_->addChild(note_ = panel("rect_white"));
}

// The note is measured from the description, so it must follow the base layout: a text 200 wide
// gets a note of 232.
void PromoBuyPopup::layout() {
  ShopBuyPopup::layout();
  const Rectangle text = description_->bounds(room_.get());
  note_->place(text.x - MARGIN, text.y - MARGIN);
  note_->width(text.width + 2 * MARGIN);
  note_->height(text.height + 2 * MARGIN);
}

void PromoBuyPopup::appear() {
  // Replaces the initial zeros before the popup is seen.
  updateTimer();
  ShopBuyPopup::appear();
  Stage::current()->clock()->tween(blackBackground.get(), DIM_TIME)->alpha(DIM);
}

TweenPtr PromoBuyPopup::exit() {
  auto tween = make<Tween>(_item.get(), EXIT_TIME, "easeInBack");
  // Leaves sideways, to 1500 on a stage 1000 wide, after drawing back a little.
  tween->x(1.5 * Dimension::stageWidth());
  return tween;
}

void PromoBuyPopup::updateTimer() { time_->text(TimedPromoController::countdown().getTimerAsString()); }

}  // namespace quorbel

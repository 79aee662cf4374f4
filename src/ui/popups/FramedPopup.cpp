#include "ui/popups/FramedPopup.h"

#include <algorithm>

#include "core/Constants.h"
#include "stage/Stage.h"
#include "ui/motion/Jelly.h"

namespace quorbel {

namespace {
constexpr double TOP = 90, BOTTOM = 50;    // kept free for title and cross, and above the frame's lower edge
constexpr double AIR = 84, LARGEST = 340;  // around the text below a showcase; of its height
constexpr double SMALL_LETTERS = 30, LARGE_LETTERS = 37, LEAST_AIR = 64;
constexpr double HOP = 0.1;                               // of the button
constexpr double RAIL = 11, ROLLED = 0.2, UNROLLS = 0.6;  // what hangs below that edge; the last one seconds
}  // namespace

void FramedPopup::prepareComponents() {
  CommonPopup::prepareComponents();
  _bg->width(size_.x);
  _bg->height(size_.y);
  content_ = make<Column>(size_.x, size_.y - TOP - BOTTOM);
  fill(*content_);
}

std::shared_ptr<Showcase> FramedPopup::show(Column& content, const DisplayPtr& thing, double least,
                                            const char* frame) {
  least_ = least;
  return showcase_ = content.add(make<Showcase>(thing, least, frame));
}

std::shared_ptr<Message> FramedPopup::say(Column& content, const TextStyle& style) {
  return message_ = content.add(make<Message>(style, WIDTH));
}

void FramedPopup::hang(const char* pictureName) { hanging_ = picture(pictureName); }

void FramedPopup::arrange() {
  if (showcase_) showcase_->enlarge(least_);
  for (double size = LARGE_LETTERS; message_ && size >= SMALL_LETTERS; --size) {
    message_->fontSize(size);
    if (content_->spare() >= LEAST_AIR) break;
  }
  if (showcase_) showcase_->enlarge(std::clamp(least_ + content_->spare() - AIR, least_, LARGEST));
  content_->arrange();
  if (!standing_) return;
  const Rectangle part = standing_->bounds(_item.get());
  layFloor(part.y + stands_ * part.height);
}

void FramedPopup::addChildren() {
  CommonPopup::addChildren();
  _item->addChildAt(content_, _item->childIndex(_closeButton.get()));
  if (hanging_) _item->addChildAt(hanging_, _item->childIndex(_titleImage.get()));
}

void FramedPopup::layout() {
  CommonPopup::layout();
  content_->y(_bg->y() + TOP);
  if (hanging_) {
    centreOnFrame(*hanging_);
    hanging_->y(_bg->y() + RAIL);
  }
  arrange();
}

void FramedPopup::appear() {
  CommonPopup::appear();
  if (!hanging_) return;
  hanging_->scaleY(ROLLED);
  auto unroll =
      Stage::current()->clock()->tween(hanging_.get(), UNROLLS, Constants::TRANSITION_LIGHT_EASY_OUT_BACK);
  unroll->scaleY(1);
}

// By now the player has read the popup, so the button that leads on hops to draw his eye.
void FramedPopup::onAppearCompleteHandler() {
  CommonPopup::onAppearCompleteHandler();
  if (const auto way = std::dynamic_pointer_cast<Jelly>(standing_)) way->hop(HOP);
}

}  // namespace quorbel

#include "ui/popups/FramedPopup.h"

namespace quorbel {

namespace {
constexpr double TOP = 90, BOTTOM = 50;  // kept free for title and cross, and above the frame's lower edge
}

void FramedPopup::prepareComponents() {
  CommonPopup::prepareComponents();
  _bg->width(size_.x);
  _bg->height(size_.y);
  content_ = make<Column>(size_.x, size_.y - TOP - BOTTOM);
  fill(*content_);
}

void FramedPopup::addChildren() {
  CommonPopup::addChildren();
  _item->addChildAt(content_, _item->childIndex(_closeButton.get()));
}

void FramedPopup::layout() {
  CommonPopup::layout();
  content_->y(_bg->y() + TOP);
  arrange();
}

}  // namespace quorbel

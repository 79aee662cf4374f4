#include "shop/ShopFrame.h"

namespace quorbel {

namespace {
constexpr double SIDE = 18.5, TOP = 16.5, FOOT = 30.5;  // of the frame, around the room
constexpr double LIGHT = 1080, LAMP_TOP = 70;           // how far across the lamp shines
constexpr std::uint32_t WARM = 0xFFB8F0;
}  // namespace

void ShopFrame::prepareComponents() {
  hang("shop_awning");
  FramedPopup::prepareComponents();
}

void ShopFrame::addChildren() {
  FramedPopup::addChildren();
  const auto wall = panel("shop_room", _bg->width() - 2 * SIDE, _bg->height() - TOP - FOOT);
  const auto light = picture("limelight");
  light->centrePivot();
  light->scale(LIGHT / light->width());
  light->place(wall->width() / 2, LAMP_TOP);
  light->color(WARM);
  light->alpha(0.32);
  const auto lit = make<Sprite>();
  lit->clipRect(wall->ownBounds());
  lit->addChild(light);
  room_ = make<Sprite>();
  room_->touchable(false);
  room_->addChildren(wall, lit);
  _item->addChildAt(room_, _item->childIndex(_bg.get()) + 1);
}

void ShopFrame::layout() {
  FramedPopup::layout();
  room_->place(SIDE, _bg->y() + TOP);
}

}  // namespace quorbel

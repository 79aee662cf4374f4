#pragma once

#include "device/EventLoop.h"
#include "stage/Sprite.h"
#include "ui/Pictures.h"

namespace quorbel {

// Steps that wait for classes still being made. Each becomes one call of the class it names; then it goes.
struct Awaited {
  // AvatarCreator: the library of avatars is there
  static void avatarLibrary(Callback<> complete) {
    EventLoop::post([complete] { complete(); });
  }
  // UserAvatarIcon: the player's own
  static SpritePtr avatarIcon() { return make<Sprite>(); }
  // Background: behind every screen
  static SpritePtr background(double width, double height) {
    auto layer = make<Sprite>();
    auto studio = picture("background");
    studio->scale(std::max(width / studio->width(), height / studio->height()));
    studio->x((width - studio->width()) / 2);
    layer->addChild(studio);
    return layer;
  }
};

}  // namespace quorbel

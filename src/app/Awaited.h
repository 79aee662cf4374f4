#pragma once

#include "device/EventLoop.h"

namespace quorbel {

// Steps that wait for classes still being made. Each becomes one call of the class it names; then it goes.
struct Awaited {
  // AvatarCreator: the library of avatars is there
  static void avatarLibrary(Callback<> complete) {
    EventLoop::post([complete] { complete(); });
  }
};

}  // namespace quorbel

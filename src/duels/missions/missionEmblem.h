#pragma once

#include "stage/Sprite.h"
#include "ui/Pictures.h"

namespace quorbel {

// A picture in the golden frame that stands on top of the mission popups.
inline SpritePtr missionEmblem(const DisplayPtr& inside) {
  constexpr double RIM = 6;  // of the frame, below only
  auto made = make<Sprite>();
  auto frame = picture("goldRect");
  inside->place((frame->width() - inside->width()) / 2, (frame->height() - inside->height()) / 2 - RIM);
  made->addChildren(frame, inside);
  return made;
}

}  // namespace quorbel

#pragma once

#include "stage/Sprite.h"

namespace quorbel {

// Popups lie on one layer, each over a dim of its own, which is its first child and tells by its name whether
// the popup stays or leaves.
struct PopupPile {
  static constexpr const char *DIM = "dim", *LEAVING = "leaving dim";
  static constexpr const char* CROSS = "Fermer";  // what the button is called that closes a popup

  // Only the uppermost is seen, and dims what is behind it. One that leaves covers nothing any more, and
  // doesn't dim the one that comes back as it shrinks. Returns how dark it was until now.
  static double showUppermost(const Sprite& popups);

  // Those that leave make room at once for one that comes: two are never seen together. Returns how high the
  // largest was that was seen until now.
  static double clearPlace(const Sprite& popups, const Sprite& coming);
  // Something on this layer takes every touch, as a dim does. A toast leaves the corner of the stage free.
  static bool coversStage(DisplayObject& layer) { return layer.hitTest({}) != nullptr; }
};

}  // namespace quorbel

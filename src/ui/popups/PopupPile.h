#pragma once

#include "stage/Sprite.h"

namespace quorbel {

// Popups lie on one layer, each over a dim of its own, which is its first child and tells by its name whether
// the popup stays or leaves.
struct PopupPile {
  static constexpr const char *DIM = "dim", *LEAVING = "leaving dim";

  // Only the uppermost is seen, and dims what is behind it. One that leaves covers nothing any more, and
  // doesn't dim the one that comes back as it shrinks. Returns how dark it was until now.
  static double showUppermost(const Sprite& popups);

  // Those that leave make room at once for one that comes: two are never seen together. Returns how high the
  // largest was that was seen until now.
  static double clearPlace(const Sprite& popups, const Sprite& coming);
};

}  // namespace quorbel

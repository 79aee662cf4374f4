#pragma once

#include "stage/Sprite.h"

namespace quorbel {

// Takes care of popups that lie on one layer, one over another. The first child of each is its dim layer,
// whose name tells whether the popup stays or is leaving.
struct PopupPile {
  static constexpr const char *DIM = "dim", *LEAVING = "leaving dim";
  static constexpr const char* CROSS = "Fermer";  // the name of the button that closes a popup

  // Shows only the uppermost popup, and only one dim layer. When that popup is leaving, the next one comes
  // back after it. Returns how dark the stage was until now.
  static double showUppermost(const Sprite& popups);

  // Makes room for a popup that is coming: those that are leaving disappear at once, so that two are never
  // seen together. Returns the height of the largest popup that was seen until now.
  static double clearPlace(const Sprite& popups, const Sprite& coming);
  // Whether something on this layer takes every touch, as a dim layer does. It looks at the upper left corner
  // of the stage, which a toast leaves free.
  static bool coversStage(DisplayObject& layer) { return layer.hitTest({}) != nullptr; }
};

}  // namespace quorbel

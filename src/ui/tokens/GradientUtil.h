#pragma once

#include "stage/Texture.h"

namespace quorbel {

// Draws the pictures that tokens are made of, each once while the game runs.
struct GradientUtil {
  static constexpr double MARGIN = 3;  // left free on all sides, so that turned pictures have smooth edges

  // A third of a token's disc, a little wider, in red (1), grey (2) or gold (3). The disc's centre is at
  // (MARGIN, MARGIN + radius).
  static TexturePtr getTokenPartTexture(int type, double radius);
  // A fifth of the ring around a large token. Its centre is at the same place. All calls get the picture of
  // the first one, whatever the radius.
  static TexturePtr getTokenPointTexture(double radius);
  static TexturePtr getEmptyTokenTexture(double radius);  // a grey disc, its centre in the middle
};

}  // namespace quorbel

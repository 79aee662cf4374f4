#pragma once

#include "stage/Texture.h"

namespace quorbel {

// The pictures of tokens that are drawn in code: each once for the whole run.
struct GradientUtil {
  static constexpr double MARGIN = 3;  // left free on all sides, so that turned pictures have smooth edges

  // A third of a token's disc, a little wider, in red (1), grey (2) or gold (3). The disc's centre is at
  // (MARGIN, MARGIN + radius).
  static TexturePtr getTokenPartTexture(int type, double radius);
  // A fifth of the ring round a large token, its centre at the same place. The first call's radius counts.
  static TexturePtr getTokenPointTexture(double radius);
  static TexturePtr getEmptyTokenTexture(double radius);  // a grey disc, its centre in the middle
};

}  // namespace quorbel

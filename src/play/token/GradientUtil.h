#pragma once

#include "stage/Texture.h"

namespace quorbel {

// The pictures of tokens that are drawn in code: each once for the whole run.
struct GradientUtil {
  // A third of a token's disc, two degrees wider, in red (1), grey (2) or gold (3). The disc's centre is at
  // (1, radius).
  static TexturePtr getTokenPartTexture(int type, double radius);
  // A fifth of the ring round a large token. Its centre is at (1, radius). The first call's radius counts.
  static TexturePtr getTokenPointTexture(double radius);
  static TexturePtr getEmptyTokenTexture(double radius);  // a grey disc
};

}  // namespace quorbel

#pragma once

#include "stage/clips/Clip.h"

namespace quorbel {

struct ClipTreeUtils {
  // Stops a clip and every clip inside it, each on the frame it shows.
  static void stopAll(Clip& content) {
    content.stop();
    for (int i = 0; i < content.numChildren(); ++i)
      if (Clip* child = content.getChildAt(i)) stopAll(*child);
  }
};

}  // namespace quorbel

#pragma once

#include "stage/Sprite.h"

namespace quorbel {

// The curtain that hangs in folds along the upper edge of the map. On long phones it hangs lower.
class Pelmet : public Sprite {
 protected:
  void build() override;
};

}  // namespace quorbel

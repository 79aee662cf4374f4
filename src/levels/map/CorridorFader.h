#pragma once

#include "stage/Sprite.h"

namespace quorbel {

// The dark over the part of the corridor that isn't open yet. It begins softly at its own left edge.
class CorridorFader : public Sprite {
 public:
  void begin(double x);  // on the stage

 protected:
  void build() override;
};

}  // namespace quorbel

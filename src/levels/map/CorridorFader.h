#pragma once

#include "stage/Sprite.h"

namespace quorbel {

// The dark over the part of the corridor that isn't open yet. Its left edge is soft.
class CorridorFader : public Sprite {
 public:
  void begin(double x);  // where its left edge is on the stage

 protected:
  void build() override;
};

}  // namespace quorbel

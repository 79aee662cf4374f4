#pragma once

#include "stage/Sprite.h"

namespace quorbel {

// The board behind the last level, which promises more. Its pivot is its middle; it takes no touches.
class FinalMapLabel : public Sprite {
 public:
  static constexpr const char* TEXT = "Nouveaux\nniveaux bientôt\ndisponibles !";

 protected:
  void build() override;
};

}  // namespace quorbel

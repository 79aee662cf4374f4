#pragma once

#include "input/IEngineTextField.h"

namespace quorbel {

// Makes the fields that the game's text inputs type in.
class TextEngineFabric {
 public:
  static EngineTextFieldPtr create();
};

}  // namespace quorbel

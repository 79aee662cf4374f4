#pragma once

#include "input/IEngineTextField.h"

namespace quorbel {

// Makes the text field of an input: the kind that Config::textEngine() asks for.
class TextEngineFabric {
 public:
  static EngineTextFieldPtr create();
};

}  // namespace quorbel

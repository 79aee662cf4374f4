#pragma once

#include "input/IEngineTextField.h"

namespace quorbel {

// Finds the font size at which a field shows its text on one line.
class TextInputAutoScale {
 public:
  bool enable = false;
  double minFontSize = 20;  // smaller letters would be hard to read

  // Returns `wanted`, or a smaller size if the text is too long for that.
  double calculateFontSize(const IEngineTextField& field, double wanted) const {
    double size = wanted;
    while (enable && size > minFontSize && field.textWidth(size) > field.width()) --size;
    return size;
  }
};

}  // namespace quorbel

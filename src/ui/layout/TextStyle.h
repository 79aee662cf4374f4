#pragma once

#include <cstdint>

#include "core/BasicConstants.h"

namespace quorbel {

struct TextStyle {
  const char* font;
  double size;
  std::uint32_t color = BasicConstants::COLOR_LILAC;
  bool shadow = false;

  // For texts on the studio and on coloured boxes.
  constexpr TextStyle white() const { return {font, size, BasicConstants::COLOR_WHITE, true}; }
  constexpr TextStyle sized(double other) const { return {font, other, color, shadow}; }
};

// The game's text styles, named for what they are used for. No text on a page is smaller than a HINT.
namespace styles {
inline constexpr TextStyle TITLE{"Candice", 60}, NUMBER{"Candice", 60}, BUTTON{"Inter-Bold", 32},
    TEXT{"Inter-SemiBold", 30}, CAPTION{"Inter-SemiBold", 26}, HINT{"Inter-Medium", 23},
    LEADING{"Inter-Bold", 36, 0x5A0C97};
}

}  // namespace quorbel

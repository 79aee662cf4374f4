#pragma once

#include <cstdint>
#include <string>

#include "stage/Sprite.h"

namespace quorbel {

// The ground of what is to be read or won on a stage: between two lines, as wide as a page and fading out to
// both sides.
class Ribbon : public Sprite {
 public:
  struct Look {
    std::uint32_t upper, lower, line;
  };
  static const Look WON, LOST;
  Ribbon(const Look& look, double height) : look_(look), height_(height) {}
  static SpritePtr saying(const std::string& text, const Look& look);  // as high as the text wants it

 protected:
  void build() override;

 private:
  void addStripe(double top, double height, std::uint32_t upper, std::uint32_t lower);

  const Look look_;
  const double height_;
};

inline constexpr Ribbon::Look Ribbon::WON{0x6A1FB8, 0x4E1296, 0xFFCB3D};
inline constexpr Ribbon::Look Ribbon::LOST{0x4E1296, 0x32086A, 0xB3AEC8};

}  // namespace quorbel

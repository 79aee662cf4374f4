#pragma once

#include <cstdint>

#include "stage/Sprite.h"

namespace quorbel {

// The background of a prize: a violet strip between golden lines, as wide as a page, with faded ends.
class Ribbon : public Sprite {
 public:
  explicit Ribbon(double height) : height_(height) {}

 protected:
  void build() override;

 private:
  void addStripe(double top, double height, std::uint32_t upper, std::uint32_t lower);

  const double height_;
};

}  // namespace quorbel

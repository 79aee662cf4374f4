#pragma once

#include "stage/Sprite.h"
#include "stage/TextField.h"

namespace quorbel {

// A title that looks like the drawn ones, for words that are known only while the game runs. Words that are
// too long for a line get smaller letters, and several lines if `height` leaves room for them.
class Lettering : public Sprite {
 public:
  Lettering(double width, double size, double height = 0) : width_(width), size_(size), height_(height) {}
  void text(const std::string& v);

 protected:
  void build() override;

 private:
  double width_, size_, height_;  // a `height_` of 0 is that of one line
  TextFieldPtr depth_, face_;
};

}  // namespace quorbel

#pragma once

#include "stage/Sprite.h"
#include "stage/TextField.h"

namespace quorbel {

// Looks like the drawn titles, for words that are known only while one plays. Those too long for a line get
// smaller letters, and several lines where `height` leaves room for them.
class Lettering : public Sprite {
 public:
  Lettering(double width, double size, double height = 0) : width_(width), size_(size), height_(height) {}
  void text(const std::string& v);

 protected:
  void build() override;

 private:
  double width_, size_, height_;  // without a height it is that of a line
  TextFieldPtr depth_, face_;
};

}  // namespace quorbel

#pragma once

#include "stage/Sprite.h"
#include "stage/TextField.h"

namespace quorbel {

// A line that looks like the drawn titles, for words that are known only while one plays. Where it doesn't
// fit its letters get smaller.
class Lettering : public Sprite {
 public:
  Lettering(double width, double size) : width_(width), size_(size) {}
  void text(const std::string& v);

 protected:
  void build() override;

 private:
  double width_, size_;
  TextFieldPtr depth_, face_;
};

}  // namespace quorbel

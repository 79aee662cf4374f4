#pragma once

#include "stage/Sprite.h"
#include "stage/TextField.h"

namespace quorbel {

// Looks like the drawn titles, for words that are known only while one plays. Where they don't fit into so
// many lines their letters get smaller; the last line keeps its place.
class Lettering : public Sprite {
 public:
  Lettering(double width, double size, int lines = 1) : width_(width), size_(size), lines_(lines) {}
  void text(const std::string& v);

 protected:
  void build() override;

 private:
  double width_, size_;
  int lines_;
  TextFieldPtr depth_, face_;
};

}  // namespace quorbel

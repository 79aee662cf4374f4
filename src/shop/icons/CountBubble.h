#pragma once

#include "stage/Sprite.h"
#include "stage/TextField.h"
#include "ui/Pictures.h"

namespace quorbel {

// A red bubble with a number, or with "∞". Its origin is the lower right corner: a long number makes it grow
// to the left.
class CountBubble : public Sprite {
 public:
  explicit CountBubble(double height) : height_(height) {}
  void count(int value);
  void forever();
  void grey(bool v);

 protected:
  void build() override;

 private:
  void write(const std::string& text, double size);

  double height_;
  NineImagePtr bubble_;
  TextFieldPtr number_;
};

}  // namespace quorbel

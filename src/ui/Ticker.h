#pragma once

#include "ui/layout/Parts.h"
#include "ui/motion/Jelly.h"

namespace quorbel {

// A box that swells and shrinks a little, with a short text: the time that is left.
class Ticker : public Jelly {
 public:
  explicit Ticker(bool animated = true) : Jelly(animated) {}
  void text(const std::string& v) { label_->text(v); }

 protected:
  void build() override {
    Jelly::build();
    label_ = words("", styles::NUMBER.white().sized(46), 200, 90);
    addChild(panel("carre_lilac", 200, 90));
    addChild(label_);
    if (animated()) startJellyAnimation();  // from the middle of the box
  }

 private:
  TextFieldPtr label_;
};

}  // namespace quorbel

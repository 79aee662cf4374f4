#pragma once

#include "ui/layout/Parts.h"
#include "ui/motion/Jelly.h"

namespace quorbel {

// A breathing box with a short text, the time to something.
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
    if (animated()) startJellyAnimation();  // about the middle of the box
  }

 private:
  TextFieldPtr label_;
};

}  // namespace quorbel

#pragma once

#include "stage/Sprite.h"
#include "ui/Pictures.h"

namespace quorbel {

// A tick or a cross on the corner of a judged answer: many people can't tell its green from its red.
class VerdictSign : public Sprite {
 public:
  explicit VerdictSign(bool isRight) : disc_(picture(isRight ? "icon_tick" : "icon_cross")) {
    disc_->name(isRight ? "tick" : "cross");
  }
  void mark(Sprite& answer);  // puts the sign on this answer and takes it off any other
  Rectangle ownBounds() const override { return {}; }  // it takes no room

 protected:
  void build() override;

 private:
  ImagePtr disc_;
};

}  // namespace quorbel

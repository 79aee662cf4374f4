#pragma once

#include <string>

#include "stage/AnimationClock.h"
#include "stage/Sprite.h"
#include "ui/Pictures.h"
#include "ui/layout/Parts.h"

namespace quorbel {

// A wrong typed answer on the red board of its field. First it is struck out; when the right answer appears
// in the field, it drops out from behind and hangs below. So the player sees both, and doesn't take the right
// answer for his own. It is added to the field itself.
class StruckAnswer : public Sprite {
 public:
  // `width` and `height` are the field's. When nothing was typed, the board shows `ifNothing` and no line.
  void strikeOut(const std::string& typed, const std::string& ifNothing, double width, double height);
  void comeOff();  // it drops out from behind the field
  void leave();
  double hangs() const;                                // how far it hangs below the field after comeOff()
  Rectangle ownBounds() const override { return {}; }  // it takes no room

 protected:
  void build() override;

 private:
  void show(double seconds);  // puts it where it hangs so many seconds after comeOff()
  void animate(double seconds, double delay, std::function<void(double)> step);

  NineImagePtr board_;
  TextFieldPtr text_;
  ImagePtr line_;
  double width_ = 0, height_ = 0;  // of the field
};

}  // namespace quorbel

#pragma once

#include "stage/AnimationClock.h"
#include "stage/Sprite.h"
#include "ui/Pictures.h"

namespace quorbel {

// One of the six places on the round stage of an opened level, its centre at the origin. While nothing stands
// on it, it shows what belongs there: a question's card or a champion's face, as a dark shape while the
// champion is locked.
class Hollow : public Sprite {
 public:
  enum class Shows { QUESTION, CHAMPION, NOTHING, AWAY };  // AWAY hides the place itself
  void champion(const TexturePtr& face, bool isLocked);
  void show(Shows what, AnimationClock& clock, double seconds);

 protected:
  void build() override;

 private:
  ImagePtr card_, face_;
};

}  // namespace quorbel

#pragma once

#include "stage/AnimationClock.h"
#include "stage/Sprite.h"
#include "ui/Pictures.h"

namespace quorbel {

// A place on a level's stage, its centre at the origin. Until it is taken it shows what belongs there: the
// card of a question or the face of a champion, a dark shape if he is locked. It can be away itself.
class Hollow : public Sprite {
 public:
  enum class Shows { QUESTION, CHAMPION, NOTHING, AWAY };
  void champion(const TexturePtr& face, bool isLocked);
  void show(Shows what, AnimationClock& clock, double seconds);

 protected:
  void build() override;

 private:
  ImagePtr card_, face_;
};

}  // namespace quorbel

#pragma once

#include <string>

#include "stage/AnimationClock.h"
#include "stage/Sprite.h"
#include "ui/Pictures.h"

namespace quorbel {

class AvatarPainter;

// Somebody who stands on the title's podium, his feet at the origin, and waves when he has come. His pictures
// are drawn for him on another thread.
class TitleStar : public Sprite {
 public:
  enum Arm { LEFT, RIGHT, NONE };      // that waves, as one sees him
  static constexpr double TALL = 452;  // above the feet
  explicit TitleStar(Arm arm) : waving_(arm) {}

  struct Drawn;
  static std::shared_ptr<const Drawn> draw(AvatarPainter& painter, const std::string& avatar, Arm arm);
  void wear(const Drawn& drawn, double pixelsPerPoint);
  bool isDrawn() const { return body_->texture() != nullptr; }
  void undress();  // without its pictures he takes no memory

  void enter(AnimationClock& clock, double size, double delay);
  void leave(AnimationClock& clock, double delay);  // with a jump

 protected:
  void build() override;

 private:
  void wave(AnimationClock& clock);

  Arm waving_;
  ImagePtr body_, arm_;
};

}  // namespace quorbel

#pragma once

#include <string>

#include "player/avatar/drawAside.h"
#include "stage/AnimationClock.h"
#include "stage/Sprite.h"
#include "ui/Pictures.h"

namespace quorbel {

// Somebody from head to feet, which stand at the origin; he may wave when he comes. His pictures are drawn
// for him on another thread.
class StandingFigure : public Sprite {
 public:
  enum Arm { LEFT, RIGHT, NONE };      // that waves, as one sees him
  static constexpr double TALL = 452;  // above the feet; hats may reach beyond it
  explicit StandingFigure(Arm arm) : waving_(arm) {}

  // As sharp as it has to be at that scale. Then tells whether he is there: photographs have no legs to stand
  // on, and other players' texts may be damaged.
  void dress(const std::string& avatar, double scale, Callback<bool> done);
  void undress();                     // without his pictures he takes no memory
  void keepClothes() { ++dresses_; }  // ignores new ones that are still being drawn
  bool isDressed() const { return body_->texture() != nullptr; }
  void withoutShadow() { shadow_->visible(false); }  // his feet aren't seen

  static constexpr double SMALL = 0.2;
  void enter(AnimationClock& clock, double size, double delay, double from = SMALL);  // of its size
  void waveEvery(double seconds);                   // after he has come, shortly
  void greetAt(DisplayObject& place);               // a tap there makes him hop and wave
  void leave(AnimationClock& clock, double delay);  // with a jump
  void hopTo(AnimationClock& clock, double x, double delay);
  void duck(AnimationClock& clock, double deep, double delay);  // until nobody sees him

 protected:
  void build() override;

 private:
  void wear(const Pieces& pieces, double pixelsPerPoint);
  void wave(AnimationClock& clock, int times);
  void greet();

  Arm waving_;
  ImagePtr shadow_, back_, arm_, body_;
  int dresses_ = 0;  // the number of the latest drawing: earlier ones are ignored
};

}  // namespace quorbel

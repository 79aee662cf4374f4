#pragma once

#include <string>

#include "player/avatar/drawAside.h"
#include "stage/AnimationClock.h"
#include "stage/Sprite.h"
#include "ui/Pictures.h"

namespace quorbel {

// A drawn avatar from head to feet, which comes, waves, hops and leaves. The feet stand at the origin. Its
// pictures are drawn on another thread.
class StandingFigure : public Sprite {
 public:
  // The arm that waves: the one that the player sees on the left or on the right.
  enum Arm { LEFT, RIGHT, NONE };
  static constexpr double TALL = 452;  // the height above the feet; hats may reach higher
  explicit StandingFigure(Arm arm) : waving_(arm) {}

  // Draws this avatar, as sharp as it has to be at this scale. `done` gets false when there is nothing to
  // show: a photograph has no legs to stand on, and another player's avatar text may be damaged.
  void dress(const std::string& avatar, double scale, Callback<bool> done);
  void undress();                     // frees the pictures, so that nothing is shown
  void keepClothes() { ++dresses_; }  // ignores a new avatar that is still being drawn
  bool isDressed() const { return body_->texture() != nullptr; }
  void withoutShadow() { shadow_->visible(false); }  // for a figure whose feet aren't seen

  static constexpr double SMALL = 0.2;
  // Springs up to the scale `size`, beginning with `from` times that scale, and waves.
  void enter(AnimationClock& clock, double size, double delay, double from = SMALL);
  void waveEvery(double seconds);                   // only briefly each time
  void greetAt(DisplayObject& place);               // a tap on `place` makes the figure hop and wave
  void leave(AnimationClock& clock, double delay);  // jumps up and disappears
  void hopTo(AnimationClock& clock, double x, double delay);
  // Sinks by `deep` points and disappears.
  void duck(AnimationClock& clock, double deep, double delay);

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

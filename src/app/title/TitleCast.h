#pragma once

#include <array>

#include "player/avatar/StandingFigure.h"

namespace quorbel {

// The stars of the show on the studio's podium: the super champions of the first levels. They come once the
// screen stands still and they are drawn, and stay away from one that is left.
class TitleCast : public Sprite {
 public:
  // In a row from below the button to behind the armchair, which hides their feet but not their faces.
  void layout(const Rectangle& button, double chairTop);
  void welcome(const ClockPtr& clock);
  void leave(double delay);  // to both sides, and behind the armchair
  // The player is seen in their middle, above his name; nobody is when that is empty.
  void makeRoom(const Rectangle& name);

 protected:
  void build() override;

 private:
  void draw(std::size_t index);
  void goHome();

  std::array<std::shared_ptr<StandingFigure>, 3> stars_;
  ClockPtr clock_;
  int visit_ = 0;  // drawings for an earlier one come too late
  double size_ = 1, feet_ = 0;
  Rectangle name_;
};

}  // namespace quorbel

#pragma once

#include <array>

#include "player/avatar/StandingFigure.h"

namespace quorbel {

// The stars of the show on the studio's podium: the super champions of the first levels. They come when the
// screen has stopped sliding and they are drawn, but not if the player has left it by then.
class TitleCast : public Sprite {
 public:
  // Puts them in a row, from below the login button to behind the armchair. That hides their feet,
  // but not their faces.
  void layout(const Rectangle& button, double chairTop);
  void welcome(const ClockPtr& clock);
  void leave(double delay);  // they leave to both sides, and behind the armchair
  // Makes room in the middle for the player, who stands above his name. An empty `name`: he isn't shown.
  void makeRoom(const Rectangle& name);

 protected:
  void build() override;

 private:
  void draw(std::size_t index);
  void goHome();

  std::array<std::shared_ptr<StandingFigure>, 3> stars_;
  ClockPtr clock_;
  int visit_ = 0;  // counts their visits: drawings for an earlier visit come too late
  double size_ = 1, feet_ = 0;
  Rectangle name_;
};

}  // namespace quorbel

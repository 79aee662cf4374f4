#pragma once

#include "player/avatar/StandingFigure.h"
#include "player/avatar/UserAvatarIcon.h"

namespace quorbel {

// One of the podium's three desks and the player who stands behind it. The origin is the middle of the desk's
// foot.
class PodiumPlace : public Sprite {
 public:
  static constexpr double HEIGHT = 336;               // of a player with a hat behind his desk
  static constexpr double LEAVES = 0.3;               // seconds
  explicit PodiumPlace(int place) : place_(place) {}  // 1 to 3
  // Lets a player rise behind the desk. He is drawn sharp for the desk's `scale` on the stage.
  void welcome(const std::string& avatar, double scale);
  bool leave();  // the player sinks behind the desk; returns false if nobody was there
  void free();   // shows that nobody has this place

 protected:
  void build() override;

 private:
  void rise();
  void showFree(bool isFree);

  int place_;
  std::shared_ptr<StandingFigure> figure_;
  std::shared_ptr<UserAvatarIcon> face_;  // for a player who has a photograph instead of a figure
  SpritePtr photograph_;                  // holds face_ at the height of a figure's head
  ImagePtr free_;
};

}  // namespace quorbel

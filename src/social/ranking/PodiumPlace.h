#pragma once

#include "player/avatar/StandingFigure.h"
#include "player/avatar/UserAvatarIcon.h"

namespace quorbel {

// One of the podium's three desks with whoever has won it. Its origin is the middle of the desk's foot.
class PodiumPlace : public Sprite {
 public:
  static constexpr double HEIGHT = 336;                   // with a hat
  static constexpr double LEAVES = 0.3;                   // seconds
  explicit PodiumPlace(int place) : place_(place) {}      // 1 to 3
  void welcome(const std::string& avatar, double scale);  // rises behind the desk, which is seen at `scale`
  bool leave();                                           // he sinks behind it; false: nobody was there
  void free();                                            // nobody has it now

 protected:
  void build() override;

 private:
  void rise();
  void showFree(bool isFree);

  int place_;
  std::shared_ptr<StandingFigure> figure_;
  std::shared_ptr<UserAvatarIcon> face_;  // of who has no figure
  SpritePtr photograph_;                  // the face, where a figure's would be
  ImagePtr free_;
};

}  // namespace quorbel

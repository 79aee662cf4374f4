#pragma once

#include "player/avatar/StandingFigure.h"
#include "player/avatar/UserAvatarIcon.h"

namespace quorbel {

// One of the podium's three desks with whoever has won it. Its origin is the middle of the desk's foot.
class PodiumPlace : public Sprite {
 public:
  static constexpr double HEIGHT = 336;                   // with a hat
  explicit PodiumPlace(int place) : place_(place) {}      // 1 to 3
  void welcome(const std::string& avatar, double scale);  // who is seen at that scale; he rises behind it
  void free();                                            // nobody has it any longer

 protected:
  void build() override;

 private:
  void rise();

  int place_;
  std::shared_ptr<StandingFigure> figure_;
  std::shared_ptr<UserAvatarIcon> face_;  // of who has no figure
  ImagePtr free_;
};

}  // namespace quorbel

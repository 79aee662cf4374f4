#pragma once

#include "player/RemoteUserInfo.h"
#include "player/avatar/StandingFigure.h"
#include "social/friends/DuelStage.h"

namespace quorbel {

// A stage on which the player stands among some of his friends. Each of them comes once his figure is drawn,
// and waves; friends who only have a photograph are left out. When a friend is removed the others move up. On
// a low stage the audience hides their legs.
class GroupPortrait : public DuelStage {
 public:
  static constexpr double LOWEST = 180;  // at this height they are seen down to the waist
  GroupPortrait() : DuelStage(LOWEST) {}
  bool gather(const std::vector<PlayerRef>& friends, double height);  // false: no friend has a figure
  void disperse();
  void tall(double height) override;

 protected:
  void build() override;

 private:
  std::shared_ptr<StandingFigure> newcomer(Point at, bool isLeft);
  void moveUp(StandingFigure& figure, Point at);
  void sendAway(StandingFigure& figure);
  void call(std::size_t index);
  void show(DisplayObject& part, bool isSeen);

  struct Person {
    std::string avatar;
    std::shared_ptr<StandingFigure> figure;
  };
  std::vector<Person> people_;
  SpritePtr front_ = make<Sprite>();  // holds the figures
  SpritePtr audience_ = make<Sprite>();
  double size_ = 1;  // scale of each figure
};

}  // namespace quorbel

#pragma once

#include "player/RemoteUserInfo.h"
#include "player/avatar/StandingFigure.h"
#include "social/friends/DuelStage.h"

namespace quorbel {

// The player on a stage among his friends, as many as can be seen well. Each comes when he is drawn and
// waves; photographs stay away. When one has gone the others move up. On a low stage the audience stands
// before their legs.
class GroupPortrait : public DuelStage {
 public:
  static constexpr double LOWEST = 180;  // where they are seen down to the waist
  GroupPortrait() : DuelStage(LOWEST) {}
  bool gather(const std::vector<PlayerRef>& friends, double height);  // false: nobody can be seen
  void disperse();
  void tall(double height) override;  // they stay on the floor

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
  SpritePtr front_ = make<Sprite>();  // where they stand
  SpritePtr audience_ = make<Sprite>();
  double size_ = 1;  // of each
};

}  // namespace quorbel

#pragma once

#include "player/avatar/StandingFigure.h"
#include "player/avatar/UserAvatarIcon.h"
#include "social/friends/RunningLights.h"
#include "stage/TextField.h"
#include "ui/motion/Sunburst.h"

namespace quorbel {

// Where a player can be visited: he stands above his name, before a mirror with bulbs.
// A photograph looks out of the mirror. At a tap he greets, and light runs around his name. As high as it is
// told; its pictures are loaded with the screen that shows it.
class DressingRoom : public Sprite {
 public:
  static constexpr const char *PICTURE = "dressing_room", *MIRROR = "dressing_mirror";
  explicit DressingRoom(double height) : height_(height) {}

  void light();                                                         // the pictures are there
  void receive(const std::string& name, const std::string& avatarStr);  // he looks out of the mirror
  void present();  // rays open, and he steps out of it and waves
  void leave();
  const SpritePtr& plate() const { return plate_; }  // with the name
  Rectangle ownBounds() const override { return {0, 0, WIDTH, height_}; }

 protected:
  void build() override;

 private:
  static constexpr double WIDTH = 566;
  double figureSize() const;
  void stepOut();
  void shine();

  double height_;
  NineImagePtr room_ = make<NineImage>();
  ImagePtr mirror_ = make<Image>();
  std::shared_ptr<Sunburst> rays_;
  std::shared_ptr<StandingFigure> figure_;
  std::shared_ptr<UserAvatarIcon> face_;  // of who has no figure
  SpritePtr plate_;
  const std::shared_ptr<RunningLights> mirrorLights_ = make<RunningLights>(),
                                       nameLights_ = make<RunningLights>();
  TextFieldPtr name_;
  bool presented_ = false;
};

}  // namespace quorbel

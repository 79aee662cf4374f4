#pragma once

#include "player/avatar/StandingFigure.h"
#include "player/avatar/UserAvatarIcon.h"
#include "social/friends/RunningLights.h"
#include "stage/TextField.h"
#include "ui/motion/Sunburst.h"

namespace quorbel {

// A friend's dressing room: he stands in front of a mirror with bulbs, above a plate with his name. If he has
// only a photograph, he stays in the mirror. At a tap he waves, and light runs around the mirror and the
// plate. The room's pictures are loaded with the screen that shows it.
class DressingRoom : public Sprite {
 public:
  static constexpr const char *PICTURE = "dressing_room", *MIRROR = "dressing_mirror";
  explicit DressingRoom(double height) : height_(height) {}

  void light();  // shows the room's pictures, which must be loaded by now
  void receive(const std::string& name, const std::string& avatarStr);  // shows the friend in the mirror
  void present();  // rays of light open, and the friend steps out of the mirror and waves
  void leave();    // empties the room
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
  std::shared_ptr<UserAvatarIcon> face_;  // in the mirror
  SpritePtr plate_;
  const std::shared_ptr<RunningLights> mirrorLights_ = make<RunningLights>(),
                                       nameLights_ = make<RunningLights>();
  TextFieldPtr name_;
  bool presented_ = false;
};

}  // namespace quorbel

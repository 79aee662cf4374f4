#pragma once

#include "player/avatar/UserAvatarIcon.h"
#include "stage/TextField.h"
#include "ui/motion/Sunburst.h"

namespace quorbel {

// Where a player can be visited: he looks out of the mirror, his name stands on the table below. As high as
// it is told; its pictures are loaded with the screen that shows it.
class DressingRoom : public Sprite {
 public:
  static constexpr const char *PICTURE = "dressing_room", *MIRROR = "dressing_mirror";
  explicit DressingRoom(double height) : height_(height) {}

  void light();                       // the pictures are there
  void present() { rays_->shine(); }  // rays open behind the mirror
  UserAvatarIcon& face() const { return *face_; }
  void name(const std::string& v) { name_->text(v); }
  const SpritePtr& plate() const { return plate_; }  // with the name
  Rectangle ownBounds() const override { return {0, 0, WIDTH, height_}; }

 protected:
  void build() override;

 private:
  static constexpr double WIDTH = 566;

  double height_;
  NineImagePtr room_ = make<NineImage>();
  ImagePtr mirror_ = make<Image>();
  std::shared_ptr<Sunburst> rays_;
  std::shared_ptr<UserAvatarIcon> face_;
  SpritePtr plate_;
  TextFieldPtr name_;
};

}  // namespace quorbel

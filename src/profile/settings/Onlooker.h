#pragma once

#include "player/avatar/PassingMood.h"
#include "ui/motion/PopIn.h"
#include "ui/motion/Sunburst.h"
#include "ui/popups/LightRail.h"

namespace quorbel {

// A picture at the top of the settings page: the player's avatar looks over the rail of a theatre box and
// reacts when a switch below is changed. The higher the box, the larger the avatar.
class Onlooker : public Sprite {
 public:
  static constexpr double LOWEST = 116;
  explicit Onlooker(double width) : width_(width) {}
  void refresh();                     // shows the avatar that the player has now
  void present() { rays_->shine(); }  // rays of light open behind the avatar
  void switched(bool on);             // true: the avatar is glad; false: it is surprised
  using Sprite::height;
  void height(double v) override;
  Rectangle ownBounds() const override { return {0, 0, width_, height_}; }

 protected:
  void build() override;

 private:
  static constexpr double RAYS = 360;
  double width_, height_ = LOWEST;
  SpritePtr opening_ = make<Sprite>(), inside_ = make<Sprite>();  // all above the rail; behind the avatar
  NineImagePtr drapes_[2];
  std::shared_ptr<LightRail> rail_;
  std::shared_ptr<Sunburst> rays_ = make<Sunburst>(RAYS);
  std::shared_ptr<UserAvatarIcon> face_ = make<UserAvatarIcon>(false);
  std::shared_ptr<PassingMood> mood_;
  ImagePtr hands_[2];
  std::shared_ptr<PopIn> leap_;
};

}  // namespace quorbel

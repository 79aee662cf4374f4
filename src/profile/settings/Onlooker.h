#pragma once

#include "player/avatar/PassingMood.h"
#include "ui/motion/PopIn.h"
#include "ui/motion/Sunburst.h"
#include "ui/popups/LightRail.h"

namespace quorbel {

// The player himself sits in a box of the theatre, looks over its rail and takes part in what is switched
// below. He is as tall as the box has room for him.
class Onlooker : public Sprite {
 public:
  static constexpr double LOWEST = 116;
  explicit Onlooker(double width) : width_(width) {}
  void refresh();                     // he may have another face now
  void present() { rays_->shine(); }  // light falls into the box
  void switched(bool on);             // he is glad of what is on, and surprised at what is off
  using Sprite::height;
  void height(double v) override;
  Rectangle ownBounds() const override { return {0, 0, width_, height_}; }

 protected:
  void build() override;

 private:
  static constexpr double RAYS = 360;
  double width_, height_ = LOWEST;
  SpritePtr opening_ = make<Sprite>(), inside_ = make<Sprite>();  // above the rail; of the box
  NineImagePtr drapes_[2];
  std::shared_ptr<LightRail> rail_;
  std::shared_ptr<Sunburst> rays_ = make<Sunburst>(RAYS);
  std::shared_ptr<UserAvatarIcon> face_ = make<UserAvatarIcon>(false);
  std::shared_ptr<PassingMood> mood_;
  ImagePtr hands_[2];
  std::shared_ptr<PopIn> leap_;
};

}  // namespace quorbel

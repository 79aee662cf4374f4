#pragma once

#include <vector>

#include "stage/Sprite.h"
#include "ui/Pictures.h"
#include "ui/motion/Sunburst.h"

namespace quorbel {

// A stage between curtains, as high as it is told: it fills what a sheet has left. Its picture is loaded with
// the screens that show it.
class CurtainStage : public Sprite {
 public:
  static constexpr const char* PICTURE = "avatar_scene";
  static constexpr double WIDTH = 566, LOWEST = 226, FLOOR = 50;  // where one stands, from below
  explicit CurtainStage(double height) : height_(height) {}

  virtual void light();  // the picture is there
  virtual void tall(double height);
  void present() { rays_->shine(); }  // rays open behind whoever stands there; for stages that have them
  Rectangle ownBounds() const override { return {0, 0, WIDTH, height_}; }

 protected:
  void build() override;
  void addBeam(double middle, double width);  // from above, on whoever stands there
  void addRays(double size);                  // they end where the stage does
  const std::shared_ptr<Sunburst>& rays() const { return rays_; }

 private:
  double height_;
  NineImagePtr ground_ = make<NineImage>();
  std::vector<ImagePtr> beams_;
  SpritePtr opening_ = make<Sprite>();  // what is seen of the rays
  std::shared_ptr<Sunburst> rays_;
};

}  // namespace quorbel

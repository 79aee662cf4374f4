#pragma once

#include <vector>

#include "stage/Sprite.h"
#include "ui/Pictures.h"
#include "ui/motion/Sunburst.h"

namespace quorbel {

// A small stage between curtains. It can have any height, to fill the room that is left on a sheet. Its
// picture is loaded together with the screens that show it.
class CurtainStage : public Sprite {
 public:
  static constexpr const char* PICTURE = "avatar_scene";
  // LOWEST is the smallest height. FLOOR is where people stand, measured from below.
  static constexpr double WIDTH = 566, LOWEST = 226, FLOOR = 50;
  explicit CurtainStage(double height) : height_(height) {}

  virtual void light();  // to be called once the picture is loaded
  virtual void tall(double height);
  void present() { rays_->shine(); }  // opens the rays behind the person on the stage, if it has any
  Rectangle ownBounds() const override { return {0, 0, WIDTH, height_}; }

 protected:
  void build() override;
  void addBeam(double middle, double width);  // a spotlight from above
  void addRays(double size);                  // they are seen within the stage only
  const std::shared_ptr<Sunburst>& rays() const { return rays_; }

 private:
  double height_;
  NineImagePtr ground_ = make<NineImage>();
  std::vector<ImagePtr> beams_;
  SpritePtr opening_ = make<Sprite>();  // cuts the rays off at the stage's edges
  std::shared_ptr<Sunburst> rays_;
};

}  // namespace quorbel

#pragma once

#include "core/Backdrop.h"
#include "stage/Quad.h"
#include "ui/Audience.h"
#include "ui/StudioLights.h"
#include "ui/StudioMood.h"

namespace quorbel {

// The television studio behind a screen, as large as the stage: a picture with moving lights on it. A
// Backdrop says how it looks. A grey studio has no lights but a single spotlight, and dark edges.
class Studio : public Sprite {
 public:
  explicit Studio(const Backdrop& look) : look_(look) {}
  static double scale();      // the scale of its picture, which begins at the top of the stage
  static double floorEdge();  // where the floor begins on the stage, in a studio that is `up`
  // Makes the studio's floor without the podium, down to the bottom of the stage. It is already at the right
  // height for the studio's picture.
  static SpritePtr floor(const Filter& tint);
  static const Filter VIOLET;  // blue becomes violet

  const Backdrop& look() const { return look_; }
  double raised() const { return -scene_->y(); }
  // Hides the podium, or shows it again.
  void bare(bool v);
  // Moves the picture up or down to where its look wants it. `height` is how far it is raised before.
  void raiseFrom(double height);
  // Shows the lights as they are `seconds` after they were switched on.
  void shine(double seconds, const StudioMood& mood);

 protected:
  void build() override;

 private:
  Filter tint() const;
  void addScene();
  void addArch(const TexturePtr& studio);  // in gold, for a violet studio
  void addFloor();
  void addVeil();
  void addSpotlight();
  // Darkens the lower part of the studio. The dark grows from `begins` down to `fallen`, both from 0 to 1.
  void addDusk(std::uint32_t color, double begins, double fallen, double strength);

  Backdrop look_;
  SpritePtr scene_, floor_;
  std::shared_ptr<Quad> dusk_;  // below the lights; a grey studio has neither of them
  std::shared_ptr<StudioLights> lights_;
  std::shared_ptr<Audience> audience_;  // null in a studio that is grey or `up`
};

}  // namespace quorbel

#pragma once

#include "core/Backdrop.h"
#include "stage/Quad.h"
#include "ui/Audience.h"
#include "ui/StudioLights.h"
#include "ui/StudioMood.h"

namespace quorbel {

// The studio in one look, as large as the stage: its picture with its lights, below a coloured veil unless it
// is seen in full. A grey one has a single spotlight, and dark edges.
class Studio : public Sprite {
 public:
  explicit Studio(const Backdrop& look) : look_(look) {}
  static double scale();      // of the studio's picture, which begins at the top of the stage
  static double floorEdge();  // on the stage, while it is up
  // Its floor without the podium, down to the bottom of the stage, in two halves; as there in y.
  static SpritePtr floor(const Filter& tint);
  static const Filter VIOLET;  // blue becomes violet

  const Backdrop& look() const { return look_; }
  double raised() const { return -scene_->y(); }
  void bare(bool v);                                   // the podium goes, or comes back
  void raiseFrom(double height);                       // to where its look wants it
  void shine(double seconds, const StudioMood& mood);  // its lights, so long after they were switched on

 protected:
  void build() override;

 private:
  Filter tint() const;
  void addScene();
  void addArch(const TexturePtr& studio);  // golden
  void addFloor();
  void addVeil();
  void addSpotlight();
  // From one part of its height down to another it falls.
  void addDusk(std::uint32_t color, double begins, double fallen, double strength);

  Backdrop look_;
  SpritePtr scene_, floor_;
  std::shared_ptr<Quad> dusk_;  // below the lights; a grey one has neither
  std::shared_ptr<StudioLights> lights_;
  std::shared_ptr<Audience> audience_;  // where one sees the floor before the stage
};

}  // namespace quorbel

#pragma once

#include "core/Backdrop.h"
#include "ui/StudioLights.h"

namespace quorbel {

// The studio in one look, as large as the stage: its picture with its lights, before a coloured backing where
// that can be seen. A grey one has no lights, and dark edges.
class Studio : public Sprite {
 public:
  explicit Studio(const Backdrop& look) : look_(look) {}
  static double scale();  // of the studio's picture, which begins at the top of the stage

  const Backdrop& look() const { return look_; }
  double raised() const { return -scene_->y(); }
  void raiseFrom(double height);  // to where its look wants it
  void shine(double seconds);     // its lights, so long after they were switched on

 protected:
  void build() override;

 private:
  void addBacking();
  void addScene();
  void addEdges();

  Backdrop look_;
  SpritePtr scene_;
  std::shared_ptr<StudioLights> lights_;
};

}  // namespace quorbel

#pragma once

#include "core/AbstractView.h"
#include "stage/Quad.h"
#include "stage/Tween.h"
#include "ui/Pictures.h"

namespace quorbel {

// The studio behind every screen. It follows the screen requests: on result screens it moves up and fades out
// below, on lost games it turns grey between dark edges.
class Background : public AbstractView {
 public:
  static double scale();  // of the studio's picture, which begins at the top of the stage

 protected:
  void initializeContent() override;

 private:
  void makePicture();
  void makeFrame();
  void onShowScreen(const Notification& note);
  void grey(bool on);
  void moveUp(double seconds);

  std::shared_ptr<Quad> backing_;
  SpritePtr picture_, frame_;
  ImagePtr upper_, lower_;
  TweenPtr slide_;
  std::shared_ptr<DelayedCall> greyEnd_;
};

}  // namespace quorbel

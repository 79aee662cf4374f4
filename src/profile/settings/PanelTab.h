#pragma once

#include "stage/Sprite.h"
#include "ui/Pictures.h"

namespace quorbel {

// What is left of the closed panel: the tab in the middle of the stage's right edge, and a narrow strip along
// that edge, from which the panel can be pulled too. Its own origin is at that edge.
class PanelTab : public Sprite {
 public:
  void stand(bool v);  // comes out from behind the edge as the page slides in, and goes back there
  bool stands() const { return stands_; }
  void isOpen(bool v);  // turns the arrow round
  void press(bool v);   // a finger holds it
  void mark(bool v) { mark_->visible(v); }
  bool isOnTab(const Touch& touch) const { return touch.isOn(*handle_); }
  double tabWidth() const { return picture_->width(); }

 protected:
  void build() override;

 private:
  SpritePtr handle_;
  ImagePtr picture_, arrow_, mark_;
  bool stands_ = true;
};

}  // namespace quorbel

#pragma once

#include "stage/Sprite.h"
#include "ui/Pictures.h"

namespace quorbel {

// The part of the settings panel that stays in sight while the panel is closed: a tab in the middle of the
// stage's right edge. A narrow, invisible strip along that edge also pulls the panel. The origin is there.
class PanelTab : public Sprite {
 public:
  void stand(bool v);  // true: the tab slides out from behind the edge; false: it slides back
  bool stands() const { return stands_; }
  void isOpen(bool v);  // turns the arrow round
  void press(bool v);   // shows whether a finger holds the tab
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

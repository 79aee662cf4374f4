#pragma once

#include "stage/Sprite.h"

namespace quorbel {

// Where the settings panel lies, above every screen. Only a page that is opened from it slides over it while
// it closes, as over the screen that leaves.
class PanelLayer : public Sprite {
 public:
  void page(const DisplayPtr& page) { page_ = page; }  // none: the screen shown has the panel's tab
  void render(Painter& painter) override;

 private:
  std::weak_ptr<DisplayObject> page_;
};

}  // namespace quorbel

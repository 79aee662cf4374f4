#pragma once

#include "stage/Sprite.h"

namespace quorbel {

// The layer of the settings panel, above every screen. When the player opens a page from the panel, the panel
// closes, and the page slides in over it.
class PanelLayer : public Sprite {
 public:
  void page(const DisplayPtr& page) { page_ = page; }  // null when the new screen shows the panel's tab
  void render(Painter& painter) override;

 private:
  std::weak_ptr<DisplayObject> page_;
};

}  // namespace quorbel

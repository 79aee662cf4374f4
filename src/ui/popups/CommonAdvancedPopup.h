#pragma once

#include "ui/popups/FramedPopup.h"
#include "ui/popups/Showcase.h"

namespace quorbel {

// A framed popup with an icon in a showcase, for subclasses that have controls of their own below it. Their
// fill() calls the one of this class first.
class CommonAdvancedPopup : public FramedPopup {
 public:
  CommonAdvancedPopup(std::string bgTextureName, std::string titleTextureName,
                      std::string closeBtnTextureName, Point size = BasicConstants::POPUP_BIG_SIZE)
      : FramedPopup(std::move(titleTextureName), size, std::move(bgTextureName),
                    std::move(closeBtnTextureName)) {}

 protected:
  void fill(Column& content) override;
  void iconTextureName(const std::string& name);

  std::shared_ptr<Showcase> _border;
  SpritePtr _sign;  // stands in the showcase: the icon, and what subclasses put on it
  ImagePtr _icon;
};

}  // namespace quorbel

#pragma once

#include "ui/popups/FramedPopup.h"

namespace quorbel {

// The frame with an icon in a picture box, for popups that have controls of their own below: their fill()
// begins with that of this class.
class CommonAdvancedPopup : public FramedPopup {
 public:
  CommonAdvancedPopup(std::string bgTextureName, std::string titleTextureName,
                      std::string closeBtnTextureName, Point size = Constants::POPUP_BIG_SIZE)
      : FramedPopup(std::move(titleTextureName), size, std::move(bgTextureName),
                    std::move(closeBtnTextureName)) {}

 protected:
  void fill(Column& content) override;
  void iconTextureName(const std::string& name);

  SpritePtr _border;  // the box with the icon in its middle
  ImagePtr _icon;
};

}  // namespace quorbel

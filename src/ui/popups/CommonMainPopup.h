#pragma once

#include "ui/buttons/Button.h"
#include "ui/popups/CommonPopup.h"

namespace quorbel {

// The frame with an icon in a box, a message below and one button at the bottom.
class CommonMainPopup : public CommonPopup {
 public:
  CommonMainPopup(std::string bgTextureName, std::string titleTextureName, std::string closeBtnTextureName,
                  std::string iconTextureName, std::string borderTextureName = "carre_lilac")
      : CommonPopup(std::move(bgTextureName), std::move(titleTextureName), std::move(closeBtnTextureName)),
        _borderTextureName(std::move(borderTextureName)),
        _iconTextureName(std::move(iconTextureName)) {}

  void text(const std::string& message) { _text->text(message); }

 protected:
  void prepareComponents() override;
  void addChildren() override;
  void layout() override;
  virtual void onButtonClick() {}
  void placeBox(double top);  // with its icon, its highlight and the text's top below it

  NineImagePtr _border;
  ImagePtr _icon, _hotspot;
  TextFieldPtr _text;
  std::shared_ptr<Button> _button;
  std::string _borderTextureName, _iconTextureName;
};

}  // namespace quorbel

#pragma once

#include "ui/popups/CommonPopup.h"

namespace quorbel {

// The frame with an icon in a picture box, for popups that lay out their own controls below.
class CommonAdvancedPopup : public CommonPopup {
 public:
  using CommonPopup::CommonPopup;
  void borderTextureName(const std::string& name) { show(*_border, name); }

 protected:
  void prepareComponents() override;
  void addChildren() override;
  void layout() override;
  virtual void onButtonClick(const Touch&) {}
  void iconTextureName(const std::string& name) { show(*_icon, name); }

  ImagePtr _border, _icon;

 private:
  void show(Image& image, const std::string& name);
  void placeBox();
};

}  // namespace quorbel

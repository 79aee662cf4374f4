#pragma once

#include "ui/buttons/CustomButton.h"
#include "ui/popups/BasePopup.h"

namespace quorbel {

// A popup in a frame: its title lies across the upper edge, a cross near the corner closes it. Raises "close"
// once it has gone. Subclasses size the frame in prepareComponents().
class CommonPopup : public BasePopup {
 public:
  CommonPopup(std::string bgTextureName, std::string titleTextureName, std::string closeBtnTextureName)
      : _bgTextureName(std::move(bgTextureName)),
        _closeBtnTextureName(std::move(closeBtnTextureName)),
        _titleTextureName(std::move(titleTextureName)) {}

  void appear() override;

 protected:
  void prepareComponents() override;
  void addChildren() override;
  void layout() override;
  void onHideCompleteHandler() override;
  virtual void onCloseClick() { hide(); }
  void centreOnFrame(DisplayObject& part) const;  // between its left and right edge
  // Gives the frame a floor from `top` to its lower edge, for a button to stand on.
  void layFloor(double top);
  void showFloor(bool v) { floor_->visible(v); }

  NineImagePtr _bg;
  std::shared_ptr<CustomButton> _closeButton;
  ImagePtr _titleImage;
  std::string _bgTextureName, _closeBtnTextureName, _titleTextureName;

 private:
  DisplayPtr paper_;
  NineImagePtr floor_;
};

}  // namespace quorbel

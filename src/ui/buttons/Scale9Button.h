#pragma once

#include "ui/Pictures.h"
#include "ui/buttons/BaseButton.h"

namespace quorbel {

// A button that is a nine-slice panel. Its width and height stretch the panel.
class Scale9Button : public BaseButton {
 public:
  explicit Scale9Button(const std::string& scaleTextureName) : _view(panel(scaleTextureName)) {}

  double width() const override { return _view->layoutWidth(); }
  double height() const override { return _view->layoutHeight(); }
  void width(double v) override {
    _view->width(v);
    layout();
  }
  void height(double v) override {
    _view->height(v);
    layout();
  }

 protected:
  void build() override {
    BaseButton::build();
    addChild(_view);
  }
  virtual void layout() {}

  NineImagePtr _view;
};

}  // namespace quorbel

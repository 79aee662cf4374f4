#pragma once

#include "ui/Pictures.h"
#include "ui/buttons/BaseButton.h"

namespace quorbel {

// A button that is one picture, handed over by its owner.
class TextureButton : public BaseButton {
 public:
  explicit TextureButton(TexturePtr texture, bool animated = false)
      : BaseButton(animated), _btnView(make<Image>(std::move(texture))) {}

  void updateButtonTexture(TexturePtr texture) { _btnView->texture(std::move(texture)); }  // in the same box

 protected:
  void build() override {
    BaseButton::build();
    addChild(_btnView);
  }

  ImagePtr _btnView;
};

}  // namespace quorbel

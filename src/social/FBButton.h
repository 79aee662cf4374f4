#pragma once

#include "ui/buttons/IconAndTextButton.h"

namespace quorbel {

// Connects the player with the social network.
class FBButton : public IconAndTextButton {
 public:
  explicit FBButton(const std::string& text = "", double fontSize = 36)
      : IconAndTextButton("icon_fb", "rect_fb_blue", text.empty() ? "CONNEXION" : text, fontSize) {}
};

}  // namespace quorbel

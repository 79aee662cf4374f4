#pragma once

#include "ui/buttons/IconAndTextButton.h"

namespace quorbel {

// Connects the player with the social network.
class FBButton : public IconAndTextButton {
 public:
  static constexpr const char *LOGIN = "CONNEXION", *LOGOUT = "DÉCONNEXION";
  explicit FBButton(const std::string& text = "", double fontSize = 36,
                    double scale = Dimension::relativeScale(), const char* ground = "rect_fb_blue")
      : IconAndTextButton("icon_fb", ground, text.empty() ? LOGIN : text, fontSize, scale) {}
};

}  // namespace quorbel

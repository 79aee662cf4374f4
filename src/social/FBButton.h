#pragma once

#include "ui/buttons/IconAndTextButton.h"

namespace quorbel {

// The button that logs the player in to the social network, or out of it. Its owner handles the click.
class FBButton : public IconAndTextButton {
 public:
  static constexpr const char *LOGIN = "CONNEXION", *LOGOUT = "DÉCONNEXION";
  explicit FBButton(const std::string& text = "", double fontSize = 36,
                    double scale = Dimension::relativeScale(), const char* ground = "rect_fb_blue")
      : IconAndTextButton("icon_fb", ground, text.empty() ? LOGIN : text, fontSize, scale) {}
};

}  // namespace quorbel

#pragma once

#include "stage/TextField.h"
#include "ui/buttons/SwitchButton.h"

namespace quorbel {

// A switch with an icon in its middle; a word may stand below it.
class SwitchIconButton : public SwitchButton {
 public:
  SwitchIconButton(std::string activeTextureName, std::string inactiveTextureName,
                   std::optional<Rectangle> viewport, int id, std::string iconTextureName,
                   std::string word = "")
      : SwitchButton(std::move(activeTextureName), std::move(inactiveTextureName), viewport, id),
        iconName_(std::move(iconTextureName)),
        word_(std::move(word)) {}

 protected:
  void prepareComponents() override;
  void layout() override;
  void addChildren() override;
  void switchModeTo(int value) override;

 private:
  std::string iconName_, word_;
  ImagePtr icon_;
  TextFieldPtr label_;  // null without a word
};

}  // namespace quorbel

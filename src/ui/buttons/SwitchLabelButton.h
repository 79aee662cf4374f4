#pragma once

#include "stage/TextField.h"
#include "ui/buttons/SwitchButton.h"

namespace quorbel {

// A switch with a label that has a colour for each state.
class SwitchLabelButton : public SwitchButton {
 public:
  SwitchLabelButton(std::string activeTextureName, std::string inactiveTextureName, std::string text,
                    double textSize, std::uint32_t textActiveColor, std::uint32_t textInactiveColor,
                    std::optional<Rectangle> viewport = {}, int id = -1)
      : SwitchButton(std::move(activeTextureName), std::move(inactiveTextureName), viewport, id),
        text_(std::move(text)),
        size_(textSize),
        colors_{textActiveColor, textInactiveColor} {}

 protected:
  void prepareComponents() override;
  void layout() override;
  void addChildren() override;
  void switchModeTo(int value) override;

 private:
  Rectangle box() const;  // the viewport, or the picture

  std::string text_;
  double size_;
  std::uint32_t colors_[2];
  TextFieldPtr label_;
};

}  // namespace quorbel

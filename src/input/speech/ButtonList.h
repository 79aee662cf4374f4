#pragma once

#include "stage/Sprite.h"

namespace quorbel {

// A column of large buttons with texts, of which the player chooses one. There is room for `most` buttons,
// and fewer stand in the middle of it.
class ButtonList : public Sprite {
 public:
  ButtonList(int most, double buttonWidth, double buttonHeight, double gap,
             Callback<const std::string&> chosen)
      : most_(most), width_(buttonWidth), height_(buttonHeight), gap_(gap), chosen_(std::move(chosen)) {}

  // Replaces the buttons. `state` is an AnswerStatesEnum.
  void show(const std::vector<std::string>& texts, int state);
  void hide() { removeChildren(true); }
  double totalHeight() const { return most_ * (height_ + gap_) - gap_; }
  Rectangle ownBounds() const override { return {0, 0, width_, totalHeight()}; }

 private:
  const int most_;
  const double width_, height_, gap_;
  const Callback<const std::string&> chosen_;
};

}  // namespace quorbel

#pragma once

#include "stage/Sprite.h"

namespace quorbel {

// Texts to choose from, one large button below the other, in the middle of the room for all of them.
class ButtonList : public Sprite {
 public:
  ButtonList(int most, double buttonWidth, double buttonHeight, double gap,
             Callback<const std::string&> chosen)
      : most_(most), width_(buttonWidth), height_(buttonHeight), gap_(gap), chosen_(std::move(chosen)) {}

  // In the place of those before; the state is an AnswerStatesEnum.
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

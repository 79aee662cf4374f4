#pragma once

#include <array>

#include "ui/Pictures.h"
#include "ui/buttons/Button.h"

namespace quorbel {

// The button "4 ou 5 étoiles", with five stars under the words.
class RateFiveStarsButton : public Button {
 public:
  RateFiveStarsButton() : Button("4 ou 5 étoiles", "button_gold") {}

 protected:
  void init() override;
  void updateTextPosition() override;

 private:
  std::array<ImagePtr, 5> _starImgs;
  NineImagePtr strip_;  // behind the stars
};

}  // namespace quorbel

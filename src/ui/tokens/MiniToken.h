#pragma once

#include "ui/tokens/TokenParts.h"

namespace quorbel {

// A token without its points, small, its centre at the origin.
class MiniToken : public Sprite {
 public:
  static constexpr double ANIMATION_TIME = 0.5;

  void type(int kind);  // of TokenParts; shows the token again at its full size
  void hide();
  void showAnswerAnimation(int answerType);  // it is spent: swells in the answer's colour and vanishes

 protected:
  void build() override;

 private:
  int type_ = TokenParts::EMPTY;
  std::shared_ptr<TokenParts> disc_;
  ImagePtr gloss_;
};

}  // namespace quorbel

#pragma once

#include "ui/tokens/TokenParts.h"

namespace quorbel {

// A small token without the ring of points. Its centre is at the origin.
class MiniToken : public Sprite {
 public:
  static constexpr double ANIMATION_TIME = 0.5;

  void type(int kind);  // a kind of TokenParts; also brings a hidden token back
  void hide();
  void showAnswerAnimation(int answerType);  // the used token swells in the answer's colour and vanishes

 protected:
  void build() override;

 private:
  int type_ = TokenParts::EMPTY;
  std::shared_ptr<TokenParts> disc_;
  ImagePtr gloss_;
};

}  // namespace quorbel

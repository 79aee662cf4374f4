#pragma once

#include "core/Jeton.h"
#include "stage/Sprite.h"
#include "ui/Pictures.h"

namespace quorbel {

// The coloured disc of a token, its centre at the origin. Its colours are those of the answer modes: red DUO,
// grey CARRE, gold CASH.
class TokenParts : public Sprite {
 public:
  static constexpr int EMPTY = 0, UNICOLOR = 1, BICOLOR = 2, TRICOLOR = 3;
  static int kindOf(int points) {
    return points < Jeton::UNICOLOR_POINTS   ? EMPTY
           : points < Jeton::BICOLOR_POINTS  ? UNICOLOR
           : points < Jeton::TRICOLOR_POINTS ? BICOLOR
                                             : TRICOLOR;
  }

  explicit TokenParts(double radius) : radius_(radius) {}
  double radius() const { return radius_; }
  void type(int kind);  // before the first call nothing shows

  // The colour of an answer mode spreads over the whole disc, if the disc has that colour.
  void showAnswerAnimation(int answerType, double seconds);

 protected:
  void build() override;

 private:
  double radius_;
  int type_ = EMPTY;
  ImagePtr sectors_[3][3];  // by colour
  ImagePtr empty_;
};

}  // namespace quorbel

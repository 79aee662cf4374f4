#pragma once

#include "stage/RoundImage.h"
#include "stage/Sprite.h"
#include "ui/Pictures.h"

namespace quorbel {

// A super champion as he sits in the corridor, his face at the origin. In the dark he is a black shape with
// light along his edges.
class SeatedChampion : public Sprite {
 public:
  // At this scale his face is as large as on a medallion of the scale 1.
  static constexpr double AS_MEDALLION = 0.9;
  static constexpr Point FACE{114.5, 167};  // where his face is in the picture, which is 256 wide

  void texture(const TexturePtr& texture);
  void light(double strength);  // 0 to 1
  double framed() const { return framed_; }
  void framed(double v);  // from 0 to 1 a medallion closes around his bust
  // The radius of the medallion's ring; endless while he sits on his chair.
  double reach() const;

 protected:
  void build() override;

 private:
  ImagePtr edges_[2], disc_, ring_;
  std::shared_ptr<RoundImage> figure_;
  double framed_ = 0;
};

}  // namespace quorbel

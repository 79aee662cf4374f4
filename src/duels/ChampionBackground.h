#pragma once

#include "stage/Quad.h"
#include "stage/Sprite.h"
#include "ui/Pictures.h"

namespace quorbel {

// The background of the screens of a duel: the champions' studio.
class ChampionBackground : public Sprite {
 public:
  static constexpr double BACKGROUND_W = 1024, BACKGROUND_H = 1024;
  explicit ChampionBackground(double height = 0) : height_(height > 0 ? height : BACKGROUND_H) {}
  double podium() const;  // how far below the top of the stage a seat stands

 protected:
  void build() override;

 private:
  void addHall(double stage);

  double height_;  // of the picture, on the design's page
  ImagePtr picture_;
};

}  // namespace quorbel

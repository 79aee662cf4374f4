#pragma once

#include <array>

#include "credits/gift/DailyRewardVO.h"
#include "stage/Sprite.h"
#include "stage/TextField.h"
#include "ui/Pictures.h"

namespace quorbel {

// Five presents on a ribbon, one for each day, with a mark under those that the player has had. Today's
// stands in the light.
class RewardProgressBar : public Sprite {
 public:
  static constexpr int DAYS = DailyRewardVO::MAX_DAY;
  void setProgress(int day);
  void awaitToday();  // hides today's mark until reachToday()
  Rectangle ownBounds() const override { return whole_; }
  void reachToday();  // drops the mark under today's present, which hops

 protected:
  void build() override;

 private:
  int day_ = 0;
  Rectangle whole_;
  ImagePtr glow_;
  NineImagePtr plate_;  // behind today's name
  std::array<ImagePtr, DAYS> presents_, marks_;
  std::array<TextFieldPtr, DAYS> labels_;
};

}  // namespace quorbel

#pragma once

#include "levels/map/CorridorPlan.h"
#include "levels/map/FinalMapLabel.h"
#include "ui/Pictures.h"

namespace quorbel {

// The niche behind the last level: a curtain closes it, and a board in front promises more levels.
class CorridorEnd : public Sprite {
 public:
  CorridorEnd(const CorridorPlan& plan, int page) : plan_(plan), page_(page) {}
  void scroll(double at);

 protected:
  void build() override;

 private:
  const CorridorPlan& plan_;
  int page_;
  ImagePtr curtain_;
  std::shared_ptr<FinalMapLabel> label_;
};

}  // namespace quorbel

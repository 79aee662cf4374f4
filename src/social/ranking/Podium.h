#pragma once

#include <array>

#include "social/ranking/PodiumPlace.h"
#include "social/ranking/RankVO.h"
#include "ui/CurtainStage.h"
#include "ui/motion/PopIn.h"

namespace quorbel {

// The faces of the first three of the ranking, on a podium in the lights.
class Podium : public CurtainStage {
 public:
  static constexpr double HEIGHT = 340;  // at least
  static constexpr std::size_t PLACES = 3;

  explicit Podium(double height = HEIGHT) : CurtainStage(height) {}
  void show(const std::vector<RankVO>& ranking);  // the third comes first; places may be left free

 protected:
  void build() override;

 private:
  std::array<std::shared_ptr<PodiumPlace>, PLACES> places_;
  std::shared_ptr<PopIn> popIn_;
};

}  // namespace quorbel

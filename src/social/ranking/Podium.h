#pragma once

#include <array>

#include "social/ranking/PodiumPlace.h"
#include "social/ranking/RankVO.h"
#include "ui/CurtainStage.h"

namespace quorbel {

// The first three of the ranking behind their desks, in the lights.
class Podium : public CurtainStage {
 public:
  static constexpr double LOWEST = 352, HIGHEST = 402;  // they are as large as it allows
  static constexpr std::size_t PLACES = 3;

  explicit Podium(double height) : CurtainStage(height) {}
  void show(const std::vector<RankVO>& ranking);  // the third comes first; places may be left free

 protected:
  void build() override;

 private:
  void welcome(std::size_t place, const RankVO& who);

  std::array<std::shared_ptr<PodiumPlace>, PLACES> places_;
};

}  // namespace quorbel

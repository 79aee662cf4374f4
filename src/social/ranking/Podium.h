#pragma once

#include <array>

#include "social/SignStage.h"
#include "social/ranking/PodiumPlace.h"
#include "social/ranking/RankVO.h"

namespace quorbel {

// The first three of the ranking behind their desks, in the lights. As long as it is free and high a cup
// hangs above.
class Podium : public SignStage {
 public:
  static constexpr const char* SIGN = "ranking_sign";
  static constexpr double LOWEST = 352, HIGHEST = 402;  // they are as large as it allows
  static constexpr std::size_t PLACES = 3;

  explicit Podium(double height) : SignStage(height, SIGN) {}
  void tall(double height) override;
  // Who stands there already stays. The others go before anybody comes, for some only change their place; of
  // those who come the third is first. Places may be left free. Returns the seconds until each of them comes.
  std::array<double, PLACES> show(const std::vector<RankVO>& ranking);

 protected:
  void build() override;

 private:
  void dim();                                          // the rays: they open anew for the next winner
  void welcome(std::size_t place, const RankVO& who);  // or nobody

  std::array<std::shared_ptr<PodiumPlace>, PLACES> places_;
  std::array<std::string, PLACES> winners_;  // their ids
  double size_ = 1;                          // of the desks
  bool lit_ = false;                         // while it was free, once
  bool cheered_ = false;                     // the player, once
};

}  // namespace quorbel

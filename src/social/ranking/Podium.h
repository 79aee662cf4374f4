#pragma once

#include <array>

#include "social/SignStage.h"
#include "social/ranking/PodiumPlace.h"
#include "social/ranking/RankVO.h"

namespace quorbel {

// The podium of the ranking: the first three players stand behind desks on a stage. If nobody has played, the
// podium is higher, and a sign with a cup hangs above the free desks.
class Podium : public SignStage {
 public:
  static constexpr const char* SIGN = "ranking_sign";
  static constexpr double LOWEST = 352, HIGHEST = 402;  // its height as soon as anybody has played
  static constexpr std::size_t PLACES = 3;

  explicit Podium(double height) : SignStage(height, SIGN) {}
  void tall(double height) override;
  // Shows the first three of another ranking. A player who keeps his place stays there. All others leave
  // before the new ones come, because some only change places. The third comes first, the winner last.
  // Returns for each place the seconds until its player comes.
  std::array<double, PLACES> show(const std::vector<RankVO>& ranking);

 protected:
  void build() override;

 private:
  void dim();                                          // hides the rays until the next winner comes
  void welcome(std::size_t place, const RankVO& who);  // `who` without an id leaves the place free

  std::array<std::shared_ptr<PodiumPlace>, PLACES> places_;
  std::array<std::string, PLACES> winners_;  // the ids of the players
  double size_ = 1;                          // scale of the desks
  bool lit_ = false;                         // the rays have opened once over an empty podium
  bool cheered_ = false;                     // the player was celebrated, which happens only once
};

}  // namespace quorbel

#include "social/ranking/Podium.h"

namespace quorbel {

namespace {
constexpr double FOOT = 18, MIDDLES[] = {283, 107, 459};
constexpr double RAYS = 460, WINNER = 236;  // from below
}  // namespace

void Podium::build() {
  CurtainStage::build();
  light();
  const double height = ownBounds().height;
  addBeam(MIDDLES[0], 300);
  if (height > HEIGHT)
    for (const double middle : {MIDDLES[1], MIDDLES[2]}) addBeam(middle, 220);
  addRays(RAYS);
  rays()->place(MIDDLES[0], height - WINNER);
  popIn_ = make<PopIn>();
  for (std::size_t i = PLACES; i-- > 0;) {
    places_[i] = make<PodiumPlace>(int(i) + 1);
    places_[i]->place(MIDDLES[i], height - FOOT);
    addChild(places_[i]);
    popIn_->add(places_[i]);
  }
  touchable(false);
}

void Podium::show(const std::vector<RankVO>& ranking) {
  for (std::size_t i = 0; i < PLACES; ++i)
    i < ranking.size() ? places_[i]->welcome(ranking[i].avatar) : places_[i]->free();
  popIn_->hold();
  popIn_->start();
  if (!ranking.empty()) present();
}

}  // namespace quorbel

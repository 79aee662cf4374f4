#include "social/ranking/Podium.h"

namespace quorbel {

namespace {
constexpr double FOOT = 322, MIDDLES[] = {283, 107, 459};
}

void Podium::build() {
  addChild(picture("ranking_podium"));
  popIn_ = make<PopIn>();
  for (std::size_t i = PLACES; i-- > 0;) {
    places_[i] = make<PodiumPlace>(int(i) + 1);
    places_[i]->place(MIDDLES[i], FOOT);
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
}

}  // namespace quorbel

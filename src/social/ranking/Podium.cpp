/*
 * Compares each new ranking with the ids that stand on the podium now and moves only the places
 * that differ. show() sends the old players away at once and schedules welcome() for the new ones,
 * so the ids in winners_ are already ahead of what is seen. The rays go dark when the first place
 * changes and open again with its next occupant.
 */
#include "social/ranking/Podium.h"

#include <algorithm>

#include "stage/Stage.h"
#include "ui/motion/Verdict.h"

namespace quorbel {

namespace {

constexpr double FOOT = 24, ABOVE = 24, LARGEST = 1.05;
constexpr double FREE = 280, RAYS = 0.36;  // so high is a free place; where the rays begin, from above
constexpr double EACH = 0.2, JOY = 0.4;    // seconds
constexpr struct {
  double aside, size;  // from the middle; among the others
} PLACES_AT[] = {{0, 1}, {-170, 0.9}, {168, 0.84}};

}  // namespace

void Podium::build() {
  SignStage::build();
  // A height of 352 gives (352 - 48) / 336, about 0.905; at 402 the limit of 1.05 already holds.
  // tall() moves the desks later but keeps this scale.
  size_ = std::min((height() - FOOT - ABOVE) / PodiumPlace::HEIGHT, LARGEST);
  for (const auto& at : PLACES_AT) addBeam(WIDTH / 2 + size_ * at.aside, 260 * at.size);
  addSign();
  // Counting down adds the winner last, so he is drawn over his neighbours.
  for (std::size_t i = PLACES; i-- > 0;) {
    places_[i] = make<PodiumPlace>(int(i) + 1);
    places_[i]->scale(size_ * PLACES_AT[i].size);
    addChild(places_[i]);
  }
  light();
}

void Podium::tall(double height) {
  SignStage::tall(height);
  hangSign(height - FOOT - size_ * FREE);
  rays()->visible(true);  // also without a sign
  rays()->place(WIDTH / 2, RAYS * height);
  rays()->scale(std::max(height / HIGHEST, 1.0));
  for (std::size_t i = 0; i < PLACES; ++i)
    places_[i]->place(WIDTH / 2 + size_ * PLACES_AT[i].aside, height - FOOT);
}

std::array<double, Podium::PLACES> Podium::show(const std::vector<RankVO>& ranking) {
  // On a podium that is still empty, an empty ranking changes no place and so schedules no
  // welcome(). The light must therefore be opened here.
  if (ranking.empty() && !std::exchange(lit_, true)) present();
  const auto before = winners_;
  std::array<double, PLACES> delays{};
  double delay = 0;
  for (std::size_t i = 0; i < PLACES; ++i) {
    winners_[i] = i < ranking.size() ? ranking[i].userID : "";
    // If anybody has to leave, all newcomers wait 0.3 seconds. With three new players the third
    // then comes at 0.3, the second at 0.5 and the winner at 0.7.
    if (winners_[i] != before[i] && places_[i]->leave()) delay = PodiumPlace::LEAVES;
  }
  if (winners_[0] != before[0]) dim();
  for (std::size_t i = PLACES; i-- > 0;) {
    if (winners_[i] == before[i]) continue;
    const RankVO who = i < ranking.size() ? ranking[i] : RankVO{};
    Stage::current()->clock()->delayCall({this, [this, i, who] { welcome(i, who); }}, delay);
    delays[i] = delay;
    // A place that becomes free takes no turn of its own, so the next player needn't wait for it.
    if (!who.userID.empty()) delay += EACH;
  }
  return delays;
}

void Podium::dim() { Stage::current()->clock()->tween(rays().get(), PodiumPlace::LEAVES)->alpha(0); }

void Podium::welcome(std::size_t place, const RankVO& who) {
  // Calls that were scheduled for an earlier ranking aren't cancelled; they end here instead.
  if (winners_[place] != who.userID) return;  // another ranking has been chosen since
  if (place == 0) {
    Stage::current()->clock()->removeTweens(rays().get());
    rays()->alpha(1);
    present();
  }
  if (who.userID.empty()) return places_[place]->free();
  places_[place]->welcome(who.avatar, places_[place]->scale());
  if (who.isPlayer && !std::exchange(cheered_, true)) {
    const auto cheer = [this, place] {
      // The podium may have left the stage during the delay.
      if (stage()) celebrate(*places_[place], 1.2);
    };
    Stage::current()->clock()->delayCall({this, cheer}, JOY);
  }
}

}  // namespace quorbel

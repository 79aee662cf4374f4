#include "social/ranking/RankingList.h"

#include <algorithm>

#include "social/ranking/RankItemRenderer.h"
#include "stage/Stage.h"
#include "stage/Tween.h"

namespace quorbel {

namespace {

constexpr double WIDTH = RankItemRenderer::WIDTH, GAP = 8, ROW = RankItemRenderer::HEIGHT + GAP;
constexpr double FADE = 0.2, SLIDE = 0.35, EACH = 0.05, PODIUM_SEEN = 2.4;  // seconds

// It leaves three rows their room, if it can.
double podiumHeightIn(double height) { return std::clamp(height - 3 * ROW, Podium::LOWEST, Podium::HIGHEST); }

void appear(DisplayObject& row, double delay, double strength) {
  row.alpha(0);
  const auto fade = make<Tween>(&row, FADE);
  fade->delay(delay).alpha(strength);
  Stage::current()->clock()->add(fade);
}

// From beyond the sheet's edge. It doesn't fade in: the metal of its rim would shine through.
void slideIn(DisplayObject& row, double delay) {
  const auto& clock = Stage::current()->clock();
  clock->removeTweens(&row);
  const auto slide = make<Tween>(&row, SLIDE, "easeOut");
  slide->delay(delay).x(row.x());
  row.x(WIDTH);
  clock->add(slide);
}

}  // namespace

RankingList::RankingList(double height)
    : ListView(WIDTH, height, Look{.gap = GAP, .paddingTop = podiumHeightIn(height) + GAP},
               [] { return make<RankItemRenderer>(); }),
      height_(height) {}

void RankingList::build() {
  ListView::build();
  podium_ = make<Podium>(podiumHeightIn(height_));
  head(podium_);
  showFreeRanks(0);
}

void RankingList::await() {
  if (count() == 0) return;
  removeAll();
  hideFreeRanks();
}

void RankingList::show(const std::vector<RankVO>& ranking) {
  std::vector<std::string> avatars;
  const auto before = std::exchange(people_, {});
  for (const auto& row : ranking) {
    avatars.push_back(row.avatar);
    people_.push_back(row.userID);
  }
  faces_.draw(std::move(avatars));
  items(std::vector<std::any>(ranking.begin(), ranking.end()));
  hideFreeRanks();
  podium_->show(ranking);
  if (ranking.empty()) return;
  const double ready = resize(podiumHeightIn(height_));
  showFreeRanks(count(), ready);
  for (const auto& [index, row] : views()) {
    const auto place = std::size_t(index);
    const bool stays = place < before.size() && before[place] == people_[place];
    if (!stays) slideIn(*row, ready + EACH * index);
  }
  const auto own = std::ranges::find_if(ranking, &RankVO::isPlayer);
  if (own != ranking.end()) seek(int(own - ranking.begin()));
}

// Unless it is seen already: with those to overtake above it, and whoever comes next below.
void RankingList::seek(int row) {
  const double end = podiumHeightIn(height_) + (row + 1) * ROW;
  if (end > height_) glideTo(end + ROW + GAP - height_, PODIUM_SEEN);
}

double RankingList::makeRoom(double notice) {
  constexpr double AIR = 40;  // above and below it
  const double podium = std::max(height_ - notice - 2 * AIR, podiumHeightIn(height_));
  resize(podium);
  return podium;
}

double RankingList::resize(double podium) {
  constexpr double SECONDS = 0.35, NEARLY = 0.2;
  const auto& clock = Stage::current()->clock();
  clock->removeTweens(podium_.get());
  if (podium == podiumHeight()) return 0;
  const auto change = make<Tween>(podium_.get(), SECONDS, "easeInOut");
  change->value([this] { return podiumHeight(); }, [this](double height) { podium_->tall(height); }, podium);
  clock->add(change);
  return NEARLY;
}

// Ever paler. Whoever is alone is told how to find rivals.
void RankingList::showFreeRanks(int taken, double delay) {
  constexpr double PALE = 0.8, PALER = 0.75;
  constexpr const char* WORDS[] = {"À qui la place ?", "Défiez vos amis !"};
  double strength = PALE;
  for (double y = podiumHeight() + GAP + taken * ROW; y < height_; y += ROW) {
    const auto row = make<RankItemRenderer>();
    const std::size_t number = free_.size();
    row->free(taken + int(number) + 1, taken > 0 && number < std::size(WORDS) ? WORDS[number] : "");
    row->alpha(strength);
    if (delay > 0) appear(*row, delay, strength);
    row->y(y);
    head(row);
    free_.push_back(row);
    strength *= PALER;
  }
}

void RankingList::hideFreeRanks() {
  for (const auto& row : std::exchange(free_, {})) row->removeFromParent(true);
}

void RankingList::dispose() {
  faces_.forget();
  ListView::dispose();
}

}  // namespace quorbel

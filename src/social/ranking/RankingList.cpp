#include "social/ranking/RankingList.h"

#include <algorithm>

#include "social/ranking/RankItemRenderer.h"
#include "stage/Stage.h"
#include "stage/Tween.h"
#include "ui/lists/slideIn.h"

namespace quorbel {

namespace {

constexpr double WIDTH = RankItemRenderer::WIDTH, GAP = 8, ROW = RankItemRenderer::HEIGHT + GAP, FADING = 16;
constexpr double FADE = 0.2, PODIUM_SEEN = 2.4;  // seconds

// It leaves three rows their room, if it can.
double podiumHeightIn(double height) { return std::clamp(height - 3 * ROW, Podium::LOWEST, Podium::HIGHEST); }
double topOfRow(int number, double height) { return podiumHeightIn(height) + GAP + number * ROW; }

void appear(DisplayObject& row, double delay, double strength) {
  row.alpha(0);
  Stage::current()->clock()->tween(&row, FADE)->delay(delay).alpha(strength);
}

}  // namespace

RankingList::RankingList(double height)
    : ListView(WIDTH, height, Look{.gap = GAP, .paddingTop = topOfRow(0, height), .fading = FADING},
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
  const bool wasGone = podiumIsGone();
  removeAll();
  hideFreeRanks();
  if (wasGone) appear(*podium_, 0, 1);
}

void RankingList::show(const std::vector<RankVO>& ranking) {
  std::vector<std::string> avatars;
  const auto before = std::exchange(people_, {});
  for (const auto& row : ranking) {
    avatars.push_back(row.avatar);
    people_.push_back(row.userID);
  }
  faces_.draw(std::move(avatars));
  const double scrolled = verticalScrollPosition();
  const bool wasGone = podiumIsGone();
  items(std::vector<std::any>(ranking.begin(), ranking.end()));
  coverFreeRanks();
  touchable(!ranking.empty());  // else the podium would be dragged over the words below it
  const auto figures = podium_->show(ranking);
  double ready = ranking.empty() ? 0 : resize(podiumHeightIn(height_));
  const double own = scrollToPlayer(ranking);
  verticalScrollPosition(wasGone ? own : scrolled);  // the podium doesn't vanish at once
  if (own != verticalScrollPosition()) glideTo(own, own > 0 ? PODIUM_SEEN : 0);
  if (wasGone && !podiumIsGone()) appear(*podium_, 0, 1);
  if (ranking.empty()) return;
  showFreeRanks(count(), ready);
  const bool isSteady = verticalScrollPosition() == scrolled;
  for (const auto& [index, row] : views()) {
    const auto place = std::size_t(index);
    const bool stays = isSteady && place < before.size() && before[place] == people_[place];
    // The first three come with their figures: no row gives away who has won.
    const double figure = place < figures.size() ? figures[place] : 0;
    if (!stays) slideIn(*row, row->x(), WIDTH, std::max(ready, figure));
    ready += AFTER_ROW_ABOVE;
  }
}

// With those to overtake above him, and whoever comes next below. 0: he is seen beside the podium, or
// nowhere.
double RankingList::scrollToPlayer(const std::vector<RankVO>& ranking) const {
  const auto own = std::ranges::find_if(ranking, &RankVO::isPlayer);
  if (own == ranking.end()) return 0;
  const double end = podiumHeightIn(height_) + double(own - ranking.begin() + 1) * ROW;
  return end > height_ ? end + ROW + GAP - height_ : 0;
}

double RankingList::makeRoom(double notice) {
  constexpr double AIR = 40;  // above and below it
  const double podium = std::max(height_ - notice - 2 * AIR, podiumHeightIn(height_));
  resize(podium);
  return podium;
}

double RankingList::resize(double podium) {
  constexpr double SECONDS = 0.35, NEARLY = 0.2;
  if (resizing_) resizing_->cancel();
  if (podium == podiumHeight()) return 0;
  resizing_ = Stage::current()->clock()->tween(podium_.get(), SECONDS, "easeInOut");
  resizing_->value([this] { return podiumHeight(); }, [this](double height) { podium_->tall(height); },
                   podium);
  return NEARLY;
}

// Ever paler. Whoever is alone is told how to find rivals.
void RankingList::showFreeRanks(int taken, double delay) {
  constexpr double PALE = 0.92, PALER = 0.85;
  constexpr const char* WORDS[] = {"À qui la place ?", "Défiez vos amis !", "Qui dit mieux ?",
                                   "Il reste de la place !", "Qui sera le suivant ?"};
  double strength = PALE;
  for (double y = topOfRow(taken, height_); y + RankItemRenderer::HEIGHT <= height_; y += ROW) {
    const auto row = make<RankItemRenderer>();
    const std::size_t number = free_.size();
    row->free(taken + int(number) + 1, taken > 0 ? WORDS[number % std::size(WORDS)] : "");
    row->alpha(strength);
    if (delay > 0) appear(*row, delay, strength);
    row->y(y);
    head(row);
    free_.push_back(row);
    strength *= PALER;
  }
}

// Places that are taken now lie below until somebody has slid over them.
void RankingList::coverFreeRanks() {
  constexpr double ALL_THERE = 0.9;  // seconds
  const double taken = topOfRow(count(), height_);
  const auto isCovered = [taken](const auto& row) { return row->y() < taken; };
  for (const auto& row : free_)
    if (isCovered(row))
      Stage::current()->clock()->delayCall({row.get(), [row = row.get()] { row->removeFromParent(true); }},
                                           ALL_THERE);
  std::erase_if(free_, isCovered);
  hideFreeRanks();
}

void RankingList::hideFreeRanks() {
  for (const auto& row : std::exchange(free_, {})) row->removeFromParent(true);
}

void RankingList::dispose() {
  faces_.forget();
  ListView::dispose();
}

}  // namespace quorbel

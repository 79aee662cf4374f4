/*
 * Swaps one ranking for the next by sliding rows. show() takes the old rows, ids and scroll
 * position out of the list as a Former, fills the list anew, then compares the two to decide which
 * rows slide in, stay or leave. await() does the first half alone, so a show() after it finds no
 * former rows to wait for. Row positions are reckoned from the podium's resting height,
 * podiumHeightIn(), even while a tween changes the real one.
 */
#include "social/ranking/RankingList.h"

#include <algorithm>
#include <cmath>

#include "social/ranking/RankItemRenderer.h"
#include "stage/Stage.h"
#include "stage/Tween.h"
#include "ui/lists/slideIn.h"

namespace quorbel {

namespace {

constexpr double WIDTH = RankItemRenderer::WIDTH, GAP = 8, ROW = RankItemRenderer::HEIGHT + GAP, FADING = 16;
constexpr double FADE = 0.2, PODIUM_SEEN = 2.4, GOES = PodiumPlace::LEAVES;  // seconds

// It leaves three rows their room, if it can.
double podiumHeightIn(double height) { return std::clamp(height - 3 * ROW, Podium::LOWEST, Podium::HIGHEST); }
double topOfRow(int number, double height) { return podiumHeightIn(height) + GAP + number * ROW; }

void appear(DisplayObject& row, double delay, double strength) {
  row.alpha(0);
  Stage::current()->clock()->tween(&row, FADE)->delay(delay).alpha(strength);
}

void removeAfter(double seconds, DisplayObject& row) {
  Stage::current()->clock()->delayCall({&row, [&row] { row.removeFromParent(true); }}, seconds);
}

void slideOut(DisplayObject& row) {
  const auto& clock = Stage::current()->clock();
  clock->removeTweens(&row);
  clock->tween(&row, GOES, "easeIn")->x(-WIDTH);
  removeAfter(GOES, row);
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
}

// The scroll state is read before letGo() takes the rows out. people_ is left empty, which show()
// relies on, as it only appends ids.
RankingList::Former RankingList::takeFormer() {
  const double scrolled = verticalScrollPosition();
  const bool podiumWasGone = podiumIsGone();
  return {letGo(), std::exchange(people_, {}), scrolled, podiumWasGone};
}

void RankingList::await() {
  if (count() == 0) return;
  const Former former = takeFormer();
  removeAll();
  sendOff(former);
  sendOffFreeRanks();
  if (former.podiumWasGone) appear(*podium_, GOES, 1);
}

void RankingList::show(const std::vector<RankVO>& ranking) {
  Former former = takeFormer();
  std::vector<std::string> avatars;
  for (const auto& row : ranking) {
    avatars.push_back(row.avatar);
    people_.push_back(row.userID);
  }
  faces_.draw(std::move(avatars));
  items(std::vector<std::any>(ranking.begin(), ranking.end()));
  // Runs before showFreeRanks(), which would remove the covered rows at once if they were still in
  // free_.
  coverFreeRanks();
  touchable(!ranking.empty());  // else the podium would be dragged over the words below it
  const auto figures = podium_->show(ranking);
  const double resized = ranking.empty() ? 0 : resize(podiumHeightIn(height_));
  const double own = scrollToPlayer(ranking);
  // A list that still showed its podium stays where it was and glides from there; otherwise it
  // jumps straight to the player's row.
  verticalScrollPosition(former.podiumWasGone ? own : former.scrolled);  // it doesn't vanish at once
  if (own != verticalScrollPosition()) glideTo(own, own > 0 ? PODIUM_SEEN : 0);
  if (former.podiumWasGone && !podiumIsGone()) appear(*podium_, former.rows.empty() ? 0 : GOES, 1);
  if (ranking.empty())
    sendOffFreeRanks();
  else
    showFreeRanks(count(), resized);
  // Has to come before sendOff(): it takes the rows that keep their place out of former, and
  // whatever is left there slides out.
  bringRows(former, figures, resized);
  sendOff(former);
}

// Who keeps his place stands still, if the list does. The first three come with their figures: no row gives
// away who has won.
void RankingList::bringRows(Former& former, const std::array<double, Podium::PLACES>& figures,
                            double resized) {
  const bool isSteady = verticalScrollPosition() == former.scrolled;
  double ready = former.rows.empty() ? resized : GOES;
  for (const auto& [index, row] : views()) {
    const auto place = std::size_t(index);
    if (isSteady && place < former.people.size() && former.people[place] == people_[place]) {
      // The new row stands in the same place, so the old one goes without a slide. With no former
      // row at that index the handle is empty and nothing is removed.
      if (const auto same = former.rows.extract(index)) same.mapped()->removeFromParent(true);
    } else {
      // With figures[0] at 0.9 and resized at 0.2, row 0 waits 1.1 seconds, or until ready if that
      // is later.
      const double figure = place < figures.size() && !podiumIsGone() ? resized + figures[place] : 0;
      slideIn(*row, row->x(), WIDTH, std::max(ready, figure));
    }
    ready += AFTER_ROW_ABOVE;
  }
}

void RankingList::sendOff(const Former& former) {
  for (const auto& [index, row] : former.rows) {
    // Keeps the row where it was seen although the list has scrolled: y 500 at scroll 300 shows at
    // 200, so at scroll 100 the row moves to y 300.
    row->y(row->y() - former.scrolled + verticalScrollPosition());
    head(row);  // above the free places that it leaves
    slideOut(*row);
  }
}

// Leaves free_ empty, so the next showFreeRanks() lets its rows fade in.
void RankingList::sendOffFreeRanks() {
  for (const auto& row : std::exchange(free_, {})) slideOut(*row);
}

// Whole rows from the top on, with those to overtake above him, and whoever comes next below. 0: he is seen
// beside the podium, or nowhere.
double RankingList::scrollToPlayer(const std::vector<RankVO>& ranking) const {
  const auto own = std::ranges::find_if(ranking, &RankVO::isPlayer);
  if (own == ranking.end()) return 0;
  const double podium = podiumHeightIn(height_), next = double(own - ranking.begin() + 1);
  if (podium + next * ROW <= height_) return 0;
  // How many rows fit whole while one more still fits below them. If that is 5 and the player is
  // 8th, the list scrolls by the podium and 3 rows: his is the fifth row in sight, with the 9th
  // below it.
  const double above = std::floor((height_ - GAP - RankItemRenderer::HEIGHT) / ROW);
  return podium + std::max(next - above, 0.0) * ROW;
}

// The result is the height the podium is heading for, as the tween has only begun. With height_
// 700 and a notice of 200 it is 700 - 200 - 80 = 420, unless the resting height is greater.
double RankingList::makeRoom(double notice) {
  constexpr double AIR = 40;  // above and below it
  const double podium = std::max(height_ - notice - 2 * AIR, podiumHeightIn(height_));
  resize(podium);
  return podium;
}

double RankingList::resize(double podium) {
  constexpr double SECONDS = 0.35, NEARLY = 0.2;
  if (resizing_) resizing_->cancel();
  // Compared after the cancel, so a podium stopped halfway counts with the height it has then.
  if (podium == podiumHeight()) return 0;
  resizing_ = Stage::current()->clock()->tween(podium_.get(), SECONDS, "easeInOut");
  resizing_->value([this] { return podiumHeight(); }, [this](double height) { podium_->tall(height); },
                   podium);
  return NEARLY;
}

// Ever paler. Whoever is alone is told how to find rivals. They fade in where none were before.
void RankingList::showFreeRanks(int taken, double delay) {
  constexpr double PALE = 0.92, PALER = 0.85;
  constexpr const char* WORDS[] = {"À qui la place ?", "Défiez vos amis !", "Qui dit mieux ?",
                                   "Il reste de la place !", "Qui sera le suivant ?"};
  const auto former = std::exchange(free_, {});
  for (const auto& row : former) row->removeFromParent(true);
  double strength = PALE;
  for (double y = topOfRow(taken, height_); y + RankItemRenderer::HEIGHT <= height_; y += ROW) {
    const auto row = make<RankItemRenderer>();
    const std::size_t number = free_.size();
    // With 4 places taken, the first free row gets number 5 and strength 0.92, the next 6 and
    // 0.782.
    row->free(taken + int(number) + 1, WORDS[number % std::size(WORDS)]);
    row->alpha(strength);
    if (former.empty()) appear(*row, delay, strength);
    row->y(y);
    head(row);
    free_.push_back(row);
    strength *= PALER;
  }
}

// Those that are taken now lie below until somebody has slid over them.
void RankingList::coverFreeRanks() {
  constexpr double ALL_THERE = 1.2;  // seconds
  const double taken = topOfRow(count(), height_);
  const auto isCovered = [taken](const auto& row) { return row->y() < taken; };
  for (const auto& row : free_)
    if (isCovered(row)) removeAfter(ALL_THERE, *row);
  std::erase_if(free_, isCovered);
}

void RankingList::dispose() {
  faces_.forget();
  ListView::dispose();
}

}  // namespace quorbel

#include "social/ranking/RankingList.h"

#include <algorithm>

#include "social/ranking/RankItemRenderer.h"
#include "ui/lists/CutEdge.h"

namespace quorbel {

namespace {

constexpr double WIDTH = RankItemRenderer::WIDTH, GAP = 8, ROW = RankItemRenderer::HEIGHT + GAP;

// It leaves the rows their room, if there are few.
double podiumHeight(std::size_t rows, double height) {
  return std::clamp(height - double(rows) * ROW, Podium::LOWEST, Podium::HIGHEST);
}

}  // namespace

RankingList::RankingList(const std::vector<RankVO>& ranking, double height)
    : ListView(WIDTH, height, Look{.gap = GAP, .paddingTop = podiumHeight(ranking.size(), height) + GAP},
               [] { return make<RankItemRenderer>(); }),
      ranking_(ranking),
      height_(height),
      podiumHeight_(podiumHeight(ranking.size(), height)) {}

void RankingList::build() {
  ListView::build();
  CutEdge::soften(*this, WIDTH, height_);
  std::vector<std::string> avatars;
  for (const auto& row : ranking_) avatars.push_back(row.avatar);
  faces_.draw(std::move(avatars));
  const auto podium = make<Podium>(podiumHeight_);
  head(podium);
  items(std::vector<std::any>(ranking_.begin(), ranking_.end()));
  showFreeRanks();
  podium->show(ranking_);
}

// Ever paler.
void RankingList::showFreeRanks() {
  constexpr double PALE = 0.7, PALER = 0.72;
  double strength = PALE;
  int rank = count();
  for (double y = podiumHeight_ + GAP + rank * ROW; y < height_; y += ROW) {
    const auto row = make<RankItemRenderer>();
    row->free(++rank);
    row->alpha(strength);
    row->y(y);
    head(row);
    strength *= PALER;
  }
}

void RankingList::dispose() {
  faces_.forget();
  ListView::dispose();
}

}  // namespace quorbel

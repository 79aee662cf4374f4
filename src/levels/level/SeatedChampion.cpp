#include "levels/level/SeatedChampion.h"

#include <algorithm>
#include <cmath>
#include <limits>

#include "core/Constants.h"

namespace quorbel {

namespace {
constexpr double WIDTH = 256, HEIGHT = 512;
constexpr double EDGE = 3;
constexpr std::uint32_t EDGE_COLOR = 0xC78BFF;
constexpr double RING = 130;      // its radius, in the middle of its gold
constexpr double WIDE = 3.2;      // before it closes: he and his chair are within
constexpr double CROWNED = 1.35;  // wider it has no crown: the corridor's frame would cut it
constexpr double CLOSED = 0.75;   // of the way to the middle of the stage
}  // namespace

void SeatedChampion::build() {
  touchable(false);
  const auto add = [this](const ImagePtr& part, double x) {
    part->box(WIDTH, HEIGHT);
    part->place(x - FACE.x, -FACE.y);
    addChild(part);
  };
  for (const int i : {0, 1}) {
    add(edges_[i] = make<Image>(), i ? EDGE : -EDGE);
    edges_[i]->filter(Filter::fill(EDGE_COLOR));
  }
  disc_ = picture("avatar_background");
  disc_->color(Constants::CHAMPION_GROUND_COLOR);
  addChild(disc_);
  add(figure_ = make<RoundImage>(), 0);
  ring_ = picture("border_super_champion");
  addChild(ring_);
  for (const auto& part : {disc_, ring_}) part->centrePivot();
  framed(0);
}

void SeatedChampion::texture(const TexturePtr& texture) {
  for (const ImagePtr& part : {edges_[0], edges_[1], ImagePtr(figure_)}) part->texture(texture);
}

void SeatedChampion::light(double strength) {
  figure_->color(std::uint32_t(255 * strength) * 0x010101);
  for (const auto& edge : edges_) {
    edge->visible(strength < 1);
    edge->alpha(1 - strength);
  }
}

// The medallion closes around him from outside. Its disc is there before its ring comes into view.
void SeatedChampion::framed(double v) {
  constexpr double DISC_COMES = 0.3;        // of the way
  constexpr std::uint32_t GOLD = 0xFFC63A;  // over a white ring, which has no crown
  framed_ = v;
  const double open = std::max(0.0, 1 - v / CLOSED), size = std::lerp(1, WIDE, open * open);
  const bool isCrowned = size < CROWNED;
  ring_->texture(textureNamed(isCrowned ? "border_super_champion" : "border_self"));
  ring_->color(isCrowned ? 0xFFFFFF : GOLD);
  for (const auto& part : {disc_, ring_}) {
    part->scale(size / AS_MEDALLION);
    part->visible(v > 0);
  }
  disc_->alpha(std::min(1.0, v / DISC_COMES));
  figure_->circle(FACE, reach());
}

double SeatedChampion::reach() const {
  return framed_ > 0 ? RING * ring_->scale() : std::numeric_limits<double>::infinity();
}

}  // namespace quorbel

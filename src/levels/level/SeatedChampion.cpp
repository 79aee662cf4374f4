#include "levels/level/SeatedChampion.h"

#include <algorithm>

#include "core/Constants.h"

namespace quorbel {

namespace {
constexpr double WIDTH = 256, HEIGHT = 512, WAIST = 0.58;  // of the height
constexpr double EDGE = 3;
constexpr std::uint32_t EDGE_COLOR = 0xC78BFF;
}  // namespace

void SeatedChampion::build() {
  touchable(false);
  const auto add = [&](double x, double top, double bottom) {
    auto part = make<Image>();
    part->window({0, top, 1, bottom - top});
    part->box(WIDTH, HEIGHT * (bottom - top));
    part->place(x - FACE.x, HEIGHT * top - FACE.y);
    addChild(part);
    return part;
  };
  edges_[0] = add(-EDGE, 0, 1), edges_[1] = add(EDGE, 0, 1);
  for (const auto& edge : edges_) edge->filter(Filter::fill(EDGE_COLOR));
  legs_ = add(0, WAIST, 1);
  disc_ = picture("avatar_background");
  disc_->color(Constants::CHAMPION_GROUND_COLOR);
  addChild(disc_);
  bust_ = add(0, 0, WAIST);
  ring_ = picture("border_super_champion");
  addChild(ring_);
  for (const auto& part : {disc_, ring_}) part->centrePivot();
  framed(0);
}

void SeatedChampion::texture(const TexturePtr& texture) {
  for (const auto& part : {edges_[0], edges_[1], bust_, legs_}) part->texture(texture);
}

void SeatedChampion::light(double strength) {
  for (const auto& part : {bust_, legs_}) part->color(std::uint32_t(255 * strength) * 0x010101);
  for (const auto& edge : edges_) {
    edge->visible(strength < 1);
    edge->alpha(1 - strength);
  }
}

// The disc grows behind him while his legs fade, from the feet up; where they leave his waist the ring closes
// around both. Nothing is half there for long: one would see him twice.
void SeatedChampion::framed(double v) {
  constexpr double GROWN = 0.6, SMALL = 0.3, RING = 0.45, WIDER = 0.1, AT_ONCE = 0.15, FEET = 0.15,
                   WAIST_GOES = 0.7;
  const auto part = [v](double from, double to) { return std::clamp((v - from) / (to - from), 0.0, 1.0); };
  framed_ = v;
  const double waist = 1 - part(RING + AT_ONCE / 2, WAIST_GOES), feet = 1 - part(FEET, RING);
  legs_->cornerAlpha({waist, waist, feet, feet});
  disc_->alpha(part(0, AT_ONCE));
  disc_->scale((SMALL + (1 - SMALL) * part(0, GROWN)) / AS_MEDALLION);
  ring_->alpha(part(RING, RING + AT_ONCE));
  ring_->scale((1 + WIDER * (1 - part(RING, 1))) / AS_MEDALLION);
  for (const auto& piece : {disc_, ring_}) piece->visible(piece->alpha() > 0);
}

}  // namespace quorbel

#include "levels/level/SeatedChampion.h"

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

void SeatedChampion::framed(double v) {
  constexpr double WIDER = 0.7;
  framed_ = v;
  legs_->alpha(1 - v);
  for (const auto& part : {disc_, ring_}) {
    part->visible(v > 0);
    part->alpha(v);
    part->scale((1 + WIDER * (1 - v)) / AS_MEDALLION);
  }
}

}  // namespace quorbel

/*
 * Lays a picture, a card and a face on one another and switches between them by fading. champion()
 * sets whose face it is, show() which part is seen; neither calls the other.
 */
#include "levels/level/Hollow.h"

#include "stage/Tween.h"

namespace quorbel {

namespace {
constexpr double FACE = 0.5;                                // of an avatar's size
constexpr std::uint32_t DUSK = 0xE2D2FF, SHAPE = 0x3A1470;  // over a face, and one that is locked
}  // namespace

void Hollow::build() {
  const auto hollow = picture("hollow");
  card_ = picture("way_card");
  card_->name("hollow's card");
  for (const auto& part : {hollow, card_}) part->centrePivot();
  face_ = make<Image>();
  face_->scale(FACE);
  face_->color(DUSK);
  addChildren(hollow, card_, face_);
}

void Hollow::champion(const TexturePtr& face, bool isLocked) {
  face_->texture(face);
  // The new face may differ in size and the pivot is taken from the size, so this follows the
  // texture and comes before the pivot.
  face_->sizeToTexture();
  face_->centrePivot();
  face_->filter(isLocked ? Filter::fill(SHAPE) : Filter());
}

void Hollow::show(Shows what, AnimationClock& clock, double seconds) {
  const auto fade = [&](DisplayObject& part, bool seen) {
    // A fade that still runs would pull alpha the other way.
    clock.removeTweens(&part);
    auto change = make<Tween>(&part, seconds);
    change->alpha(seen ? 1 : 0);
    clock.play(change);
  };
  fade(*this, what != Shows::AWAY);
  fade(*card_, what == Shows::QUESTION);
  fade(*face_, what == Shows::CHAMPION);
}

}  // namespace quorbel

/*
 * Stacks a free sign, a figure, a photograph and a desk, so that whoever shrinks sinks out of
 * sight behind the desk. welcome() asks the figure to dress and lets its answer decide whether the
 * figure or the photograph rises. leave() only shrinks them, and free() clears the place and
 * brings the sign back.
 */
#include "social/ranking/PodiumPlace.h"

#include "player/avatar/Mood.h"
#include "stage/Stage.h"
#include "stage/Tween.h"

namespace quorbel {

namespace {

constexpr double FIGURE = 0.66, FACE = 0.46, TOP = 146, FOOT = 12;  // of the desk; the first two are scales
constexpr double STANDS = 32;    // so high: what is drawn on a shirt is seen whole
constexpr double HIDDEN = 0.33;  // of his size: the desk covers him
constexpr double WAVES = 6;      // seconds
constexpr const char* DESKS[] = {"ranking_desk_1", "ranking_desk_2", "ranking_desk_3"};
// Who stands aside waves outwards.
constexpr StandingFigure::Arm ARMS[] = {StandingFigure::RIGHT, StandingFigure::LEFT, StandingFigure::RIGHT};

// Removing the running tweens lets a new movement replace an unfinished one instead of competing
// with it.
void grow(DisplayObject& who, double from, double to, const char* easing) {
  const auto& clock = Stage::current()->clock();
  clock->removeTweens(&who);
  who.scale(from);
  clock->tween(&who, PodiumPlace::LEAVES, easing)->scale(to);
}

}  // namespace

void PodiumPlace::build() {
  // place_ counts from 1, the tables from 0.
  figure_ = make<StandingFigure>(ARMS[place_ - 1]);
  figure_->withoutShadow();
  if (place_ == 1) figure_->waveEvery(WAVES);
  figure_->greetAt(*this);
  figure_->place(0, -STANDS);
  face_ = make<UserAvatarIcon>(false);
  face_->type(AvatarBorderEnum::FRIEND);
  face_->scale(FACE);
  // photograph_ itself sits STANDS above the origin, so STANDS is added back here. Seen from the
  // desk's foot, the face's centre is 134 points up plus half of its scaled border.
  face_->place(0, STANDS - TOP - FACE * BaseAvatarIcon::BORDER_HEIGHT / 2 + FOOT);
  photograph_ = make<Sprite>();
  photograph_->addChild(face_);
  photograph_->place(0, -STANDS);
  free_ = picture("ranking_free");
  free_->place(-free_->width() / 2, -TOP - free_->height() - FOOT);
  const auto desk = picture(DESKS[place_ - 1]);
  desk->place(-desk->width() / 2, FOOT - desk->height());
  addChildren(free_, figure_, photograph_, desk);
  photograph_->visible(false);
}

void PodiumPlace::welcome(const std::string& avatar, double scale) {
  const auto onDressed = [this, avatar](bool isThere) {
    // Nothing changes in the place until dress() has answered, so the free sign stays up while the
    // clothes are awaited.
    showFree(false);
    photograph_->visible(!isThere);
    if (isThere) return rise();
    figure_->undress();
    face_->setAvatarStr(avatar);
    grow(*photograph_, HIDDEN, 1, "easeOutBack");
  };
  // The figure is drawn at the product of both scales: a desk at 0.945 asks for 0.945 * 0.66,
  // about 0.62.
  figure_->dress(inMood(avatar, place_ == 1 ? Mood::Triumphant : Mood::Own), scale * FIGURE,
                 {this, onDressed});
}

void PodiumPlace::rise() {
  figure_->enter(*Stage::current()->clock(), FIGURE, 0, HIDDEN);
  figure_->alpha(1);  // who comes from behind the desk needn't fade in
}

bool PodiumPlace::leave() {
  figure_->keepClothes();
  grow(*figure_, figure_->scale(), HIDDEN * FIGURE, "easeInBack");
  // Both are shrunk without asking which one is in use; the other isn't seen anyway.
  grow(*photograph_, photograph_->scale(), HIDDEN, "easeInBack");
  // Shrinking changes neither of these two states, so they still tell whether somebody was there.
  // The podium waits only if so.
  return figure_->isDressed() || photograph_->visible();
}

void PodiumPlace::free() {
  figure_->undress();
  photograph_->visible(false);
  showFree(true);
}

void PodiumPlace::showFree(bool isFree) {
  constexpr double FADES = 0.2;
  const auto& clock = Stage::current()->clock();
  clock->removeTweens(free_.get());
  // The flag serves as the target: true fades to 1, false to 0.
  clock->tween(free_.get(), FADES)->alpha(isFree);
}

}  // namespace quorbel

#include "app/title/TitleCast.h"

#include <algorithm>
#include <cmath>

#include "core/Dimension.h"
#include "levels/LevelSystem.h"
#include "player/avatar/AvatarCreator.h"
#include "ui/Studio.h"

namespace quorbel {

namespace {

// From the back to the front: the level, how far he stands from the middle, and his size among the others.
constexpr struct {
  int level;
  double aside, size;
  StandingFigure::Arm arm;
} CAST[] = {{3, 0, 0.92, StandingFigure::NONE},
            {2, -196, 1, StandingFigure::LEFT},
            {1, 196, 1, StandingFigure::RIGHT}};

constexpr double WIDTH = 672, BUST = 250;  // of all three with their arms; from a hat to below a beard
constexpr double ASIDE = 1.5;
constexpr double FACE = 64, TALLEST = 448;  // half as wide; with a hat
constexpr double BETWEEN = 0.1;             // seconds
constexpr double NOTHING = 0.01;            // of his size

}  // namespace

void TitleCast::build() {
  touchable(false);
  addEventListener(REMOVED_FROM_STAGE, {this, &TitleCast::goHome});
  for (std::size_t i = 0; i < stars_.size(); ++i) {
    stars_[i] = make<StandingFigure>(CAST[i].arm);
    addChild(stars_[i]);
  }
}

void TitleCast::layout(const Rectangle& button, double chairTop) {
  constexpr double GAP = 8, PODIUM = 634;  // its upper step, in the studio's picture
  const double top = button.bottom() + GAP;
  size_ = std::min(Dimension::stageWidth() / WIDTH, (chairTop - top) / BUST);
  // On a low stage they would stand behind the podium.
  size_ = std::max(size_, (PODIUM * Studio::scale() - top) / StandingFigure::TALL);
  feet_ = top + StandingFigure::TALL * size_;
  makeRoom({});
}

void TitleCast::makeRoom(const Rectangle& name) {
  name_ = name;
  const bool room = !name.empty();
  const double middle = Dimension::stageWidth() / 2.0;
  // The player's name may need more than one's place, where the stage is wide.
  const double clear = (name.width / 2 + FACE * size_) / CAST[2].aside;
  const double farthest = size_ + (middle - WIDTH / 2 * size_) / CAST[2].aside;
  const double apart = room ? std::min(std::max(ASIDE * size_, clear), farthest) : size_;
  // Elsewhere they look out from beneath it.
  const bool below = room && apart < clear;
  const double feet = below ? name.bottom() + TALLEST * size_ : feet_;
  for (std::size_t i = 0; i < stars_.size(); ++i) {
    const auto& [level, aside, size, arm] = CAST[i];
    stars_[i]->visible(stars_[i]->isDressed() && !(room && aside == 0));
    // Whoever is smaller stands a step higher.
    stars_[i]->place(middle + aside * apart, feet - StandingFigure::TALL * size_ * (1 - size));
  }
}

void TitleCast::welcome(const ClockPtr& clock) {
  clock_ = clock;
  ++visit_;
  auto& avatars = AvatarCreator::instance();
  const auto begin = [this, visit = visit_] {
    if (visit == visit_) draw(0);
  };
  const Callback<const Event&> start{this, begin};
  if (avatars.complete())
    draw(0);
  else
    avatars.addEventListener(AvatarCreator::COMPLETE, start);
}

// One after the other, so that only one picture at a time is in memory twice.
void TitleCast::draw(std::size_t index) {
  if (index == stars_.size()) return;
  const auto level = LevelSystem::inst().getLevel(CAST[index].level);
  const double size = size_ * CAST[index].size;
  const auto onDressed = [this, index, size, visit = visit_](bool isThere) {
    if (visit != visit_) return;
    makeRoom(name_);
    if (isThere) {
      stars_[index]->enter(*clock_, size, BETWEEN, NOTHING);
      stars_[index]->alpha(1);  // who grows from nothing needn't fade in
    }
    draw(index + 1);
  };
  stars_[index]->dress(level ? level->superChampion->avatar : "", size, {this, onDressed});
}

void TitleCast::goHome() {
  ++visit_;
  for (const auto& star : stars_) {
    star->visible(false);
    star->undress();
  }
}

void TitleCast::leave(double delay) {
  ++visit_;
  const double outside = Dimension::stageWidth() / 2.0 + WIDTH / 2 * size_;
  for (std::size_t i = 0; i < stars_.size(); ++i) {
    const double aside = CAST[i].aside;
    if (aside == 0)
      stars_[i]->duck(*clock_, BUST * size_, delay);
    else
      stars_[i]->hopTo(*clock_, stars_[i]->x() + std::copysign(outside, aside), delay);
  }
}

}  // namespace quorbel

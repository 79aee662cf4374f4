#include "app/title/TitleCast.h"

#include <algorithm>
#include <exception>

#include "core/ClipLibraryManager.h"
#include "core/Dimension.h"
#include "core/TextureSettings.h"
#include "device/EventLoop.h"
#include "device/Worker.h"
#include "levels/LevelSystem.h"
#include "player/avatar/AvatarCreator.h"
#include "ui/Studio.h"

namespace quorbel {

namespace {

// From the back to the front: the level, and the place in the studio's picture, from its middle.
constexpr struct {
  int level;
  Point place;
  TitleStar::Arm arm;
} CAST[] = {
    {2, {-98, 638}, TitleStar::LEFT}, {1, {98, 638}, TitleStar::RIGHT}, {3, {0, 645}, TitleStar::NONE}};

constexpr double APART = 658;   // how low they stand there with somebody in their middle
constexpr double PLAYER = 220;  // the width of his picture
constexpr double LARGEST = 0.82, SMALLEST = 0.5, BETWEEN = 0.1;  // seconds

}  // namespace

void TitleCast::build() {
  touchable(false);
  addEventListener(REMOVED_FROM_STAGE, {this, &TitleCast::goHome});
  for (std::size_t i = 0; i < stars_.size(); ++i) {
    stars_[i] = make<TitleStar>(CAST[i].arm);
    addChild(stars_[i]);
  }
}

void TitleCast::layout(double titleBottom, const Rectangle& button) {
  constexpr double OVER = 24, MOST = 60, GAP = 10;  // a crown may hide a little of the title's rim
  const double unit = Studio::scale(), feet = CAST[2].place.y * unit, tall = TitleStar::TALL;
  size_ = std::min((feet - titleBottom + OVER) / tall, LARGEST * unit);
  size_ = std::max(size_, (feet - button.y) / TitleStar::LIPS);  // nobody speaks through the button
  if (feet - size_ * tall < titleBottom - MOST) size_ = (feet - button.bottom() - GAP) / tall;
  parts_ = size_ < SMALLEST;
  if (parts_) size_ = (APART * unit - titleBottom + MOST) / tall;
  apart_ = (parts_ ? button.width : PLAYER) / 2 + TitleStar::ELBOW * size_;
  makeRoom(false);
}

void TitleCast::makeRoom(bool v) {
  room_ = v;
  const double unit = Studio::scale(), middle = Dimension::stageWidth() / 2.0;
  for (std::size_t i = 0; i < stars_.size(); ++i) {
    const auto& [level, place, arm] = CAST[i];
    const bool aside = parts_ || room_;
    stars_[i]->visible(stars_[i]->isDrawn() && !(aside && arm == TitleStar::NONE));
    if (aside)
      stars_[i]->place(middle + (arm == TitleStar::LEFT ? -apart_ : apart_), APART * unit);
    else
      stars_[i]->place(middle + place.x * unit, place.y * unit);
  }
}

void TitleCast::welcome(const ClockPtr& clock) {
  clock_ = clock;
  ++visit_;
  auto& avatars = AvatarCreator::instance();
  const Callback<const Event&> start{this, [this, visit = visit_] {
                                       if (visit == visit_) draw(0);
                                     }};
  avatars.complete() ? draw(0) : avatars.addEventListener(AvatarCreator::COMPLETE, start);
}

// One after the other, so that only one picture at a time is in memory twice.
void TitleCast::draw(std::size_t index) {
  const auto library = ClipLibraryManager::getInstance().getLibrary("avatar");
  if (!library || index == stars_.size()) return;
  const auto level = LevelSystem::inst().getLevel(CAST[index].level);
  const double scale = size_ * TextureSettings::scale();
  const Callback<const Picture&> done{this, [this, index, scale, visit = visit_](const Picture& drawn) {
                                        if (visit == visit_) arrive(index, drawn, scale);
                                      }};
  Worker::run(
      [library, scale, done, avatar = level ? level->superChampion->avatar : "", arm = CAST[index].arm] {
        Picture drawn;
        try {
          // A photograph has no legs to stand on.
          if (avatar.starts_with("v3:")) {
            AvatarPainter painter(*library, scale);
            drawn = TitleStar::draw(painter, avatar, arm);
          }
        } catch (const std::exception&) {
          // The server's text is damaged: the others come without him.
        }
        EventLoop::post([done, drawn] { done(drawn); });
      });
}

void TitleCast::arrive(std::size_t index, const Picture& drawn, double pixelsPerPoint) {
  if (drawn) {
    stars_[index]->wear(*drawn, pixelsPerPoint);
    makeRoom(room_);
    stars_[index]->enter(*clock_, size_, BETWEEN);
  }
  draw(index + 1);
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
  for (const auto& star : stars_) star->leave(*clock_, delay);
}

}  // namespace quorbel

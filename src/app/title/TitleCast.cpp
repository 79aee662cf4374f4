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

namespace quorbel {

namespace {

// From the back to the front: the level, how far he stands from the middle, and his size among the others.
constexpr struct {
  int level;
  double aside, size;
  TitleStar::Arm arm;
} CAST[] = {{3, 0, 0.92, TitleStar::NONE}, {2, -196, 1, TitleStar::LEFT}, {1, 196, 1, TitleStar::RIGHT}};

constexpr double WIDTH = 672, BUST = 250;  // of all three with their arms; from a hat to below a beard
constexpr double FARTHEST = 1.5;
constexpr double BETWEEN = 0.1;  // seconds

}  // namespace

void TitleCast::build() {
  touchable(false);
  addEventListener(REMOVED_FROM_STAGE, {this, &TitleCast::goHome});
  for (std::size_t i = 0; i < stars_.size(); ++i) {
    stars_[i] = make<TitleStar>(CAST[i].arm);
    addChild(stars_[i]);
  }
}

void TitleCast::layout(const Rectangle& button, double chairTop) {
  constexpr double GAP = 8;
  const double top = button.bottom() + GAP;
  size_ = std::min(Dimension::stageWidth() / WIDTH, (chairTop - top) / BUST);
  feet_ = top + TitleStar::TALL * size_;
  makeRoom(false);
}

void TitleCast::makeRoom(bool v) {
  room_ = v;
  const double middle = Dimension::stageWidth() / 2.0;
  // The player's name may need more than one's place, where the stage is wide.
  const double apart =
      room_ ? std::min(FARTHEST * size_, size_ + (middle - WIDTH / 2 * size_) / CAST[2].aside) : size_;
  for (std::size_t i = 0; i < stars_.size(); ++i) {
    const auto& [level, aside, size, arm] = CAST[i];
    stars_[i]->visible(stars_[i]->isDrawn() && !(room_ && aside == 0));
    // Whoever is smaller stands a step higher.
    stars_[i]->place(middle + aside * apart, feet_ - TitleStar::TALL * size_ * (1 - size));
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
  const double scale = size_ * CAST[index].size * TextureSettings::scale();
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
    stars_[index]->enter(*clock_, size_ * CAST[index].size, BETWEEN);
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

#include "social/friends/GroupPortrait.h"

#include <algorithm>

#include "player/UserInfo.h"
#include "player/avatar/AvatarModel.h"
#include "stage/Stage.h"
#include "stage/Tween.h"

namespace quorbel {

namespace {
constexpr std::size_t MOST = 4;                             // with the player
constexpr double SIDE = 58, BROAD = 168;                    // of the stage, of a figure
constexpr double SMALLEST = 0.6, LARGEST = 1.08, HAT = 30;  // of a figure
constexpr double SIGNS_ROOM = 160, SMALLER = 0.82;          // for which they may shrink so far
constexpr double RAIL = 12, LOWER_RAIL = 16, RAYS = 1.6;
constexpr double AUDIENCE = 78;  // so high
constexpr double WAVES = 5;      // seconds
}  // namespace

void GroupPortrait::build() {
  DuelStage::build();
  for (const double middle : {0.25, 0.75}) addBeam(middle * WIDTH, 260);
  addSign();
  addChildren(front_, audience_);
  constexpr Rectangle HEADS{32, 0, 520, 84};  // of its picture: whole ones
  constexpr double LOOKS = 0.93;              // its scale
  audience_->addChild(picture("audience_front"));
  audience_->clipRect(HEADS);
  audience_->touchable(false);
  audience_->scale(LOOKS);
  audience_->x((WIDTH - LOOKS * HEADS.width) / 2 - LOOKS * HEADS.x);
}

bool GroupPortrait::gather(const std::vector<PlayerRef>& friends, double height) {
  std::vector<std::string> avatars;
  for (const auto& user : friends) {
    if (avatars.size() + 1 < MOST && AvatarModel::isDrawn(user->avatarStr()))
      avatars.push_back(user->avatarStr());
  }
  if (avatars.empty()) {
    disperse();
    return false;
  }
  const std::string own = UserInfo::instance()->avatarStr();
  if (AvatarModel::isDrawn(own)) avatars.insert(avatars.begin() + long(avatars.size() / 2), own);
  light();
  tall(height);
  const double place = (WIDTH - 2 * SIDE) / double(avatars.size());
  const double tall = StandingFigure::TALL + HAT, room = height - VALANCE - FEET;
  size_ = std::min({place / BROAD, std::max(room / tall, SMALLEST), LARGEST});
  // A little smaller they leave the sign its room.
  const double belowSign = (room - SIGNS_ROOM) / tall;
  if (belowSign >= SMALLER * size_) size_ = std::min(size_, belowSign);
  const double feet = std::max(height - FEET, VALANCE + tall * size_);
  if (!hangSign(feet - tall * size_)) {  // then the rays shine behind them
    rays()->visible(true);
    rays()->scale(RAYS);
    rays()->place(WIDTH / 2, height / 2);
  }
  show(*podium_, feet < height);
  show(*audience_, feet >= height);
  auto before = std::exchange(people_, {});
  for (std::size_t i = 0; i < avatars.size(); ++i) {
    const Point at{SIDE + place * (double(i) + 0.5), feet - height};
    const auto known = std::ranges::find(before, avatars[i], &Person::avatar);
    if (known == before.end()) {
      people_.push_back({avatars[i], newcomer(at, i < avatars.size() / 2)});
    } else {
      moveUp(*known->figure, at);
      people_.push_back(*known);
      before.erase(known);
    }
  }
  for (const auto& person : before) sendAway(*person.figure);
  call(0);
  return true;
}

void GroupPortrait::show(DisplayObject& part, bool isSeen) {
  constexpr double SECONDS = 0.25;
  Stage::current()->clock()->removeTweens(&part);
  Stage::current()->clock()->tween(&part, SECONDS)->alpha(isSeen);
}

std::shared_ptr<StandingFigure> GroupPortrait::newcomer(Point at, bool isLeft) {
  const auto figure = make<StandingFigure>(isLeft ? StandingFigure::LEFT : StandingFigure::RIGHT);
  figure->place(at.x, at.y);
  figure->waveEvery(WAVES + double(people_.size()));
  figure->greetAt(*figure);
  figure->visible(false);
  front_->addChild(figure);
  return figure;
}

void GroupPortrait::moveUp(StandingFigure& figure, Point at) {
  constexpr double SECONDS = 0.35;
  Stage::current()->clock()->tween(&figure, SECONDS, "easeOut")->moveTo(at.x, at.y).scale(size_);
}

void GroupPortrait::sendAway(StandingFigure& figure) {
  constexpr double SECONDS = 0.5;
  const auto& clock = Stage::current()->clock();
  figure.leave(*clock, 0);
  clock->delayCall({&figure, [&figure] { figure.removeFromParent(true); }}, SECONDS);
}

void GroupPortrait::tall(double height) {
  DuelStage::tall(height);
  front_->y(height);
  audience_->y(height - LOWER_RAIL - AUDIENCE);
  front_->clipRect(Rectangle{RAIL, -height, WIDTH - 2 * RAIL, height - LOWER_RAIL});
}

// One after the other, also those who stand there already: they are as sharp as they are large.
void GroupPortrait::call(std::size_t index) {
  if (index >= people_.size()) return;
  const auto& [avatar, figure] = people_[index];
  const auto onDressed = [this, index, figure = figure.get()](bool isThere) {
    if (isThere && !figure->visible()) {
      figure->visible(true);
      figure->enter(*Stage::current()->clock(), size_, 0);
    }
    call(index + 1);
  };
  figure->dress(avatar, size_, {figure.get(), onDressed});
}

void GroupPortrait::disperse() {
  for (const auto& person : people_) person.figure->removeFromParent(true);
  people_.clear();
}

}  // namespace quorbel

#include "duels/missions/MissionStatusIcon.h"

#include "duels/podium.h"
#include "player/UserInfo.h"

namespace quorbel {

void MissionStatusIcon::build() {
  addChildren(disc_, mark_);
  showMark();
}

void MissionStatusIcon::star(double roomy) {
  constexpr double PODIUM = 0.95, ALONE[] = {1.25, 1.5};  // a failure has a cloud above it, and more buttons
  if (state_ == FAILED) regret();
  const double size = ALONE[state_];
  addChildAt(podiumBelow({disc_->width() / 2, disc_->height()}, PODIUM / size, state_ == ACCOMPLISHED), 0);
  scale(size * roomy);
}

void MissionStatusIcon::regret() {
  constexpr double FACE = 0.57, MARK = 0.52;
  constexpr Point DISH{110, 105}, CORNER{132, 128};
  face_ = make<UserAvatarIcon>(false);
  face_->scale(FACE);
  face_->place(DISH.x, DISH.y);
  addChildAt(face_, 1);
  mark_->scale(MARK);
  mark_->place(CORNER.x, CORNER.y);
  const auto showFace = [this] {
    face_->playerInfo(UserInfo::instance());
    face_->mood(Mood::Crushed);
  };
  addEventListener(ADDED_TO_STAGE, {this, showFace});
}

void MissionStatusIcon::state(int v) {
  if (std::exchange(state_, v) != v) showMark();
}

void MissionStatusIcon::showMark() {
  constexpr struct {
    const char* picture;
    Point middle;  // on the disc
  } MARKS[] = {{"redCross", {114, 116}}, {"greenTikBig", {108, 100}}};
  const auto& mark = MARKS[state_];
  mark_->texture(textureNamed(mark.picture));
  mark_->sizeToTexture();
  mark_->place(mark.middle.x - mark_->width() / 2, mark.middle.y - mark_->height() / 2);
}

}  // namespace quorbel

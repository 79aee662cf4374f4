#include "duels/missions/MissionStatusIcon.h"

#include "duels/podium.h"
#include "player/UserInfo.h"

namespace quorbel {

void MissionStatusIcon::build() {
  addChildren(disc_, mark_);
  showMark();
}

void MissionStatusIcon::star(double roomy) {
  constexpr double PODIUM = 0.76, ALONE = 1.25;
  if (state_ == ACCOMPLISHED) addChildAt(podiumBelow({disc_->width() / 2, disc_->height()}, PODIUM, true), 0);
  scale(ALONE * roomy);
  if (state_ == FAILED) regret();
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
  addEventListener(ADDED_TO_STAGE, {this, [this] {
                                      face_->playerInfo(UserInfo::instance());
                                      face_->mood(Mood::Crushed);
                                    }});
}

void MissionStatusIcon::state(int v) {
  if (std::exchange(state_, v) != v) showMark();
}

void MissionStatusIcon::showMark() {
  const bool accomplished = state_ == ACCOMPLISHED;
  mark_->texture(textureNamed(accomplished ? "greenTikBig" : "redCross"));
  mark_->sizeToTexture();
  const double left = (disc_->width() - mark_->width()) / 2, top = (disc_->height() - mark_->height()) / 2;
  accomplished ? mark_->place(2, top - 10) : mark_->place(left + 4, top + 6);
}

}  // namespace quorbel

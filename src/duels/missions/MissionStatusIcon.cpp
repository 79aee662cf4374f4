#include "duels/missions/MissionStatusIcon.h"

#include "duels/podium.h"

namespace quorbel {

void MissionStatusIcon::build() {
  addChildren(disc_, mark_);
  showMark();
}

void MissionStatusIcon::star(double roomy) {
  constexpr double PODIUM = 0.76, ALONE = 1.25;
  if (state_ == ACCOMPLISHED) addChildAt(podiumBelow({disc_->width() / 2, disc_->height()}, PODIUM, true), 0);
  scale(ALONE * roomy);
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

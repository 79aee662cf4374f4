#include "social/ranking/PodiumPlace.h"

#include "ui/layout/Parts.h"

namespace quorbel {

namespace {

constexpr double WIDTH = 170, NUMBER = 80;
constexpr struct {
  double height, face;  // of the step; the scale of who stands on it
  const char *top, *medal;
} STEPS[] = {{168, 0.38, "ranking_step_1", "ranking_medal_1"},
             {142, 0.33, "ranking_step_2", "ranking_medal_2"},
             {126, 0.33, "ranking_step_3", "ranking_medal_3"}};

}  // namespace

void PodiumPlace::build() {
  const auto& [height, size, topPicture, medalPicture] = STEPS[place_ - 1];
  const auto ground = panel("rect_white", WIDTH, height);
  ground->place(-WIDTH / 2, -height);
  const auto top = picture(topPicture);
  top->place(-top->width() / 2, -height - 6);
  face_ = make<UserAvatarIcon>(false);
  face_->type(AvatarBorderEnum::FRIEND);
  face_->scale(size);
  face_->place(0, -height - size * BaseAvatarIcon::BORDER_HEIGHT / 2 + 4);
  medal_ = picture(medalPicture);
  medal_->place(size * BaseAvatarIcon::BORDER_WIDTH / 2 - 30, -height - medal_->height() + 6);
  free_ = picture("ranking_free", size / STEPS[0].face);
  free_->place(-free_->width() / 2, -height - free_->height() - 2);
  number_ = words("#" + std::to_string(place_), styles::NUMBER, WIDTH, NUMBER);
  number_->place(-WIDTH / 2, -(height + NUMBER) / 2 + 8);
  addChildren(ground, top, free_, face_, medal_, number_);
}

void PodiumPlace::welcome(const std::string& avatar) {
  fill(true);
  face_->setAvatarStr(avatar);
}

void PodiumPlace::free() { fill(false); }

void PodiumPlace::fill(bool isTaken) {
  free_->visible(!isTaken);
  face_->visible(isTaken);
  medal_->visible(isTaken);
  number_->alpha(isTaken ? 1 : 0.5);
}

}  // namespace quorbel

#include "social/ranking/PodiumPlace.h"

#include <cmath>

#include "core/TextUtils.h"
#include "ui/layout/Parts.h"

namespace quorbel {

namespace {

constexpr double WIDTH = 170, EDGE = 8, ICON = 34, GAP = 6;
constexpr double LOWEST = 126;  // of the steps
constexpr int LONGEST_NAME = 18;
constexpr struct {
  double height, face;  // of the step; the scale of who stands on it
  const char *top, *medal;
} STEPS[] = {{168, 0.38, "ranking_step_1", "ranking_medal_1"},
             {142, 0.33, "ranking_step_2", "ranking_medal_2"},
             {126, 0.33, "ranking_step_3", "ranking_medal_3"}};

}  // namespace

void PodiumPlace::build() {
  const auto& [height, size, topPicture, medalPicture] = STEPS[place_ - 1];
  ground_ = panel("rect_white", WIDTH, height);
  ownGround_ = panel("rect_fiolet", WIDTH, height);
  for (const auto& ground : {ground_, ownGround_}) ground->place(-WIDTH / 2, -height);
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
  const double inside = WIDTH - 2 * EDGE - 8, first = -height + 24 + (height - LOWEST) / 2;
  rank_ = words("", styles::CAPTION, inside, 28);
  name_ = words("", styles::HINT, inside, 28);
  score_ = words("", styles::NUMBER.sized(44), inside - ICON - GAP, 46);
  score_->hAlign(Align::Left);
  icon_ = picture("ranking_coins_middle");
  rank_->place(-inside / 2, first);
  name_->place(-inside / 2, first + 26);
  score_->y(first + 51);
  icon_->y(first + 57);
  waiting_ = words("#" + std::to_string(place_), styles::NUMBER, inside, 80);
  waiting_->place(-inside / 2, -height / 2 - 32);
  waiting_->alpha(0.5);
  addChildren(ground_, ownGround_, top, free_, face_, medal_, rank_, name_, score_, icon_, waiting_);
}

void PodiumPlace::fill(bool isTaken, bool isPlayer) {
  ground_->visible(!isPlayer);
  ownGround_->visible(isPlayer);
  for (const DisplayPtr& part : std::initializer_list<DisplayPtr>{free_, waiting_}) part->visible(!isTaken);
  for (const DisplayPtr& part : std::initializer_list<DisplayPtr>{face_, medal_, rank_, name_, score_, icon_})
    part->visible(isTaken);
  for (const auto& text : {rank_, name_, score_})
    text->color(isPlayer ? Constants::COLOR_WHITE : Constants::COLOR_LILAC);
}

void PodiumPlace::welcome(const RankVO& row) {
  fill(true, row.isPlayer);
  face_->setAvatarStr(row.avatar);
  rank_->text("#" + std::to_string(row.rank));
  name_->text(TextUtils::restrictString(row.name, "", LONGEST_NAME));
  score_->text(std::to_string(std::llround(row.score)));
  icon_->texture(textureNamed(row.countsCoins ? "ranking_coins_middle" : "ranking_chair_middle"));
  icon_->scale(1);
  icon_->sizeToTexture();
  icon_->scale(ICON / icon_->width());
  const double number = score_->textBounds().width;
  score_->x(-(number + GAP + ICON) / 2 - score_->textBounds().x);
  icon_->x((number + GAP + ICON) / 2 - ICON);
}

void PodiumPlace::free() { fill(false, false); }

}  // namespace quorbel

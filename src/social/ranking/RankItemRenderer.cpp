#include "social/ranking/RankItemRenderer.h"

#include <cmath>

#include "core/TextUtils.h"
#include "social/ranking/RankVO.h"
#include "ui/layout/Parts.h"

namespace quorbel {

namespace {
constexpr double AVATAR = 0.31, LEFT = 118, RIGHT = 24, ICON = 56;
constexpr int LONGEST_NAME = 18;
constexpr const char* MEDALS[] = {"ranking_medal_1", "ranking_medal_2", "ranking_medal_3"};
}  // namespace

void RankItemRenderer::prepareComponents() {
  ground_ = panel("rect_white", WIDTH, HEIGHT);
  ownGround_ = panel("rect_fiolet", WIDTH, HEIGHT);
  avatar_ = make<UserAvatarIcon>(false);
  avatar_->type(AvatarBorderEnum::FRIEND);
  avatar_->scale(AVATAR);
  label_ = words("", styles::CAPTION, 280, 36);
  label_->hAlign(Align::Left);
  rank_ = words("", styles::CAPTION, 130, 36);
  rank_->hAlign(Align::Right);
  score_ = words("", styles::NUMBER.sized(50), 340, 58);
  score_->hAlign(Align::Right);
  icon_ = picture("ranking_coins_middle");
  medal_ = picture(MEDALS[0]);
}

void RankItemRenderer::addChildren() {
  Sprite::addChildren(ground_, ownGround_, avatar_, label_, rank_, score_, icon_, medal_);
}

void RankItemRenderer::layout() {
  avatar_->place(60, HEIGHT / 2 - 2);
  label_->place(LEFT, 12);
  rank_->place(WIDTH - RIGHT - rank_->boxWidth(), 12);
  medal_->place(avatar_->x() + 12, HEIGHT - 14 - medal_->height());
  icon_->scale(ICON / icon_->width());
  icon_->place(WIDTH - RIGHT - ICON, 46);
  score_->place(icon_->x() - 10 - score_->boxWidth(), 44);
}

void RankItemRenderer::data(std::any value) {
  BaseComponentListItemRenderer::data(std::move(value));
  const auto& row = std::any_cast<const RankVO&>(_data);
  ground_->visible(!row.isPlayer);
  ownGround_->visible(row.isPlayer);
  avatar_->setAvatarStr(row.avatar);
  label_->text(TextUtils::restrictString(row.name, "", LONGEST_NAME));
  rank_->text("#" + std::to_string(row.rank));
  score_->text(std::to_string(std::llround(row.score)));
  icon_->texture(textureNamed(row.countsCoins ? "ranking_coins_middle" : "ranking_chair_middle"));
  const bool hasMedal = row.rank >= 1 && row.rank <= int(std::size(MEDALS));
  medal_->visible(hasMedal);
  if (hasMedal) medal_->texture(textureNamed(MEDALS[row.rank - 1]));
  for (const auto& text : {label_, rank_, score_})
    text->color(row.isPlayer ? Constants::COLOR_WHITE : Constants::COLOR_LILAC);
}

}  // namespace quorbel

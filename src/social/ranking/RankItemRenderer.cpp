/*
 * Draws a ranking row from stacked panels, texts and pictures that are created once and then
 * refilled. data() fills it from a RankVO and chooses between the common and the player's own
 * look, while free() turns it into a placeholder. paint() makes the rim by shrinking the grounds
 * over a coloured panel. The greeting light starts a moment after the row reaches the stage.
 */
#include "social/ranking/RankItemRenderer.h"

#include <cmath>

#include "core/Constants.h"
#include "core/TextUtils.h"
#include "social/ranking/RankVO.h"
#include "stage/Stage.h"
#include "ui/layout/Parts.h"
#include "ui/motion/Verdict.h"

namespace quorbel {

namespace {
constexpr double AVATAR = 0.31, FREE = 0.7, LEFT = 118, RIGHT = 24, ABOVE = 12, ICON = 56;
constexpr double OWN_AVATAR = 0.27, OWN_EDGE = 0.3;  // with a white ring around it: the row is violet
constexpr int LONGEST_NAME = 18;
constexpr double RIM = 5, GREETING = 1.6, BEFORE_GREETING = 0.4;  // points, seconds
constexpr double HALO = 0.4;                                      // it ends where the next row begins
constexpr struct {
  const char* medal;
  std::uint32_t metal;
} MEDALS[] = {{"ranking_medal_1", 0xFFC02E}, {"ranking_medal_2", 0xB9B4CE}, {"ranking_medal_3", 0xE58A2E}};
}  // namespace

void RankItemRenderer::prepareComponents() {
  rim_ = panel("rect_white", WIDTH, HEIGHT);
  ground_ = panel("rect_white", WIDTH, HEIGHT);
  ownGround_ = panel("rect_fiolet", WIDTH, HEIGHT);
  ownEdge_ = picture("border_self", OWN_EDGE);
  avatar_ = make<UserAvatarIcon>(false);
  avatar_->type(AvatarBorderEnum::FRIEND);
  label_ = words("", styles::CAPTION, 330, 36);
  label_->hAlign(Align::Left);
  rank_ = words("", styles::CAPTION, 130, 36);
  rank_->hAlign(Align::Right);
  score_ = words("", styles::NUMBER.sized(50), 340, 58);
  score_->hAlign(Align::Right);
  icon_ = picture("ranking_coins_middle");
  free_ = picture("ranking_free", FREE);
  free_->color(Constants::COLOR_LILAC);
  free_->visible(false);
  medal_ = picture(MEDALS[0].medal);
}

void RankItemRenderer::addChildren() {
  // The class name is needed because the method without parameters hides the inherited one. The
  // order counts too: the rim must lie beneath the grounds, and the medal over the avatar.
  Sprite::addChildren(rim_, ground_, ownGround_, ownEdge_, avatar_, label_, rank_, score_, icon_, medal_,
                      free_);
}

void RankItemRenderer::layout() {
  avatar_->place(60, HEIGHT / 2 - 2);
  ownEdge_->place(avatar_->x() - ownEdge_->width() / 2, avatar_->y() - ownEdge_->height() / 2);
  label_->place(LEFT, ABOVE);
  // This box runs from 412 to 542 and the label's from 118 to 448. They overlap, but the texts are
  // aligned to opposite sides.
  rank_->place(WIDTH - RIGHT - rank_->boxWidth(), ABOVE);
  free_->place(60 - free_->width() / 2, (HEIGHT - free_->height()) / 2 - 2);
  medal_->place(avatar_->x() + 16, HEIGHT - 9 - medal_->height());
  icon_->scale(ICON / icon_->width());
  icon_->place(WIDTH - RIGHT - ICON, 46);
  // The score depends on the icon's place, so the icon comes first: it stands at 486, and the
  // score's box ends at 476.
  score_->place(icon_->x() - 10 - score_->boxWidth(), 44);
}

void RankItemRenderer::data(std::any value) {
  BaseComponentListItemRenderer::data(std::move(value));
  const auto& row = std::any_cast<const RankVO&>(_data);
  ground_->visible(!row.isPlayer);
  ownGround_->visible(row.isPlayer);
  ownEdge_->visible(row.isPlayer);
  avatar_->scale(row.isPlayer ? OWN_AVATAR : AVATAR);
  avatar_->setAvatarStr(row.avatar);
  label_->text(TextUtils::restrictString(row.name, "", LONGEST_NAME));
  rank_->text("#" + TextUtils::grouped(row.rank));
  // Halves are rounded away from zero, so 1234.5 is shown as 1235.
  score_->text(TextUtils::grouped(std::llround(row.score)));
  icon_->texture(textureNamed(row.countsCoins ? "ranking_coins_middle" : "ranking_chair_middle"));
  // Ranks 1 to 3 have a medal; 0 and 4 have none. This test also guards the table lookups below.
  const bool hasMedal = row.rank >= 1 && row.rank <= int(std::size(MEDALS));
  medal_->visible(hasMedal);
  if (hasMedal) medal_->texture(textureNamed(MEDALS[row.rank - 1].medal));
  // The player's own row has a rim at any rank. Without a medal it takes the first medal's metal.
  paint(MEDALS[hasMedal ? row.rank - 1 : 0].metal, hasMedal || row.isPlayer);
  for (const auto& text : {label_, rank_, score_})
    text->color(row.isPlayer ? Constants::COLOR_WHITE : Constants::COLOR_LILAC);
}

void RankItemRenderer::paint(std::uint32_t metal, bool hasRim) {
  rim_->visible(hasRim);
  rim_->color(metal);
  const double edge = hasRim ? RIM : 0;
  for (const auto& text : {label_, rank_}) text->y(ABOVE + edge / 2);
  for (const auto& ground : {ground_, ownGround_}) {
    // With a rim the ground starts at (5, 4) and measures 556 by 102, so 4 points of rim show
    // above it and 6 below. Without one it keeps its full size, one point higher than the rim
    // panel.
    ground->place(edge, edge - 1);
    ground->width(WIDTH - 2 * edge);
    ground->height(HEIGHT - 2 * edge);
  }
}

// Gives the row no data, so onAdded() must check for a value before it casts.
void RankItemRenderer::free(int rank, const std::string& word) {
  for (const DisplayPtr& part :
       std::initializer_list<DisplayPtr>{rim_, ownGround_, ownEdge_, avatar_, icon_, medal_})
    part->visible(false);
  free_->visible(true);
  rank_->text("#" + TextUtils::grouped(rank));
  label_->text(word);
  // There is no score beneath it, so the word moves to the middle: (112 - 36) / 2 = 38.
  label_->y((HEIGHT - label_->boxHeight()) / 2);
}

void RankItemRenderer::onAdded() {
  if (_data.has_value() && std::any_cast<const RankVO&>(_data).isPlayer)
    Stage::current()->clock()->delayCall({this, &RankItemRenderer::greet}, BEFORE_GREETING);
}

void RankItemRenderer::greet() {
  // During the delay the row may have left the stage or been given another player's data, so both
  // are checked again.
  if (stage() && ownGround_->visible()) light_ = shineAround(*this, GREETING, Ground::PALE, HALO);
}

void RankItemRenderer::onRemoved() {
  // light_ stays null in rows that were never greeted.
  if (light_) light_->visible(false);
}

}  // namespace quorbel

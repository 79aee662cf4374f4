/*
 * Fills the strip at the bottom of the question screen and refits it whenever the type of game
 * changes. All parts are created once in build(); gameType() then only switches their visibility,
 * swaps the picture and moves the whole sprite, and for a mission goes on to showMission() to
 * measure and centre the texts. horizon() and updateHelpers() compute stage positions from that
 * result, so they depend on the last gameType() call.
 */
#include "play/question/QuestionGameScreenFooter.h"

#include <cmath>

#include "core/Dimension.h"
#include "core/FontsEnum.h"
#include "core/GameTypeEnum.h"
#include "duels/missions/MissionText.h"

namespace quorbel {

namespace {

constexpr std::uint32_t OBJECTIVE_COLOR = 0xC1272D;
constexpr double TICK_LEFT = 23, RIM = 12;  // the upper edge of the picture

TextFieldPtr line(const std::string& text, const char* font) {
  auto field = make<TextField>(0, 0, text, font, int(28 * Dimension::relativeScale()), OBJECTIVE_COLOR);
  field->autoSize(AutoSize::Both);
  field->leading(-4);
  return field;
}

}  // namespace

void QuestionGameScreenFooter::build() {
  touchable(false);
  footer = picture("futter");
  scorePanel = make<ScorePanel>();
  chair = make<Chair>();
  caption_ = line("OBJECTIF :", FontsEnum::DINAlternate_RegularTTF);
  objective_ = line("", FontsEnum::DINAlternate_Bold);
  tick_ = make<Image>();
  tick_->scale(Dimension::relativeScale());
  tick_->x(TICK_LEFT * Dimension::relativeScale());
  for (const DisplayPtr& part :
       std::initializer_list<DisplayPtr>{footer, scorePanel, chair, tick_, caption_, objective_})
    addChild(part);
  gameType(GameTypeEnum::QUESTION);
}

void QuestionGameScreenFooter::gameType(int v) {
  // A value outside this range changes nothing, not even gameType_.
  if (v < GameTypeEnum::QUESTION || v > GameTypeEnum::MISSION) return;
  gameType_ = v;
  const bool isMission = v == GameTypeEnum::MISSION, isSuper = v == GameTypeEnum::SUPER_CHAMPION,
             isDuel = GameTypeEnum::isDuel(v);
  footer->visible(isDuel || isMission);
  footer->texture(textureNamed(isMission ? "missionBottomBar" : "futter"));
  // The height must follow the new texture first: showMission() and the last line both compute
  // from it.
  footer->sizeToTexture();
  footer->y(isMission ? 0 : drop);
  scorePanel->visible(isDuel);
  chair->visible(isDuel);
  for (DisplayObject* part :
       std::initializer_list<DisplayObject*>{caption_.get(), objective_.get(), tick_.get()})
    part->visible(isMission);
  if (isDuel) {
    scorePanel->isSuper(isSuper);
    chair->state(isSuper ? Chair::STATE_GOLD : Chair::STATE_SILVER);
  }
  if (isMission) showMission();
  y(Dimension::stageHeight() - footer->height());
}

void QuestionGameScreenFooter::showMission() {
  const double scale = Dimension::relativeScale(), width = Dimension::stageWidth(),
               bottom = footer->height() + RIM;
  tick_->texture(textureNamed("goldTikWithShadow"));
  tick_->y(std::floor((bottom - tick_->height()) / 2));
  objective_->text(mission ? MissionText::taskOf(*mission) : "");
  // At scale 1, with texts 34 and 60 high and a picture of 120, first is 30, both is 86 and bottom
  // is 132, so the caption stands at 23 and the objective at 53.
  const double first = caption_->height() - 4 * scale, both = first + objective_->height() - 4 * scale;
  caption_->place((width - caption_->width()) / 2, std::floor((bottom - both) / 2));
  objective_->place((width - objective_->width()) / 2, caption_->y() + first);
}

double QuestionGameScreenFooter::horizon() const {
  // A hidden picture covers nothing, so the stage's lower edge is returned.
  return footer->visible() ? y() + footer->y() + RIM : Dimension::stageHeight();
}

void QuestionGameScreenFooter::updateHelpers() {
  // Taken once, not followed: call again after the picture or a part has moved.
  const double top = Dimension::stageHeight() - footer->height();
  chearY_ = top + chair->y();
  scorePanelY_ = top + scorePanel->y();
}

}  // namespace quorbel

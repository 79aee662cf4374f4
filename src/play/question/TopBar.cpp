#include "play/question/TopBar.h"

#include <algorithm>

#include "core/Constants.h"
#include "core/Dimension.h"
#include "core/FontsEnum.h"
#include "core/GameTypeEnum.h"
#include "core/StudioNote.h"
#include "duels/missions/Missions.h"
#include "notes/DuelNotes.h"
#include "notes/GameNotes.h"
#include "notes/ShopNotes.h"
#include "tutorial/Phase.h"

namespace quorbel {

namespace {

constexpr double TOKENS_TOP = 130, LOGO = 0.62;
constexpr double SIGN = 80, RAIL = 118;  // its middle, from the right; the header's edge below it

struct Look {
  const char* bar;
  bool theme, tokens;
};
constexpr Look LOOKS[] = {  // by game type
    {"header_bg_white_with_beak", false, true},
    {"header_bg_white_with_beak", true, true},
    {"header_bg_gold", true, false},
    {"header_bg_white", true, false},
    {"header_bg_white", true, false},
    {"header_bg_gold_with_beak", true, false}};

double shrink() { return std::min(Dimension::relativeScale(), 1.0); }

}  // namespace

Rectangle TopBar::TOKEN_PANEL() {
  return {(Dimension::stageWidth() - TokenRow::WIDTH) / 2, TOKENS_TOP, TokenRow::WIDTH, TokenRow::HEIGHT};
}

Rectangle TopBar::tokensPlace() const {
  const Point corner = tokens_->toGlobal({});
  return {corner.x, corner.y, TokenRow::WIDTH, TokenRow::HEIGHT};
}

void TopBar::initializeContent() {
  asset()->touchable(false);
  bar_ = picture(LOOKS[0].bar);
  if (bar_->width() < Dimension::stageWidth()) bar_->width(Dimension::stageWidth());
  height_ = bar_->height();
  lid_ = make<TrayLid>(bar_);
  theme_ = make<TextField>(0, 42, "", FontsEnum::DINAlternate_Bold, 50 * shrink(), color_);
  theme_->autoScale(true);
  countdown_ = make<Countdown>(shrink(), color_);
  logo_ = picture("logo_mini");
  logo_->centrePivot();
  logo_->visible(false);
  sign_ = picture("header_sign");
  sign_->centrePivot();
  tokens_ = make<TokenRow>();
  contenders_ = make<Contenders>(shrink());
  for (const DisplayPtr& part :
       std::initializer_list<DisplayPtr>{bar_, lid_, theme_, logo_, sign_, countdown_, tokens_, contenders_})
    asset()->addChild(part);
  listen(&TopBar::onTick);
  listen(&TopBar::onPause);
  listen(&TopBar::onMissionProgress);
}

void TopBar::setModeAndTokens(int gameType, const std::vector<int>& tokens) {
  gameType_ = gameType;
  countdown_->restart();
  const Look& look = LOOKS[gameType];
  bar_->texture(textureNamed(look.bar));
  bar_->sizeToTexture();
  theme_->visible(look.theme);
  tokens_->visible(look.tokens && tokenVisibility_);
  if (gameType == GameTypeEnum::QUESTION) tokens_->showSlots(tokens);
  if (gameType == GameTypeEnum::CHAMPION) tokens_->showGroups(TokenRow::countsOf(tokens));
  if (gameType == GameTypeEnum::MISSION)
    showMission();
  else if (progress_)
    progress_->removeFromParent();
  arrangeTray();
  placeTimer();
}

// Open where something stands in it; the logo needs the whole header.
void TopBar::arrangeTray() {
  const bool isEmpty =
      LOOKS[gameType_].tokens && !logo_->visible() && (!tokens_->visible() || tokens_->isEmpty());
  if (isEmpty)
    lid_->close();
  else
    lid_->open();
}

void TopBar::useToken(int group, int answerType) {
  constexpr double TOKEN_GOES = 0.9;  // seconds
  tokens_->use(group, answerType);
  if (tokens_->isEmpty()) lid_->close(TOKEN_GOES);
}

void TopBar::showMission() {
  if (!progress_)
    progress_ = make<MissionProgressBar>();
  else
    progress_->reinit();
  progress_->reset();
  const auto& mission = Missions::inst().currentMission();
  progress_->steps(mission ? mission->target() : 0);
  asset()->addChild(progress_);
  progress_->place((Dimension::stageWidth() - progress_->width()) / 2, height() - 21 - progress_->height());
}

void TopBar::setPlayer2(const std::shared_ptr<PlayerInfo>& player) {
  contenders_->opponent(player);
  sign_->visible(!player);
}

void TopBar::updateTextures() {
  sign_->texture(textureNamed("header_sign"));
  tokens_->updateTextures();
  countdown_->updateTextures();
}

void TopBar::react(int answerResult) {
  contenders_->react(answerResult > 0);
  const auto& mission = Missions::inst().currentMission();
  if (gameType_ == GameTypeEnum::MISSION && mission) progress_->promise(mission->percentAfter(answerResult));
}

void TopBar::color(std::uint32_t rgb) {
  color_ = rgb;
  theme_->color(rgb);
  countdown_->color(rgb);
}

void TopBar::width(double v) {
  width_ = v;
  layout();
}

double TopBar::height() const { return bar_->y() + height_; }

void TopBar::height(double v) {
  height_ = v;
  bar_->height(v);
  layout();
}

void TopBar::layout() {
  const double scale = shrink(), middle = Dimension::stageWidth() / 2.0;
  bar_->place(middle - bar_->width() / 2, -70 * (1 - scale));
  theme_->width(0.45 * width_);
  theme_->place(middle - theme_->width() / 2, 4);
  tokens_->place(TOKEN_PANEL().x, height() - TokenRow::HEIGHT);
  contenders_->arrange(width_, height_);
  logo_->scale(LOGO * height_ / logo_->ownBounds().height);
  logo_->place(middle, bar_->y() + height_ / 2);
  sign_->scale(scale);
  sign_->place(width_ - SIGN * scale, (bar_->y() + RAIL) / 2);
  placeTimer();
}

void TopBar::placeTimer() {
  const bool beak = gameType_ < GameTypeEnum::SUPER_CHAMPION || gameType_ == GameTypeEnum::MISSION;
  const double bottom = beak ? tokens_->y() : bar_->y() + bar_->height();
  countdown_->place(Dimension::stageWidth() / 2.0, bottom - 5 * shrink());
}

void TopBar::onTick(const QuestionTimerNote& note) {
  const int left = note.time;
  countdown_->tick(left);
  if (locked() || left > Constants::TIMER_OVER_AMINATION_THRESHOLD) return;
  contenders_->worry(left);
}

void TopBar::onPause(const PauseGameForTokensPurchaseNote& note) {
  if (note.state != PauseGameForTokensPurchaseNote::RESET || locked()) return;
  resetTimerAnimation(true);
  calm();
}

void TopBar::onMissionProgress(const MissionProgressUpdateNote& note) {
  if (!progress_) return;
  const double before = progress_->progress();
  progress_->progress(note.progress);
  if (progress_->progress() <= before || !asset()->stage()) return;
  sendNotification(StudioNote(StudioNote::CHEER));
}

void TopBar::locked(bool v) { countdown_->locked(v && gameType_ != GameTypeEnum::MISSION); }

void TopBar::updateVisibility(int tutorialPhase) {
  tokenVisibility_ = tutorialPhase >= Phase::TOKENS;
  countdown_->shown(tutorialPhase >= Phase::COUNTDOWN);  // an account may have gone further in the meantime
  logo_->visible(!countdown_->shown());
  sign_->visible(!contenders_->hasOpponent());
  if (tutorialPhase <= Phase::TOKENS) tokens_->visible(tokenVisibility_);
  arrangeTray();
}

}  // namespace quorbel

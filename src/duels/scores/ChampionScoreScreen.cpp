#include "duels/scores/ChampionScoreScreen.h"

#include <algorithm>

#include "core/GameTypeEnum.h"
#include "core/NavigationNotes.h"
#include "core/TextUtils.h"
#include "core/TextsEnum.h"
#include "duels/DuelParams.h"
#include "notes/DuelNotes.h"
#include "ui/layout/DesignPage.h"
#include "ui/motion/Verdict.h"
#include "ui/popups/BottomPopup.h"

namespace quorbel {

namespace {
constexpr double SEAT = 0.86, PANEL_BOTTOM = 22;
constexpr double SHOES = 58;  // of the champion, so high above the podium
constexpr double POST = 20;   // so much of the desk stays in sight above the message
}  // namespace

void ChampionScoreScreen::build() {
  BaseScreen::build();
  param(DATA, [this](const Params& duel) { data(duel); });
}

void ChampionScoreScreen::initializeContent() {
  background_ = make<ChampionBackground>();
  auto page = make<DesignPage>();
  const double podium = background_->podium() / page->scale();
  opponent_ = make<SeatedPlayer>();
  opponent_->scale(SEAT);
  page->centre(*opponent_, podium - opponent_->height());
  panel_ = make<ScorePanel>();
  panel_->showTitle(false);
  panel_->animatable = true;
  const double desk = page->pageHeight() - BottomPopup::SEEN / page->scale() - POST;
  panel_->scale(std::min((desk - podium + SHOES) / ScorePanel::DESK, 1.0));
  page->centre(*panel_, std::min(page->pageHeight() - PANEL_BOTTOM - panel_->height(),
                                 desk - panel_->scale() * ScorePanel::DESK));
  page->addChildren(opponent_, panel_);
  hint_ = make<TouchHint>();
  asset()->addChildren(background_, page, hint_);
}

void ChampionScoreScreen::data(const Params& duel) {
  data_ = duel;
  const auto opponent = duel.get(DuelParams::OPPONENT);
  if (!opponent) return;
  const bool isSilver = duel.get(DuelParams::GAME_TYPE) == GameTypeEnum::CHAMPION;
  opponent_->show(opponent, isSilver ? Chair::STATE_SILVER : Chair::STATE_GOLD);
  panel_->isSuper(!isSilver);
  panel_->reset();
  panel_->score(opponent->getScore(true));
}

void ChampionScoreScreen::onAppearCompleteHandler() {
  BaseScreen::onAppearCompleteHandler();
  asset()->addTouchListener({this, &ChampionScoreScreen::onTouch});
  const auto opponent = data_.get(DuelParams::OPPONENT);
  const std::string name = opponent ? opponent->name() : TextsEnum::YOUR_OPPONENT;
  const std::string text =
      TextUtils::filled(TextsEnum::ACTIVATE_PLAY_AFTER_CHAMPION_BONUS, "[NAME]", TextUtils::inOneLine(name));
  sendNotification(ShowPopupNote(BottomPopup::NAME, {BottomPopup::TEXT(text), BottomPopup::STAYS(3500)}));
  panel_->playCounterAnimation();
  clock()->delayCall({this, &ChampionScoreScreen::reveal},
                     AnimatedCounterTextField::timeFor(panel_->score()));
  clock()->delayCall({hint_.get(), &TouchHint::come}, TouchHint::PATIENCE);
}

// It has counted to the end: this is what there is to beat.
void ChampionScoreScreen::reveal() {
  panel_->completeCounterAnimation();
  panel_->verdict(true);
  opponent_->greet(*clock());
  celebrate(*panel_);
}

void ChampionScoreScreen::onTouch(const Touch& touch) {
  if (touch.phase != TouchPhase::Ended || touch.isLost) return;
  asset()->removeTouchListener({this, &ChampionScoreScreen::onTouch});
  sendNotification(HidePopupNote(BottomPopup::NAME));  // a quick touch comes before it can be touched itself
  sendNotification(SelectionThemesCompleteNote(data_.get(DuelParams::PLAYER_SELECTED_INDEX),
                                               data_.get(CHAMPION_SELECTED_INDEX)));
}

void ChampionScoreScreen::hide() {
  clock()->clear();
  panel_->completeCounterAnimation();
  BaseScreen::hide();
}

void ChampionScoreScreen::onHideCompleteHandler() {
  BaseScreen::onHideCompleteHandler();
  asset()->removeTouchListener({this, &ChampionScoreScreen::onTouch});
  opponent_->forget();
  panel_->isSuper(false);
  data_ = {};
}

}  // namespace quorbel

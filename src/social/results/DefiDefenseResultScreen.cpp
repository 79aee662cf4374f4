/*
 * Shows a defender his fresh score, reports the defence and moves on. The parameters fill the
 * fields first; onNext() sends them, and onAppearCompleteHandler() starts the count and the timer.
 * Touch and timer both end in leave(), where isWaiting_ lets only the first one through. Hiding
 * stops the timer, and the clock is cleared once the screen is gone.
 */
#include "social/results/DefiDefenseResultScreen.h"

#include <algorithm>

#include "core/Dimension.h"
#include "core/NavigationNotes.h"
#include "core/ToMap.h"
#include "duels/DuelParams.h"
#include "player/avatar/AvatarCreator.h"
#include "social/MultiplayerManager.h"
#include "social/results/DefiDefenseCompleteScreen.h"
#include "ui/layout/DesignPage.h"

namespace quorbel {

namespace {
constexpr double TITLE_TOP = 34, TITLE_BOTTOM = 150, SEAT = 0.78, PANEL_BOTTOM = 40, CROWD = 18;
}

void DefiDefenseResultScreen::build() {
  BaseScreen::build();
  param(DuelParams::PLAYER, [this](const PlayerPtr& v) { player(v); });
  param(DuelParams::OPPONENT, opponent_);
  param(PLAYER_THEME_ID, playerThemeID_);
  param(OPPONENT_THEME_ID, opponentThemeID_);
  param(THEME_IDS, themeIDS_);
  param(DuelParams::DEFI_TYPE, defiType_);
  wait_ = make<Timer>(DELAY);
  wait_->onTimer = {this, &DefiDefenseResultScreen::leave};
  asset()->addTouchListener({this, [this](const Touch& touch) {
                               if (touch.phase == TouchPhase::Began) leave();
                             }});
}

void DefiDefenseResultScreen::initializeContent() {
  auto background = make<ChampionBackground>();
  auto page = make<DesignPage>();
  title_ = picture("label_resultats");
  title_->name("Résultats");
  seat_ = make<SeatedPlayer>();
  // The background measures in stage units, the page in its own: a podium at 900 with a page scale
  // of 1.5 is at 600 here. The seat gets its scale before its height is read, so that its foot
  // stands exactly on the podium.
  const double podium = background->podium() / page->scale();
  seat_->scale(SeatedPlayer::sizeBetween(TITLE_BOTTOM, podium, SEAT));
  page->centre(*seat_, podium - seat_->height());
  // Centred in the free space above the seat, but never higher than 34: with a headroom of 170 and
  // a title 80 high it is at 45, while a headroom of 120 would give 20 and so becomes 34.
  page->centre(*title_, std::max(TITLE_TOP, (seat_->headroom() - title_->height()) / 2));
  panel_ = make<ScorePanel>();
  panel_->showTitle(false);
  panel_->animatable = true;
  page->centre(*panel_, page->pageHeight() - PANEL_BOTTOM - panel_->height());
  page->addChildren(seat_, panel_, title_);
  crowd_ = make<Fans>(true);
  crowd_->y(Dimension::stageHeight() + CROWD * page->scale());
  asset()->addChildren(background, page, crowd_);
}

void DefiDefenseResultScreen::player(const PlayerPtr& player) {
  // Null changes nothing: the earlier player and score stay.
  if (!player) return;
  player_ = player;
  seat_->show(player, Chair::STATE_SILVER);
  panel_->reset();
  panel_->score(player->score());
}

void DefiDefenseResultScreen::updateVisibility() {
  seat_->rise();
  crowd_->settle();
}

// All that belongs to this defence is known by now.
void DefiDefenseResultScreen::onNext() {
  BaseScreen::onNext();
  auto& hub = MultiplayerManager::getInstance();
  // Without a current duel there is nothing to report, and the screen just shows the score.
  if (!hub.currentDefi) return;
  // Both methods take the same arguments, so a pointer to the right one is chosen and called once.
  // The player is passed as null if he isn't a RemoteUserInfo.
  const auto complete = defiType_ == MultiplayerGameTypeEnum::REVENGE
                            ? &MultiplayerManager::completeDefiDefenseRevenge
                            : &MultiplayerManager::completeDefiDefense;
  (hub.*complete)(std::dynamic_pointer_cast<RemoteUserInfo>(player_), playerThemeID_, opponentThemeID_,
                  themeIDS_);
}

void DefiDefenseResultScreen::onAppearCompleteHandler() {
  BaseScreen::onAppearCompleteHandler();
  // Set only now, so touches while the screen is still coming in are ignored.
  isWaiting_ = true;
  wait_->reset();
  wait_->start();
  seat_->sitDown(*clock(), *panel_);
  // As he is once his score stands, here and on the next screen.
  if (player_)
    AvatarCreator::instance().drawSeatedAhead(inMood(player_->avatarStr(), Mood::Triumphant), nullptr);
  panel_->playCounterAnimation();
  // A score of zero gets no verdict, no triumphant face and no cheering.
  if (panel_->score() > 0) {
    const auto onCounted = [this] {
      panel_->verdict(true);
      seat_->show(player_, Chair::STATE_SILVER, Mood::Triumphant);
      seat_->greet(*clock());
      crowd_->cheer(*clock());
    };
    // Waits as long as the counter needs for this score, so the celebration starts when the number
    // stands.
    clock()->delayCall({this, onCounted}, AnimatedCounterTextField::timeFor(panel_->score()));
  }
}

void DefiDefenseResultScreen::leave() {
  if (!isWaiting_) return;  // not there yet, or gone already
  // Cleared before anything else, so a touch and the timer can't both send the player on.
  isWaiting_ = false;
  wait_->reset();
  // A player who doesn't wait still sees his full score as the screen goes.
  panel_->completeCounterAnimation();
  const auto& duel = MultiplayerManager::getInstance().currentDefi;
  // A refused duel has no challenge to send off, so the screen with the flight is left out and the
  // map comes at once.
  if (duel && duel->isRefused) return ToMap::returnFromGame();
  sendNotification(ShowScreenNote(DefiDefenseCompleteScreen::NAME,
                                  {DuelParams::PLAYER(player_), DuelParams::OPPONENT(opponent_)}));
}

void DefiDefenseResultScreen::hide() {
  // Also covers ways out that don't pass through leave(): the timer must not open the next screen
  // from a hidden one.
  isWaiting_ = false;
  wait_->reset();
  BaseScreen::hide();
}

void DefiDefenseResultScreen::onHideCompleteHandler() {
  BaseScreen::onHideCompleteHandler();
  // After an early touch onCounted may still be pending. It would seat the player again after
  // forget(), so it is dropped first.
  clock()->clear();  // a count that nobody waited for
  panel_->reset();
  seat_->forget();
  opponent_ = nullptr;
}

}  // namespace quorbel

#include "duels/scores/CompareScoresScreen.h"

#include <algorithm>
#include <cmath>
#include <utility>

#include "core/Dimension.h"
#include "core/Game.h"
#include "core/GameTypeEnum.h"
#include "core/NavigationNotes.h"
#include "core/SoundEnum.h"
#include "duels/DuelParams.h"
#include "stage/Tween.h"
#include "ui/lightPost.h"
#include "ui/motion/Verdict.h"

namespace quorbel {

namespace {

constexpr double TITLE_TOP = 12, TITLE_BOTTOM = 150, SEAT = 0.8, PICTURE = 978;
constexpr double PANEL = 0.72, DISC = 0.66, ABOVE_PANEL = 66;
constexpr double CROWD = 58;  // so high above the edge stand scores that it doesn't cover at its full height
constexpr std::uint32_t DUSK = 0x1C0440;
constexpr double RAYS = 860, DARKNESS = 0.6, BEAM = 1.3;
constexpr double CHEST = 270, TO_SEAT = 0.55, LARGE_DISC = 0.72, SMALL_DISC = 0.54, HIGHER = 6, LOWER = 14;
// Stars for a seat, and for that of a whole level: more than for any answer.
constexpr double STARS = 1.7, MOST_STARS = 2.2;
constexpr double BREATH = 0.4;             // seconds in which the last point is seen
constexpr double REJOICES[] = {0.7, 1.9};  // seconds after the winner has come

Mood moodAfter(bool winning) { return winning ? Mood::Triumphant : Mood::Crushed; }

}  // namespace

void CompareScoresScreen::build() {
  BaseScreen::build();
  param(DuelParams::PLAYER1, [this](const PlayerPtr& player) { player1(player); });
  param(DuelParams::PLAYER2, [this](const PlayerPtr& player) { player2(player); });
  param(DuelParams::GAME_TYPE, [this](int v) { gameType(v); });
  param(DuelParams::NEXT_SCREEN, nextScreenName_);
  wait_ = make<Timer>(DELAY);
  wait_->onTimer = {this, &CompareScoresScreen::leave};
  asset()->addTouchListener({this, [this](const Touch& touch) { onTouch(touch); }});
}

void CompareScoresScreen::initializeContent() {
  page_ = make<DesignPage>();
  background_ = make<ChampionBackground>(PICTURE);
  seat_ = make<SeatedPlayer>(SeatedPlayer::Podium::Shadow);
  const double podium = background_->podium() / page_->scale();
  seat_->scale(SeatedPlayer::sizeBetween(TITLE_BOTTOM, podium, SEAT));
  seatTop_ = podium - seat_->height();
  title_ = make<Image>();
  title_->name("Résultats");
  page_->addChildren(seat_, title_);
  for (Side& side : sides_) {
    side.panel = make<ScorePanel>();
    side.panel->showTitle(false);
    page_->addChild(side.panel);
  }
  for (Side& side : sides_) {
    side.disc = make<UserAvatarIcon>(false);
    page_->addChild(side.disc);
  }
  addDusk();
  rays_ = make<Sunburst>(RAYS);
  rays_->place(DesignPage::WIDTH / 2, podium - CHEST);
  page_->addChildAt(rays_, 0);
  crowd_ = make<Fans>(false);
  crowd_->hearts(Fans::NO_HEART);  // it comes with the verdict, on the next screen
  crowd_->y(Dimension::stageHeight() + std::max(CROWD - below_, 0.0) * Dimension::relativeScale());
  asset()->addChildren(background_, dusk_, page_, crowd_);
  slideBehind(lightPost());
}

void CompareScoresScreen::addDusk() {
  const double width = Dimension::stageWidth(), height = Dimension::stageHeight();
  auto night = make<Quad>(width, height, DUSK);
  night->alpha(DARKNESS);
  beam_ = picture("studio_beam");
  beam_->box(BEAM * width, background_->podium() * 1.1);
  beam_->pivotX(BEAM * width / 2);
  beam_->x(width / 2);
  dusk_ = make<Sprite>();
  dusk_->addChildren(night, beam_);
  dusk_->touchable(false);
}

void CompareScoresScreen::onTouch(const Touch& touch) {
  if (touch.phase == TouchPhase::Began) leave();
}

void CompareScoresScreen::updateVisibility() {
  gameType(gameType_);
  placeSides();
}

void CompareScoresScreen::gameType(int v) {
  gameType_ = v;
  const bool isSuper = v == GameTypeEnum::SUPER_CHAMPION;
  title_->texture(textureNamed(isSuper ? "label_resultats_gold" : "label_resultats"));
  title_->sizeToTexture();
  chairState_ = v > GameTypeEnum::CHAMPION ? Chair::STATE_GOLD : Chair::STATE_SILVER;
  seat_->show(nullptr, chairState_);
  page_->centre(*seat_, seatTop_);
  page_->centre(*title_, std::max(TITLE_TOP, (seat_->headroom() - title_->height()) / 2));
}

void CompareScoresScreen::show(int side, const PlayerPtr& player) {
  if (!player) return;
  sides_[side].player = player;
  sides_[side].disc->playerInfo(player);
  if (side == 0) sides_[side].panel->score(player->score());
}

void CompareScoresScreen::placeSides() {
  dusk_->alpha(0);
  rays_->visible(false);
  crowd_->settle();
  for (int i = 0; i < 2; ++i) {
    const Side& side = sides_[i];
    const double middle = DesignPage::WIDTH * (i == 0 ? 0.25 : 0.75);
    side.panel->undecided();
    side.panel->scale(PANEL);
    side.panel->place(middle - side.panel->width() / 2, page_->pageHeight() - below_ - side.panel->height());
    side.panel->score(i == 0 ? scoreOf(0) : 0);
    side.disc->scale(DISC);
    side.disc->place(middle, side.panel->y() - ABOVE_PANEL);
  }
}

void CompareScoresScreen::onAppearCompleteHandler() {
  BaseScreen::onAppearCompleteHandler();
  prepareMoods();
  isWaiting_ = true;
  wait_->reset();
  if (leavesByItself_) wait_->start();
  isCounting_ = true;
  clock()->tween(this, AnimatedCounterTextField::timeFor(scoreOf(1)))->value(0, 1, [this](double part) {
    count(part);
  });
}

// Drawn while the scores still climb, as is whoever will have the seat on the next screen.
void CompareScoresScreen::prepareMoods() {
  std::vector<std::string> faces;
  const bool won = playerWins();
  for (const Side& side : sides_) {
    const bool wins = (&side == &sides_[0]) == won;
    if (side.player) faces.push_back(inMood(side.player->avatarStr(), moodAfter(wins)));
  }
  moods_.draw(std::move(faces));
  const auto& winner = sides_[won ? 0 : 1].player;
  if (!winner) return;
  const bool gloats = !won && winner->type() != AvatarBorderEnum::FRIEND;
  const Mood mood = gloats ? Mood::Gloating : Mood::Triumphant;
  AvatarCreator::instance().drawSeatedAhead(inMood(winner->avatarStr(), mood), nullptr);
  seat_->show(winner, chairState_, mood);
  seat_->rise();
}

void CompareScoresScreen::count(double part) {
  if (!isCounting_) return;
  const auto& panel = sides_[1].panel;
  const int score = int(scoreOf(1) * part + 1e-9), before = panel->score();
  panel->score(score);
  if (score != before) Game::fxSound().playFx(SoundEnum::POPUP_OPEN, 0.4);
  search(part);
  if (part >= 1) clock()->delayCall({this, &CompareScoresScreen::decide}, BREATH);
}

void CompareScoresScreen::search(double way) {
  constexpr double WIDEST = 0.09, FAST = 120;
  constexpr double DIMMED = 0.8, FALLS = 5, TIMES = 1.5, NARROW = 0.45, LONG = 1.6;
  const double towardsFace = std::atan2(DesignPage::WIDTH / 4, sides_[0].disc->y());
  dusk_->alpha(DIMMED * std::min(FALLS * way, 1.0));
  beam_->rotation(towardsFace * std::sin(TIMES * 2 * M_PI * way));
  beam_->scaleX(NARROW);
  beam_->scaleY(LONG);
  for (int i = 0; i < 2; ++i)
    sides_[i].disc->rotation(WIDEST * way * (1 - way) * 4 * std::sin(FAST * way + 2 * i));
}

// The winner takes the seat.
void CompareScoresScreen::decide() {
  if (!std::exchange(isCounting_, false)) return;  // nobody waited for it
  const bool won = playerWins();
  Game::fxSound().playFx(won ? SoundEnum::GOOD_ANSWER_6 : SoundEnum::BAD_ANSWER);
  const Side &winner = sides_[won ? 0 : 1], &loser = sides_[won ? 1 : 0];
  winner.disc->mood(moodAfter(true));
  loser.disc->mood(moodAfter(false));
  rays_->visible(won);
  if (won) rays_->shine();
  if (won)
    crowd_->cheer(*clock());
  else
    crowd_->sigh();
  // The studio's lights come back for a victory only.
  clock()->tween(dusk_.get(), TO_SEAT)->alpha(won ? 0 : 1);
  clock()->tween(beam_.get(), TO_SEAT)->scale(1);
  seat_->sitDown(*clock(), *winner.disc);
  for (const double later : REJOICES) clock()->delayCall({this, [this] { seat_->greet(*clock()); }}, later);
  const double stars = gameType_ == GameTypeEnum::SUPER_CHAMPION ? MOST_STARS : STARS;
  if (won) clock()->delayCall({this, [this, stars] { celebrate(*seat_, stars); }}, TO_SEAT);
  clock()->tween(winner.disc.get(), TO_SEAT, "easeOutBack")->scale(LARGE_DISC).y(winner.disc->y() - HIGHER);
  winner.panel->verdict(true);
  loser.panel->verdict(false);
  clock()->tween(loser.disc.get(), TO_SEAT)->scale(SMALL_DISC).y(loser.disc->y() + LOWER);
  shakeHead(*loser.disc);
}

void CompareScoresScreen::leave() {
  if (!isWaiting_) return;  // not there yet, or gone already
  isWaiting_ = false;
  wait_->reset();
  for (Side& side : sides_) side.panel->score(side.player ? side.player->score() : 0);
  isCounting_ = false;
  goOn();
}

void CompareScoresScreen::goOn() {
  if (nextScreenName_.empty()) return;
  const auto& champion = sides_[1].player;
  const auto& winner = playerWins() ? sides_[0].player : champion;
  sendNotification(ShowScreenNote(nextScreenName_,
                                  {DATA({DuelParams::GAME_TYPE(gameType_), DuelParams::PLAYER(winner),
                                         DuelParams::PLAYER2(champion), DuelParams::IS_DRAW(isDraw())})}));
}

void CompareScoresScreen::onHideCompleteHandler() {
  BaseScreen::onHideCompleteHandler();
  clock()->clear();  // a count that nobody waited for
  moods_.forget();
  seat_->forget();
  title_->texture(nullptr);
  gameType_ = -1;
}

void CompareScoresScreen::hide() {
  isWaiting_ = false;
  wait_->reset();
  BaseScreen::hide();
}

}  // namespace quorbel

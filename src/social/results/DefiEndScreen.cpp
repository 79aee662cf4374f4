/*
 * Builds and fills what the final screens of a duel share: a seat with its holder, a story, an
 * optional prize and a row of buttons. The look given to the constructor decides who sits and
 * whether there is a prize. Each visit first wipes the old state in addedToStageHandler(); then
 * the parameters arrive and change the seat, text and rewards, and the counters run once the
 * screen has appeared.
 */
#include "social/results/DefiEndScreen.h"

#include "core/TextsEnum.h"
#include "duels/DuelParams.h"
#include "social/aboutOpponent.h"

namespace quorbel {

namespace {
constexpr double SEAT = 0.74, BELOW = 630;  // what a prize and the buttons need
}

void DefiEndScreen::build() {
  OutcomeScreen::build();
  param(DuelParams::IS_DRAW, isDraw_);  // comes before the opponent: they come by the alphabet
  param(DuelParams::PLAYER, [this](const PlayerPtr& v) { player(v); });
  param(DuelParams::OPPONENT, [this](const PlayerPtr& v) { opponent(v); });
  // Without a reward fill() makes neither reward_ nor prize_, so their parameters must not be
  // bound.
  if (!look_.hasReward) return;
  param(DuelParams::REWARD_COINS, [this](int v) {
    reward_->setCoins(v);
    prize_->centre();
  });
  param(DuelParams::REWARD_CHAIRS, [this](int v) {
    reward_->setChairs(v);
    prize_->centre();
  });
}

void DefiEndScreen::fill(Column& content) {
  seat_ = addSeat(content, SEAT);
  // Fits the seat into the height left over: on a page 1100 high it gets the room from 30 to 470.
  if (look_.hasReward) seat_->scale(SeatedPlayer::sizeBetween(HEAD, pageHeight() - BELOW, seat_->scale()));
  content.spring(1.8);  // on the floor, below the feet of the arch
  text_ = paragraph(description(nullptr), STORY, STORY_WIDTH);
  text_->markup(true);
  text_->autoScale(false);  // a long name takes another line
  content.add(text_, 34);
  if (!look_.hasReward) return;
  crowd_->hearts(Fans::ONE_HEART);  // the prize is above it
  content.spring();
  reward_ = make<DefiRewardCounter>();
  prize_ = content.add(make<PrizeStrip>(reward_), 14);
}

void DefiEndScreen::addButtons(Column& below) {
  below.spring();
  buttons_ = below.add(make<Row>(), 26);
  continueBtn_ = buttons_->add(button(TextsEnum::CONTINUE, CONTINUE, {this, &DefiEndScreen::returnHandler}));
  // Alone in its row, the button takes the roomy size; a subclass that adds a second one has to
  // set this again.
  leadAlone(*continueBtn_, true, CONTINUE, roomy());
}

// Before the parameters of this visit come.
void DefiEndScreen::addedToStageHandler() {
  // Reset before opponent(nullptr), which writes the text anew and looks at isDraw_ for it. That
  // call is virtual, so subclasses forget their opponent here as well.
  isDraw_ = false;
  opponent(nullptr);
  seat_->show(nullptr, look_.chairState);
  OutcomeScreen::addedToStageHandler();
}

void DefiEndScreen::player(const PlayerPtr& player) {
  if (look_.playerSits && player) seat_->show(player, look_.chairState, Mood::Triumphant);
}

void DefiEndScreen::opponent(const PlayerPtr& opponent) {
  // Only the holder of the armchair is drawn, so player() and opponent() never both fill the seat.
  // Null leaves the seat alone, but the text is still rewritten, with an empty name.
  if (!look_.playerSits && opponent) seat_->show(opponent, look_.chairState, Mood::Triumphant);
  if (look_.hasReward)
    tell(*text_, description(opponent));
  else
    text_->text(description(opponent));
  // The new name may change the number of lines, and with it the place of all below.
  arrange();
}

std::string DefiEndScreen::description(const PlayerPtr& opponent) const {
  const std::string story = aboutOpponent(look_.text, opponent ? opponent->name() : "");
  if (!isDraw_) return story;
  // A draw puts its explanation in front of the usual story, worded by whether the player or the
  // opponent keeps the seat.
  return (look_.playerSits ? TextsEnum::DEFI_DRAW_WIN : TextsEnum::DEFI_DRAW) + story;
}

void DefiEndScreen::onAppearCompleteHandler() {
  OutcomeScreen::onAppearCompleteHandler();
  seat_->greet(*clock());
  // Null on screens without a reward, which are done after the greeting.
  if (!reward_) return;
  reward_->playCounterAnimations();
  prize_->present(look_.playerSits, reward_->timeToCount());
}

void DefiEndScreen::onHideCompleteHandler() {
  OutcomeScreen::onHideCompleteHandler();
  seat_->forget();
}

}  // namespace quorbel

/*
 * Turns the end screen into one for a duel still open: no confetti, but a plane that carries the
 * challenge away. A change of opponent hides the flight and rejoice() starts it, with the seat
 * measured in the coordinates of asset(), the flight's parent.
 */
#include "social/results/DefiDefenseCompleteScreen.h"

#include "social/aboutOpponent.h"

namespace quorbel {

void DefiDefenseCompleteScreen::initializeContent() {
  DefiEndScreen::initializeContent();
  crowd_->confetti(false);
  flight_ = make<ChallengeFlight>();
  asset()->addChildAt(flight_, asset()->childIndex(crowd_.get()) + 1);  // behind the player and his seat
}

void DefiDefenseCompleteScreen::opponent(const PlayerPtr& opponent) {
  DefiEndScreen::opponent(opponent);
  flight_->opponent(opponent);
}

void DefiDefenseCompleteScreen::rejoice() { flight_->begin(hero_->bounds(asset().get())); }

std::string DefiDefenseCompleteScreen::description(const PlayerPtr& opponent) const {
  constexpr int LONGEST_NAME = 60;  // in full, unless it would push the button off the page
  // No opponent, or one with an empty id, gets the text for a random opponent.
  const bool isForOne = opponent && !opponent->userID().empty();
  return TextsEnum::DEFI_DEFENSE_COMPLETE + std::string("\n\n") +
         (isForOne ? aboutOpponent(TextsEnum::DEFI_DEFENSE_COMPLETE_FRIEND, opponent->name(), LONGEST_NAME)
                   : TextsEnum::DEFI_DEFENSE_COMPLETE_RANDOM);
}

}  // namespace quorbel

#pragma once

#include "core/MapParams.h"
#include "duels/SeatedPlayer.h"
#include "duels/results/OutcomeScreen.h"
#include "duels/results/PrizeStrip.h"
#include "social/results/DefiRewardCounter.h"

namespace quorbel {

// Base of the screens that end a duel between two players. They show who holds the armchair and what the
// player has won. "Continuer" leads to the map, where the next duel is offered.
class DefiEndScreen : public OutcomeScreen {
 public:
  struct Look {
    const char* title;
    int chairState;
    bool playerSits;   // the player holds the armchair, else the opponent
    const char* text;  // the opponent's name takes the place of "[NAME]"
    bool hasReward = true;
  };
  explicit DefiEndScreen(const Look& look)
      : OutcomeScreen(
            {look.title, "", look.playerSits, {MapParams::OPEN_MULTIPLAYER_GAME(true)}, FOOT, HEAD}),
        look_(look) {}

 protected:
  void build() override;
  void fill(Column& content) override;
  void addButtons(Column& below) override;
  void addedToStageHandler() override;
  void onAppearCompleteHandler() override;
  void onHideCompleteHandler() override;
  virtual void opponent(const PlayerPtr& opponent);
  virtual std::string description(const PlayerPtr& opponent) const;

  static constexpr double CONTINUE = 230;  // width of continueBtn_ beside another button
  std::shared_ptr<Row> buttons_;
  std::shared_ptr<Button> continueBtn_;

 private:
  static constexpr double HEAD = 30;  // room for hair that rises above the armchair
  static constexpr double FOOT = 72;  // room for the audience below the buttons
  void player(const PlayerPtr& player);

  const Look look_;
  std::shared_ptr<SeatedPlayer> seat_;
  TextFieldPtr text_;
  bool isDraw_ = false;  // the text then explains that the defender keeps the armchair
  std::shared_ptr<DefiRewardCounter> reward_;
  std::shared_ptr<PrizeStrip> prize_;  // holds reward_
};

}  // namespace quorbel

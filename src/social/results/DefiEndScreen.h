#pragma once

#include "core/MapParams.h"
#include "duels/SeatedPlayer.h"
#include "duels/results/OutcomeScreen.h"
#include "duels/results/PrizeStrip.h"
#include "social/results/DefiRewardCounter.h"

namespace quorbel {

// Ends a duel between two players: who holds the seat, and what the player has won. "Continuer" leads to the
// map, where the next duel is offered.
class DefiEndScreen : public OutcomeScreen {
 public:
  struct Look {
    const char* title;
    int chairState;
    bool playerSits;   // else the opponent has the seat
    const char* text;  // "[NAME]": the opponent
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

  static constexpr double CONTINUE = 230;  // wide, beside another button
  std::shared_ptr<Row> buttons_;
  std::shared_ptr<Button> continueBtn_;

 private:
  static constexpr double HEAD = 30;  // room for hair that rises above the seat
  static constexpr double FOOT = 72;  // and for the audience below the buttons
  void player(const PlayerPtr& player);

  const Look look_;
  std::shared_ptr<SeatedPlayer> seat_;
  TextFieldPtr text_;
  bool isDraw_ = false;  // which says why the opponent keeps the seat, or the player
  std::shared_ptr<DefiRewardCounter> reward_;
  std::shared_ptr<PrizeStrip> prize_;  // where it stands
};

}  // namespace quorbel

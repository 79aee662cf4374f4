#pragma once

#include "social/results/DefiEndScreen.h"

namespace quorbel {

struct MultiplayerAPIStatusNote;

// The player has kept the seat. Whoever lost may ask for a revenge: then that is decided before the map.
class DefiDefenseWinScreen : public DefiEndScreen {
 public:
  static constexpr const char* NAME = "defiDefenseWinScreen";
  DefiDefenseWinScreen();

 protected:
  void build() override;
  void addedToStageHandler() override;
  void onAppearCompleteHandler() override;
  void returnHandler() override;
  void opponent(const PlayerPtr& opponent) override;

 private:
  void onAnswer(int action);
  void onStarted(const MultiplayerAPIStatusNote& note);

  PlayerPtr opponent_;
  Value revenge_;  // null: nobody asks for one
};

}  // namespace quorbel

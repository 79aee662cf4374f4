#pragma once

#include "core/BaseScreen.h"
#include "notes/GameNotes.h"
#include "stage/TextField.h"

namespace quorbel {

// Both scores of a duel, one above the other. A touch leads on; so do five seconds.
class CompareScoresScreen : public BaseScreen {
 public:
  static constexpr const char* NAME = "compareScoresScreen";
  static constexpr double DELAY = 5;  // seconds

 protected:
  void build() override;
  void initializeContent() override;
  void onAppearCompleteHandler() override;
  void player1(const PlayerPtr& player) { show(0, player); }
  void player2(const PlayerPtr& player) { show(1, player); }

  std::string nextScreenName_ = "MapScreen";

 private:
  struct Side {
    TextFieldPtr name, score;
    PlayerPtr player;
  };
  void show(int side, const PlayerPtr& player);
  void goOn();

  Side sides_[2];
  int gameType_ = 0;
  std::shared_ptr<DelayedCall> wait_;
};

}  // namespace quorbel

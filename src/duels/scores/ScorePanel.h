#pragma once

#include "player/PlayerInfo.h"
#include "stage/Sprite.h"
#include "ui/AnimatedCounterTextField.h"
#include "ui/Pictures.h"

namespace quorbel {

// A computer whose screen shows a player's score, and each change of it.
class ScorePanel : public Sprite {
 public:
  static constexpr double DESK = 272;  // where its screen ends, from the top, once it is lit
  void playerInfo(const std::shared_ptr<PlayerInfo>& player);
  int score() const { return counter_->newCount(); }
  void score(int v);
  bool animatable = false;  // a new score waits for playCounterAnimation(); else it shows at once
  void showTitle(bool v);
  void isSuper(bool v);    // makes the computer golden
  void verdict(bool won);  // the winner's screen lights up in gold, the loser's goes dark
  void undecided();        // takes the verdict back
  void reset();            // shows 0, and leaves the player
  void playCounterAnimation();
  void completeCounterAnimation();

 protected:
  void build() override;

 private:
  void onChange();
  void jump();
  void showGain(int points);

  ImagePtr computer_;
  SpritePtr gold_;  // over the screen of a winner
  TextFieldPtr title_;
  std::shared_ptr<AnimatedCounterTextField> counter_;
  std::shared_ptr<PlayerInfo> player_;
};

}  // namespace quorbel

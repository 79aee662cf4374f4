#pragma once

#include <vector>

#include "duels/results/Comfort.h"
#include "duels/results/Confetti.h"
#include "stage/Sprite.h"
#include "ui/Pictures.h"

namespace quorbel {

// The audience before the stage while a game ends, as wide as the screen; its feet are at the origin. It
// takes the player's side: it jumps for a victory with its arms in the air, and throws confetti. At a defeat
// all heads sink, until one remembers to have brought a heart; if it rains, others have umbrellas.
class Fans : public Sprite {
 public:
  explicit Fans(bool isLit) : isLit_(isLit) {}
  // What it has brought. From the one heart small ones may rise.
  enum Hearts { NO_HEART, ONE_HEART, RISING_HEARTS };
  void hearts(Hearts brought) { hearts_ = brought; }
  void confetti(bool brought) { hasConfetti_ = brought; }
  // For the buttons of the screen: nobody's hands hide behind them, unless they stand too low for that.
  void makeRoom(const std::vector<Rectangle>& buttons);
  void settle();  // as before the end was known
  void cheer(AnimationClock& clock);
  void sigh(bool inTheRain = false);
  Rectangle ownBounds() const override { return {}; }  // it takes no room

 protected:
  void build() override;

 private:
  struct Fan {
    SpritePtr body;
    ImagePtr arms, umbrella;  // not everybody has one
    double x, y;              // at rest
    double high;              // where there is no button
    double phase;             // of his jumps; each has his own
  };
  void addRow(int row);
  double roomBelow(const Rectangle& button) const;
  void rejoice(double seconds);
  void despair(double seconds);
  void giveUmbrellas();
  void onFrame(double seconds);

  const bool isLit_;
  std::vector<Fan> fans_;
  void (Fans::*mood_)(double) = nullptr;  // moves them to where they are after `time_`
  double time_ = 0;                       // seconds since the end was known
  int middle_ = 0;                        // index of what is between the rows
  std::shared_ptr<Comfort> heart_;
  Hearts hearts_ = RISING_HEARTS;
  bool heartFits_ = true;  // beside the buttons
  double width_ = 0;       // of the stage, in its own points
  bool hasConfetti_ = true;
  std::shared_ptr<Confetti> confetti_;  // once it was needed
};

}  // namespace quorbel

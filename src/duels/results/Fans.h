#pragma once

#include <vector>

#include "duels/results/Comfort.h"
#include "duels/results/Confetti.h"
#include "stage/Sprite.h"
#include "ui/Pictures.h"

namespace quorbel {

// The audience in front of the stage when a game has ended, as wide as the screen. Its lower edge is at the
// origin. It takes the player's side. After a victory people jump, throw up their arms and throw confetti.
// After a defeat they hang their heads, then one of them holds up a heart; if it rains, some open umbrellas.
class Fans : public Sprite {
 public:
  explicit Fans(bool isLit) : isLit_(isLit) {}
  // Whether somebody holds up a heart after a defeat, and whether small ones rise from it.
  enum Hearts { NO_HEART, ONE_HEART, RISING_HEARTS };
  void hearts(Hearts brought) { hearts_ = brought; }
  void confetti(bool brought) { hasConfetti_ = brought; }
  // Moves people down below the buttons, so that these don't hide their hands. It ignores buttons that stand
  // too low for that.
  void makeRoom(const std::vector<Rectangle>& buttons);
  void settle();  // brings everybody back to rest, for the next game
  void cheer(AnimationClock& clock);
  void sigh(bool inTheRain = false);
  Rectangle ownBounds() const override { return {}; }  // it takes no room

 protected:
  void build() override;

 private:
  struct Fan {
    SpritePtr body;
    ImagePtr arms, umbrella;  // umbrella: not everybody has one
    double x, y;              // at rest
    double high;              // what `y` is when no button is above him
    double phase;             // makes him move at other moments than his neighbours
  };
  void addRow(int row);
  double roomBelow(const Rectangle& button) const;
  void rejoice(double seconds);
  void despair(double seconds);
  void giveUmbrellas();
  void onFrame(double seconds);

  const bool isLit_;
  std::vector<Fan> fans_;
  void (Fans::*mood_)(double) = nullptr;  // rejoice() or despair(): moves everybody as `time_` wants it
  double time_ = 0;                       // seconds since cheer() or sigh()
  int middle_ = 0;                        // child index for what belongs between both rows
  std::shared_ptr<Comfort> heart_;
  Hearts hearts_ = RISING_HEARTS;
  bool heartFits_ = true;  // whether there is room for the heart beside the buttons
  double width_ = 0;       // of the stage, in its own points
  bool hasConfetti_ = true;
  std::shared_ptr<Confetti> confetti_;  // made when it is first needed
};

}  // namespace quorbel

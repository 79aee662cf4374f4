#pragma once

#include "ui/buttons/BaseButton.h"
#include "ui/motion/BlinkAnimation.h"
#include "ui/tokens/Token.h"

namespace quorbel {

// A champion's question slot on the map, its centre at the origin. While it is empty it shows a card in the
// light, which gleams now and then; afterwards it shows the token that the player has won there. The index
// decides when a slot gleams, so that they take turns.
class MapQuestionIcon : public BaseButton {
 public:
  // 0 empties the slot. Without a delay its first points turn the card over into the token. With a delay, in
  // seconds, the token is there at once and its points appear later.
  void setPoints(int value, double delay = 0, bool withAnimation = true);
  int points() const { return points_; }
  int index() const { return index_; }
  void index(int v);
  // Fades the light behind an empty slot in or out. It is on again whenever the slot comes onto the stage.
  void shines(bool v);

 protected:
  void build() override;
  void addedToStageHandler() override;
  void removedFromStageHandler() override;

 private:
  void turnOver();  // turns the card over: its other side is the token
  void checkForBlink();

  int points_ = 0, index_ = -1;
  SpritePtr empty_;  // what an empty slot shows: light, disc, card and border
  DisplayPtr light_;
  std::shared_ptr<Token> token_;
  std::shared_ptr<BlinkAnimation> blink_;
  TweenPtr turning_;
};

}  // namespace quorbel

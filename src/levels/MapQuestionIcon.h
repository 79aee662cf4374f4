#pragma once

#include "ui/buttons/BaseButton.h"
#include "ui/motion/BlinkAnimation.h"
#include "ui/tokens/Token.h"

namespace quorbel {

// A question slot of a champion, its centre at the origin: a card in the light while it is empty, then the
// token that it holds, with its points. An empty one shines now and then; slots with different indices take
// turns.
class MapQuestionIcon : public BaseButton {
 public:
  // 0: empty. The card turns into the token; with a delay (in seconds) that is there at once, and its points
  // come later.
  void setPoints(int value, double delay = 0, bool withAnimation = true);
  int points() const { return points_; }
  int index() const { return index_; }
  void index(int v);
  void shines(bool v);  // the light behind an empty one; whenever it comes it does

 protected:
  void build() override;
  void addedToStageHandler() override;
  void removedFromStageHandler() override;

 private:
  void turnOver();  // the card, and the token is its other side
  void checkForBlink();

  int points_ = 0, index_ = -1;
  SpritePtr empty_;  // light, disc, card and border
  DisplayPtr light_;
  std::shared_ptr<Token> token_;
  std::shared_ptr<BlinkAnimation> blink_;
  TweenPtr turning_;
};

}  // namespace quorbel

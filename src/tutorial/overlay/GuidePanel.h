#pragma once

#include "core/Dimension.h"
#include "stage/Quad.h"
#include "stage/Tween.h"
#include "tutorial/overlay/FTUE_K1_02Content.h"
#include "tutorial/overlay/GuideMessage.h"
#include "tutorial/overlay/SpeechBubble.h"

namespace quorbel {

// The guide and her speech bubble, on a band of light. She rises from the lower edge of the stage or, if that
// must stay free, from behind something further up.
class GuidePanel : public Sprite {
 public:
  static constexpr double HEIGHT = 252;  // in design points: as little as the bubble needs
  // Whether the panel would cover the target if its lower edge were at `bottom`, both on the stage.
  static bool hides(const Rectangle& target, double bottom);
  // The smallest `bottom`: then the panel is at the top of the stage, and the guide has a ledge of her own.
  static double top() { return HEIGHT * Dimension::relativeScale(); }
  void stand(double bottom);
  void announce();  // lets stars rise where she is about to appear
  void rise(Callback<> done);
  void sink(Callback<> done);  // takes her out of sight, even if she is still rising
  void say(const std::string& id, const std::string& text);
  void invite(bool anyTouch) { bubble_->invite(anyTouch); }  // shows whether a touch anywhere leads on
  void press(bool down);  // makes the bubble a little smaller while a finger presses

 protected:
  void build() override;

 private:
  static Rectangle placeOf(double bottom);
  void fade(double to);
  TweenPtr move(const DisplayPtr& part, double seconds, const char* easing = "linear");

  std::shared_ptr<Quad> band_;
  ImagePtr ledge_;
  std::shared_ptr<Guide> guide_;
  std::shared_ptr<SpeechBubble> bubble_;
  std::shared_ptr<SpeechBubbleContent> words_;
  std::shared_ptr<FTUE_K1_02Content> tokens_;
};

}  // namespace quorbel

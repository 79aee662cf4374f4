#pragma once

#include "core/Dimension.h"
#include "stage/Quad.h"
#include "stage/Tween.h"
#include "tutorial/overlay/FTUE_K1_02Content.h"
#include "tutorial/overlay/GuideMessage.h"
#include "tutorial/overlay/SpeechBubble.h"

namespace quorbel {

// The guide and her bubble, in a band of light. She rises from the lower edge of the stage or, to leave that
// free, from behind something further up.
class GuidePanel : public Sprite {
 public:
  static constexpr double HEIGHT = 252;                       // design points: as little as the bubble needs
  static bool hides(const Rectangle& target, double bottom);  // all on the stage
  // The highest bottom: there she brings a ledge of her own.
  static double top() { return HEIGHT * Dimension::relativeScale(); }
  void stand(double bottom);
  void announce();  // stars rise where she is about to stand
  void rise(Callback<> done);
  void sink(Callback<> done);  // from wherever she is; silent and out of sight at the end
  void say(const std::string& id, const std::string& text);
  void invite(bool anyTouch) { bubble_->invite(anyTouch); }  // it shows what leads on
  void press(bool down);                                     // her bubble gives way under the finger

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

#pragma once

#include "stage/Quad.h"
#include "stage/Tween.h"
#include "tutorial/overlay/FTUE_K1_02Content.h"
#include "tutorial/overlay/GuideMessage.h"
#include "tutorial/overlay/SpeechBubble.h"

namespace quorbel {

// The guide at the lower edge of the stage: a band of light, from which she rises, and her bubble.
class GuidePanel : public Sprite {
 public:
  void rise(Callback<> done);
  void sink(Callback<> done);  // from wherever she is; silent and out of sight at the end
  void say(const std::string& id, const std::string& text);

 protected:
  void build() override;

 private:
  void move(const DisplayPtr& part, const TweenPtr& tween, Callback<> done = {});

  std::shared_ptr<Quad> band_;
  std::shared_ptr<Guide> guide_;
  std::shared_ptr<SpeechBubble> bubble_;
  std::shared_ptr<SpeechBubbleContent> words_;
  std::shared_ptr<FTUE_K1_02Content> tokens_;
};

}  // namespace quorbel

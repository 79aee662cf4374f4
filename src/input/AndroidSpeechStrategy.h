#pragma once

#include "input/BaseSpeechStrategy.h"
#include "stage/AnimationClock.h"

namespace quorbel {

// Also lets the player dictate: what is chosen takes the place of everything in the input and is the answer.
class AndroidSpeechStrategy : public BaseSpeechStrategy {
 public:
  void init(const std::shared_ptr<TextInput>& target) override;
  void stopWaitingForDictionary() override;

 private:
  void onDictation();
  void onHeard(const std::optional<std::string>& text);

  std::shared_ptr<DelayedCall> writing_;
  bool waits_ = false;
};

}  // namespace quorbel

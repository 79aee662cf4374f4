#pragma once

#include "input/BaseSpeechStrategy.h"
#include "stage/AnimationClock.h"

namespace quorbel {

// Lets the player dictate his answer as well. The proposal that he chooses replaces the whole text and counts
// as typed and confirmed.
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

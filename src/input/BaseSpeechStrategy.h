#pragma once

#include "input/TextInput.h"

namespace quorbel {

// Watches an input that shows its placeholder with the caret behind it. When the player first changes the
// text, it tells what he has entered, without the placeholder. AndroidSpeechStrategy adds dictation.
class BaseSpeechStrategy : public Object {
 public:
  virtual void init(const std::shared_ptr<TextInput>& target) { target_ = target; }
  void setFirstChangeCallback(Callback<const std::string&> entered) { entered_ = std::move(entered); }
  void setCompleteSpeechCallback(Callback<> spoken) { spoken_ = std::move(spoken); }

  void startWaitingForFirstChange();
  void stopWaitingForFirstChange();
  virtual void stopWaitingForDictionary() {}  // ignores what the player is still dictating

 protected:
  void onFirstChange();
  std::string firstChangeHandler() const;  // what the player has typed; empty when he has deleted a letter
  void completeSpeechCallback() { spoken_(); }
  std::shared_ptr<TextInput> target() const { return target_.lock(); }

 private:
  std::weak_ptr<TextInput> target_;
  Callback<const std::string&> entered_;
  Callback<> spoken_;
};

}  // namespace quorbel

#pragma once

#include "input/TextInput.h"

namespace quorbel {

// Watches an input that shows its placeholder with the caret after it. The player's first change gives what
// was really entered, so that it can take the placeholder's place. Subclasses add dictation.
class BaseSpeechStrategy : public Object {
 public:
  virtual void init(const std::shared_ptr<TextInput>& target) { target_ = target; }
  void setFirstChangeCallback(Callback<const std::string&> entered) { entered_ = std::move(entered); }
  void setCompleteSpeechCallback(Callback<> spoken) { spoken_ = std::move(spoken); }

  void startWaitingForFirstChange();
  void stopWaitingForFirstChange();
  virtual void stopWaitingForDictionary() {}  // what is being dictated comes too late

 protected:
  void onFirstChange();
  std::string firstChangeHandler() const;  // typed before the caret; empty after a deletion
  void completeSpeechCallback() { spoken_(); }
  std::shared_ptr<TextInput> target() const { return target_.lock(); }

 private:
  std::weak_ptr<TextInput> target_;
  Callback<const std::string&> entered_;
  Callback<> spoken_;
};

}  // namespace quorbel

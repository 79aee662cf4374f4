#include "input/AndroidSpeechStrategy.h"

#include "stage/Stage.h"

namespace quorbel {

namespace {
constexpr double BEFORE_WRITING = 0.3;  // seconds: the popup has gone and the input can be seen
}

void AndroidSpeechStrategy::init(const std::shared_ptr<TextInput>& target) {
  BaseSpeechStrategy::init(target);
  target->addEventListener(NativeTextHost::DICTIONARY, {this, &AndroidSpeechStrategy::onDictation});
}

void AndroidSpeechStrategy::onDictation() {
  if (!ITextInput::dictation) return;
  target()->setInputAreaVisible(false);
  waits_ = true;
  ITextInput::dictation({this, &AndroidSpeechStrategy::onHeard});
}

void AndroidSpeechStrategy::onHeard(const std::optional<std::string>& text) {
  if (!std::exchange(waits_, false)) return;
  target()->setInputAreaVisible(true);
  if (!text || text->empty()) return;
  const auto write = [this, words = *text] {
    target()->text(words);
    completeSpeechCallback();
  };
  writing_ = Stage::current()->clock()->delayCall({this, write}, BEFORE_WRITING);
}

// The question is over: a late word must not change what the input shows.
void AndroidSpeechStrategy::stopWaitingForDictionary() {
  waits_ = false;
  if (writing_) writing_->cancel();
}

}  // namespace quorbel

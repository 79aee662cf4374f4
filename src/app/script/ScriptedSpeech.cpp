#include "app/script/ScriptedSpeech.h"

namespace quorbel {

void ScriptedSpeech::say(const std::string& words) {
  words_ = words;
  if (!SpeechService::inst().isSupported()) use(std::make_unique<ScriptedSpeech>());
}

void ScriptedSpeech::listenForSpeech(Report report) {
  timer_->onTimer = {timer_.get(), [report = std::move(report)] {
                       if (!words_.empty()) report(words_.starts_with("ERROR") ? "ERROR" : "OK", words_);
                     }};
  timer_->reset();
  timer_->start();
}

}  // namespace quorbel

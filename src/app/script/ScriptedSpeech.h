#pragma once

#include "device/SpeechService.h"
#include "device/Timer.h"

namespace quorbel {

// A speech recognition that always understands the same words, two seconds after it was asked to listen.
class ScriptedSpeech : public SpeechService {
 public:
  // `words` are proposals joined by commas, or "ERROR ..."; when they are empty, it never answers. From this
  // call on the game offers dictation.
  static void say(const std::string& words);

  bool isSupported() const override { return true; }
  void listenForSpeech(Report report) override;
  void stopListening() override { timer_->stop(); }

 private:
  static inline std::string words_;
  std::shared_ptr<Timer> timer_ = make<Timer>(2000);
};

}  // namespace quorbel

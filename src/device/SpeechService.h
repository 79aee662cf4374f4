#pragma once

#include <string>

#include "device/Callback.h"
#include "device/SystemService.h"

namespace quorbel {

// The system's speech recognition. Where there is none nobody can dictate.
class SpeechService : public SystemService<SpeechService> {
 public:
  // Understood: the proposals, joined by commas. Failed: a code with "ERROR" in it and what went wrong;
  // "error 8": nothing was said.
  using Report = Callback<const std::string& /*code*/, const std::string& /*level*/>;

  virtual bool isSupported() const { return false; }
  virtual void listenForSpeech(Report /*report*/) {}  // one report follows, unless it is stopped
  virtual void stopListening() {}
};

}  // namespace quorbel

#pragma once

#include <string>

#include "device/Callback.h"
#include "device/SystemService.h"

namespace quorbel {

// The system's speech recognition. On systems without it nobody can dictate.
class SpeechService : public SystemService<SpeechService> {
 public:
  // When something was understood, `level` holds the proposals, joined by commas. Otherwise `code` contains
  // "ERROR", and `level` says what went wrong; "error 8" means that nothing was said.
  using Report = Callback<const std::string& /*code*/, const std::string& /*level*/>;

  virtual bool isSupported() const { return false; }
  virtual void listenForSpeech(Report /*report*/) {}  // reports once, unless it is stopped before
  virtual void stopListening() {}
};

}  // namespace quorbel

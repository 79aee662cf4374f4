#pragma once

#include "core/AbstractModel.h"
#include "device/Timer.h"
#include "input/speech/SpeechVO.h"

namespace quorbel {

struct AppActivateDeactivateNote;

// Has the system listen to the player, and ends that after a while. Every attempt leads to one report, unless
// it is stopped or another attempt takes its place.
class SpeechServiceWrapper : public AbstractModel {
 public:
  void setStatusListener(Callback<const SpeechVO&> reported) { reported_ = std::move(reported); }
  void setStartListenListener(Callback<> started) { started_ = std::move(started); }
  void listen();
  void stopListening();

 protected:
  void build() override;

 private:
  void onStatus(const std::string& code, const std::string& level);
  void onTimeout();
  void onAppActivity(const AppActivateDeactivateNote& note);

  Callback<const SpeechVO&> reported_;
  Callback<> started_;
  std::shared_ptr<Timer> start_, timeout_, end_;
  bool listens_ = false;
};

}  // namespace quorbel

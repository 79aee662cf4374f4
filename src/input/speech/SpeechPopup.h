#pragma once

#include <optional>

#include "core/DelayCall.h"
#include "input/speech/ButtonList.h"
#include "input/speech/SpeechServiceWrapper.h"
#include "ui/BusyIndicator.h"
#include "ui/Lettering.h"
#include "ui/popups/FramedPopup.h"
#include "ui/popups/Showcase.h"

namespace quorbel {

struct QuestionTimerNote;

// The popup that listens to the player and offers what it has understood. If he chooses one of these texts,
// it raises "ACTION_COMPLETE" with the text, a string. Then it raises "close", as every popup does. It closes
// by itself when the time to answer is over.
class SpeechPopup : public FramedPopup {
 public:
  static constexpr const char *NAME = "SpeechPopup", *ACTION_COMPLETE = "ACTION_COMPLETE";
  static constexpr int S_START = 0, S_LISTEN = 1, S_COMPLETE = 2, S_ERROR = 4;

  SpeechPopup() : FramedPopup("", {563, 825}) {}
  std::string name() const override { return NAME; }
  void appear() override;
  void hide() override;

 protected:
  void fill(Column& content) override;
  void addChildren() override;
  void layout() override;
  void onAppearCompleteHandler() override;
  void onHideCompleteHandler() override;

 private:
  void state(int v);
  void letKeyboardLeave();
  void isBusy(bool v);
  void rise();
  void tell(const std::string& error);
  void onStatus(const SpeechVO& heard);
  void onTimerTick(const QuestionTimerNote& note);

  DisplayPtr microphone();

  std::shared_ptr<Lettering> title_;
  std::shared_ptr<Showcase> showcase_;   // holds the microphone
  std::shared_ptr<BusyIndicator> busy_;  // turns around the microphone while it listens
  ImagePtr failed_;                      // a cross on the microphone when nothing was understood
  std::shared_ptr<Message> message_;
  std::shared_ptr<ButtonList> proposals_;
  std::shared_ptr<Button> again_;
  std::shared_ptr<SpeechServiceWrapper> speech_;
  std::shared_ptr<DelayCall> closeLater_;
  std::optional<std::string> chosen_;
};

}  // namespace quorbel

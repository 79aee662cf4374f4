#include "input/speech/SpeechServiceWrapper.h"

#include "core/Logger.h"
#include "core/NavigationNotes.h"
#include "device/SpeechService.h"

namespace quorbel {

namespace {
constexpr const char* MARK = "[Speech]";
constexpr double STARTS = 500, TIME_OUT = 10000, ENDS = 1000;  // milliseconds
}  // namespace

void SpeechServiceWrapper::build() {
  start_ = make<Timer>(STARTS);
  start_->onTimer = {this, [this] { started_(); }};
  timeout_ = make<Timer>(TIME_OUT);
  timeout_->onTimer = {this, &SpeechServiceWrapper::onTimeout};
  end_ = make<Timer>(ENDS);
  end_->onTimer = {this, &SpeechServiceWrapper::stopListening};
  Core::listen(&SpeechServiceWrapper::onAppActivity);
}

void SpeechServiceWrapper::listen() {
  Logger::logToFile(MARK, "listen");
  end_->reset();  // it belonged to the attempt before
  listens_ = true;
  for (const auto& timer : {start_, timeout_}) {
    timer->reset();
    timer->start();
  }
  SpeechService::inst().listenForSpeech({this, &SpeechServiceWrapper::onStatus});
}

// What the player said is no matter of the log.
void SpeechServiceWrapper::onStatus(const std::string& code, const std::string& level) {
  if (!std::exchange(listens_, false)) return;
  Logger::logToFile(MARK, code);
  for (const auto& timer : {start_, timeout_}) timer->reset();
  end_->start();
  reported_(SpeechVO(code, level));
}

void SpeechServiceWrapper::onTimeout() {
  listens_ = true;  // also when the game was away and the service had to stop
  onStatus("ERROR", "time-out error");
  stopListening();
}

void SpeechServiceWrapper::stopListening() {
  Logger::logToFile(MARK, "stopListening");
  listens_ = false;
  for (const auto& timer : {start_, timeout_, end_}) timer->reset();
  SpeechService::inst().stopListening();
}

void SpeechServiceWrapper::onAppActivity(const AppActivateDeactivateNote& note) {
  if (note.eventType != AppActivateDeactivateNote::DEACTIVATE) return;
  if (!std::exchange(listens_, false)) return;
  SpeechService::inst().stopListening();
}

}  // namespace quorbel

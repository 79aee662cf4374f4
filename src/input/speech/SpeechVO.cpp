#include "input/speech/SpeechVO.h"

#include "core/TextsEnum.h"
#include "device/Split.h"

namespace quorbel {

SpeechVO::SpeechVO(const std::string& code, const std::string& level) {
  const auto says = [&level](const char* what) { return level.find(what) != std::string::npos; };
  if (code.empty() || code.find("ERROR") != std::string::npos) {
    error = says("error 8") || says("time-out error") ? TextsEnum::SPEECH_RECOGNIZE_ERROR
                                                      : TextsEnum::SPEECH_CONNECTION_ERROR;
    return;
  }
  strings = split(level, ",");
  std::erase(strings, "");
}

}  // namespace quorbel

#include "input/BaseSpeechStrategy.h"

#include <algorithm>

#include "device/Utf8.h"

namespace quorbel {

void BaseSpeechStrategy::startWaitingForFirstChange() {
  if (const auto input = target())
    input->addEventListener(IEngineTextField::CHANGE, {this, &BaseSpeechStrategy::onFirstChange});
}

void BaseSpeechStrategy::stopWaitingForFirstChange() {
  if (const auto input = target())
    input->removeEventListener(IEngineTextField::CHANGE, {this, &BaseSpeechStrategy::onFirstChange});
}

void BaseSpeechStrategy::onFirstChange() {
  stopWaitingForFirstChange();
  entered_(firstChangeHandler());
}

std::string BaseSpeechStrategy::firstChangeHandler() const {
  const auto text = Utf8::decode(target()->text()), placeholder = Utf8::decode(target()->initText());
  if (text.size() <= placeholder.size()) return "";
  const std::size_t added = text.size() - placeholder.size(), end = std::size_t(target()->caret());
  return Utf8::encode(std::u32string_view(text).substr(end - std::min(end, added), added));
}

}  // namespace quorbel

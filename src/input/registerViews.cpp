#include "input/registerViews.h"

#include "core/ViewRegistry.h"
#include "input/TextInput.h"
#include "input/speech/SpeechCommand.h"
#include "input/speech/SpeechPopup.h"

namespace quorbel {

void registerInputViews() {
  ITextInput::provider = [](const NineTexture& background) { return make<TextInput>(background); };
  ITextInput::dictation = [](ITextInput::Heard heard) { make<SpeechCommand>()->execute(std::move(heard)); };
  ViewRegistry::popup({.name = SpeechPopup::NAME, .make = view<SpeechPopup>});
}

}  // namespace quorbel

#include "input/speech/SpeechCommand.h"

#include "core/NavigationNotes.h"
#include "input/keyboard/VirtualKeyBoard.h"
#include "input/speech/SpeechPopup.h"

namespace quorbel {

void SpeechCommand::execute(ITextInput::Heard heard) {
  if (VirtualKeyBoard::active()) VirtualKeyBoard::getInstance().hide();
  heard_ = std::move(heard);
  sendNotification(ShowPopupNote(SpeechPopup::NAME));
  const auto popup = getElement<SpeechPopup>(SpeechPopup::NAME);
  if (!popup) return heard_(std::nullopt);
  waiting_ = sharedOf(this);
  popup->asset()->addEventListener(
      SpeechPopup::ACTION_COMPLETE,
      {this, [this](const Event& event) { answer(std::any_cast<std::string>(event.data)); }});
  popup->asset()->addEventListener(SpeechPopup::CLOSE, {this, [this] { answer(std::nullopt); }});
}

// The listeners go with the command.
void SpeechCommand::answer(const std::optional<std::string>& text) {
  const auto self = std::exchange(waiting_, nullptr);
  if (self) heard_(text);
}

}  // namespace quorbel

#pragma once

#include "core/AbstractCommand.h"
#include "ui/ITextInput.h"

namespace quorbel {

// Lets the player dictate a text. Its data is an ITextInput::Heard, which is called once.
class SpeechCommand : public AbstractCommand {
 public:
  void execute(std::any data) override;

 private:
  void answer(const std::optional<std::string>& text);

  ITextInput::Heard heard_;
  std::shared_ptr<SpeechCommand> waiting_;  // itself: nobody else holds it until the player has answered
};

}  // namespace quorbel

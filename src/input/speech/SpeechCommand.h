#pragma once

#include "core/AbstractCommand.h"
#include "ui/ITextInput.h"

namespace quorbel {

// Lets the player dictate a text. `heard` is called once.
class SpeechCommand : public AbstractCommand {
 public:
  void execute(ITextInput::Heard heard);

 private:
  void answer(const std::optional<std::string>& text);

  ITextInput::Heard heard_;
  std::shared_ptr<SpeechCommand> waiting_;  // this command, which lives until the player has answered
};

}  // namespace quorbel

#pragma once

#include "core/AbstractCommand.h"

namespace quorbel {

// Opens a mail to the makers of the game with what they need to know about this device. Nothing happens in a
// build without a support address.
class SendMailToCommand : public AbstractCommand {
 public:
  void execute();
};

}  // namespace quorbel

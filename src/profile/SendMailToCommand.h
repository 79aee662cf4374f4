#pragma once

#include "core/AbstractCommand.h"

namespace quorbel {

// Opens a mail to the makers of the game, which already holds what they need to know about this device. Does
// nothing in a build without a support address.
class SendMailToCommand : public AbstractCommand {
 public:
  void execute();
};

}  // namespace quorbel

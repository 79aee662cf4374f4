#include "core/AbstractCommand.h"

#include "device/Log.h"

namespace quorbel {

void AbstractCommand::execute() {
  logLine(name() + ": This is default execute() method. Please override it.");
}

}  // namespace quorbel

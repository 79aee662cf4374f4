#pragma once

#include "core/AbstractCommand.h"

namespace quorbel {

// Calls back on the next frame, or some frames later:
//   runCommand<CallOnNextFrameCommand>(CallOnNextFrameCommand::Bag{{this, &Panel::layout}, 3});
class CallOnNextFrameCommand : public AbstractCommand {
 public:
  struct Bag {
    Callback<> callback;
    int frameCount = 0;  // frames to let pass first
  };
  void execute(std::any bag) override;

 private:
  void onFrame();
  Bag bag_;
};

}  // namespace quorbel

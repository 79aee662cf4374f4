#pragma once

#include "core/AbstractCommand.h"

namespace quorbel {

// Calls back on the next frame, or some frames later:
//   runCommand<CallOnNextFrameCommand>(Callback<>{this, &Panel::layout}, 3);
class CallOnNextFrameCommand : public AbstractCommand {
 public:
  void execute(Callback<> callback, int frameCount = 0);  // frames to let pass first

 private:
  void onFrame();

  Callback<> callback_;
  int frameCount_ = 0;
};

}  // namespace quorbel

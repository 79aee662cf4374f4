#include "core/CallOnNextFrameCommand.h"

#include <set>

#include "stage/Stage.h"

namespace quorbel {

namespace {

// Nobody else holds a command while it waits.
std::set<std::shared_ptr<CallOnNextFrameCommand>>& waiting() {
  static std::set<std::shared_ptr<CallOnNextFrameCommand>> commands;
  return commands;
}

}  // namespace

void CallOnNextFrameCommand::execute(Callback<> callback, int frameCount) {
  callback_ = std::move(callback);
  frameCount_ = frameCount;
  waiting().insert(sharedOf(this));
  Stage::current()->addFrameListener({this, &CallOnNextFrameCommand::onFrame});
}

void CallOnNextFrameCommand::onFrame() {
  if (frameCount_-- > 0) return;
  Stage::current()->removeFrameListener({this, &CallOnNextFrameCommand::onFrame});
  waiting().erase(sharedOf(this));
  callback_();
}

}  // namespace quorbel

#pragma once

namespace quorbel {

// The events by which the model of a screen tells the screen about a change. A change of state may carry the
// new state.
struct ScreenModelEvent {
  static constexpr const char *SMODEL_EVENT = "SMODEL_EVENT", *STATE_MODEL_CHANGE = "STATE_MODEL_CHANGE",
                              *MODE_MODEL_CHANGE = "MODE_MODEL_CHANGE";
};

}  // namespace quorbel

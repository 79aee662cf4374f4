#pragma once

namespace quorbel {

// What a screen's model tells its screen. With a change of state may come the new one, as the event's data.
struct ScreenModelEvent {
  static constexpr const char *SMODEL_EVENT = "SMODEL_EVENT", *STATE_MODEL_CHANGE = "STATE_MODEL_CHANGE",
                              *MODE_MODEL_CHANGE = "MODE_MODEL_CHANGE";
};

}  // namespace quorbel

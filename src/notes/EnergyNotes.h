#pragma once

#include <optional>

#include "core/Notification.h"
#include "core/Params.h"
#include "stage/Geometry.h"

namespace quorbel {

// The number of the player's credits has changed to `value`. `byTime` is true when they came with time alone,
// which isn't celebrated.
struct ChangeEnergyNote : Notification {
  static constexpr const char* NAME = "ChangeEnergy";
  explicit ChangeEnergyNote(int value, bool byTime = false)
      : Notification(NAME), value(value), byTime(byTime) {}
  int value;
  bool byTime;
};

// The shop has applied bonuses, so the credit gauge may have another maximum.
struct UpdateTotalEnergyValueNote : Notification {
  static constexpr const char* NAME = "UpdateEnergyTimerNote";
  UpdateTotalEnergyValueNote() : Notification(NAME) {}
};

// An extension of the credit gauge has begun or ended. `status` tells which ones are active now: 0 none, 1
// the temporary one, 2 the permanent one, 3 both.
struct ExtensionEnergyNote : Notification {
  static constexpr const char* NAME = "ExtensionEneryNote";
  explicit ExtensionEnergyNote(int status = -1) : Notification(NAME), status(status) {}
  int status;
};

// New credits that were held back for a present may be counted on the gauge now. `from` is the place on the
// stage where the player sees them come out of the present; without it they aren't shown.
struct GainShownNote : Notification {
  static constexpr const char* NAME = "GainShownNote";
  explicit GainShownNote(std::optional<Point> from = {}) : Notification(NAME), from(from) {}
  std::optional<Point> from;
};

// Shows or hides the panel with the player's credits.
struct EnergyPanelShowHideNote : Notification {
  static constexpr const char* NAME = "EnergyPanelShowHideNote";
  static constexpr int S_SHOW = 1, S_HIDE = 2;
  static constexpr Param<int> COUNT{"count"};     // the number that the panel shows
  static constexpr Param<bool> SLIDES{"slides"};  // whether the panel slides out together with the map
  explicit EnergyPanelShowHideNote(int state, Params params = {})
      : Notification(NAME), state(state), params(std::move(params)) {}
  int state;
  Params params;
};

}  // namespace quorbel

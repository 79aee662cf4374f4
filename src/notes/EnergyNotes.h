#pragma once

#include <optional>

#include "core/Notification.h"
#include "core/Params.h"
#include "stage/Geometry.h"

namespace quorbel {

// The player has so many credits now. What time alone has brought is no event, however long he was away.
struct ChangeEnergyNote : Notification {
  static constexpr const char* NAME = "ChangeEnergy";
  explicit ChangeEnergyNote(int value, bool byTime = false)
      : Notification(NAME), value(value), byTime(byTime) {}
  int value;
  bool byTime;
};

// The shop has applied bonuses: the gauge may have another maximum.
struct UpdateTotalEnergyValueNote : Notification {
  static constexpr const char* NAME = "UpdateEnergyTimerNote";
  UpdateTotalEnergyValueNote() : Notification(NAME) {}
};

// Extensions of the gauge have begun or ended: 0 none, 1 the temporary one, 2 the permanent one, 3 both.
struct ExtensionEnergyNote : Notification {
  static constexpr const char* NAME = "ExtensionEneryNote";
  explicit ExtensionEnergyNote(int status = -1) : Notification(NAME), status(status) {}
  int status;
};

// What was bought or given comes out of its present at this place of the stage, or won't be shown: now it may
// be counted.
struct GainShownNote : Notification {
  static constexpr const char* NAME = "GainShownNote";
  explicit GainShownNote(std::optional<Point> from = {}) : Notification(NAME), from(from) {}
  std::optional<Point> from;
};

// Shows or hides the panel of credits.
struct EnergyPanelShowHideNote : Notification {
  static constexpr const char* NAME = "EnergyPanelShowHideNote";
  static constexpr int S_SHOW = 1, S_HIDE = 2;
  static constexpr Param<int> COUNT{"count"};     // the number to begin with
  static constexpr Param<bool> SLIDES{"slides"};  // it leaves with the map
  explicit EnergyPanelShowHideNote(int state, Params params = {})
      : Notification(NAME), state(state), params(std::move(params)) {}
  int state;
  Params params;
};

}  // namespace quorbel

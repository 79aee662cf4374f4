#pragma once

#include "core/Notification.h"
#include "core/Params.h"

namespace quorbel {

// Opens the settings panel on a page, or closes it.
struct ShowSettingsNote : Notification {
  static constexpr const char* NAME = "showSettings";
  static constexpr const char *NEWS = "News", *CLOSED = "Closed";
  static constexpr Param<std::string> PAGE{"name"};  // NEWS or CLOSED
  static constexpr Param<int> PANEL{"panel"};        // which panel of the news opens, 0 to 3
  explicit ShowSettingsNote(Params params)
      : Notification(NAME), params(std::move(params)), screenName(this->params.get(PAGE)) {}
  static ShowSettingsNote closed() { return ShowSettingsNote({PAGE(CLOSED)}); }
  Params params;
  std::string screenName;
};

// The settings panel opens or is being dragged (true), or it closes (false).
struct SettingsUpdateNote : Notification {
  static constexpr const char* NAME = "SettingsUpdateNote";
  explicit SettingsUpdateNote(bool status) : Notification(NAME), status(status) {}
  bool status;
};

// How far the settings panel is open. Only the panel itself writes this.
struct SettingsPanelState {
  static constexpr const char *CLOSE = "close", *FAST = "fast", *FULL = "full";
  static inline std::string type = CLOSE;
};

// Shows or hides the exclamation mark on the settings panel's button for the news ("news") or the badges
// ("badge").
struct ShowExclamPointOnSettingsNote : Notification {
  static constexpr const char* NAME = "ShowExclamPointOnSettings";
  ShowExclamPointOnSettingsNote(std::string exclamationPosition, bool value)
      : Notification(NAME), exclamationPosition(std::move(exclamationPosition)), value(value) {}
  std::string exclamationPosition;
  bool value;
};

// Closes the settings panel and keeps it closed (true), or lets the player open it again (false).
struct LockSettingsNote : Notification {
  static constexpr const char* NAME = "LockSettingsNote";
  explicit LockSettingsNote(bool value) : Notification(NAME), value(value) {}
  bool value;
};

// The player wants to begin anew, so his progress, bonuses and identity are reset.
struct ReinitNote : Notification {
  static constexpr const char* NAME = "ReinitNote";
  ReinitNote() : Notification(NAME) {}
};

}  // namespace quorbel

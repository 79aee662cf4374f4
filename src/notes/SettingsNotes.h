#pragma once

#include "core/Notification.h"
#include "core/Params.h"

namespace quorbel {

// Opens the settings panel on a page, or closes it.
struct ShowSettingsNote : Notification {
  static constexpr const char* NAME = "showSettings";
  static constexpr const char *NEWS = "News", *CLOSED = "Closed";
  static constexpr Param<std::string> PAGE{"name"};  // one of those
  static constexpr Param<int> PANEL{"panel"};        // of the news, 0 to 3
  explicit ShowSettingsNote(Params params)
      : Notification(NAME), params(std::move(params)), screenName(this->params.get(PAGE)) {}
  static ShowSettingsNote closed() { return ShowSettingsNote({PAGE(CLOSED)}); }
  Params params;
  std::string screenName;
};

// The panel has opened or begins to move (true), or has closed (false).
struct SettingsUpdateNote : Notification {
  static constexpr const char* NAME = "SettingsUpdateNote";
  explicit SettingsUpdateNote(bool status) : Notification(NAME), status(status) {}
  bool status;
};

// How far the panel is open; written by the panel alone.
struct SettingsPanelState {
  static constexpr const char *CLOSE = "close", *FAST = "fast", *FULL = "full";
  static inline std::string type = CLOSE;
};

// Shows or hides the exclamation mark at "news" or "badge".
struct ShowExclamPointOnSettingsNote : Notification {
  static constexpr const char* NAME = "ShowExclamPointOnSettings";
  ShowExclamPointOnSettingsNote(std::string exclamationPosition, bool value)
      : Notification(NAME), exclamationPosition(std::move(exclamationPosition)), value(value) {}
  std::string exclamationPosition;
  bool value;
};

// The settings panel closes and stays closed (true), or can be opened again.
struct LockSettingsNote : Notification {
  static constexpr const char* NAME = "LockSettingsNote";
  explicit LockSettingsNote(bool value) : Notification(NAME), value(value) {}
  bool value;
};

// The player wants to begin anew: progress, bonuses and identity are reset.
struct ReinitNote : Notification {
  static constexpr const char* NAME = "ReinitNote";
  ReinitNote() : Notification(NAME) {}
};

}  // namespace quorbel

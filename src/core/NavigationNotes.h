#pragma once

#include <string>

#include "core/Notification.h"
#include "core/Params.h"

namespace quorbel {

// Shows a screen. `params` are copied onto it once it is on the stage.
struct ShowScreenNote : Notification {
  static constexpr const char* NAME = "showScreenNote";
  ShowScreenNote(std::string screenName, Params params = {}, bool hide = true,
                 bool savePrevScreenToStack = true)
      : Notification(NAME),
        screenName(std::move(screenName)),
        params(std::move(params)),
        hidePreviousScreen(hide),
        savePrevScreenToStack(savePrevScreenToStack) {}
  std::string screenName;
  Params params;
  bool hidePreviousScreen, savePrevScreenToStack;
};

// Back to the screen before this one. `params` are for the map, if that is it.
struct ShowPreviousScreenNote : Notification {
  static constexpr const char* NAME = "ShowPreviousScreen";
  explicit ShowPreviousScreenNote(Params params = {}, bool hide = true)
      : Notification(NAME), params(std::move(params)), hidePreviousScreen(hide) {}
  Params params;
  bool hidePreviousScreen;
};

// Shows a popup above everything.
struct ShowPopupNote : Notification {
  static constexpr const char* NAME = "ShowPopupNote";
  // Given, whatever its value, it refreshes a popup that is already up. It leaves the bag.
  static constexpr Param<bool> FORCE_UPDATE{"forceUpdate"};
  ShowPopupNote(std::string popupName, Params bag = {})
      : Notification(NAME), popupName(std::move(popupName)), params(std::move(bag)) {
    forceUpdate = params.has(FORCE_UPDATE.name);
    params.erase(FORCE_UPDATE.name);
  }
  std::string popupName;
  Params params;
  bool forceUpdate;
};

// Hides one popup, or all.
struct HidePopupNote : Notification {
  static constexpr const char* NAME = "HidePopupNote";
  static constexpr const char* ALL = "All";
  static constexpr Param<std::string> EXCEPT{"except"};  // the one that stays
  explicit HidePopupNote(std::string popupName, Params params = {})
      : Notification(NAME), screenName(std::move(popupName)), params(std::move(params)) {}
  std::string screenName;
  Params params;
};

// Destroys a screen or popup that is no longer shown; the next request builds a new one.
struct RemoveViewInstanceNote : Notification {
  static constexpr const char* NAME = "RemoveViewInstanceNote";
  static constexpr int TYPE_POPUP = 1, TYPE_SCREEN = 2;
  RemoveViewInstanceNote(std::string instName, int instType)
      : Notification(NAME), instName(std::move(instName)), instType(instType) {}
  std::string instName;
  int instType;
};

// A popup or the settings panel has gone: the screen below reports itself again.
struct UpdateCurrentScreenTagNote : Notification {
  static constexpr const char* NAME = "updateCurrentScreenTagNote";
  explicit UpdateCurrentScreenTagNote(std::string popupName = "", bool notForScreen = false)
      : Notification(NAME), popupName(std::move(popupName)), notForScreen(notForScreen) {}
  std::string popupName;
  bool notForScreen;
};

// The player looks at this page now, for the audience measurement.
struct PageTagNote : Notification {
  static constexpr const char* NAME = "PageTagNote";
  explicit PageTagNote(std::string tag) : Notification(NAME), tag(std::move(tag)) {}
  std::string tag;
};

// The game has left the front ("deactivate") or is back there ("activate"), never twice the same in a row.
struct AppActivateDeactivateNote : Notification {
  static constexpr const char *NAME = "AppActivateDeactivateNote", *ACTIVATE = "activate",
                              *DEACTIVATE = "deactivate";
  explicit AppActivateDeactivateNote(std::string eventType)
      : Notification(NAME), eventType(std::move(eventType)) {}
  std::string eventType;
};

}  // namespace quorbel

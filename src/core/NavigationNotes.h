#pragma once

#include <string>

#include "core/Notification.h"
#include "core/Params.h"

namespace quorbel {

// Shows a screen, which gets `params` once it is on the stage (see BaseScreen::param()).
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

// Goes back to the screen before this one. If that is the map, it gets `params`.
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
  // If this parameter is given, whatever its value, a popup that is shown already gets `params`, too. The
  // popup doesn't get this one.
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
  static constexpr Param<std::string> EXCEPT{"except"};  // with ALL: the popup that stays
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

// A popup or the settings panel has gone. The screen below tells the audience measurement again what the
// player sees.
struct UpdateCurrentScreenTagNote : Notification {
  static constexpr const char* NAME = "updateCurrentScreenTagNote";
  explicit UpdateCurrentScreenTagNote(std::string popupName = "", bool notForScreen = false)
      : Notification(NAME), popupName(std::move(popupName)), notForScreen(notForScreen) {}
  std::string popupName;
  bool notForScreen;
};

// Tells the audience measurement which page the player sees.
struct PageTagNote : Notification {
  static constexpr const char* NAME = "PageTagNote";
  explicit PageTagNote(std::string tag) : Notification(NAME), tag(std::move(tag)) {}
  std::string tag;
};

// The game has gone to the background ("deactivate") or has come back to the front ("activate"). The two
// always take turns.
struct AppActivateDeactivateNote : Notification {
  static constexpr const char *NAME = "AppActivateDeactivateNote", *ACTIVATE = "activate",
                              *DEACTIVATE = "deactivate";
  explicit AppActivateDeactivateNote(std::string eventType)
      : Notification(NAME), eventType(std::move(eventType)) {}
  std::string eventType;
};

}  // namespace quorbel

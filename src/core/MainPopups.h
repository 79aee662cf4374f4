#pragma once

namespace quorbel {

// The names of popups that lower folders show or know, and of the settings panel.
struct MainPopups {
  static constexpr const char *SETTINGS = "SettingsPanel", *HOW_TO_PLAY = "HowToPlayPopup", *FAQ = "FaqPopup",
                              *START_ANEW = "ReinitialisationPopup", *SIGN_IN = "FTUELoginPopup",
                              *ASK_FRIENDS = "RequestSendPopup", *INVITE_FRIENDS = "InviteFriendPopup";
};

}  // namespace quorbel

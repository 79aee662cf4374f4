#pragma once

namespace quorbel {

// Names of popups that folders below their own show or know, too, and of the settings panel.
struct MainPopups {
  static constexpr const char *SETTINGS = "SettingsPanel", *HOW_TO_PLAY = "HowToPlayPopup", *FAQ = "FaqPopup",
                              *START_ANEW = "ReinitialisationPopup", *SIGN_IN = "FTUELoginPopup",
                              *ASK_FRIENDS = "RequestSendPopup", *INVITE_FRIENDS = "InviteFriendPopup";
};

}  // namespace quorbel

#pragma once

#include "core/Notification.h"
#include "device/Value.h"
#include "server/ApiEnum.h"

namespace quorbel {

// Tells whether a duel begins that the player has just accepted.
struct MultiplayerAPIStatusNote : Notification {
  static constexpr const char* NAME = "MultiplayerAPIStatusNote";
  static constexpr int S_REQUEST_OK = 1;  // the duel begins
  static constexpr int S_REQUEST_KO = 2;  // it can't, mostly as the server refuses it or is out of reach
  static constexpr int S_NO_THEMES = 3;   // the game refuses it, as this device lacks its questions
  explicit MultiplayerAPIStatusNote(int status, Value data = {})
      : Notification(NAME), status(status), data(std::move(data)) {}
  bool statusIsOK() const { return status == S_REQUEST_OK; }
  std::string api = ApiEnum::MULTIPLAYER_START;
  int status;
  Value data;  // the server's reply, if any
};

}  // namespace quorbel

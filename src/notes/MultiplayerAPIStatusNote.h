#pragma once

#include "core/Notification.h"
#include "device/Value.h"
#include "server/ApiEnum.h"

namespace quorbel {

// Whether the duel can begin that the player wanted to attack by its id.
struct MultiplayerAPIStatusNote : Notification {
  static constexpr const char* NAME = "MultiplayerAPIStatusNote";
  static constexpr int S_REQUEST_OK = 1;  // the game starts
  static constexpr int S_REQUEST_KO = 2;  // the server refused, or was out of reach
  static constexpr int S_NO_THEMES = 3;   // this device lacks its questions; the duel was refused
  explicit MultiplayerAPIStatusNote(int status, Value data = {})
      : Notification(NAME), status(status), data(std::move(data)) {}
  bool statusIsOK() const { return status == S_REQUEST_OK; }
  std::string api = ApiEnum::MULTIPLAYER_START;
  int status;
  Value data;  // the server's reply, if any
};

}  // namespace quorbel

#pragma once

#include "core/Notification.h"

namespace quorbel {

// The progress was compared with the server's copy.
struct SyncStatusNote : Notification {
  static constexpr const char* NAME = "SyncStatusnote";
  static constexpr int STATUS_OK = 1, STATUS_HAVE_NEW_RESULT = 2;  // 2: better results came from there
  explicit SyncStatusNote(int status, std::any data = {})
      : Notification(NAME, std::move(data)), status(status) {}
  int status;
};

// The map forgets what it shows and builds itself anew.
struct ReinitMapNote : Notification {
  static constexpr const char* NAME = "ReinitMapNote";
  ReinitMapNote() : Notification(NAME) {}
};

// A bought next level is open.
struct OpenNextLevelNote : Notification {
  static constexpr const char* NAME = "OpenNextLevelNote";
  OpenNextLevelNote() : Notification(NAME) {}
};

}  // namespace quorbel

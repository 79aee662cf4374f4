#pragma once

namespace quorbel {

// What comparing the device's copy with the server's has shown. Both may hold something better.
struct SyncResult {
  bool needSave = false;          // the device does: the server must get it
  bool wasBetterResults = false;  // the server did: the device has taken it

  SyncResult& operator|=(const SyncResult& other) {
    needSave |= other.needSave, wasBetterResults |= other.wasBetterResults;
    return *this;
  }
};

}  // namespace quorbel

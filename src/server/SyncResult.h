#pragma once

namespace quorbel {

// The result of comparing a record on this device with the server's copy. Each may hold something better than
// the other.
struct SyncResult {
  bool needSave = false;          // the device has something better, which the server must get
  bool wasBetterResults = false;  // the server had something better, which the device has taken

  SyncResult& operator|=(const SyncResult& other) {
    needSave |= other.needSave, wasBetterResults |= other.wasBetterResults;
    return *this;
  }
};

}  // namespace quorbel

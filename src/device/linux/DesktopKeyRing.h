#pragma once

#include <gio/gio.h>

#include <atomic>
#include <optional>

#include "device/KeyRing.h"

namespace quorbel {

// The key ring of a Linux desktop, which is spoken to over its message bus.
class DesktopKeyRing : public KeyRing {
 public:
  DesktopKeyRing() : patience_(g_cancellable_new()) {}
  ~DesktopKeyRing() override { g_object_unref(patience_); }

  bool exists() const override;
  std::string key(const std::string& name, std::size_t size) override;
  bool isAsking() const override { return isAsking_; }
  void giveUp() override { g_cancellable_cancel(patience_); }

 private:
  std::optional<bool> isLocked() const;  // nothing if the key ring doesn't answer
  std::string find(const std::string& name, bool& failed) const;
  std::string make(const std::string& name, std::size_t size) const;

  GCancellable* patience_;
  std::atomic<bool> isAsking_ = false;
};

}  // namespace quorbel

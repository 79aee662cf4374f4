#pragma once

#include <atomic>
#include <thread>

#include "device/Clock.h"
#include "device/EventLoop.h"
#include "device/KeyRing.h"
#include "device/Secrets.h"

namespace quorbel {

// A key ring that doesn't answer while the test lets it sleep.
struct ScriptedKeyRing : KeyRing, Object {
  std::atomic<bool> sleeps = false, asks = false;
  std::vector<std::string> names;  // the keys that it was asked for
  bool ready = false;              // the game may go on

  static std::shared_ptr<ScriptedKeyRing> install() {
    const auto ring = make<ScriptedKeyRing>();
    KeyRing::use(ring);
    return ring;
  }
  ~ScriptedKeyRing() override { sleeps = false; }

  bool exists() const override { return true; }
  bool isAsking() const override { return asks; }
  std::string key(const std::string& name, std::size_t size) override {
    names.push_back(name);
    while (sleeps) std::this_thread::sleep_for(std::chrono::milliseconds(1));
    return std::string(size, 'k');
  }
  // Asks for the keys as the game's start does, and waits until the game may go on. Returns how long that
  // took, in milliseconds.
  std::int64_t start(std::int64_t atMost = 10'000) {
    const std::int64_t began = Clock::uptime();
    ready = false;
    Secrets::prepare({this, [this] { ready = true; }});
    while (!ready && Clock::uptime() - began < atMost) {
      if (!sleeps) EventLoop::settle();  // however busy the machine is, it answers at once
      Clock::advance(100);
      EventLoop::turn();
    }
    return Clock::uptime() - began;
  }
};

}  // namespace quorbel

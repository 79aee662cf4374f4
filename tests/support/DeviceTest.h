#pragma once

#include <gtest/gtest.h>

#include <cstdlib>
#include <ctime>
#include <filesystem>
#include <memory>
#include <string>
#include <vector>

#include "device/Callback.h"
#include "device/Clock.h"
#include "device/EventLoop.h"
#include "device/Files.h"
#include "device/Http.h"
#include "device/Random.h"
#include "device/Store.h"

namespace quorbel {

// Base of tests: the built assets, a data folder of its own, a clock that only moves when told, fixed chance.
class DeviceTest : public testing::Test {
 protected:
  DeviceTest() {
    std::string folder = (std::filesystem::temp_directory_path() / "quorbel-test-XXXXXX").string();
    data_ = mkdtemp(folder.data());
    Files::init((std::filesystem::current_path() / "build/assets").string(), data_);
    Clock::manual(1767225600000);  // 2026-01-01 00:00 UTC
    setenv("TZ", "UTC", 1);        // wherever the tests run
    tzset();
    Random::seed(1);
    Store::forgetAll();
  }
  ~DeviceTest() override {
    Http::closeAll();
    Files::failWrite(0);
    std::filesystem::remove_all(data_);
  }

  // Lets time pass, and waits for what other threads are working on.
  void pass(int milliseconds) {
    EventLoop::guarded([milliseconds] {
      EventLoop::settle();
      Clock::advance(milliseconds);
      EventLoop::turn();
    });
  }

  std::string data_;
};

// Owner of callbacks: its log tells what was called and in which order.
struct Listener : Object {
  std::vector<std::string> log;
  template <class... Args>
  Callback<Args...> notes(const std::string& word) {
    return {this, [this, word] { log.push_back(word); }};
  }
};

}  // namespace quorbel

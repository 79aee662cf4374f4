#include <gtest/gtest.h>

#include <cstdlib>

#include "app/development/pretendServices.h"

namespace quorbel {

namespace {

// Nobody sees or hears what tests play, also when one is started by hand, and each draws on one core. They
// have the services of a phone, unless they take them away.
struct TestMachine : testing::Environment {
  void SetUp() override {
    setenv("SDL_VIDEODRIVER", "offscreen", 0);
    setenv("SDL_AUDIODRIVER", "dummy", 0);
    setenv("LP_NUM_THREADS", "1", 0);
    pretendServices(true);
  }
};
[[maybe_unused]] const auto* environment = testing::AddGlobalTestEnvironment(new TestMachine);

}  // namespace

}  // namespace quorbel

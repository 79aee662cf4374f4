#include "app/start/Machine.h"

#include <unistd.h>

#include "support/DeviceTest.h"

using namespace quorbel;

namespace {

struct MachineTest : DeviceTest {
  void start(const char* assets) {
    setenv("DISPLAY", ":gone", 1);
    setenv("QUORBEL_ASSETS", assets, 1);
    Options options;
    options.data = data_;
    ::_exit(openMachine(options));
  }
};

TEST_F(MachineTest, WhoseGameCantBeShownIsToldWhy) {
  EXPECT_EXIT(start("build/assets"), testing::ExitedWithCode(0), "the display doesn't answer");
  EXPECT_EXIT(start("nowhere"), testing::ExitedWithCode(0), "files are missing: nowhere");
}

}  // namespace

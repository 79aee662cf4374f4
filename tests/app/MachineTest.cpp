#include "app/start/Machine.h"

#include <unistd.h>

#include "support/DeviceTest.h"

using namespace quorbel;

namespace {

using MachineTest = DeviceTest;

TEST_F(MachineTest, NobodyWaitsForAWindowOnADisplayThatIsGone) {
  const auto start = [&] {
    setenv("DISPLAY", ":gone", 1);
    Options options;
    options.data = data_;
    ::_exit(openMachine(options));
  };
  EXPECT_EXIT(start(), testing::ExitedWithCode(0), "the display doesn't answer");
}

}  // namespace

#include "device/linux/DesktopMailbox.h"
#include "support/DeviceTest.h"

using namespace quorbel;

namespace {

using MailboxTest = DeviceTest;

// However long the path of the folder is.
TEST_F(MailboxTest, ASecondStartReachesTheProgramThatRuns) {
  const std::string folder = data_ + "/" + std::string(150, 'x');
  Files::makeFolder(folder);
  std::string heard;
  DesktopMailbox running, later;
  EXPECT_FALSE(running.deliver(folder, "first", [&](const std::string& text) { heard += text; }));
  EXPECT_TRUE(later.deliver(folder, "second", {}));
  EventLoop::turn();
  EXPECT_EQ(heard, "second");
  running.close();
  EXPECT_FALSE(later.deliver(folder, "third", {})) << "nobody runs any more";
  later.close();
}

TEST_F(MailboxTest, NoStartWaitsForARunningProgramThatHangs) {
  DesktopMailbox running;
  EXPECT_FALSE(running.deliver(data_, "first", [](const std::string&) {}));
  for (int starts = 0; starts < 20; ++starts) EXPECT_TRUE(DesktopMailbox().deliver(data_, "again", {}));
  running.close();
}

}  // namespace

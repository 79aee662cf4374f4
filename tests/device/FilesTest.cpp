#include <fcntl.h>
#include <unistd.h>

#include "support/DeviceTest.h"

using namespace quorbel;

namespace {

using FilesTest = DeviceTest;

// Else what a library prints would stand among the player's records.
TEST_F(FilesTest, NoFileStandsWhereTheProgramPrints) {
  const auto startWithoutOutputs = [&] {
    for (const int stream : {0, 1, 2}) ::close(stream);
    Files::init(Files::assets(), data_);
    ::_exit(::open(data_.c_str(), O_RDONLY) > STDERR_FILENO ? 0 : 1);
  };
  EXPECT_EXIT(startWithoutOutputs(), testing::ExitedWithCode(0), "");
}

TEST_F(FilesTest, WhoeverReadsTheOutputsMayGo) {
  const auto printToNobody = [&] {
    Files::init(Files::assets(), data_);
    int ends[2];
    if (::pipe(ends) != 0 || ::close(ends[0]) != 0) ::_exit(2);
    ::_exit(::write(ends[1], "x", 1) < 0 ? 0 : 1);
  };
  EXPECT_EXIT(printToNobody(), testing::ExitedWithCode(0), "");
}

}  // namespace

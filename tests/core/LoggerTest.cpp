#include "core/Logger.h"

#include "device/Log.h"
#include "support/DeviceTest.h"

using namespace quorbel;

namespace {

using LoggerTest = DeviceTest;

TEST_F(LoggerTest, FileTakesEverythingButSecrets) {
  Logger::logToFile("too early");
  Logger::open(data_);
  Logger::logToFile("[ROOT]", 3, "https://quiz.example/api?token=S3CRET");
  logLine("console");
  Logger::open(data_, false);
  logLine("too late");
  const std::string log = Files::read(data_ + "/log.txt").value_or("");
  EXPECT_NE(log.find(":[ROOT], 3, https://quiz.example/api?***\n"), std::string::npos) << log;
  EXPECT_NE(log.find(":console\n"), std::string::npos) << log;
  EXPECT_EQ(log.find("too"), std::string::npos) << log;
}

}  // namespace

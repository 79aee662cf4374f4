#include "device/OpenAddress.h"

#include <gtest/gtest.h>

using namespace quorbel;

TEST(OpenAddressTest, OnlyPagesMailsAndStores) {
  std::vector<std::string> opened;
  recordAddresses(&opened);
  const std::vector<std::string> good{"https://quiz.example/faq", "http://quiz.example",
                                      "mailto:a@quiz.example", "market://details?id=x",
                                      "itms-apps://quiz.example/app/id1"};
  for (const auto& address : good) EXPECT_TRUE(openAddress(address)) << address;
  for (const char* address : {"", "file:///etc/passwd", "javascript:alert(1)", "--help",
                              " https://quiz.example", "https://quiz.example/\nrm", "ssh://quiz.example"})
    EXPECT_FALSE(openAddress(address)) << address;
  recordAddresses(nullptr);
  EXPECT_EQ(opened, good);
}

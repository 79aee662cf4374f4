#include "device/Callback.h"

#include <gtest/gtest.h>

#include "device/Log.h"

using namespace quorbel;

namespace {

struct Hasty : Object {
  Hasty() : click{this, [] {}} {}
  Callback<> click;
};

TEST(CallbackTest, TheLogTellsWhoMadeOneInAConstructor) {
  logToConsole(true);
  EXPECT_DEATH(make<Hasty>(), "make it in build.*Hasty");
}

}  // namespace

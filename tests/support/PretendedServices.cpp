// Tests play on a machine with the services of a phone, unless they take them away.
#include <gtest/gtest.h>

#include "app/development/pretendServices.h"

namespace quorbel {

namespace {

struct PretendedServices : testing::Environment {
  void SetUp() override { pretendServices(true); }
};
[[maybe_unused]] const auto* environment = testing::AddGlobalTestEnvironment(new PretendedServices);

}  // namespace

}  // namespace quorbel

// Tests play with the tutorial behind them, unless they begin it themselves.
#include <gtest/gtest.h>

#include "tutorial/Tutorial.h"

namespace quorbel {

namespace {

struct CompleteTutorial : testing::Environment {
  void SetUp() override { Tutorial::instance().begin(TutorialStep::COUNT_PHASES); }
};
[[maybe_unused]] const auto* environment = testing::AddGlobalTestEnvironment(new CompleteTutorial);

}  // namespace

}  // namespace quorbel

#include "core/Constants.h"
#include "core/ContentRows.h"
#include "support/DeviceTest.h"

using namespace quorbel;

namespace {

Value row(const char* name, Value value) { return Value::Map{{"name", name}, {"value", std::move(value)}}; }

TEST(GameConstTest, ConvertsAndMerges) {
  const char* hours = GameConst::PARAM_TEMPORARY_EXTENSION_TIME_LIMIT;
  Constants::setGameConstants({row("a", 2.7), row("b", -3), row("c", "abc"), row("d", "4"), row("d", 5),
                               row(hours, "1.5"), row(GameConst::PARAM_TIME_GAUGE, 300)});
  Constants::setGameConstants({row(hours, 6)});
  const std::pair<const char*, double> cases[] = {{"a", 2}, {"b", 0}, {"c", 0}, {"d", 5}, {hours, 6}};
  for (const auto& [name, value] : cases) EXPECT_EQ(Constants::getGameConst(name).number(-1), value) << name;
  EXPECT_TRUE(Constants::getGameConst("missing").isNull());
  EXPECT_EQ(Constants::ENERGY_TIME_TO_RECHARGE(), 300000);
}

TEST(GameConstTest, TellsWhenAReadSucceededOrFailed) {
  auto listener = make<Listener>();
  for (const bool works : {true, false}) {
    ContentRows::query = [=](const std::string&, Database::OnRows done, Database::OnError failed) {
      works ? done({}) : failed({"busy", "", 5});
    };
    auto values = make<GameConst>();
    for (const char* event : {"complete", "error"})
      values->addEventListener(event, listener->notes<const Event&>(event));
    values->init();
  }
  EXPECT_EQ(listener->log, (std::vector<std::string>{"complete", "error"}));
  ContentRows::query = nullptr;
}

}  // namespace

#include "server/login/PersonalRecords.h"

#include <map>

#include "core/SOEnum.h"
#include "device/Journal.h"
#include "support/DeviceTest.h"

namespace quorbel {

namespace {

struct PersonalRecordsTest : DeviceTest {
  static constexpr const char* HIS[] = {SOEnum::PROGRESS_SO_NAME, SOEnum::MULTIPLAYER_DD_CREATE};

  static std::string player() { return Store::open("identity")->get("user").text(); }
  static void logIn(const std::string& user) {
    PersonalRecords::change(player(), user);
    Store::open("identity")->save(Value::Map{{"user", user}});
    PersonalRecords::finish(user);
  }
  static void restart() {
    Journal::endAtWrite(0);
    Store::forgetAll();
    PersonalRecords::finish(player());
  }
};

}  // namespace

TEST_F(PersonalRecordsTest, EverybodyKeepsHisOwnWhereverTheGameEnds) {
  EventLoop::onError([](const std::string&) {});
  Store::open("identity")->save(Value::Map{{"user", "alex"}});
  std::map<std::string, int> won;
  int ends = 0;
  for (int turn = 0; turn < 200; ++turn) {
    ++won[player()];
    for (const char* store : HIS) Store::open(store)->save(Value::Map{{"won", won[player()]}});
    const char* next = std::vector{"alex", "hugo", "camille"}[std::size_t(Random::below(3))];
    if (next == player()) continue;
    Journal::endAtWrite(1 + turn % 20);
    EventLoop::guarded([next] { logIn(next); });
    ends += Journal::hasEnded();
    if (Journal::hasEnded() || Random::below(2)) restart();
    Journal::endAtWrite(0);
    for (const char* store : HIS)
      ASSERT_EQ(Store::open(store)->get("won").integer(), won[player()]) << player() << ", turn " << turn;
  }
  EXPECT_GT(ends, 50);
  EXPECT_EQ(won.size(), 3u);
}

}  // namespace quorbel

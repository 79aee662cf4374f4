#include "device/EventDispatcher.h"

#include "support/DeviceTest.h"

using namespace quorbel;

namespace {

using Words = std::vector<std::string>;

struct Button : Listener {
  void onClick() { log.push_back("click"); }
};

TEST(EventDispatcherTest, TheSameMethodOfTheSameObjectIsOneListener) {
  auto source = make<EventDispatcher>();
  auto a = make<Button>(), b = make<Button>();
  for (int i = 0; i < 2; ++i) source->addEventListener("click", {a.get(), &Button::onClick});
  source->addEventListener("click", {b.get(), &Button::onClick});
  source->dispatchEvent("click");
  source->removeEventListener("click", {a.get(), &Button::onClick});
  source->dispatchEvent("click");
  EXPECT_EQ(a->log.size(), 1u);
  EXPECT_EQ(b->log.size(), 2u);
}

TEST(EventDispatcherTest, ListenersMayEndEverythingWhileTheyAreCalled) {
  auto source = make<EventDispatcher>();
  auto listener = make<Listener>(), gone = make<Listener>();
  std::weak_ptr<EventDispatcher> watched = source;
  source->addEventListener("close", {listener.get(), [&] {
                                       listener->log.push_back("first");
                                       gone = nullptr;
                                       source = nullptr;
                                     }});
  source->addEventListener("close", gone->notes<const Event&>("gone"));
  source->addEventListener("close", listener->notes<const Event&>("last"));
  source->dispatchEvent("close");
  EXPECT_EQ(listener->log, (Words{"first", "last"}));
  EXPECT_TRUE(watched.expired());
}

}  // namespace

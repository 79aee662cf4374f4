/*
 * Asks a test backend for the published version and counts the popups that the check causes. The
 * cases share one memory of what was announced, so their order matters: 1.10.0 is shown once and
 * then kept quiet until 1.12.0 is newer again.
 */
#include "server/CheckNewVersion.h"

#include "core/NavigationNotes.h"
#include "server/ServerTest.h"

namespace quorbel {

struct PopupCounter : Core {
  int popups = 0;
  void build() override {
    listen<ShowPopupNote>([this] { ++popups; });
  }
};

TEST_F(ServerTest, EachNewVersionIsAnnouncedOnce) {
  // The parts are compared as numbers: 1.10.0 is newer than 1.9.5, although as text it would come
  // first.
  const struct {
    const char *published, *local;
    bool shown;
  } cases[] = {{"1.10.0", "1.9.5", true},
               {"1.10.0", "1.9.5", false},
               {"1.11.0", "1.11.0", false},
               {"1.12.0", "1.9.5", true},
               {"1.11.0", "1.12.0", false}};
  const auto counter = make<PopupCounter>();
  for (const auto& [published, local, shown] : cases) {
    backend_.announce(published, "Du neuf");
    const auto check = make<CheckNewVersion>();
    check->execute("linux", local);
    ASSERT_TRUE(waitFor([&] { return check->hasAnswer(); }));
    // Set back once the answer is there, so that the popups counted are those of check().
    counter->popups = 0;
    EXPECT_EQ(check->check(), shown) << published;
    EXPECT_EQ(counter->popups, int(shown));
  }
}

}  // namespace quorbel

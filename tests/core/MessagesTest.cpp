#include "core/AbstractCommand.h"
#include "core/NavigationNotes.h"
#include "support/DeviceTest.h"

using namespace quorbel;

namespace {

using Words = std::vector<std::string>;

struct Ring : Notification {
  static constexpr const char* NAME = "ring";
  Ring() : Notification(NAME) {}
};

struct Part : Core {
  using Core::listen, Core::stopListening;
  void hear(const Ring&) { log->push_back(word); }
  void leave(const Ring& ring) {
    hear(ring);
    stopListening(&Part::leave);
  }
  Words* log = nullptr;
  std::string word;
};

class NotesTest : public testing::Test {
 protected:
  std::shared_ptr<Part> part(const std::string& word) {
    auto made = make<Part>();
    made->log = &log_, made->word = word;
    return made;
  }
  Words ring() {
    log_.clear();
    a_->sendNotification(Ring());
    return log_;
  }
  Words log_;
  std::shared_ptr<Part> a_ = part("A"), b_ = part("B"), c_ = part("C");
};

TEST_F(NotesTest, LeavingDuringADeliverySkipsTheNext) {
  a_->listen(&Part::leave);
  for (auto& part : {b_, c_, b_}) part->listen(&Part::hear);
  EXPECT_EQ(ring(), (Words{"A", "C"}));
  EXPECT_EQ(ring(), (Words{"B", "C"}));
}

TEST_F(NotesTest, JoiningDuringADeliveryIsHeardAtOnce) {
  a_->listen<Ring>([&] { b_->listen(&Part::hear); });
  EXPECT_EQ(ring(), Words{"B"});
}

TEST_F(NotesTest, ElementsAreReplacedUnderTheirNameAndForgottenWhenGone) {
  a_->registerWithName("map"), b_->registerWithName("map");
  EXPECT_EQ(Core::getElement("map"), b_);
  b_ = nullptr;
  EXPECT_EQ(Core::getElement("map"), nullptr);
}

struct Count : AbstractCommand {
  void execute(int& counted) { counted = ++runs; }
  int runs = 0;
};

TEST_F(NotesTest, EveryRunOfACommandIsAFreshOne) {
  int runs = 0;
  for (int i = 0; i < 2; ++i) Core::runCommand<Count>(runs);
  EXPECT_EQ(runs, 1);
}

TEST_F(NotesTest, ForceUpdateLeavesTheSendersBag) {
  constexpr Param<std::string> PAGE{"page"};
  Params bag{ShowPopupNote::FORCE_UPDATE(false), PAGE("2")};
  const ShowPopupNote note("News", bag);
  EXPECT_TRUE(note.forceUpdate);
  EXPECT_FALSE(bag.has(ShowPopupNote::FORCE_UPDATE.name));
  EXPECT_EQ(note.params.get(PAGE), "2");
  EXPECT_FALSE(ShowPopupNote("News", bag).forceUpdate);
}

}  // namespace

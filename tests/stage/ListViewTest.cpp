#include "stage/ListView.h"

#include "stage/FadingEnds.h"
#include "stage/Quad.h"
#include "support/StageTest.h"

using namespace quorbel;

namespace {

struct Row : ItemView {
  void build() override { addChild(make<Quad>(500, 80)); }
  void data(std::any value) override { data_ = std::move(value); }
  const std::any& data() const override { return data_; }
  void isSelected(bool v) override { selected = v; }
  std::any data_;
  bool selected = false;
};

class ListViewTest : public StageTest {
 protected:
  void show(ListView::Selection selection, int count) {
    ListView::Look look;
    look.gap = 20, look.paddingTop = 2, look.selection = selection;
    list_ = make<ListView>(564, 550, look, [this] {
      ++made_;
      return make<Row>();
    });
    list_->addEventListener(ListView::CHANGE, listener_->notes<const Event&>("change"));
    stage_->addChild(list_);
    for (int i = 0; i < count; ++i) list_->append(i);
  }
  std::shared_ptr<ListView> list_;
  std::shared_ptr<Listener> listener_ = make<Listener>();
  int made_ = 0;
};

TEST_F(ListViewTest, OnlyWhatIsSeenHasAView) {
  show(ListView::Selection::None, 1000);
  for (double at = 0; at < 5000; at += 70) list_->verticalScrollPosition(at);
  EXPECT_LE(made_, 8);
  list_->verticalScrollPosition(1e9);
  const auto bottom = list_->verticalScrollPosition();
  EXPECT_NEAR(bottom, 2 + 1000 * 100 - 550, 20);
}

TEST_F(ListViewTest, ShowsItsRowsWhenItBeginsBetweenTwo) {
  show(ListView::Selection::Single, 20);
  list_->verticalScrollPosition(290);
  tap(300, 530);
  EXPECT_EQ(list_->selectedIndex(), 8);
}

TEST_F(ListViewTest, FollowsTheFingerAndReturnsFromItsEnds) {
  show(ListView::Selection::Single, 20);
  finger(WindowEvent::Kind::TouchBegan, 300, 100);
  for (int y = 110; y <= 400; y += 10) finger(WindowEvent::Kind::TouchMoved, 300, y);
  frame();
  EXPECT_LT(list_->verticalScrollPosition(), -50);
  finger(WindowEvent::Kind::TouchEnded, 300, 400);
  frames(2);
  EXPECT_NEAR(list_->verticalScrollPosition(), 0, 0.5);
  EXPECT_TRUE(listener_->log.empty());  // a drag chooses nothing
}

TEST_F(ListViewTest, ATapStopsItWhileItFliesAndChoosesOnceItSeemsToStand) {
  show(ListView::Selection::Single, 100);
  const auto fling = [this] {
    finger(WindowEvent::Kind::TouchBegan, 300, 500);
    for (int y = 500; y >= 300; y -= 20) {
      finger(WindowEvent::Kind::TouchMoved, 300, y);
      frame();
    }
    finger(WindowEvent::Kind::TouchEnded, 300, 300);
    frame();
  };
  for (const double slowest : {5.0, 0.3}) {  // points a frame
    fling();
    for (double before = 0, moved = 99; moved > slowest; moved = list_->verticalScrollPosition() - before) {
      before = list_->verticalScrollPosition();
      frame();
    }
    tap(300, 100);
    EXPECT_EQ(listener_->log.size(), slowest < 1 ? 1 : 0) << slowest;
  }
}

TEST_F(ListViewTest, GlidesUnlessAFingerIsFaster) {
  show(ListView::Selection::None, 20);
  list_->glideTo(700, 1);
  frames(3);
  EXPECT_NEAR(list_->verticalScrollPosition(), 700, 0.5);
  list_->glideTo(0, 1);
  tap(300, 100);
  frames(3);
  EXPECT_NEAR(list_->verticalScrollPosition(), 700, 0.5);
}

// Also while the page it is on slides, drawn from memory.
TEST_F(ListViewTest, FadesOutWhereItGoesOn) {
  show(ListView::Selection::None, 20);
  const auto page = make<Sprite>();
  page->addChild(list_);
  stage_->addChild(page);
  const auto brightness = [this](int y) {
    stage_->draw();
    const Bitmap shown = stage_->picture();
    return int(shown.pixels()[y * shown.width() + 300] & 255);
  };
  constexpr int UPPER = 25, LOWER = 550 - UPPER;
  constexpr double HALF = FadingEnds::LENGTH / 2;
  constexpr double PALE = 255 * (1 + 3 * (UPPER - HALF) / HALF) / 4;  // half-way a quarter is left
  for (const bool slides : {false, true}) {
    list_->verticalScrollPosition(0);
    if (slides) page->flatten();
    EXPECT_EQ(brightness(UPPER), 255);
    EXPECT_NEAR(brightness(LOWER), PALE, 8);
    page->unflatten();
    list_->verticalScrollPosition(1e9);
    if (slides) page->flatten();
    EXPECT_NEAR(brightness(UPPER), PALE, 8);
    EXPECT_EQ(brightness(LOWER), 255);
  }
}

TEST_F(ListViewTest, ChoosesByTapInOrder) {
  show(ListView::Selection::Multiple, 5);
  tap(300, 250), tap(300, 50), tap(300, 450), tap(300, 250);
  EXPECT_EQ(list_->selectedItems(), (std::vector<int>{0, 4}));
  EXPECT_EQ(listener_->log.size(), 4u);
}

// Also in a last row that is not full: nothing jumps when they come.
TEST_F(ListViewTest, ItemsComeWhereTheyWereExpected) {
  std::vector<DisplayPtr> expected, rows;
  list_ = make<ListView>(2100, 300, ListView::Look{.tiled = true, .gap = 20}, [&rows] {
    rows.push_back(make<Row>());
    return std::static_pointer_cast<Row>(rows.back());
  });
  stage_->addChild(list_);
  list_->expect(6, [&expected](int) { return expected.emplace_back(make<Quad>(500, 80)); });
  for (int i = 0; i < 6; ++i) {
    list_->append(i);
    const Rectangle row = rows.back()->bounds(nullptr), place = expected[std::size_t(i)]->bounds(nullptr);
    EXPECT_NEAR(row.x, place.x, 0.01) << i;
    EXPECT_NEAR(row.y, place.y, 0.01) << i;
  }
}

// Rows of four and three: 21 leave nobody alone.
TEST_F(ListViewTest, AHoneycombHasShorterRowsBetweenItsRows) {
  const ListView::Look look{.tiled = true,
                            .gap = 20,
                            .isVirtual = false,
                            .selection = ListView::Selection::Single,
                            .honeycomb = true};
  list_ = make<ListView>(2100, 300, look, [] { return make<Row>(); });
  stage_->addChild(list_);
  list_->items(std::vector<std::any>(21, 0));
  std::vector<int> tapped;
  for (const double y : {40, 128, 216}) tap(300, y), tapped.push_back(list_->selectedIndex());
  EXPECT_EQ(tapped, (std::vector{0, 4, 7}));
  list_->verticalScrollPosition(1e9);
  tap(300, 240);
  EXPECT_EQ(list_->selectedIndex(), 18);
}

}  // namespace

#include "UiTest.h"
#include "ui/buttons/Button.h"
#include "ui/lists/ScrollableList.h"
#include "ui/lists/ScrollerEvent.h"
#include "ui/lists/scroller/BaseItemRenderer.h"

using namespace quorbel;

namespace {

struct Item : IScrollableDataVO {
  explicit Item(int number, bool removable = true) : number(number), removable_(removable) {}
  bool removable() const override { return removable_; }
  void doAction() override {}
  void dispose() override {}
  int number;
  bool removable_;
};

struct Row : IScrollableRenderer {
  bool isRemovable() const override { return cell && cell->removable(); }
  void rendererNum(int) override {}
  const ScrollableDataPtr& data() const override { return cell; }
  void data(const ScrollableDataPtr& v) override { cell = v; }
  bool active() const override { return isActive; }
  void active(bool v) override { isActive = v; }
  void width(double) override {}
  void height(double) override {}
  double height() const override { return 100; }
  ScrollableDataPtr cell;
  bool isActive = true;
};

struct Tile : scroller::BaseItemRenderer {
  void build() override { addChild(button); }
  std::shared_ptr<Button> button = make<Button>("+");
};

struct List : ScrollableList {
  using ScrollableList::ScrollableList, ScrollableList::throwVertically;
};

// 400 wide and 500 high, rows of 100.
class ListTest : public UiTest {
 protected:
  ListTest() {
    list_ = make<List>([this] {
      rows_.push_back(make<Row>());
      return rows_.back();
    });
    list_->width(400);
    list_->height(500);
    for (const char* type :
         {ScrollerEvent::GET_NEW, ScrollerEvent::GET_OLD, ScrollerRemoveEvent::REMOVE_ITEM})
      list_->addEventListener(type, listener_->notes<const Event&>(type));
    list_->addEventListener(
        ScrollerRemoveEvent::REMOVE_ITEM,
        {list_.get(), [this](const Event& event) { asked_ = std::any_cast<ScrollableDataPtr>(event.data); }});
    stage_->addChild(list_);
  }
  void fill(int count) {
    std::vector<ScrollableDataPtr> cells;
    for (int i = 0; i < count; ++i) cells.push_back(cell(i));
    list_->data(cells);
  }
  ScrollableDataPtr cell(int number, bool removable = true) {
    return make<ScrollableData>(make<Item>(number, removable));
  }
  void drag(Point from, Point to) {
    finger(Kind::TouchBegan, from.x, from.y);
    finger(Kind::TouchMoved, to.x, to.y);
    frame();
  }
  // The number shown at a height, -1: none.
  int shownAt(double y) const {
    for (const auto& row : rows_) {
      if (row->visible() && row->y() <= y && row->y() + 100 > y)
        return std::static_pointer_cast<Item>(row->cell->data())->number;
    }
    return -1;
  }

  std::shared_ptr<List> list_;
  std::vector<std::shared_ptr<Row>> rows_;
  ScrollableDataPtr asked_;
};

TEST_F(ListTest, AListFilledAnewIsSeenFromItsTop) {
  fill(15);
  list_->verticalScrollPosition(600);
  list_->throwVertically(-2);
  frame();
  list_->reset();
  for (int i = 0; i < 15; ++i) list_->addNewItemToIndex(cell(i), 0);
  frames(1);
  EXPECT_EQ(shownAt(0), 14);
}

TEST_F(ListTest, AThrowEndsWhereFrictionStopsIt) {
  const struct {
    double position, speed, maximum, target, seconds;
  } cases[] = {{500, 1, 2000, 10.49, 1.954}, {500, -1, 2000, 1009.49, 1.954}, {950, -2, 1000, 1035.1, 0.111}};
  for (const auto& c : cases) {
    const auto flight = Throw::from(c.position, c.speed, c.maximum);
    EXPECT_NEAR(flight.target, c.target, 0.05) << c.speed;
    EXPECT_NEAR(flight.seconds, c.seconds, 0.001) << c.speed;
  }
  DragSpeed speed;
  speed.begin(0, 0);
  double y = 0;
  int time = 0;
  for (double velocity : {9.0, 0.4, 0.6, 0.8, 1.0, 1.2}) speed.sample(y += velocity * 10, time += 10);
  EXPECT_NEAR(speed.atRelease(), 0.880, 0.001);

  fill(15);  // the last one stands at the bottom at 1000
  list_->verticalScrollPosition(950);
  list_->throwVertically(-2);
  frames(0.12);
  EXPECT_GT(list_->verticalScrollPosition(), 1020);
  frames(0.3);
  EXPECT_EQ(list_->verticalScrollPosition(), 1000);
  list_->throwVertically(0.015);
  frames(0.1);
  EXPECT_EQ(list_->verticalScrollPosition(), 1000);
}

TEST_F(ListTest, AHandfulOfRowsShowsAnyNumberOfItems) {
  EXPECT_EQ(rows_.size(), 6u);
  for (double height : {300, 700, 500}) list_->height(height);
  EXPECT_EQ(rows_.size(), 8u);
  fill(100);
  for (double position : {0.0, 50.0, 4321.0, 9500.0}) {
    list_->verticalScrollPosition(position);
    for (double y : {10.0, 250.0, 490.0}) EXPECT_EQ(shownAt(y), int(position + y) / 100) << position;
  }
}

TEST_F(ListTest, PulledPastAnEndItAsksOnceAndSnapsBack) {
  for (int items : {0, 20}) {
    fill(items);
    drag({200, 100}, {200, 190});
    EXPECT_NEAR(list_->verticalScrollPosition(), -29.7, 0.01);
    finger(Kind::TouchMoved, 200, 200);
    frame();
    EXPECT_EQ(heard(), Words{"getNew"});
    frames(0.2);  // the finger rests
    finger(Kind::TouchEnded, 200, 200);
    frames(0.3);
    EXPECT_EQ(list_->verticalScrollPosition(), 0);
  }
  fill(2);
  drag({200, 300}, {200, 200});
  EXPECT_EQ(heard(), Words{"getOld"});
}

TEST_F(ListTest, TheWheelScrollsItWithinItsEndsAndAsksOnceATurn) {
  const auto turn = [this](double notches, double x = 200) {
    WindowEvent wheel{Kind::Wheel};
    wheel.x = x, wheel.y = 300, wheel.notches = notches;
    stage_->handle(wheel);
  };
  fill(20);
  turn(1);
  EXPECT_GT(list_->verticalScrollPosition(), 50);
  turn(1, 500);  // beside it
  EXPECT_LT(list_->verticalScrollPosition(), 100);
  for (int i = 0; i < 50; ++i) turn(1);
  EXPECT_EQ(list_->verticalScrollPosition(), 1500);
  EXPECT_EQ(heard(), Words{"getOld"});
  frames(1);
  turn(-50);
  EXPECT_EQ(list_->verticalScrollPosition(), 0);
  EXPECT_EQ(heard(), Words{"getNew"});
  stage_->addChild(make<Quad>(640, 1136));  // a popup
  turn(1);
  EXPECT_EQ(list_->verticalScrollPosition(), 0);
}

TEST_F(ListTest, AButtonInARowIsPressedByATapButNotByScrollingPastIt) {
  fill(20);
  std::shared_ptr<Button> inRow = make<Button>("+"), inTile;
  inRow->place(20, 10);
  rows_[1]->addChild(inRow);
  auto tiles = make<ListView>(200, 500, ListView::Look{}, [&] {
    auto tile = make<Tile>();
    if (!inTile) inTile = tile->button;
    return tile;
  });
  tiles->place(420, 0);
  for (int i = 0; i < 20; ++i) tiles->append(i);
  stage_->addChild(tiles);
  for (const auto& button : {inRow, inTile}) {
    button->addEventListener(BaseButton::CLICK, listener_->notes<const Event&>("click"));
    const Point at = button->bounds(nullptr).centre();
    drag(at, {at.x, at.y + 3});
    finger(Kind::TouchEnded, at.x, at.y + 3);
    EXPECT_EQ(heard(), Words{"click"});
    drag(at, {at.x, at.y - 40});
    drag(at, at);
    EXPECT_EQ(button->state(), 0);
    finger(Kind::TouchEnded, at.x, at.y);
    EXPECT_EQ(heard(), Words{});
  }
}

TEST_F(ListTest, ItemsAddedAboveLeaveWhatIsSeenInPlace) {
  fill(20);
  for (bool dragged : {false, true}) {
    list_->verticalScrollPosition(250);
    if (dragged) drag({200, 300}, {200, 290});
    const double before = list_->verticalScrollPosition();
    const int seen = shownAt(200);
    list_->addNewItemToIndex(cell(100), 0);
    frames(0.15);
    EXPECT_EQ(list_->verticalScrollPosition(), before + 100);
    EXPECT_EQ(shownAt(200), seen);
  }
  finger(Kind::TouchEnded, 200, 290);
  list_->verticalScrollPosition(0);
  list_->addNewItemToIndex(cell(101), 0);
  frames(0.15);
  EXPECT_EQ(shownAt(10), 101);
}

TEST_F(ListTest, ASwipeToTheLeftUncoversTheCross) {
  const struct {
    const char* what;
    Point to;
    bool removable, swipes;
  } cases[] = {{"left", {250, 150}, true, true},
               {"right", {350, 150}, true, false},
               {"exactly half as far down", {250, 175}, true, false},
               {"a row that stays", {250, 150}, false, false}};
  for (const auto& c : cases) {
    list_->data({cell(0), cell(1, c.removable), cell(2)});
    drag({300, 150}, c.to);
    finger(Kind::TouchEnded, c.to.x, c.to.y);
    frames(0.3);
    EXPECT_EQ(!rows_[1]->active(), c.swipes) << c.what;
  }
}

TEST_F(ListTest, OnlyATapOnTheCrossAsksForRemoval) {
  fill(3);
  const auto swipe = [&] {
    drag({300, 150}, {250, 150});
    finger(Kind::TouchEnded, 250, 150);
    frames(0.3);
  };
  swipe();
  tap(100, 350);
  frames(0.2);
  EXPECT_TRUE(rows_[1]->active());
  EXPECT_EQ(heard(), Words{});
  tap(380, 150);
  EXPECT_EQ(heard(), Words{});

  swipe();
  tap(380, 150);
  EXPECT_EQ(heard(), Words{"removeItem"});
  EXPECT_EQ(asked_, list_->data()[1]);
  list_->removeItemByData(asked_->data().get());
  frames(0.3);  // the next ones move up
  EXPECT_EQ(shownAt(150), 2);
  EXPECT_TRUE(rows_[1]->active());
  EXPECT_EQ(rows_[1]->alpha(), 1);

  frames(1);
  swipe();  // the cross has sprung back although its row was gone before
  const auto cross = std::dynamic_pointer_cast<BaseButton>(list_->childAt(list_->numChildren() - 1));
  ASSERT_TRUE(cross);
  EXPECT_EQ(cross->downScale(), 1);
  EXPECT_FALSE(cross->animated());
}

TEST_F(ListTest, RemovingTheLastItemGlidesToTheNewEnd) {
  fill(10);
  list_->verticalScrollPosition(500);
  list_->removeItemByIndex(9);
  EXPECT_EQ(list_->verticalScrollPosition(), 500);
  frames(0.3);
  EXPECT_EQ(list_->verticalScrollPosition(), 400);
}

}  // namespace

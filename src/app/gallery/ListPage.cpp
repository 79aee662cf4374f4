/*
 * Shows a scrolling list of a hundred news items that can be read, removed and extended. Each News
 * is wrapped in a ScrollableData cell, and NewsRow displays the cell it is given. A click on a row
 * goes to the item's doAction(), which flips its state and sends CHANGE; the row listens for that
 * on the cell and repaints. Removal and requests for older items arrive as events on the list, and
 * showList() answers them by changing the list's data.
 */
#include "app/gallery/GalleryPage.h"
#include "core/Constants.h"
#include "stage/TextField.h"
#include "ui/Pictures.h"
#include "ui/lists/ScrollableList.h"
#include "ui/motion/ClickAnimation.h"

namespace quorbel {

namespace {

class News : public IScrollableDataVO {
 public:
  explicit News(int number) : number(number) {}
  const int number;
  bool read = false;
  // Numbers divisible by five stay: 5, 10, 15 and so on. The row adds a note to their label.
  bool removable() const override { return number % 5 != 0; }
  void doAction() override {
    read = !read;
    dispatchEvent(CHANGE);
  }
  void dispose() override {}
};

class NewsRow : public IScrollableRenderer {
 public:
  // A row has no cell until data() is first called, and counts as not removable until then.
  bool isRemovable() const override { return cell_ && cell_->removable(); }
  void rendererNum(int) override {}
  const ScrollableDataPtr& data() const override { return cell_; }
  void data(const ScrollableDataPtr& cell) override {
    // Being given the same cell again must not register the listeners a second time.
    if (cell == cell_) return;
    // The old cell has to be let go before cell_ is overwritten, as this is the row's way to reach
    // it. The new cell must not be null.
    if (cell_) cell_->removeListener();
    cell_ = cell;
    cell_->addListener();
    cell_->addEventListener(News::CHANGE, {this, &NewsRow::update});
    update();
  }
  bool active() const override { return active_; }
  void active(bool v) override { active_ = v; }
  void width(double v) override {
    paper_->width(v);
    // The label starts at x = 90, so taking off 100 leaves 10 free on the right: in a row 540 wide
    // it ends at 530.
    label_->width(v - 100);
  }
  // The paper is 8 shorter than the row, which makes the gap between rows; height() adds the 8
  // back so that the list gets the value it set.
  void height(double v) override { paper_->height(v - 8); }
  double height() const override { return paper_->height() + 8; }
  using IScrollableRenderer::width;

 protected:
  void build() override {
    paper_ = panel("carre_lilac");
    icon_ = picture("logo_mini");
    icon_->scale(60 / icon_->height());
    icon_->place(16, 16);
    label_ = make<TextField>(300, 92, "", "DINAlternate-Bold", 26, 0xFFFFFF);
    label_->hAlign(Align::Left);
    label_->x(90);
    body_ = make<Sprite>();
    for (const DisplayPtr& part : std::initializer_list<DisplayPtr>{paper_, icon_, label_})
      body_->addChild(part);
    addChild(body_);
    press_ = make<ClickAnimation>();
    press_->init(body_.get(), 0.3, "easeOutBack");
    press_->addEventListener(ClickAnimation::CLICK, {this, [this] {
                                                       // An inactive row ignores the click, so the item
                                                       // keeps its state.
                                                       if (active_) cell_->data()->doAction();
                                                     }});
  }

 private:
  void update() {
    // The cast is unchecked and relies on showList() putting nothing but News into the cells.
    const auto& news = static_cast<const News&>(*cell_->data());
    label_->text("Nouvelle n° " + std::to_string(news.number) + (news.removable() ? "" : " (reste ici)"));
    paper_->color(news.read ? 0xBBBBBB : 0xFFFFFF);
  }

  ScrollableDataPtr cell_;
  bool active_ = true;
  SpritePtr body_;  // the list moves the row, the finger what is in it
  NineImagePtr paper_;
  ImagePtr icon_;
  TextFieldPtr label_;
  std::shared_ptr<ClickAnimation> press_;
};

}  // namespace

void showList(GalleryPage& page) {
  auto list = make<ScrollableList>([] { return make<NewsRow>(); });
  list->width(540);
  list->height(740);
  for (int i = 1; i <= 100; ++i) list->addNewItemToIndex(make<ScrollableData>(make<News>(i)), i);
  list->addEventListener(
      ScrollerRemoveEvent::REMOVE_ITEM,
      {list.get(), [list = list.get()](const Event& event) {
         list->removeItemByData(std::any_cast<ScrollableDataPtr>(event.data)->data().get());
       }});
  list->addEventListener(ScrollerEvent::GET_OLD, {list.get(), [list = list.get()] {
                                                    // Numbers follow the current size: with 100 items in
                                                    // the list, the next is number 101, added at index
                                                    // 101.
                                                    const int next = int(list->data().size()) + 1;
                                                    list->addNewItemToIndex(
                                                        make<ScrollableData>(make<News>(next)), next);
                                                  }});
  page.row({{list, "ScrollableList : glissez, lancez, balayez vers la gauche"}});
}

}  // namespace quorbel

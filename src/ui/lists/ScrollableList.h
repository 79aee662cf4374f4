#pragma once

#include <functional>
#include <optional>
#include <vector>

#include "stage/ScrollArea.h"
#include "ui/lists/RowRemover.h"
#include "ui/lists/ScrollerEvent.h"

namespace quorbel {

// A list of any length, shown by a handful of rows that are used again as it scrolls. When the player swipes
// a row to the left, a cross comes in, and a tap on it raises "removeItem". When he pulls the list beyond its
// top or bottom, it raises "getNew" or "getOld", once for each touch. The owner answers by changing the
// items. Set width and height before the items.
class ScrollableList : public ScrollArea {
 public:
  static constexpr double CLOSING = 0.25;  // seconds until the place of a removed item has closed
  using RowMaker = std::function<ScrollableRowPtr()>;
  explicit ScrollableList(RowMaker makeRow) : makeRow_(std::move(makeRow)) {}

  using ScrollArea::height;
  using ScrollArea::width;
  void width(double v) override;
  void height(double v) override;
  bool turnWheel(double notches) override;

  const std::vector<ScrollableDataPtr>& data() const { return items_; }
  double rowsHeight() const { return double(items_.size()) * pitch(); }  // of all rows, seen or not
  void data(std::vector<ScrollableDataPtr> cells);
  void addNewItemToIndex(const ScrollableDataPtr& cell, int index);
  void removeItemByIndex(int index);  // doesn't dispose the cell
  void removeItemByData(const IScrollableDataVO* item);
  void reset();
  void arrive();            // the rows come in one after another
  void dispose() override;  // also disposes every cell and item

 protected:
  void build() override;
  virtual void activate() {}    // called when the list joins the stage
  virtual void deactivate() {}  // called when it leaves the stage
  void showRemovingButton(Point at);
  void hideRemovingButton() { remover_->hide(); }

  // For the constructors of subclasses to set. `_above` and `_below` stay free above the first row and below
  // the last.
  int _rendererHeight = 100, _verticalGap = 0;
  int _above = 0, _below = 0;

 private:
  int pitch() const { return _rendererHeight + _verticalGap; }
  int rowAt(double y) const;
  double topOf(int item) const { return _above + item * pitch() - verticalScrollPosition(); }
  void itemsChanged();
  void refreshSoon(double seconds);
  void closeGap(int item);  // the rows from this item on move up
  void onScrolled() override;
  bool onFingerDown(Point at) override;
  bool onSwipeLeft(Point from) override;
  void onFingerUp(Point at, double pixelsPerMS) override;
  void onPulledBeyond(bool top) override;

  RowMaker makeRow_;
  std::vector<ScrollableDataPtr> items_;
  std::vector<ScrollableRowPtr> rows_;
  std::shared_ptr<RowRemover> remover_;
  bool onRemover_ = false;  // whether the present touch began on the cross
  TweenPtr closing_;        // closes the gap that a removed row has left
  int closingItem_ = 0;
  double gap_ = 0;
  // Seconds since an item was added. The rows are updated a little later, once for many items.
  std::optional<double> sinceInsertion_;
};

}  // namespace quorbel

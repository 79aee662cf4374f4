#pragma once

#include <functional>
#include <optional>
#include <vector>

#include "stage/ScrollArea.h"
#include "ui/lists/RowRemover.h"
#include "ui/lists/ScrollerEvent.h"

namespace quorbel {

// A long list: any number of items, shown by a handful of rows that are used again as it scrolls. A row
// swiped to the left uncovers a cross; a tap on it raises "removeItem". Pulled past an end it raises "getNew"
// or "getOld", once a touch. The owner answers by changing the items. Set width and height before the items.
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
  double rowsHeight() const { return double(items_.size()) * pitch(); }  // of all, also those not seen
  void data(std::vector<ScrollableDataPtr> cells);
  void addNewItemToIndex(const ScrollableDataPtr& cell, int index);
  void removeItemByIndex(int index);  // the cell lives on
  void removeItemByData(const IScrollableDataVO* item);
  void reset();
  void arrive();            // the rows come in one after another
  void dispose() override;  // with every cell and item

 protected:
  void build() override;
  virtual void activate() {}    // it has joined the stage
  virtual void deactivate() {}  // it leaves the stage
  void showRemovingButton(Point at);
  void hideRemovingButton() { remover_->hide(); }

  int _rendererHeight = 100, _verticalGap = 0;  // set by constructors, as what follows
  int _above = 0, _below = 0;                   // kept free above the first row and below the last

 private:
  int pitch() const { return _rendererHeight + _verticalGap; }
  int rowAt(double y) const;
  double topOf(int item) const { return _above + item * pitch() - verticalScrollPosition(); }
  void itemsChanged();
  void refreshSoon(double seconds);
  void closeGap(int item);  // those from this one on move up
  void onScrolled() override;
  bool onFingerDown(Point at) override;
  bool onSwipeLeft(Point from) override;
  void onFingerUp(Point at, double pixelsPerMS) override;
  void onPulledBeyond(bool top) override;

  RowMaker makeRow_;
  std::vector<ScrollableDataPtr> items_;
  std::vector<ScrollableRowPtr> rows_;
  std::shared_ptr<RowRemover> remover_;
  bool onRemover_ = false;  // where the present touch began
  TweenPtr closing_;        // of the place that a removed row leaves
  int closingItem_ = 0;
  double gap_ = 0;
  std::optional<double> sinceInsertion_;  // seconds; the rows follow a little later, for many at once
};

}  // namespace quorbel

#pragma once

#include <algorithm>
#include <any>
#include <functional>
#include <map>
#include <vector>

#include "stage/ScrollArea.h"

namespace quorbel {

class ListView;

// A row or tile of a ListView. The list sets what it shows and reads its size after validate().
class ItemView : public Sprite {
 public:
  virtual void data(std::any value) = 0;
  virtual const std::any& data() const = 0;
  virtual void isSelected(bool) {}
  virtual void isEnabled(bool) {}
  virtual void validate() {}

  int index = -1;
  ListView* owner = nullptr;
};

// A scrolling list of items of one size, in rows or tiles. Raises "change" at every change of the selection,
// also by code.
class ListView : public ScrollArea {
 public:
  static constexpr const char* CHANGE = "change";
  enum class Selection { None, Single, Multiple };
  struct Look {
    bool tiled = false;
    double gap = 0, paddingTop = 0, paddingSide = 0, paddingBottom = 0;
    bool isVirtual = true;  // only what is seen has a view
    Selection selection = Selection::None;
    // Every other row has one tile less, and they move together; not for virtual lists.
    bool honeycomb = false;
    double fading = FadingEnds::LENGTH;  // towards an end that it goes on beyond
  };

  ListView(double width, double height, Look look, std::function<std::shared_ptr<ItemView>()> factory);

  void items(std::vector<std::any> items);
  void head(const DisplayPtr& picture);  // scrolls with the items, beneath them and in the paddings' room
  // What stands in the places of so many items until they have come; they come on top of it. Each is placed
  // as it would be in its item.
  void expect(int items, const std::function<DisplayPtr(int)>& standIn);
  void append(std::any item);
  void removeAll();
  int count() const { return int(items_.size()); }

  int selectedIndex() const { return selected_.empty() ? -1 : selected_.front(); }
  void selectedIndex(int index);
  const std::vector<int>& selectedItems() const { return selected_; }  // in the order they were chosen
  void selectedItems(std::vector<int> indices);

 protected:
  void build() override;
  using Views = std::map<int, std::shared_ptr<ItemView>>;  // by index
  const Views& views() const { return views_; }
  Views letGo() { return std::exchange(views_, {}); }  // they stay there until the caller removes them

 private:
  struct Cell {
    int row, column, columns;
  };
  Cell cellOf(int index) const;
  double rowHeight() const;
  Point placeOf(int index) const;
  void measure();              // how far there is to scroll
  void onScrolled() override;  // views for what is seen
  void show(int index);
  void putAside(const std::shared_ptr<ItemView>& view);  // for another item
  void select(int index);
  bool isChosen(int index) const { return std::ranges::find(selected_, index) != selected_.end(); }
  void onTouch(const Touch& touch);

  Look look_;
  std::function<std::shared_ptr<ItemView>()> factory_;
  std::vector<std::any> items_;
  Views views_;
  std::vector<std::shared_ptr<ItemView>> spare_;
  std::vector<int> selected_;
  std::vector<DisplayPtr> standIns_;
  SpritePtr content_;
  double itemWidth_ = 0, itemHeight_ = 0;
  int columns_ = 1;
};

}  // namespace quorbel

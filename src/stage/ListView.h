#pragma once

#include <algorithm>
#include <any>
#include <functional>
#include <map>
#include <vector>

#include "stage/ScrollArea.h"

namespace quorbel {

class ListView;

// A row or tile of a ListView. The list sets the item that it shows, calls validate(), and then reads its
// size.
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

// A scrolling list of items of the same size, in rows or tiles. Raises "change" whenever the selection
// changes, even if the game itself changes it.
class ListView : public ScrollArea {
 public:
  static constexpr const char* CHANGE = "change";
  enum class Selection { None, Single, Multiple };
  struct Look {
    bool tiled = false;
    double gap = 0, paddingTop = 0, paddingSide = 0, paddingBottom = 0;
    bool isVirtual = true;  // only items that can be seen have an ItemView
    Selection selection = Selection::None;
    // Packs the tiles like a honeycomb: every other row has one tile less, and the rows move together. Only
    // for lists that aren't virtual.
    bool honeycomb = false;
    double fading = FadingEnds::LENGTH;  // length of the fading ends (see FadingEnds)
  };

  ListView(double width, double height, Look look, std::function<std::shared_ptr<ItemView>()> factory);

  void items(std::vector<std::any> items);
  // Adds a picture that scrolls with the items and lies beneath them. It may reach into the paddings.
  void head(const DisplayPtr& picture);
  // Shows a stand-in for each of the first `items` items, until they are loaded and cover it. Each is placed
  // as it would be within its item.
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
  // Hands the views over. They stay in place until the caller removes them.
  Views letGo() { return std::exchange(views_, {}); }

 private:
  struct Cell {
    int row, column, columns;
  };
  Cell cellOf(int index) const;
  double rowHeight() const;
  Point placeOf(int index) const;
  void measure();              // how far there is to scroll
  void onScrolled() override;  // makes views for the items that can be seen now
  void show(int index);
  void putAside(const std::shared_ptr<ItemView>& view);  // keeps the view, to show another item in it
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

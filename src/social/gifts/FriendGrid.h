#pragma once

#include "player/RemoteUserInfo.h"
#include "player/avatar/ListedAvatars.h"
#include "stage/ListView.h"
#include "ui/lists/TilePool.h"

namespace quorbel {

// Friends of the social network to choose from: any number of them, also while a search hides some. Raises
// "change" at each choice.
class FriendGrid : public Sprite {
 public:
  static constexpr const char* CHANGE = "change";
  FriendGrid(double width, double height) : width_(width), height_(height) {}

  void show(const std::vector<PlayerRef>& friends, Callback<> appeared);  // one after another, the last first
  void search(const std::string& text);  // leaves those whose name contains it
  void selectAll(bool selected);         // those that are seen
  bool allSelected() const { return !isEmpty() && int(list_->selectedItems().size()) == list_->count(); }
  bool isEmpty() const { return list_->count() == 0; }
  const std::vector<PlayerRef>& chosen() const { return chosen_; }  // in the order they were chosen
  void reset();                                                     // nobody is chosen and all are seen
  void clear();                                                     // nobody is left

 protected:
  void build() override;

 private:
  void fill(const std::vector<PlayerRef>& friends);
  void onSelection();

  double width_, height_;
  std::shared_ptr<TilePool> tiles_;
  std::shared_ptr<ListView> list_;
  std::vector<PlayerRef> all_, seen_, chosen_;
  ListedAvatars faces_;
};

}  // namespace quorbel

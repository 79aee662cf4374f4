#pragma once

#include "player/RemoteUserInfo.h"
#include "player/avatar/ListedAvatars.h"
#include "stage/ListView.h"
#include "ui/lists/TilePool.h"

namespace quorbel {

// The grid in which the player chooses any number of his friends in the social network. Chosen friends stay
// chosen when a search hides them. Raises "change" at each choice.
class FriendGrid : public Sprite {
 public:
  static constexpr const char* CHANGE = "change";
  FriendGrid(double width, double height) : width_(width), height_(height) {}

  // The friends pop in one after another, the last one first. Calls `appeared` when all are there.
  void show(const std::vector<PlayerRef>& friends, Callback<> appeared);
  void search(const std::string& text);  // shows only friends whose name contains the text
  void selectAll(bool selected);         // chooses all friends that the search shows, or none of them
  bool allSelected() const { return !isEmpty() && int(list_->selectedItems().size()) == list_->count(); }
  bool isEmpty() const { return list_->count() == 0; }
  const std::vector<PlayerRef>& chosen() const { return chosen_; }  // in the order they were chosen
  void reset();  // shows all friends, with none of them chosen
  void clear();  // removes all friends from the grid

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

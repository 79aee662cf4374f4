#include "social/gifts/FriendGrid.h"

#include <algorithm>
#include <iterator>
#include <numeric>

#include "core/Constants.h"
#include "device/Utf8.h"
#include "social/gifts/SelectableFriendItemRenderer.h"

namespace quorbel {

void FriendGrid::build() {
  tiles_ = make<TilePool>([] { return make<SelectableFriendItemRenderer>(); }, "Ami ");
  tiles_->time = 0.5;
  tiles_->transitions = Constants::TRANSITION_LIGHT_EASY_OUT_BACK;
  const ListView::Look look{.tiled = true, .gap = 4, .selection = ListView::Selection::Multiple};
  list_ = make<ListView>(width_, height_, look, [this] { return tiles_->getItem(); });
  list_->addEventListener(ListView::CHANGE, {this, &FriendGrid::onSelection});
  addChild(list_);
}

void FriendGrid::show(const std::vector<PlayerRef>& friends, Callback<> appeared) {
  all_.assign(friends.rbegin(), friends.rend());
  std::vector<std::string> avatars;
  for (const auto& one : all_) avatars.push_back(one->avatarURL());
  faces_.draw(std::move(avatars));
  touchable(false);
  fill(all_);
  const auto onAppeared = [this, appeared] {
    touchable(true);
    appeared();
  };
  tiles_->startApear(0.1, {this, onAppeared});
}

void FriendGrid::search(const std::string& text) {
  const std::string wanted = Utf8::lower(text);
  std::vector<PlayerRef> found;
  std::ranges::copy_if(all_, std::back_inserter(found), [&](const PlayerRef& one) {
    return Utf8::lower(one->name()).find(wanted) != std::string::npos;
  });
  fill(found);
}

// Who is not seen any more stays chosen.
void FriendGrid::fill(const std::vector<PlayerRef>& friends) {
  seen_.clear();
  list_->items(std::vector<std::any>(friends.begin(), friends.end()));
  std::vector<int> selected;
  for (const auto& one : chosen_)
    if (const auto at = std::ranges::find(friends, one); at != friends.end())
      selected.push_back(int(at - friends.begin()));
  seen_ = friends;
  list_->selectedItems(selected);
}

void FriendGrid::selectAll(bool selected) {
  std::vector<int> all(selected ? seen_.size() : 0);
  std::iota(all.begin(), all.end(), 0);
  list_->selectedItems(all);
}

void FriendGrid::onSelection() {
  std::erase_if(chosen_, [this](const auto& one) { return std::ranges::count(seen_, one) > 0; });
  if (!seen_.empty())
    for (const int index : list_->selectedItems()) chosen_.push_back(seen_[std::size_t(index)]);
  dispatchEvent(CHANGE);
}

void FriendGrid::reset() {
  chosen_.clear();
  fill(all_);
}

void FriendGrid::clear() {
  tiles_->clear();
  all_.clear();
  faces_.forget();
  reset();
}

}  // namespace quorbel

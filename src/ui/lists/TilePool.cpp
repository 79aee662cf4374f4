/*
 * Creates tiles and feeds them to the animation queue. A tile that reaches the stage during a run
 * is hidden and queued, and otherwise it shows at once; startApear() queues those that are already
 * there.
 */
#include "ui/lists/TilePool.h"

namespace quorbel {

std::shared_ptr<ItemView> TilePool::getItem() {
  auto item = maker_();
  item->scale(endScale);
  item->name(names_ + std::to_string(items_.size()));
  // Captures a plain pointer, as a shared one would make the tile own itself.
  item->addEventListener(DisplayObject::ADDED_TO_STAGE, {this, [this, item = item.get()] {
                                                           if (complete())
                                                             item->visible(true);
                                                           else
                                                             hide(sharedOf(item));
                                                         }});
  items_.push_back(item);
  return item;
}

void TilePool::startApear(double delay, Callback<> callback) {
  callback_ = std::move(callback);
  addEventListener(COMPLETE, {this, &TilePool::onAppeared});
  // The delay must be above 0, or the first step comes before these tiles are queued.
  start(delay);
  for (const auto& item : items_) {
    if (item->stage()) hide(item);
  }
}

void TilePool::hide(const std::shared_ptr<ItemView>& item) {
  item->visible(false);
  container(sharedOf(item->parent()));
  // The queue is emptied from the back, so adding in front keeps the order of arrival.
  unshift(item);
}

void TilePool::onAppeared() {
  removeEventListener(COMPLETE, {this, &TilePool::onAppeared});
  clear();
  callback_();
}

void TilePool::releaseAll() {
  clear();
  for (const auto& item : std::exchange(items_, {})) item->dispose();
}

}  // namespace quorbel

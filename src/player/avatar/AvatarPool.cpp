#include "player/avatar/AvatarPool.h"

#include "core/Constants.h"

namespace quorbel {

std::uint32_t AvatarPool::getColor(int index) {
  const auto& colors = Constants::AVATAR_COLORS;
  return index >= 0 && index < int(colors.size()) ? colors[std::size_t(index)] : DEFAULT_COLOR;
}

std::shared_ptr<SelectableAvatarIcon> AvatarPool::getItem() {
  auto item = make<SelectableAvatarIcon>();
  item->scale(endScale);
  item->name("SelectableAvatarIcon" + std::to_string(items_.size()));
  item->addEventListener(DisplayObject::ADDED_TO_STAGE, {this, [this, item = item.get()] {
                                                           if (!complete()) hide(sharedOf(item));
                                                         }});
  items_.push_back(item);
  return item;
}

void AvatarPool::startApear(double delay, Callback<> callback) {
  callback_ = std::move(callback);
  addEventListener(COMPLETE, {this, &AvatarPool::onAppeared});
  start(delay);
  for (const auto& item : items_) {
    if (item->stage()) hide(item);
  }
}

void AvatarPool::hide(const std::shared_ptr<SelectableAvatarIcon>& item) {
  item->visible(false);
  container(sharedOf(item->parent()));
  unshift(item);
}

void AvatarPool::onAppeared() {
  removeEventListener(COMPLETE, {this, &AvatarPool::onAppeared});
  clear();
  callback_();
}

void AvatarPool::releaseAll() {
  clear();
  for (const auto& item : std::exchange(items_, {})) item->dispose();
}

}  // namespace quorbel

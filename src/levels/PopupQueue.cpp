#include "levels/PopupQueue.h"

#include "core/Logger.h"
#include "core/NavigationNotes.h"

namespace quorbel {

namespace {
constexpr const char* MARK = "[PopupQueue]";
}

void PopupQueue::build() { listen(&PopupQueue::onPush); }

void PopupQueue::onPush(const PushPopupToShowOnScreen& popup) {
  waiting_[popup.screenName].push_back(popup);
  Logger::log(MARK, "onPush", popup.popupName, popup.screenName);
}

std::shared_ptr<Core> PopupQueue::pop(int state) {
  auto& popups = waiting_[screenName_];
  if (popups.empty() || state == -1 || popups.back().state != state) return nullptr;
  const auto next = popups.back();
  popups.pop_back();
  Logger::log(MARK, "show next", next.popupName, next.state);
  sendNotification(ShowPopupNote(next.popupName, next.params));
  auto popup = getElement(next.popupName);
  if (!popup)
    Logger::log(MARK, "try to call registerWithName(NAME); in popup " + next.popupName + " constructor");
  return popup;
}

void PopupQueue::clearQueue(int state) {
  for (auto& [screen, popups] : waiting_)
    std::erase_if(popups, [state](const auto& popup) { return popup.state == state; });
}

}  // namespace quorbel

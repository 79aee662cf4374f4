#pragma once

#include <map>
#include <vector>

#include "core/AbstractModel.h"
#include "notes/LevelNotes.h"

namespace quorbel {

struct PushPopupToShowOnScreen;

// Popups that wait for a screen to come into one of its states (see PushPopupToShowOnScreen). One look shows
// one popup at most, and only the newest is looked at.
class PopupQueue : public AbstractModel {
 public:
  explicit PopupQueue(std::string screenName) : screenName_(std::move(screenName)) {}

  std::shared_ptr<Core> pop(int state = -1);  // the popup shown, or none
  void clearQueue(int state);                 // forgets those that wait for it

 protected:
  void build() override;

 private:
  void onPush(const PushPopupToShowOnScreen& popup);

  std::string screenName_;
  std::map<std::string, std::vector<PushPopupToShowOnScreen>> waiting_;  // by screen
};

}  // namespace quorbel

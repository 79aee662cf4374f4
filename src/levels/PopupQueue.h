#pragma once

#include <map>
#include <vector>

#include "core/AbstractModel.h"
#include "notes/LevelNotes.h"

namespace quorbel {

struct PushPopupToShowOnScreen;

// Popups that wait until a screen comes into one of its states (see PushPopupToShowOnScreen).
class PopupQueue : public AbstractModel {
 public:
  explicit PopupQueue(std::string screenName) : screenName_(std::move(screenName)) {}

  // Shows the newest waiting popup if it waits for this state, and returns it; otherwise returns null.
  std::shared_ptr<Core> pop(int state = -1);
  void clearQueue(int state);  // forgets the popups that wait for this state

 protected:
  void build() override;

 private:
  void onPush(const PushPopupToShowOnScreen& popup);

  std::string screenName_;
  std::map<std::string, std::vector<PushPopupToShowOnScreen>> waiting_;  // by the screen's name
};

}  // namespace quorbel

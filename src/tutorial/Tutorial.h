#pragma once

#include <functional>
#include <optional>
#include <string>
#include <vector>

#include "core/AbstractModel.h"
#include "core/SOEnum.h"
#include "player/UserInfo.h"
#include "tutorial/CallbackPool.h"
#include "tutorial/TutorialConditions.h"
#include "tutorial/TutorialReset.h"
#include "tutorial/TutorialSync.h"
#include "tutorial/TutorialTexts.h"
#include "tutorial/overlay/GuideStep.h"

namespace quorbel {

// The tutorial: it leads a new player through the first level, in a row of phases. This class knows the
// present phase, hears of every finished game and lets the guide speak. The controllers of the screens tell
// it when the next phase begins. TutorialConditions says what the player may do meanwhile.
class Tutorial : public AbstractModel {
 public:
  // Raised at every change. Its data is one of the subtypes, a const char*.
  static constexpr const char *FTUE_EVENT = "FTUE_EVENT", *SUBTYPE_COMPLETE = "SUBTYPE_COMPLETE",
                              *SUBTYPE_CONDITIONS_CHANGE = "SUBTYPE_CONDITIONS_CHANGE";

  static Tutorial& instance();
  static bool isComplete() { return instance().step_.isComplete() && instance().inited_; }
  static bool inProgress() { return !isComplete(); }
  static TutorialConditions& conditions() { return instance().conditions_; }
  static const TutorialTexts& txt() { return instance().texts_; }

  void init(const std::shared_ptr<UserInfo>& player);  // raises SUBTYPE_COMPLETE when it is ready
  bool isInited() const { return inited_; }
  void begin(int phase);  // in place of init(): makes it ready at once, in this phase and without texts

  int phase() const { return step_.phase(); }
  void nextPhase();
  void completeTutorial(bool skip = false);

  // Tools of test builds. After a reset the game has to be started again.
  void skip();
  void resetToPhase(int phase = 0);

  // The game
  void countResultHandler(int gameType, bool won, int index = -1);  // `index`: of the slot or the champion
  std::string getNextScreenForDefi(bool won) const;
  int getChampionScore(int drawn) const;

  // Has the guide take these steps, one after the other. She may stand behind something on the stage whose
  // upper edge is at `edge`. While she is there further steps wait, and so does what screens would do next.
  void showPopup(const std::vector<GuideStep>& steps, std::optional<double> edge = {});
  void hidePopup();
  void popupShown();                                           // is called when the guide has gone
  bool waitToUserAction() const { return waitToUserAction_; }  // whether the guide is there
  // Makes the call when the guide has gone, or at once if she isn't there. It is dropped if its owner has
  // been deleted by then. Of calls with the same key only the first one waits; without a key, of calls from
  // the same line of code.
  void pushCallback(Object* owner, std::function<void()> call, std::string key = "");

  // What is kept on the device
  void saveTo(const std::string& key, const Value& fields) { store_.save(fields, key); }
  Value loadFrom(const std::string& key) { return store_.load(key); }
  void pushMethodsObject(const std::shared_ptr<ShownMessages>& record) { reset_.pushMethodsObject(record); }
  void clearRepositories() { reset_.clearRepositories(); }

  // The server's copy
  Value getUploadObject() const { return sync_->getUploadObject(); }
  bool sync(const Value& remote, bool emptyProgress) { return sync_->sync(remote, emptyProgress); }
  void setForceProgress(const Value& remote) { sync_->setForceProgress(remote); }
  void beginAnew() { sync_->beginAnew(); }
  std::optional<std::string> checkNextScreen(const std::string& current, const std::string& requested) {
    return sync_->checkNextScreen(current, requested);
  }
  bool canUpdateMapScreenOnSyncStatusNote() const { return step_.remotePhase() <= step_.phase(); }

  void dispatchEventWith(const char* subtype) { dispatchEvent(FTUE_EVENT, subtype); }

 protected:
  void build() override;

 private:
  void onTexts();
  void load();

  SORepository store_{SOEnum::TUTORIAL_SO_NAME};
  TutorialStep step_{store_};
  TutorialConditions conditions_;
  TutorialReset reset_{store_};
  TutorialTexts texts_;
  std::shared_ptr<TutorialParser> parser_;
  std::shared_ptr<TutorialSync> sync_;
  std::shared_ptr<CallbackPool> callbacks_ = make<CallbackPool>();
  std::shared_ptr<UserInfo> player_;
  bool inited_ = false, waitToUserAction_ = false;
  std::vector<GuideStep> shown_;  // what the guide is saying now
};

}  // namespace quorbel

#pragma once

#include <functional>
#include <optional>
#include <string>
#include <vector>

#include "core/AbstractModel.h"
#include "device/Value.h"
#include "player/PlayerInfo.h"
#include "tutorial/TutorialConditions.h"

namespace quorbel {

// The first-run tutorial. Every player has completed it for now, so nothing holds the game back.
class Tutorial : public AbstractModel {
 public:
  // The event of every change; its data is one of the subtypes, a const char*.
  static constexpr const char *FTUE_EVENT = "FTUE_EVENT", *SUBTYPE_COMPLETE = "SUBTYPE_COMPLETE",
                              *SUBTYPE_CONDITIONS_CHANGE = "SUBTYPE_CONDITIONS_CHANGE";
  static constexpr int LAST_PHASE = 27;

  static Tutorial& instance();
  static bool isComplete() { return true; }
  static bool inProgress() { return !isComplete(); }
  static const TutorialConditions& conditions();

  void init(const std::shared_ptr<PlayerInfo>& player);  // raises SUBTYPE_COMPLETE when it is ready
  bool isInited() const { return inited_; }
  int phase() const { return LAST_PHASE; }
  bool waitToUserAction() const { return false; }  // a message is up
  // The guide says these texts, one after the other. There is none yet, so it goes on at once.
  void showPopup(const std::vector<std::string>& /*ids*/, const std::function<void()>& closed) { closed(); }
  void pushCallback(const std::function<void()>& call) { call(); }  // once no message is up

  // The tutorial's part of the progress that the server keeps: {p: phase, s: 1 complete}.
  Value getUploadObject() const { return Value::Map{{"p", phase()}, {"s", isComplete() ? 1 : 0}}; }
  bool sync(const Value& remote, bool /*remoteIsNewPlayer*/) const {  // whether the server must get this one
    return !remote.isMap() || remote["p"].integer() < phase();
  }
  void setForceProgress(const Value& /*remote*/) {}

  // The screen to show instead of the one asked for, if any.
  std::optional<std::string> checkNextScreen(const std::string& currentScreenName,
                                             const std::string& nextScreenName);
  void countResultHandler(int /*gameType*/, bool /*won*/, int /*index*/ = -1) {}
  std::string getNextScreenForDefi(bool won) const {
    return won ? "winChampionScreen" : "loseChampionScreen";
  }
  int getChampionScore(int drawn) const { return drawn; }

 private:
  bool inited_ = false;
};

}  // namespace quorbel

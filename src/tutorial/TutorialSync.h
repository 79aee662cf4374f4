#pragma once

#include <optional>

#include "core/AbstractModel.h"
#include "tutorial/TutorialStep.h"

namespace quorbel {

// Compares the tutorial's phase with the one that the server knows. A later phase of the server is taken
// over, but not during a game: only when the player is on the map or at the title, or goes back there.
class TutorialSync : public AbstractModel {
 public:
  explicit TutorialSync(TutorialStep& step) : step_(step) {}

  Value getUploadObject() const;  // {p: phase, s: 1 complete}
  // Takes note of the server's phase, and returns whether the server must get this device's phase. If the
  // server has none, the player has completed the tutorial, unless his whole progress is empty.
  bool sync(const Value& remote, bool emptyProgress);
  // The screen to show instead of the one asked for, if any.
  std::optional<std::string> checkNextScreen(const std::string& current, const std::string& requested);
  // Takes over the phase of the account that the player has chosen.
  void setForceProgress(const Value& remote);
  // When somebody else begins to play: goes on with his phase. A new player needs no tutorial if the one
  // before him had completed it.
  void beginAnew();

 protected:
  void build() override;

 private:
  void checkCurrentScreen(const std::string& name);
  void adopt();

  TutorialStep& step_;
  std::string screen_;  // the screen that was asked for last
};

}  // namespace quorbel

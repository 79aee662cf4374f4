#pragma once

#include <optional>

#include "core/AbstractModel.h"
#include "tutorial/TutorialStep.h"

namespace quorbel {

// Keeps the tutorial in step with the server's copy of the progress. A phase that is ahead there waits until
// the player stands on the map or at the title, or comes back from a game.
class TutorialSync : public AbstractModel {
 public:
  explicit TutorialSync(TutorialStep& step) : step_(step) {}

  Value getUploadObject() const;  // {p: phase, s: 1 complete}
  // Whether the server must get this device's copy. A progress without a copy belongs to somebody who has
  // finished, unless it is empty.
  bool sync(const Value& remote, bool emptyProgress);
  // The screen to show instead of the one asked for, if any.
  std::optional<std::string> checkNextScreen(const std::string& current, const std::string& requested);
  void setForceProgress(const Value& remote);  // of the account that the player chose
  void beginAnew();                            // for somebody else, unless the tutorial is complete

 protected:
  void build() override;

 private:
  void checkCurrentScreen(const std::string& name);
  void adopt();

  TutorialStep& step_;  // of the tutorial, which owns this
  std::string screen_;  // the last one requested
};

}  // namespace quorbel

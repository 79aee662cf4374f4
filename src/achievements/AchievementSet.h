#pragma once

#include "achievements/AchievementFabric.h"

namespace quorbel {

// All badges, without anything around them: no note is sent and nothing is kept. Only report() reaches out.
class AchievementSet {
 public:
  using Ids = std::vector<std::string>;

  void executeOperation(const std::string& id, const std::string& operation, const Value& argument);
  Ids check(const Ids& ids = {});  // of those named, or all: returns who has obtained something new
  // What the game service holds; answers which of them have obtained something by it.
  Ids update(const RemoteAchievements& known);
  void report(const Ids& ids = {});  // tells the game service how far those named, or all, have come
  void onReported(const std::string& serviceID, bool isAccepted);

  const std::vector<AchievementPtr>& all() const { return badges_; }
  double getProgress() const;  // 0 to 1
  // What is in progress, the last place first, then what is obtained, the latest last.
  std::vector<AchVOPtr> list() const;

  Value toObject() const;
  void fillFromObject(const Value& stored);

 private:
  Achievement* find(const std::string& id) const;

  std::vector<AchievementPtr> badges_ = AchievementFabric::all();
};

}  // namespace quorbel

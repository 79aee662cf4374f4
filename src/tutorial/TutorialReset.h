#pragma once

#include <map>
#include <memory>
#include <string>
#include <vector>

#include "core/SORepository.h"

namespace quorbel {

// What the guide has said on one screen: for each hook and phase, whether she spoke.
using ShownMessages = std::map<std::string, std::map<int, bool>>;

// Makes the screens forget what the guide has said, so that she says it again.
class TutorialReset {
 public:
  explicit TutorialReset(SORepository store) : store_(std::move(store)) {}
  void pushMethodsObject(const std::shared_ptr<ShownMessages>& record) { records_.push_back(record); }
  void clearRepositories();

  // Test builds can begin in any phase. For that, forget() deletes records that a player has only in later
  // phases, and progressIn() returns what he has won in the levels by then.
  void forget(int phase);
  static Value progressIn(int phase);

 private:
  SORepository store_;
  std::vector<std::weak_ptr<ShownMessages>> records_;
};

}  // namespace quorbel

#pragma once

#include <map>
#include <memory>
#include <string>
#include <vector>

#include "core/SORepository.h"

namespace quorbel {

// What one screen has been told: by hook and phase, whether the guide spoke there.
using ShownMessages = std::map<std::string, std::map<int, bool>>;

// Makes the screens forget what the guide has said already.
class TutorialReset {
 public:
  explicit TutorialReset(SORepository store) : store_(std::move(store)) {}
  void pushMethodsObject(const std::shared_ptr<ShownMessages>& record) { records_.push_back(record); }
  void clearRepositories();

  // For a start in any phase: what a player keeps on the device only later goes, also what he is told once;
  // and the levels' progress that he would have then.
  void forget(int phase);
  static Value progressIn(int phase);

 private:
  SORepository store_;
  std::vector<std::weak_ptr<ShownMessages>> records_;
};

}  // namespace quorbel

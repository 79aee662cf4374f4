#pragma once

#include <map>
#include <string>
#include <vector>

#include "device/EventDispatcher.h"

namespace quorbel {

// The texts that the guide says, by their ids.
class TutorialTexts {
 public:
  using Table = std::map<std::string, std::string>;
  explicit TutorialTexts(Table strings = {}) : strings_(std::move(strings)) {}
  std::vector<std::string> ids() const {
    std::vector<std::string> all;
    for (const auto& [id, text] : strings_) all.push_back(id);
    return all;
  }
  const std::string& getString(const std::string& id) const {  // the id itself when there is no such text
    const auto found = strings_.find(id);
    return found == strings_.end() ? id : found->second;
  }

 private:
  Table strings_;
};

// Reads the texts from a file of the game, then raises "complete". If that fails there are no texts.
class TutorialParser : public EventDispatcher {
 public:
  static constexpr const char* COMPLETE = "complete";
  explicit TutorialParser(std::string file) : file_(std::move(file)) {}
  void load();
  const TutorialTexts::Table& strings() const { return strings_; }

 private:
  std::string file_;
  TutorialTexts::Table strings_;
};

}  // namespace quorbel

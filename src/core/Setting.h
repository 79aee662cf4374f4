#pragma once

#include <string_view>

#include "core/Constants.h"

namespace quorbel {

// The name of one of the player's settings, from Constants. A name that isn't in the table doesn't compile.
class Setting {
 public:
  struct Row {
    // Whether the setting is on until the player changes it, also for players who began before it existed. It
    // is the first field, so that no row can leave it out.
    bool isOn;
    std::string_view name;
  };
  static constexpr Row ALL[] = {
      {true, Constants::SETTINGS_SOUND},
      {true, Constants::SETTINGS_MUSIC},
      {true, Constants::SETTINGS_NEWS_NOTIFICATION},
      {true, Constants::SETTINGS_FULL_QUESTIONS_NOTIFICATION},
      {true, Constants::SETTINGS_DEFI_NOTIFICATION},
      {true, Constants::SETTINGS_SHOW_ANSWERS},
  };

  consteval Setting(const char* name) : name_(name) {
    for (const Row& row : ALL)
      if (row.name == name_) return;
    throw "a setting that is not in the table";
  }

  std::string_view name() const { return name_; }
  bool operator==(const Setting&) const = default;

 private:
  std::string_view name_;
};

}  // namespace quorbel

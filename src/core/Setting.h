#pragma once

#include <string_view>

#include "core/Constants.h"

namespace quorbel {

// One of the player's settings, by its name in Constants. One that isn't in the table doesn't compile.
class Setting {
 public:
  struct Row {
    // Until the player decides, also when the setting came after he had begun to play. It stands first: no
    // row can do without it.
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

#pragma once

#include <string>

#include "core/TextUtils.h"
#include "device/Value.h"

namespace quorbel {

struct ThemeOwnerEnum {
  static constexpr int AI = 0, PLAYER = 1, FRIEND = 2;
};

// The theme of a quiz that is offered before a duel, and which of the two opponents has it.
struct ThemeVO {
  int id = -1;
  std::string label;
  int owner = -1;  // a ThemeOwnerEnum; -1: nobody has it

  void parse(const Value& row) {
    id = int(row[row.has("theme_id") ? "theme_id" : "id"].integer(-1));
    label = TextUtils::readable(row["label"].text());
  }
};

}  // namespace quorbel

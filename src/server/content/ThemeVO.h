#pragma once

#include <string>

#include "core/TextUtils.h"
#include "device/Value.h"

namespace quorbel {

struct ThemeOwnerEnum {
  static constexpr int AI = 0, PLAYER = 1, FRIEND = 2;
};

// The theme of one quiz offered before a duel, and whose it is.
struct ThemeVO {
  int id = -1;
  std::string label;
  int owner = -1;  // nobody, or a ThemeOwnerEnum

  void parse(const Value& row) {
    id = int(row[row.has("theme_id") ? "theme_id" : "id"].integer(-1));
    label = TextUtils::readable(row["label"].text());
  }
};

}  // namespace quorbel

#pragma once

namespace quorbel {

struct LevelEnum {
  static constexpr int TYPE_DEFAULT = 0, TYPE_SPECIAL = 1;

  // The status of a level's page on the map. A special level is never closed: its status is SPECIAL until it
  // is completed.
  static constexpr int STATUS_IS_COSED = 0, STATUS_IS_OPENED = 1, STATUS_IS_SPECIAL = 2,
                       STATUS_IS_COMPLETED = 3;
};

}  // namespace quorbel

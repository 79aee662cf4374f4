#pragma once

namespace quorbel {

// What has become of a mission.
struct MissionResult {
  static constexpr int ACCOMPLISHED = 1;
  static constexpr int FAILED = 0;  // also when the remaining questions can't be enough any more
  static constexpr int OPEN = -1;
  static constexpr int NONE = -2;  // there was no mission
};

}  // namespace quorbel

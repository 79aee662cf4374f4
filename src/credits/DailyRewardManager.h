#pragma once

namespace quorbel {

// The gift of the day comes from the server; without one there is none.
struct DailyRewardManager {
  static inline bool NEED_CHECK = true;  // since this start nobody has looked for it
};

}  // namespace quorbel

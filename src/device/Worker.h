#pragma once

#include <functional>

namespace quorbel {

// A few threads for slow work: reading and decoding files. A job hands its result back with EventLoop::post.
// At the program's end running jobs are waited for and waiting ones dropped.
class Worker {
 public:
  static void run(std::function<void()> job);
};

}  // namespace quorbel

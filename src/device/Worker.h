#pragma once

#include <functional>

namespace quorbel {

// A few threads for slow work: reading and decoding files. A job hands its result back with EventLoop::post.
// One that finds no memory begins again a moment later.
class Worker {
 public:
  static void run(std::function<void()> job);
  static void end();  // waits for running jobs and drops waiting ones, as the program's end does
};

}  // namespace quorbel

#pragma once

#include <functional>

namespace quorbel {

// A few threads for slow work, like reading and decoding files. A job hands its result back with
// EventLoop::post(). A job for which there is too little memory is tried again a moment later.
class Worker {
 public:
  static void run(std::function<void()> job);
  static void end();  // waits for running jobs, and drops those that haven't begun
};

}  // namespace quorbel

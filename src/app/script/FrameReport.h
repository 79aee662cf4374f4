#pragma once

#include <vector>

namespace quorbel {

// Measures a run for --report: start-up times, what each frame cost, memory.
class FrameReport {
 public:
  void titleShown();  // the first time counts
  void frame(double ownSeconds, double wholeSeconds, int drawCalls);
  void print() const;

 private:
  std::vector<double> own_, whole_;
  std::vector<int> calls_;
  double firstFrame_ = 0, title_ = 0;
};

}  // namespace quorbel

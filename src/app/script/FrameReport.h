#pragma once

#include <vector>

namespace quorbel {

// Measures a run for --report: start-up times, what each frame cost, memory.
class FrameReport {
 public:
  void titleShown();  // the first time counts
  // Own and drawing are processor time; drawing is that of all threads, whoever draws.
  void frame(double ownSeconds, double drawingSeconds, double wholeSeconds, int drawCalls);
  void print() const;

 private:
  std::vector<double> own_, drawing_, whole_;
  std::vector<int> calls_;
  double firstFrame_ = 0, title_ = 0;
};

}  // namespace quorbel

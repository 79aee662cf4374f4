#pragma once

#include <functional>
#include <string>
#include <vector>

namespace quorbel {

// Measures a run for --report: start-up times, what each frame cost, memory.
class FrameReport {
 public:
  bool isWanted = false;  // else frames are only counted: somebody may play for days
  void titleShown();      // the first time counts
  // Own and drawing are processor time; drawing is that of all threads, whoever draws.
  void frame(double ownSeconds, double drawingSeconds, double wholeSeconds, int drawCalls);
  // Plays in real time and prints what a second of it cost.
  void rest(const std::string& where, double seconds, const std::function<void(double)>& play) const;
  std::size_t frames() const { return frames_; }  // those that were drawn
  void print() const;

 private:
  std::vector<double> own_, drawing_, whole_;
  std::vector<int> calls_;
  std::size_t frames_ = 0;
  double firstFrame_ = 0, title_ = 0;
};

}  // namespace quorbel

#pragma once

#include <functional>
#include <string>
#include <vector>

namespace quorbel {

// Measures a run for --report: start-up times, what each frame cost, memory.
class FrameReport {
 public:
  bool isWanted = false;  // otherwise frames are only counted, because somebody may play for days
  void titleShown();      // only the first call counts
  // `ownSeconds` and `drawingSeconds` are processor time; that of drawing is added up over all threads.
  void frame(double ownSeconds, double drawingSeconds, double wholeSeconds, int drawCalls);
  // Calls `play` to play in real time for so long, and prints what a second of it cost.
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

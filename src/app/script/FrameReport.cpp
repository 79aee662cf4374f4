#include "app/script/FrameReport.h"

#include <algorithm>
#include <cstdio>

#include "device/Clock.h"
#include "device/DeviceInfo.h"
#include "stage/gpu/Gpu.h"

namespace quorbel {

namespace {

template <class T>
T percentile(std::vector<T> values, double share) {
  if (values.empty()) return {};
  std::sort(values.begin(), values.end());
  return values[std::min(values.size() - 1, std::size_t(double(values.size()) * share))];
}

void printTimes(const char* what, const std::vector<double>& times) {
  std::printf("%-16s median %.2f ms, 90 %% %.2f ms, 99 %% %.2f ms\n", what, percentile(times, 0.5),
              percentile(times, 0.9), percentile(times, 0.99));
}

}  // namespace

void FrameReport::titleShown() {
  if (title_ == 0) title_ = Clock::stopwatch();
}

void FrameReport::frame(double ownSeconds, double drawingSeconds, double wholeSeconds, int drawCalls) {
  if (frames_++ == 0) firstFrame_ = Clock::stopwatch();
  if (!isWanted) return;
  own_.push_back(ownSeconds * 1000);
  drawing_.push_back(drawingSeconds * 1000);
  whole_.push_back(wholeSeconds * 1000);
  calls_.push_back(drawCalls);
}

void FrameReport::rest(const std::string& where, double seconds,
                       const std::function<void(double)>& play) const {
  const double before = Clock::processTime();
  const auto drawn = frames();
  play(seconds);
  std::printf("%-16s %7.2f s of processor time a second at rest, %.0f frames\n", where.c_str(),
              (Clock::processTime() - before) / seconds, double(frames() - drawn) / seconds);
}

void FrameReport::print() const {
  std::printf("first frame      %7.0f ms\n", firstFrame_ * 1000);
  std::printf("title screen     %7.0f ms\n", title_ * 1000);
  std::printf("frames           %7zu\n", own_.size());
  printTimes("game's own time", own_);
  printTimes("drawing", drawing_);
  printTimes("whole frame", whole_);
  std::printf("draw calls       median %d, most %d\n", percentile(calls_, 0.5), percentile(calls_, 1.0));
  std::printf("textures         %7.1f MB\n", double(Gpu::textureBytes()) / (1 << 20));
  std::printf("peak memory      %7.1f MB\n", DeviceInfo::mostMemory());
}

}  // namespace quorbel

#include "device/SoundSample.h"

#include <cmath>

#include "device/SoundStream.h"

namespace quorbel {

std::shared_ptr<SoundSample> SoundSample::read(const std::string& path) {
  const auto stream = SoundStream::open(path, 1);
  if (!stream) return nullptr;
  std::vector<Sint16> levels(std::size_t(stream->bytes()) / sizeof(Sint16));
  stream->read(reinterpret_cast<char*>(levels.data()), stream->bytes());
  return std::shared_ptr<SoundSample>(new SoundSample(std::move(levels)));
}

std::shared_ptr<SoundSample> SoundSample::raised(double times) const {
  const std::size_t length = levels_.size() / 2;
  std::vector<Sint16> levels;
  for (double at = 0; at + 1 < double(length); at += times) {
    const auto before = std::size_t(at) * 2;
    for (const std::size_t i : {before, before + 1})
      levels.push_back(Sint16(std::lerp(levels_[i], levels_[i + 2], at - std::floor(at))));
  }
  return std::shared_ptr<SoundSample>(new SoundSample(std::move(levels)));
}

int SoundSample::play(int times, double loud) {
  if (!chunk_) chunk_ = Mix_QuickLoad_RAW(reinterpret_cast<Uint8*>(levels_.data()), Uint32(bytes()));
  const int channel = chunk_ ? Mix_PlayChannel(-1, chunk_, times - 1) : -1;
  volume(channel, loud);
  return channel;
}

void SoundSample::volume(int channel, double v) const {
  if (has(channel)) Mix_Volume(channel, int(v * MIX_MAX_VOLUME));
}

void SoundSample::paused(int channel, bool v) const {
  if (has(channel)) {
    if (v)
      Mix_Pause(channel);
    else
      Mix_Resume(channel);
  }
}

void SoundSample::end(int channel, int fade) const {
  if (!has(channel)) return;
  if (fade == 0 || Mix_FadeOutChannel(channel, fade) == 0) Mix_HaltChannel(channel);
}

}  // namespace quorbel

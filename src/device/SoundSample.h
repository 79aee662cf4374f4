#pragma once

#include <SDL_mixer.h>

#include <memory>
#include <string>
#include <utility>
#include <vector>

namespace quorbel {

// A short sound that stays decoded: it begins at once, and often.
class SoundSample {
 public:
  static std::shared_ptr<SoundSample> read(const std::string& path);  // none: not such a file
  ~SoundSample() { Mix_FreeChunk(chunk_); }
  std::shared_ptr<SoundSample> raised(double times) const;  // by that factor in pitch, and as much shorter
  int bytes() const { return int(levels_.size() * sizeof(Sint16)); }
  int play(int times, double volume);  // the channel
  static void volume(int channel, double v);

 private:
  explicit SoundSample(std::vector<Sint16> levels) : levels_(std::move(levels)) {}

  std::vector<Sint16> levels_;  // left and right in turn
  Mix_Chunk* chunk_ = nullptr;  // for the mixer, once it has played
};

}  // namespace quorbel

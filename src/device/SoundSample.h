#pragma once

#include <SDL_mixer.h>

#include <memory>
#include <string>
#include <utility>
#include <vector>

namespace quorbel {

// A short sound that stays decoded, so that it can begin at once and be played often.
class SoundSample {
 public:
  static std::shared_ptr<SoundSample> read(const std::string& path);  // null if the file is no sound
  ~SoundSample() { Mix_FreeChunk(chunk_); }
  // Returns a copy whose pitch is higher by that factor. The copy is shorter by the same factor.
  std::shared_ptr<SoundSample> raised(double times) const;
  int bytes() const { return int(levels_.size() * sizeof(Sint16)); }
  int play(int times, double volume);  // returns the mixer's channel
  // These three do nothing once the sound has ended, as its channel may play another sound by then.
  void volume(int channel, double v) const;
  void paused(int channel, bool v) const;
  void end(int channel, int fade) const;  // fades out over `fade` milliseconds

 private:
  explicit SoundSample(std::vector<Sint16> levels) : levels_(std::move(levels)) {}
  bool has(int channel) const { return channel >= 0 && chunk_ && Mix_GetChunk(channel) == chunk_; }

  std::vector<Sint16> levels_;  // left and right in turn
  Mix_Chunk* chunk_ = nullptr;  // what the mixer plays; made when the sound is first played
};

}  // namespace quorbel

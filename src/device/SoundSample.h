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
  // These do nothing once it has ended: its channel may belong to another sound by then.
  void volume(int channel, double v) const;
  void paused(int channel, bool v) const;
  void end(int channel, int fade) const;  // over so many ms

 private:
  explicit SoundSample(std::vector<Sint16> levels) : levels_(std::move(levels)) {}
  bool has(int channel) const { return channel >= 0 && chunk_ && Mix_GetChunk(channel) == chunk_; }

  std::vector<Sint16> levels_;  // left and right in turn
  Mix_Chunk* chunk_ = nullptr;  // for the mixer, once it has played
};

}  // namespace quorbel

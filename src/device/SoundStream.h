#pragma once

#include <SDL_mixer.h>
#include <vorbis/vorbisfile.h>

#include <atomic>
#include <memory>
#include <string>

namespace quorbel {

// A sound that is decoded while it is heard: a minute of music would take ten megabytes, and a jingle would
// be late if it were decoded first. It plays until it is let go. Its volume glides: a jump clicks.
class SoundStream {
 public:
  static constexpr int RATE = 44100, SAMPLE = 4;  // two channels of 16 bits, as the device wants them
  static constexpr int GLIDE = 300;               // ms from one volume to another

  static std::shared_ptr<SoundStream> open(const std::string& path, int times);  // none: not such a file
  ~SoundStream();
  int bytes() { return int(ov_pcm_total(&file_, -1)) * SAMPLE; }  // of one time
  int play(double loud);                                          // the channel
  void volume(double v) { volume_ = float(v); }
  void paused(bool v) { paused_ = v; }
  void read(char* samples, int size);  // the next ones; silence after the last time and while it is paused

 private:
  SoundStream() = default;
  void decode(char* samples, int size);

  OggVorbis_File file_{};
  int timesLeft_ = 1, channel_ = -1;
  Mix_Chunk* silence_ = nullptr;
  // The mixer reads on a thread of its own.
  std::atomic<float> volume_ = 1;
  std::atomic<bool> paused_ = false;
  float heard_ = -1;           // the volume at the end of what was read last; below 0 before that
  float goal_ = 0, step_ = 0;  // where it glides to, and how much with each sample
  int gliding_ = 0;            // samples until it is there
};

}  // namespace quorbel

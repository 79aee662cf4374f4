#pragma once

#include <SDL_mixer.h>
#include <vorbis/vorbisfile.h>

#include <atomic>
#include <memory>
#include <string>

namespace quorbel {

// A sound that is decoded while it plays. A minute of decoded music would take ten megabytes, and a jingle
// would start late if it were decoded first. The sound stops when this object is destroyed. Its volume
// changes gradually, as a jump is heard as a click.
class SoundStream {
 public:
  static constexpr int RATE = 44100, SAMPLE = 4;  // two channels of 16 bits, as the device wants them
  static constexpr int GLIDE = 300;               // milliseconds that a change of volume takes

  // Returns null if the file is no sound.
  static std::shared_ptr<SoundStream> open(const std::string& path, int times);
  ~SoundStream();
  int bytes() { return int(ov_pcm_total(&file_, -1)) * SAMPLE; }  // length of the decoded sound, played once
  int play(double loud);                                          // returns the mixer's channel
  void volume(double v) { volume_ = float(v); }
  void paused(bool v) { paused_ = v; }
  // Decodes the next samples. Gives silence after the end and while the sound is paused.
  void read(char* samples, int size);

 private:
  SoundStream() = default;
  void decode(char* samples, int size);

  OggVorbis_File file_{};
  int timesLeft_ = 1, channel_ = -1;
  Mix_Chunk* silence_ = nullptr;
  // The mixer reads on a thread of its own.
  std::atomic<float> volume_ = 1;
  std::atomic<bool> paused_ = false;
  float heard_ = -1;           // the current volume; below 0 until the first read()
  float goal_ = 0, step_ = 0;  // the volume to reach, and the change with each sample
  int gliding_ = 0;            // samples until that volume is reached
};

}  // namespace quorbel

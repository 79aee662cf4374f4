#pragma once

#include <SDL_mixer.h>
#include <vorbis/vorbisfile.h>

#include <memory>
#include <string>

namespace quorbel {

// A sound that is decoded while it is heard: a minute of music would take ten megabytes. It plays until it is
// let go.
class SoundStream {
 public:
  static constexpr int RATE = 44100, SAMPLE = 4;  // two channels of 16 bits, as the device wants them

  static std::shared_ptr<SoundStream> open(const std::string& path, int times);  // none: not such a file
  ~SoundStream();
  int bytes() { return int(ov_pcm_total(&file_, -1)) * SAMPLE; }  // of one time
  int play();                                                     // the channel
  void read(char* samples, int size);  // the next ones; silence after the last time

 private:
  SoundStream() = default;

  OggVorbis_File file_{};
  int timesLeft_ = 1, channel_ = -1;
  Mix_Chunk* silence_ = nullptr;
};

}  // namespace quorbel

#include "core/Music.h"

#include "core/Constants.h"
#include "core/Game.h"
#include "core/SoundEnum.h"
#include "device/Timer.h"

namespace quorbel {

namespace {

constexpr int ENDLESS = 1'000'000;  // it also counts while the device sleeps, for a night or a week

std::string wanted, jingle;
bool isOn = true, isAway = false;

// Those that say that something begins say it from their first bar, and at once.
bool announces(const std::string& piece) {
  return piece == SoundEnum::QUESTION_PLAY || piece == SoundEnum::QUESTION_SPLASHSCREEN;
}

void update() {
  auto& loops = Game::loopSound();
  const bool silent = wanted.empty() || !isOn || isAway || Game::fxSound().isPlaying(jingle);
  if (!silent && loops.isPlaying(wanted)) return;
  loops.pauseAll();
  if (!silent) loops.playLoop(wanted, Constants::SOUND_VOLUME, ENDLESS, false);
}

Timer& jingleEnds() {
  static const auto timer = make<Timer>(0);
  timer->onTimer = {timer.get(), update};
  return *timer;
}

}  // namespace

void Music::play(const std::string& piece) {
  if (piece != wanted && announces(piece)) {
    Game::loopSound().stop(piece);
    Game::fxSound().stop(jingle);
  }
  wanted = piece;
  update();
}

void Music::interrupt(const std::string& name, double volume) {
  const int milliseconds = Game::fxSound().playFx(name, volume);
  if (Game::fxSound().muted()) return;
  jingle = name;
  jingleEnds().stop();
  jingleEnds().delay(milliseconds);
  jingleEnds().start();
  update();
}

void Music::cutOff(const std::string& name) {
  Game::fxSound().stop(name);
  update();
}

void Music::on(bool v) {
  isOn = v;
  update();
}

void Music::away(bool v) {
  isAway = v;
  update();
}

}  // namespace quorbel

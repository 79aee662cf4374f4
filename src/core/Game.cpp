#include "core/Game.h"

#include "core/Constants.h"
#include "core/SoundEnum.h"
#include "core/TextureSettings.h"
#include "device/Log.h"

namespace quorbel {

namespace {

bool musicOn = true, soundOn = true, away = false;

void logNames(const char* what, const std::vector<std::string>& names) {
  std::string line = what;
  for (const auto& name : names) line += ", " + name;
  logLine(line);
}

void applyMute() {
  Game::loopSound().mute(away || !musicOn);
  Game::fxSound().mute(away || !soundOn);
}

}  // namespace

AssetManager& Game::assets() {
  static const auto manager = make<AssetManager>();
  return *manager;
}

SoundGroup& Game::loopSound() {
  static SoundGroup group;
  return group;
}

SoundGroup& Game::fxSound() {
  static SoundGroup group;
  return group;
}

void Game::playMusic(const char* name) {
  constexpr int ENDLESS = 1'000'000;  // it also counts while the device sleeps, for a night or a week
  if (name && loopSound().isPlaying(name)) return;
  loopSound().stopAll();
  if (name) loopSound().playLoop(name, Constants::SOUND_VOLUME, ENDLESS, true);
}

void Game::loadTextures(Callback<double> progress, const std::vector<std::string>& names) {
  if (names.empty()) return;
  logNames("[GAME] loadTextures", names);
  const auto files = TextureSettings::getTextureNames(names);
  if (files.size() < names.size()) logLine("[GAME], some of these have no picture");
  assets().load(files, TextureSettings::scale(), std::move(progress));
}

void Game::unloadTextures(const std::vector<std::string>& names) {
  logNames("[GAME] unloadTextures", names);
  for (const auto& name : names) assets().remove(name);
}

void Game::mute(bool muted) {
  away = muted;
  applyMute();
  // While the game still starts, its music waits for the player.
  muted ? loopSound().pause(SoundEnum::LAUNCH) : loopSound().resume(SoundEnum::LAUNCH);
}

void Game::applySoundSettings(bool music, bool sound) {
  if (music != musicOn) music ? loopSound().resumeAll() : loopSound().pauseAll();
  musicOn = music, soundOn = sound;
  applyMute();
}

}  // namespace quorbel

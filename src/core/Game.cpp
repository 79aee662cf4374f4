#include "core/Game.h"

#include "core/Music.h"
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
  Music::away(muted);
}

void Game::applySoundSettings(bool music, bool sound) {
  musicOn = music;
  soundOn = sound;
  applyMute();
  Music::on(music);
}

}  // namespace quorbel

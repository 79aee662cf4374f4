#include "core/PlayerSettings.h"

#include "core/Config.h"
#include "core/Constants.h"
#include "core/Game.h"
#include "core/SOEnum.h"

namespace quorbel {

namespace {
constexpr const char* KEY = "settings";
}

PlayerSettings& PlayerSettings::inst() {
  static const auto settings = make<PlayerSettings>();
  return *settings;
}

void PlayerSettings::build() {
  store_ = SORepository(SOEnum::SETTINGS_SO_NAME);
  values_ = store_.load()[KEY];
  const std::size_t kept = values_.size();
  for (const auto& [isOn, name] : Setting::ALL)
    if (!values_.has(name)) values_.set(name, isOn);
  if (values_.size() != kept) store_.save(Value::Map{{KEY, values_}});
  if (!Config::hasTestFeature()) values_.set(Constants::SETTINGS_SHOW_ANSWERS, false);
  applySounds();
}

void PlayerSettings::set(Setting setting, bool value) {
  values_.set(setting.name(), value);
  store_.save(Value::Map{{KEY, values_}});
  applySounds();
}

void PlayerSettings::applySounds() const {
  Game::applySoundSettings(get(Constants::SETTINGS_MUSIC), get(Constants::SETTINGS_SOUND));
}

}  // namespace quorbel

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
  if (!values_.isMap()) {
    for (const char* name :
         {Constants::SETTINGS_SOUND, Constants::SETTINGS_MUSIC, Constants::SETTINGS_NEWS_NOTIFICATION,
          Constants::SETTINGS_FULL_QUESTIONS_NOTIFICATION, Constants::SETTINGS_DEFI_NOTIFICATION,
          Constants::SETTINGS_SHOW_ANSWERS})
      values_.set(name, true);
    store_.save(Value::Map{{KEY, values_}});
  }
  if (!Config::hasTestFeature()) values_.set(Constants::SETTINGS_SHOW_ANSWERS, false);
  applySounds();
}

void PlayerSettings::set(const std::string& name, bool value) {
  values_.set(name, value);
  store_.save(Value::Map{{KEY, values_}});
  applySounds();
}

void PlayerSettings::applySounds() const {
  Game::applySoundSettings(get(Constants::SETTINGS_MUSIC), get(Constants::SETTINGS_SOUND));
}

}  // namespace quorbel

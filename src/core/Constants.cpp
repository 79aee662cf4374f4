#include "core/Constants.h"

#include "core/Config.h"
#include "device/Adverts.h"

namespace quorbel {

namespace {

std::string onServer(const char* path) { return Config::server().empty() ? "" : Config::server() + path; }

}  // namespace

std::string Constants::APPLE_APP_ID() { return Config::setting("ios.storeId"); }
std::string Constants::APPLICATION_URL_IOS() { return Config::setting("ios.storePage"); }
std::string Constants::APPLICATION_URL_ANDROID() { return Config::setting("android.storePage"); }
std::string Constants::APPLICATION_PICTURE_URL() { return onServer("/backend/images/icon_200.png"); }
std::string Constants::CREDITS_URL() { return onServer("/faq/credits_qrb_mobile/"); }
std::string Constants::REWARD_CHECK_URL() {
  return Adverts::inst().needsNetwork() ? Config::setting("advert.probe") : ON_DEVICE;
}
std::string Constants::GOOGLE_CHECK_URL() { return Config::setting("online.probe"); }

GameConst& Constants::gameConst() {
  static const auto instance = make<GameConst>();
  return *instance;
}

const Value& Constants::getGameConst(const std::string& name) { return gameConst().getValueFor(name); }
int Constants::gameNumber(const std::string& name) { return int(getGameConst(name).integer()); }
void Constants::setGameConstants(const std::vector<Value>& rows) { gameConst().setConstants(rows); }

int Constants::ENERGY_FREE_QUESTIONS_COUNT() { return gameNumber(GameConst::PARAM_MAX_GAUGE); }
int Constants::ENERGY_TIME_TO_RECHARGE() { return gameNumber(GameConst::PARAM_TIME_GAUGE) * 1000; }
int Constants::NB_FREE_QUESTION() { return gameNumber(GameConst::PARAM_NB_FREE_QUESTION); }

}  // namespace quorbel

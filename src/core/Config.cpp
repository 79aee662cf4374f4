#include "core/Config.h"

#include <cstdlib>

#include "core/Dimension.h"
#include "core/Platform.h"
#include "device/DeviceInfo.h"
#include "device/Files.h"
#include "device/Properties.h"

namespace quorbel {

Config::Values Config::values_;

namespace {

Properties build;
std::string serverAddress;
Callback<> idCallback;

struct Tier {
  const char *folder, *quality;
  int frameRate, antiAliasing;
};

void setTier(Config::Values& v, const Tier& tier) {
  v.platformTextureDir = tier.folder;
  v.quality = tier.quality;
  v.frameRate = tier.frameRate;
  v.antiAliasing = tier.antiAliasing;
}

void setupIOS(Config::Values& v) {
  setTier(v, Platform::isPod4GOrLess()    ? Tier{"atf-ios-ld", "low", 24, 0}
             : Platform::isPhone4OrLess() ? Tier{"atf-ios", "medium", 24, 0}
                                          : Tier{"atf-ios", "medium", 60, 16});
  const bool iPhone5 = Platform::isPhone5();
  v.crossSizeOffset = iPhone5 ? -50 : -2;
  v.cashFS = iPhone5 ? 42 : 32;
  v.cashInitFS = iPhone5 ? 40 : 36;
  v.cashBitmapData = false;
  v.loadSChampionIcon = Platform::isHDIOSDevice();
  v.rateLink = Config::setting("ios.ratingLink");
  v.appLink = Config::setting("ios.storePage");
  v.projectNumber = Config::setting("ios.storeId");
  v.pushServiceKey = Config::setting("ios.pushServiceKey");
}

void setupAndroid(Config::Values& v) {
  const int width = Dimension::screenWidth(), height = Dimension::screenHeight();
  setTier(v, width <= 480 && height <= 854    ? Tier{"atf-and-ld", "low", 24, 0}
             : width >= 1700 || height >= 900 ? Tier{"atf-and", "medium", 60, 4}
                                              : Tier{"atf-and", "medium", 60, 16});
  v.textEngine = Config::E_FLOWTEXT;
  v.multiTouchMode = "gesture";
  v.loadSChampionIcon = false;
  v.IAPIDLowerCase = true;
  const std::string productionId = Config::setting("android.productionId");
  const bool production = !productionId.empty() && v.appID.find(productionId) != std::string::npos;
  v.IAPAppName = production ? " (QUORBEL, le jeu officiel)" : " ([TEST] QUORBEL-mobile-test)";
  v.IAPPublicKey = Config::setting("android.storePublicKey");
  v.achievement = production ? "achieventsXML2" : "achieventsXML1";
  v.appID = "air." + v.appID;
  v.projectNumber = Config::setting("android.pushSender");
  v.pushServiceKey = Config::setting("android.pushServiceKey");
}

void setupTextEngine(Config::Values& v) {
  const bool flow = v.textEngine == Config::E_FLOWTEXT;
  v.fontFamily = flow ? "DINAlternate-BoldCFF" : "DIN Alternate";
  if (Platform::isIOS()) return;
  v.cashFS = int(flow ? 40 * Dimension::relativeScale() : 42 * Dimension::scale());
  v.cashInitFS = int(flow ? 36 * Dimension::relativeScale() : 40 * Dimension::scale());
}

}  // namespace

std::string Config::setting(const std::string& key) {
  const auto found = build.find(key);
  return found == build.end() ? "" : found->second;
}

std::string Config::server() { return serverAddress; }

void Config::init(const Overrides& overrides) {
  build = readProperties(Files::read(Files::assets() + "/build.properties").value_or(""));
  auto versions = readProperties(Files::read(Files::assets() + "/versions.properties").value_or(""));
  Values v;
  v.dbVersion = std::atoi(versions["APP.DB.VERSION.PROD"].c_str());
  v.appID = setting("app.id");
  v.appVersion = setting("app.version");
  v.hasTestFeature = setting("testFeatures") == "true";
  v.appDirPath = Files::data() + "/";
  v.fbAppLinkURL = setting("social.appLink");

  if (Platform::isIOS()) setupIOS(v);
  if (Platform::isAndroid()) setupAndroid(v);
  if (overrides.textEngine) v.textEngine = overrides.textEngine;
  setupTextEngine(v);

  serverAddress = overrides.server.empty() ? setting("server") : overrides.server;
  while (serverAddress.ends_with('/')) serverAddress.pop_back();
  if (!serverAddress.empty()) {
    v.serverURL = serverAddress + "/api";
    v.apiURL = v.serverURL + "/v1.3/";
    v.faqURL =
        serverAddress + (Platform::isAndroid() ? "/faq/faq_qrb_mobile_android/" : "/faq/faq_qrb_mobile_ios/");
  }
  if (!Platform::isIOS()) {
    v.rateLink = "market://details?id=" + v.appID + "&reviewId=0";
    v.appLink = setting("android.storePage");
  }
  v.deviceID = values_.deviceID;
  values_ = std::move(v);
}

void Config::deviceID(const std::string& id) {
  values_.deviceID = id;
  const auto waiting = std::exchange(idCallback, {});
  waiting();
}

void Config::setDeviceIdCallback(Callback<> known) {
  if (!values_.deviceID.empty()) return known();
  idCallback = std::move(known);
}

const std::string& Config::getInfoAsString() {
  static const std::string info = "info(appV:" + appVersion() + ";dbV:" + std::to_string(dbVersion()) +
                                  ";os:;devModel:" + DeviceInfo::system() +
                                  ";res:" + std::to_string(Dimension::screenWidth()) + "x" +
                                  std::to_string(Dimension::screenHeight()) + ")";
  return info;
}

}  // namespace quorbel

#pragma once

#include <string>

#include "device/Callback.h"

namespace quorbel {

// How the game behaves on this system and in this build. It is read once when the game starts, after
// Dimension and Platform. Values that differ from build to build come from assets/settings.
class Config {
 public:
  static constexpr int E_NATIVETEXT = 1, E_FLOWTEXT = 2;

  struct Values {
    int textEngine = E_NATIVETEXT;  // who draws text inputs: the system, or the game with its own keyboard
    std::string fontFamily = "DIN Alternate";
    int cashFS = 42, cashInitFS = 40, crossSizeOffset = -2;  // sizes for the answer that the player types
    std::string textSoftKeyboardType = "default", multiTouchMode = "none";
    int frameRate = 60, antiAliasing = 16;
    std::string quality = "medium", platformTextureDir = "atf-ios";
    bool cashBitmapData = true, loadSChampionIcon = true;
    int championNameLimit = 50;
    bool IAPIDLowerCase = false;
    std::string IAPIDSuffix, IAPSyncField = "productID", IAPAppName, IAPPublicKey;
    std::string achievement = "achieventsXML1";
    std::string appID, appVersion, appDirPath;
    std::string rateLink, appLink, faqURL;
    std::string projectNumber, pushServiceKey;
    std::string serverURL, apiURL;  // empty when the build has no server
    std::string fbAppLinkURL;
    int dbVersion = 0;
    bool hasTestFeature = false;
    std::string deviceID;
  };

  struct Overrides {
    std::string server;
    int textEngine = 0;
  };
  static void init(const Overrides& overrides);
  static void init() { init({}); }

  static std::string setting(const std::string& key);  // a setting of the build; empty if it isn't set
  static std::string server();                         // scheme and host
  // Whether the game offers ranking and duels between players. The development program offers them even
  // without a server.
  static bool hasServer() { return pretendsServer || !server().empty(); }
  static inline bool pretendsServer = false;

  static int textEngine() { return values_.textEngine; }
  static const std::string& fontFamily() { return values_.fontFamily; }
  static int cashFS() { return values_.cashFS; }
  static int cashInitFS() { return values_.cashInitFS; }
  static int crossSizeOffset() { return values_.crossSizeOffset; }
  static const std::string& textSoftKeyboardType() { return values_.textSoftKeyboardType; }
  static const std::string& multiTouchMode() { return values_.multiTouchMode; }
  static int frameRate() { return values_.frameRate; }
  static int antiAliasing() { return values_.antiAliasing; }
  static const std::string& quality() { return values_.quality; }
  static const std::string& platformTextureDir() { return values_.platformTextureDir; }
  static bool cashBitmapData() { return values_.cashBitmapData; }
  static bool loadSChampionIcon() { return values_.loadSChampionIcon; }
  static int championNameLimit() { return values_.championNameLimit; }
  static bool IAPIDLowerCase() { return values_.IAPIDLowerCase; }
  static const std::string& IAPIDSuffix() { return values_.IAPIDSuffix; }
  static const std::string& IAPSyncField() { return values_.IAPSyncField; }
  static const std::string& IAPAppName() { return values_.IAPAppName; }
  static const std::string& IAPPublicKey() { return values_.IAPPublicKey; }
  static const std::string& achievement() { return values_.achievement; }
  static const std::string& appID() { return values_.appID; }
  static const std::string& appVersion() { return values_.appVersion; }
  static const std::string& appDirPath() { return values_.appDirPath; }  // ends with "/"
  static const std::string& rateLink() { return values_.rateLink; }
  static const std::string& appLink() { return values_.appLink; }
  static const std::string& faqURL() { return values_.faqURL; }
  static const std::string& projectNumber() { return values_.projectNumber; }
  static const std::string& pushServiceKey() { return values_.pushServiceKey; }
  static const std::string& serverURL() { return values_.serverURL; }
  static const std::string& apiURL() { return values_.apiURL; }
  static const std::string& fbAppLinkURL() { return values_.fbAppLinkURL; }
  static int dbVersion() { return values_.dbVersion; }
  static bool hasTestFeature() { return values_.hasTestFeature; }

  // The advertising id, which a system may tell later or never.
  static const std::string& deviceID() { return values_.deviceID; }
  static void deviceID(const std::string& id);
  // Calls back when the id is known, at once if it is known already. Only the last callback that was set
  // counts.
  static void setDeviceIdCallback(Callback<> known);

  static const std::string& getInfoAsString();  // one line about game and device for error reports

 private:
  static Values values_;
};

}  // namespace quorbel

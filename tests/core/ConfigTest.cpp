#include "core/Config.h"

#include "core/Dimension.h"
#include "core/Platform.h"
#include "core/TextureSettings.h"
#include "support/DeviceTest.h"

using namespace quorbel;

namespace {

class ConfigTest : public DeviceTest {
 protected:
  void start(const std::string& versions, const std::string& build, const char* manufacturer = "Linux",
             const char* system = "", int width = 640, int height = 1136) {
    Files::write(data_ + "/versions.properties", versions);
    Files::write(data_ + "/build.properties", build);
    Files::init(data_, data_);
    Dimension::init(width, height, 326);
    Platform::init(manufacturer, system);
    Config::init();
  }
};

TEST_F(ConfigTest, ReadsTheContentsVersion) {
  const std::pair<const char*, int> cases[] = {
      {"APP.DB.VERSION.PROD=12=3\r\n", 12},
      {"no equals\n\nAPP.DB.VERSION.PROD=1\nAPP.DB.VERSION.PROD=7", 7},
      {"APP.DB.VERSION.TEST=4", 0},
      {"APP.DB.VERSION.PROD=many", 0}};
  for (const auto& [text, version] : cases) {
    start(text, "");
    EXPECT_EQ(Config::dbVersion(), version) << text;
  }
}

TEST_F(ConfigTest, WithoutAServerThereAreNoAddresses) {
  start("", "");
  EXPECT_EQ(Platform::os(), "linux");
  EXPECT_EQ(Config::apiURL() + Config::serverURL() + Config::faqURL(), "");
  start("", "server=https://quiz.example/\n");
  EXPECT_EQ(Config::apiURL(), "https://quiz.example/api/v1.3/");
  Config::init({"http://localhost:80", Config::E_FLOWTEXT});
  EXPECT_EQ(Config::serverURL(), "http://localhost:80/api");
  EXPECT_EQ(Config::fontFamily(), "DINAlternate-BoldCFF");
}

TEST_F(ConfigTest, ChoosesTheTierOfTheDevice) {
  struct {
    const char *manufacturer, *system;
    int width, height;
    const char* folder;
    int frameRate, antiAliasing, cashFS;
  } const devices[] = {{"iOS", "iPhone5,2", 640, 1136, "atf-ios", 60, 16, 42},
                       {"iOS", "iPhone99,1", 640, 1136, "atf-ios", 24, 0, 32},
                       {"iOS", "iPad99,1", 768, 1024, "atf-ios", 60, 16, 32},
                       {"iOS", "iPod4,1", 640, 960, "atf-ios-ld", 24, 0, 32},
                       {"Android", "", 480, 854, "atf-and-ld", 24, 0, 30},
                       {"Android", "", 480, 960, "atf-and", 60, 4, 30},
                       {"Android", "", 600, 800, "atf-and", 60, 16, 28},
                       {"Linux", "", 640, 1136, "atf-ios", 60, 16, 42}};
  for (const auto& d : devices) {
    SCOPED_TRACE(std::string(d.manufacturer) + " " + d.system + " " + std::to_string(d.height));
    start("", "", d.manufacturer, d.system, d.width, d.height);
    EXPECT_EQ(Config::platformTextureDir(), d.folder);
    EXPECT_EQ(Config::frameRate(), d.frameRate);
    EXPECT_EQ(Config::antiAliasing(), d.antiAliasing);
    EXPECT_EQ(Config::cashFS(), d.cashFS);
  }
}

// Else a phone would show nothing.
TEST_F(ConfigTest, AKindOfDeviceWithoutPicturesOfItsOwnHasThoseOfTheOthers) {
  start("", "", "Android");
  const auto folder = [] {
    TextureSettings::init();
    return TextureSettings::GRAPHICS_PATH();
  };
  EXPECT_EQ(folder(), data_ + "/textures/1x/atf-ios/");
  Files::makeFolder(data_ + "/textures/1x/atf-and");
  EXPECT_EQ(folder(), data_ + "/textures/1x/atf-and/");
}

}  // namespace

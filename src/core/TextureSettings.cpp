#include "core/TextureSettings.h"

#include "core/Config.h"
#include "core/Dimension.h"
#include "core/Game.h"
#include "device/Files.h"

namespace quorbel {

namespace {
std::string folder, sheets;
double pixelsPerPoint = 1;
std::vector<std::string> ui;
constexpr double MEDIUM = 1.7;
constexpr double CHAMPIONS_HEIGHT = 1024;  // of their studio: all of it is seen, as wide as the stage allows

// A kind of device may have pictures of its own. All others share these.
std::string folderIn(const std::string& scale) {
  const std::string own = scale + Config::platformTextureDir() + "/";
  return Files::exists(own) ? own : scale + "atf-ios/";
}

}  // namespace

void TextureSettings::init() {
  const bool fine = Dimension::isHdDevice();
  ui = fine ? std::vector<std::string>{"ui_2048_p1", "ui_2048_p3", "ui_2048_p2", "ui_2048_p4"}
            : std::vector<std::string>{"ui"};
  folder = sheets = folderIn(Files::assets() + "/textures/" + (fine ? "2x/" : "1x/"));
  pixelsPerPoint = Dimension::stageScale();
  if (fine && Dimension::realScale() <= MEDIUM) {
    sheets += "medium/";
    pixelsPerPoint = MEDIUM;
  }
  const double width = Dimension::stageWidth();
  Game::assets().keepMiddle("background", width);
  Game::assets().keepMiddle("championBackground", width * CHAMPIONS_HEIGHT / Dimension::stageHeight() + 1);
  Game::assets().expect(sheets, pixelsPerPoint);
}

double TextureSettings::scale() { return pixelsPerPoint; }
const std::string& TextureSettings::GRAPHICS_PATH() { return folder; }

const std::vector<std::string>& TextureSettings::mapNames() {
  static const std::vector<std::string> names{"part1", "part2", "part3"};
  return names;
}

const std::vector<std::string>& TextureSettings::levelNames() {
  static const std::vector<std::string> names{"map", "spotlight", "darkness"};
  return names;
}

std::vector<std::string> TextureSettings::startUpNames() {
  std::vector<std::string> names{"background", "logo",        "label_jouer", "popup_bg_large",
                                 "star",       "blank_chair", "studio_floor"};
  names.insert(names.end(), ui.begin(), ui.end());
  return names;
}

std::vector<std::string> TextureSettings::getTextureNames(const std::vector<std::string>& names) {
  std::vector<std::string> paths;
  for (const auto& name : names) {
    if (Files::exists(sheets + name + ".png")) paths.push_back(sheets + name);
  }
  return paths;
}

}  // namespace quorbel

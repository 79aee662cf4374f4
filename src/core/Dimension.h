#pragma once

#include <string>

namespace quorbel {

// The sizes of the screen, fixed when the game starts. Layouts are designed on a page of 640 x 1136 points,
// and multiply their measures by relativeScale().
class Dimension {
 public:
  static constexpr int IPHONE5_WIDTH = 640, IPHONE5_HEIGHT = 1136, SMALL_DEVICES_HEIGHT = 854;
  static constexpr const char *RESOLUTION_SD = "sd", *RESOLUTION_HD = "hd";

  static void init(int screenWidth, int screenHeight, int dpi);  // pixels, portrait

  static double realScale() { return metrics_.realScale; }
  static double stageScale() { return metrics_.stageScale; }  // pixels of a point: 1 or 2
  static double relativeScale() { return metrics_.relativeScale; }
  static double relativeScale2() { return metrics_.relativeScale2; }
  static std::string resolution() { return isHdDevice() ? RESOLUTION_HD : RESOLUTION_SD; }
  static int stageWidth() { return metrics_.stageWidth; }
  static int stageHeight() { return metrics_.stageHeight; }
  static int halfStageWidth() { return metrics_.stageWidth / 2; }
  static int halfStageHeight() { return metrics_.stageHeight / 2; }
  static bool isTablet() { return metrics_.isTablet; }
  static bool isIPhone5() { return stageWidth() == IPHONE5_WIDTH && stageHeight() == IPHONE5_HEIGHT; }
  static bool isSmallDevice() { return stageHeight() <= SMALL_DEVICES_HEIGHT; }
  static double scale() { return double(stageHeight()) / IPHONE5_HEIGHT; }
  static bool isHdDevice() { return stageScale() >= 2; }
  static int screenWidth() { return metrics_.screenWidth; }  // pixels
  static int screenHeight() { return metrics_.screenHeight; }

 private:
  struct Metrics {
    double realScale = 1, stageScale = 1, relativeScale = 1, relativeScale2 = 1;
    int stageWidth = 0, stageHeight = 0, screenWidth = 0, screenHeight = 0;
    bool isTablet = false;
  };
  static Metrics metrics_;
};

}  // namespace quorbel

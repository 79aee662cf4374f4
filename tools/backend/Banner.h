#pragma once

#include <string>

#include "device/Value.h"

namespace quorbel {

// The banner for another game that the stand-in server may show on the title.
struct Banner {
  static constexpr const char* FOLDER = "/banners/";  // of its picture
  static Value describe(const std::string& link, bool hd);
  static std::string picture(const std::string& path);  // a PNG
};

}  // namespace quorbel

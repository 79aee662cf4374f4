#pragma once

#include <string>

#include "device/Value.h"

namespace quorbel {

struct ParseUtils {
  // "scheme://path?key=value&key=value" as {url, scheme, path, data}; null where the address has nothing.
  // Values are texts as they stand, without decoding.
  static Value urlToObject(const std::string& url);
};

}  // namespace quorbel

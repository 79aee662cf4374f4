#pragma once

#include <string>

namespace quorbel {

// What the advert service calls this game and its adverts. The build's settings name them, another one for
// each place on phones and on tablets.
struct AdUnit {
  static std::string application();
  static std::string of(const std::string& place);  // unknown places have the adverts that earn something
};

}  // namespace quorbel

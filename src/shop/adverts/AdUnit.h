#pragma once

#include <string>

namespace quorbel {

// The ids under which the advert service knows this game and its adverts. They come from the build's
// settings; each place has one for phones and one for tablets.
struct AdUnit {
  static std::string application();
  static std::string of(const std::string& place);  // an unknown place gets the id of AD_REWARD
};

}  // namespace quorbel

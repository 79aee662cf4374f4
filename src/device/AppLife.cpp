#include "device/AppLife.h"

namespace quorbel {

AppLife& AppLife::inst() {
  static const auto life = make<AppLife>();
  return *life;
}

}  // namespace quorbel

#include "levels/registerViews.h"

namespace quorbel {

void registerLevelViews() {}

}  // namespace quorbel

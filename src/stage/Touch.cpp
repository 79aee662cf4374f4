/*
 * Places a touch in an object's space; a lost one is far away and on nothing.
 */
#include "stage/DisplayObject.h"

namespace quorbel {

Point Touch::in(const DisplayObject& space) const {
  return isLost ? Point{-1e6, -1e6} : space.toLocal(global);
}

bool Touch::isOn(const DisplayObject& object) const { return !isLost && object.contains(target.get()); }

}  // namespace quorbel

#include "stage/DisplayObject.h"

namespace quorbel {

Point Touch::in(const DisplayObject& space) const { return space.toLocal(global); }
Point Touch::previousIn(const DisplayObject& space) const { return space.toLocal(previousGlobal); }
bool Touch::isOn(const DisplayObject& object) const { return object.contains(target.get()); }

}  // namespace quorbel

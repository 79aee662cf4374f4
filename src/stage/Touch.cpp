#include "stage/DisplayObject.h"

namespace quorbel {

Point Touch::in(const DisplayObject& space) const { return space.toLocal(global); }
bool Touch::isOn(const DisplayObject& object) const { return object.contains(target.get()); }

}  // namespace quorbel

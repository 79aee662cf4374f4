#pragma once

#include "stage/DisplayObject.h"

namespace quorbel {

// What a part does when it was right or wrong. It keeps its place.
void celebrate(const DisplayObject& part);  // gold stars fly out from behind it
void shakeHead(DisplayObject& part);

}  // namespace quorbel

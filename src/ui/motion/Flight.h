#pragma once

#include "device/Callback.h"
#include "stage/DisplayObject.h"

namespace quorbel {

// So many of a thing (by its picture) spring up at a place of the stage and fly to the part where they are
// counted, above everything else. They come to it from below. Whoever waits there hears of each that lands.
void flyTo(const DisplayObject& part, const char* picture, int number, Point from, const Callback<>& landed);

}  // namespace quorbel

#pragma once

#include <vector>

#include "device/Callback.h"
#include "stage/DisplayObject.h"

namespace quorbel {

constexpr double FLIGHT = 0.75;  // seconds until the first one lands

// Some of a thing (by its picture) spring up at a place of the stage and fly to the part where they are
// counted, above everything else. They come to it from below. `landings` says when each lands, in seconds
// after the first one; until it has to leave it waits where it sprang to. Whoever counts hears of each.
void flyTo(const DisplayObject& part, const char* picture, const std::vector<double>& landings, Point from,
           const Callback<>& landed);

}  // namespace quorbel

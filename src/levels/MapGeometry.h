#pragma once

namespace quorbel {

// Where the map's corridor stands on this device. Whoever draws something that is seen through its frames
// uses the same numbers: 1000 units are the height of the corridor's pictures, which begin at mapTop().
double mapBackgroundScale();  // points of a unit
double mapTop();              // 0 unless the device is longer than 16:9: then there is more wall and floor

}  // namespace quorbel

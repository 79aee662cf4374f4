#pragma once

namespace quorbel {

// Where the map's corridor stands on this device. Its pictures begin at mapTop() and are 1000 units high.
// What is seen through the niches of its wall is placed by the same numbers.
double mapBackgroundScale();  // how many points a unit has
double mapTop();              // 0, or more on devices longer than 16:9, which show more wall and floor

}  // namespace quorbel

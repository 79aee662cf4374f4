#pragma once

#include <filesystem>
#include <string>
#include <vector>

#include "Surface.h"

namespace quorbel::atlas {

// A rendered picture and its place on the page, in pixels.
struct Picture {
  std::string name;
  Surface surface;
  int width = 0, height = 0;
  int x = 0, y = 0;
};

// The content of the shared drawings (gradients, shadows, props) that every source can refer to.
std::string readShared(const std::vector<std::filesystem::path>& files);

// Renders a source at a scale; its width and height are the size in points. Throws with a clear message.
Picture render(const std::filesystem::path& source, const std::string& shared, double scale);

}  // namespace quorbel::atlas

#pragma once

#include <filesystem>
#include <string>
#include <vector>

namespace quorbel::atlas {

// One picture of a built page, as its description names it.
struct Entry {
  std::string name;
  int x = 0, y = 0, width = 0, height = 0;
};

// The lines "x y width height name" of a page's description.
std::vector<Entry> readDescription(const std::filesystem::path& file);
void writeDescription(const std::filesystem::path& file, const std::vector<Entry>& entries);

}  // namespace quorbel::atlas

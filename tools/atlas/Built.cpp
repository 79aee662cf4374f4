/*
 * Reads and writes page descriptions as text, one picture a line.
 */
#include "Built.h"

#include <fstream>

namespace quorbel::atlas {

std::vector<Entry> readDescription(const std::filesystem::path& file) {
  std::vector<Entry> entries;
  std::ifstream stream(file);
  // The name takes the rest of the line, so it may hold spaces. A file that cannot be opened gives
  // an empty list, and a line without its four numbers ends the reading.
  for (Entry entry; stream >> entry.x >> entry.y >> entry.width >> entry.height;) {
    std::getline(stream >> std::ws, entry.name);
    entries.push_back(entry);
  }
  return entries;
}

void writeDescription(const std::filesystem::path& file, const std::vector<Entry>& entries) {
  std::ofstream stream(file);
  for (const Entry& entry : entries)
    stream << entry.x << ' ' << entry.y << ' ' << entry.width << ' ' << entry.height << ' ' << entry.name
           << '\n';
}

}  // namespace quorbel::atlas

/*
 * Draws a sheet of avatars to look over, each in a cell of a grid with its name below, and reports
 * how long the slowest took to paint. The presets come from the game's constants and the champions
 * from a text file; both become entries, which drawSheet goes through in order.
 */
#include <cairo.h>

#include <algorithm>
#include <chrono>
#include <cmath>
#include <fstream>
#include <iostream>
#include <sstream>
#include <vector>

#include "core/Constants.h"
#include "player/avatar/AvatarPainter.h"

using namespace quorbel;

namespace {

const char* const kUsage =
    "avatarsheet LIBRARY.clips CHAMPIONS.txt OUT.png [icons|seated] [SCALE]\n"
    "Draws the avatars that players choose from, then the champions.\n";

constexpr double kGap = 8, kSheetWidth = 1560;

struct Entry {
  std::string avatar;
  std::uint32_t ground = 0xFAAF42;
  std::string name = "";
};

std::string read(const char* file) {
  std::ifstream in(file, std::ios::binary);
  if (!in) throw std::runtime_error(std::string("cannot read ") + file);
  return {std::istreambuf_iterator<char>(in), {}};
}

std::vector<Entry> presets() {
  std::vector<Entry> entries;
  // The two constants are read side by side: the colour at an index belongs to the avatar at that
  // index.
  for (std::size_t i = 0; i < Constants::AVATARS.size(); ++i)
    entries.push_back({Constants::AVATARS[i], Constants::AVATAR_COLORS[i], "preset " + std::to_string(i)});
  return entries;
}

// id | name | ... | avatar, which holds a "|" of its own
void addChampions(std::vector<Entry>& entries, const std::string& text) {
  std::istringstream lines(text);
  for (std::string line; std::getline(lines, line);) {
    const std::size_t at = line.find("v3:"), name = line.find('|');
    // Skips comments, lines without an avatar, and lines with no bar before the avatar.
    if (at == std::string::npos || line[0] == '#' || name > at) continue;
    // The avatar ends at the first space or carriage return, not at a bar, because bars are part
    // of it.
    Entry entry{line.substr(at, line.find_first_of(" \r", at) - at)};
    // Drops the character before the first bar, which is a space in "7 | Ann | ...", and keeps the
    // one after it, which gives "7 Ann ".
    entry.name = line.substr(0, name - 1) + line.substr(name + 1, line.find('|', name + 1) - name - 1);
    entries.push_back(entry);
  }
}

// x and y are the top left corner of the square around the disc, hence the added radius.
void disc(cairo_t* cairo, unsigned color, double x, double y, double radius) {
  cairo_set_source_rgb(cairo, (color >> 16 & 255) / 255.0, (color >> 8 & 255) / 255.0, (color & 255) / 255.0);
  cairo_arc(cairo, x + radius, y + radius, radius, 0, 2 * M_PI);
  cairo_fill(cairo);
}

void drawSheet(AvatarPainter& painter, const std::vector<Entry>& entries, bool seated, double scale,
               const char* out) {
  const double width = AvatarPainter::AVATAR_SIZE * scale + kGap;
  // The extra 14 leave room for the name under the picture.
  const double height =
      (seated ? AvatarPainter::CHAMPION_SIZE : AvatarPainter::AVATAR_SIZE) * scale + kGap + 14;
  const int columns = std::max(1, static_cast<int>(kSheetWidth / width));
  // Rounds up, so 5 entries in 2 columns take 3 rows.
  const int rows = (static_cast<int>(entries.size()) + columns - 1) / columns;

  Bitmap sheet(static_cast<int>(columns * width + kGap), static_cast<int>(rows * height + kGap));
  double slowest = 0;
  sheet.draw([&](cairo_t* cairo) {
    cairo_set_source_rgb(cairo, .32, .1, .55);
    cairo_paint(cairo);
    for (std::size_t i = 0; i < entries.size(); ++i) {
      const Entry& entry = entries[i];
      // Entry 5 in 3 columns stands in column 2 of row 1, both counted from 0.
      const double x = kGap + (i % columns) * width, y = kGap + (i / columns) * height;
      // Only the painter's work is timed; placing the picture on the sheet comes after the clock
      // is read.
      const auto start = std::chrono::steady_clock::now();
      Bitmap picture = seated ? painter.seated(entry.avatar) : painter.icon(entry.avatar);
      slowest =
          std::max(slowest, std::chrono::duration<double>(std::chrono::steady_clock::now() - start).count());
      // The ground has to be painted before the icon, which would otherwise be covered. Seated
      // pictures get none.
      if (!seated) disc(cairo, entry.ground, x, y, AvatarPainter::AVATAR_SIZE * scale / 2);
      cairo_save(cairo);
      cairo_translate(cairo, x, y);
      cairo_scale(cairo, scale, scale);
      // The source is set under the scaled matrix, so the picture shrinks or grows with it.
      cairo_set_source_surface(cairo, picture.surface(), 0, 0);
      cairo_pattern_set_filter(cairo_get_source(cairo), CAIRO_FILTER_BEST);
      cairo_paint(cairo);
      cairo_restore(cairo);
      cairo_set_source_rgb(cairo, 1, 1, 1);
      cairo_set_font_size(cairo, scale < .5 ? 5 : 10);
      // This puts the baseline 10 below the picture: the height of the cell includes the gap and
      // the 14, and the gap and 4 are taken off again.
      cairo_move_to(cairo, x, y + height - kGap - 4);
      cairo_show_text(cairo, entry.name.c_str());
    }
  });
  std::ofstream(out, std::ios::binary) << sheet.png();
  std::cout << entries.size() << " avatars, the slowest took " << slowest * 1000 << " ms\n";
}

}  // namespace

int main(int argc, char** argv) {
  if (argc < 4) {
    std::cerr << kUsage;
    return 2;
  }
  try {
    const auto library = ClipLibrary::parse(read(argv[1]));
    if (!library) throw std::runtime_error("no clip library");
    AvatarPainter painter(*library, 1);
    // Any other word, or none, means icons. The scale is read only from the fifth argument, so
    // giving one requires a mode before it; the default is .7.
    const bool seated = argc > 4 && std::string(argv[4]) == "seated";
    std::vector<Entry> entries = presets();
    addChampions(entries, read(argv[2]));
    drawSheet(painter, entries, seated, argc > 5 ? std::stod(argv[5]) : .7, argv[3]);
  } catch (const std::exception& error) {
    std::cerr << "avatarsheet: " << error.what() << '\n';
    return 1;
  }
}

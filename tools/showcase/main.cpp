// showcase OUT.jpg PICTURE...: puts pictures of the game side by side on the studio's violet.
#include <cairo.h>

#include <cmath>
#include <cstdio>
#include <cstdlib>
#include <iostream>
#include <vector>

#include "device/Bitmap.h"
#include "device/Files.h"

#include <jpeglib.h>  // needs <cstdio> before it

using namespace quorbel;

namespace {

// The page that shows them is about half as wide, so they are sharp on fine displays too.
constexpr int WIDTH = 384, GAP = 20, CORNER = 24, QUALITY = 80;

// Adds a rounded rectangle, WIDTH by height with its top left at (x, GAP), as the current path.
// Cairo joins the four arcs with straight lines, and raises an end angle below the start by full
// turns, so the first arc runs from pi to 3/2 pi.
void traceScreen(cairo_t* cairo, double x, double height) {
  cairo_new_path(cairo);
  cairo_arc(cairo, x + CORNER, GAP + CORNER, CORNER, M_PI, -M_PI_2);
  cairo_arc(cairo, x + WIDTH - CORNER, GAP + CORNER, CORNER, -M_PI_2, 0);
  cairo_arc(cairo, x + WIDTH - CORNER, GAP + height - CORNER, CORNER, 0, M_PI_2);
  cairo_arc(cairo, x + CORNER, GAP + height - CORNER, CORNER, M_PI_2, M_PI);
  cairo_close_path(cairo);
}

// The first picture sets scale and height for all, so the list must not be empty. Taller ones are
// cut off at the bottom. Two pictures, the first 1080 by 1920, give a height of 682 and a sheet of
// 828 by 722.
Bitmap sideBySide(std::vector<Bitmap>& pictures) {
  const double scale = double(WIDTH) / pictures[0].width(), height = std::floor(pictures[0].height() * scale);
  Bitmap sheet(GAP + int(pictures.size()) * (WIDTH + GAP), int(height) + 2 * GAP);
  sheet.draw([&](cairo_t* cairo) {
    cairo_set_source_rgb(cairo, .36, .16, .66);
    cairo_paint(cairo);
    double x = GAP;
    for (Bitmap& picture : pictures) {
      cairo_save(cairo);
      // Traced before the translation and scaling, so the outline stays in sheet units while the
      // picture shrinks into it.
      traceScreen(cairo, x, height);
      cairo_translate(cairo, x, GAP);
      cairo_scale(cairo, scale, scale);
      cairo_set_source_surface(cairo, picture.surface(), 0, 0);
      cairo_pattern_set_filter(cairo_get_source(cairo), CAIRO_FILTER_BEST);
      cairo_fill(cairo);
      cairo_restore(cairo);
      x += WIDTH + GAP;
    }
  });
  return sheet;
}

std::string jpeg(const Bitmap& picture) {
  jpeg_compress_struct jpeg{};
  jpeg_error_mgr errors;
  jpeg.err = jpeg_std_error(&errors);  // ends the program
  jpeg_create_compress(&jpeg);
  unsigned char* bytes = nullptr;
  unsigned long size = 0;
  jpeg_mem_dest(&jpeg, &bytes, &size);
  jpeg.image_width = unsigned(picture.width());
  jpeg.image_height = unsigned(picture.height());
  jpeg.input_components = 3;
  jpeg.in_color_space = JCS_RGB;
  // Needs in_color_space, and resets the quality, so it stands between the two.
  jpeg_set_defaults(&jpeg);
  jpeg_set_quality(&jpeg, QUALITY, TRUE);
  jpeg.optimize_coding = TRUE;
  jpeg_start_compress(&jpeg, TRUE);
  // Runs on from row to row, so the pixels must lie without gaps.
  const std::uint32_t* pixel = picture.pixels();
  std::vector<unsigned char> row(std::size_t(picture.width()) * 3);
  while (jpeg.next_scanline < jpeg.image_height) {
    for (std::size_t x = 0; x < row.size(); x += 3, ++pixel) {
      // The top byte is dropped: 0xFF5C29A8 becomes 92, 41, 168.
      row[x] = *pixel >> 16 & 255, row[x + 1] = *pixel >> 8 & 255, row[x + 2] = *pixel & 255;
    }
    unsigned char* line = row.data();
    jpeg_write_scanlines(&jpeg, &line, 1);
  }
  jpeg_finish_compress(&jpeg);
  jpeg_destroy_compress(&jpeg);
  // bytes and size are final only after jpeg_finish_compress. The library allocated the buffer, so
  // it is freed here once copied.
  std::string result(reinterpret_cast<char*>(bytes), size);
  std::free(bytes);
  return result;
}

}  // namespace

int main(int count, char** arguments) {
  std::vector<Bitmap> pictures;
  for (int i = 2; i < count; ++i) {
    auto picture = Bitmap::decode(Files::read(arguments[i]).value_or(""));
    if (!picture) {
      std::cerr << "showcase: cannot read " << arguments[i] << '\n';
      return 1;
    }
    pictures.push_back(std::move(*picture));
  }
  // Past this check arguments[1] exists too, since pictures start at the second argument.
  if (pictures.empty()) {
    std::cerr << "usage: showcase OUT.jpg PICTURE...\n";
    return 2;
  }
  if (!Files::write(arguments[1], jpeg(sideBySide(pictures)))) {
    std::cerr << "showcase: cannot write " << arguments[1] << '\n';
    return 1;
  }
}

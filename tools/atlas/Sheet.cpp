/*
 * Draws contact sheets of built textures. writeSheets() loads the PNG files in sorted order: one
 * with a description beside it becomes a sheet of its entries, and the others are gathered as
 * single pictures for a last sheet. draw() first gives the cells their places, which yields the
 * height of the sheet, and then paints them.
 */
#include "Sheet.h"

#include <algorithm>
#include <string>
#include <vector>

#include "Built.h"
#include "Surface.h"

namespace quorbel::atlas {

namespace {

constexpr int kWidth = 1600, kGap = 14, kLabel = 16;

struct Cell {
  Entry entry;
  // Borrowed: writeSheets() owns the surface and keeps it until the last sheet is drawn.
  cairo_surface_t* page;
  double x = 0, y = 0, scale = 1;
  // At least 7 pixels a letter, so a small picture with a long name leaves room for its label.
  double width() const { return std::max(entry.width * scale, 7.0 * entry.name.size()); }
  double height() const { return entry.height * scale + kLabel; }
};

// Rows of pictures, each with its name and size below, on the game's violet.
void draw(std::vector<Cell> cells, const std::filesystem::path& file) {
  double x = kGap, y = kGap, row = 0;
  for (Cell& cell : cells) {
    // The test against kGap keeps a cell wider than the sheet from opening a new row when it is
    // already the first in its own.
    if (x + cell.width() + kGap > kWidth && x > kGap) {
      x = kGap;
      y += row + kGap;
      row = 0;
    }
    cell.x = x;
    cell.y = y;
    x += cell.width() + kGap;
    row = std::max(row, cell.height());
  }
  int height = static_cast<int>(y + row) + kGap;
  Surface sheet(cairo_image_surface_create(CAIRO_FORMAT_RGB24, kWidth, height));
  Context context(cairo_create(sheet.get()));
  cairo_t* c = context.get();
  cairo_set_source_rgb(c, 0.56, 0.36, 0.72);
  cairo_paint(c);
  cairo_select_font_face(c, "Inter", CAIRO_FONT_SLANT_NORMAL, CAIRO_FONT_WEIGHT_NORMAL);
  cairo_set_font_size(c, 11);
  for (const Cell& cell : cells) {
    const Entry& e = cell.entry;
    cairo_save(c);
    cairo_translate(c, cell.x, cell.y);
    cairo_scale(c, cell.scale, cell.scale);
    // Shifts the page so that the entry's corner lies on the cell's; the rectangle then cuts off
    // its neighbours on the page.
    cairo_set_source_surface(c, cell.page, -e.x, -e.y);
    cairo_rectangle(c, 0, 0, e.width, e.height);
    cairo_fill(c);
    // Back to sheet pixels, so the label is not scaled with the picture.
    cairo_restore(c);
    cairo_set_source_rgb(c, 1, 1, 1);
    cairo_move_to(c, cell.x, cell.y + cell.height() - 4);
    cairo_show_text(c, (e.name + " " + std::to_string(e.width) + "x" + std::to_string(e.height)).c_str());
  }
  cairo_surface_write_to_png(sheet.get(), file.c_str());
}

}  // namespace

void writeSheets(const std::filesystem::path& textures, const std::filesystem::path& folder) {
  std::filesystem::create_directories(folder);
  std::vector<std::filesystem::path> files;
  for (const auto& file : std::filesystem::directory_iterator(textures))
    if (file.path().extension() == ".png") files.push_back(file.path());
  std::sort(files.begin(), files.end());

  std::vector<Surface> pages;
  std::vector<Cell> singles;
  for (const auto& file : files) {
    pages.emplace_back(cairo_image_surface_create_from_png(file.c_str()));
    cairo_surface_t* page = pages.back().get();
    auto description = std::filesystem::path(file).replace_extension(".atlas");
    if (std::filesystem::exists(description)) {
      std::vector<Cell> cells;
      for (const Entry& entry : readDescription(description)) cells.push_back({entry, page});
      draw(std::move(cells), folder / file.filename());
    } else {
      Entry whole{file.stem(), 0, 0, cairo_image_surface_get_width(page),
                  cairo_image_surface_get_height(page)};
      // The longer side is brought down to 500: 1000 by 400 gets a scale of 0.5. Smaller pictures
      // keep their size.
      singles.push_back({whole, page, 0, 0, std::min(1.0, 500.0 / std::max(whole.width, whole.height))});
    }
  }
  draw(std::move(singles), folder / "single.png");
}

}  // namespace quorbel::atlas

/*
 * Renders SVG pictures, packs them into PNG pages with a description beside each, and offers two
 * more commands for built textures. The arguments choose the command in run; for pages, the data
 * goes from renderAll through divide into one writePage per page. Failures travel up to main as
 * exceptions.
 */
#include <algorithm>
#include <atomic>
#include <exception>
#include <future>
#include <iostream>
#include <string>
#include <thread>
#include <vector>

#include "Built.h"
#include "Check.h"
#include "Packer.h"
#include "Picture.h"
#include "Sheet.h"

using namespace quorbel::atlas;
namespace fs = std::filesystem;

namespace {

constexpr int kPadding = 2, kLargestPage = 4096, kLargestPart = 2048;

const char* const kUsage =
    "atlas --pages SCALE OUT.png... SHARED-FOLDER FILE...   renders pictures and packs them into these "
    "pages\n"
    "atlas --single SCALE OUT.png SHARED-FOLDER FILE    renders one picture\n"
    "atlas --sheet TEXTURES DIR                         writes labelled overviews of built textures\n"
    "atlas --check SOURCES TEXTURES                     names the pictures that the code misses\n";

// Directory iteration has no fixed order, so the paths are sorted to give the same list on each
// run.
std::vector<fs::path> svgFiles(const fs::path& folder) {
  std::vector<fs::path> files;
  for (const auto& file : fs::directory_iterator(folder))
    if (file.path().extension() == ".svg") files.push_back(file.path());
  std::sort(files.begin(), files.end());
  return files;
}

std::vector<Picture> renderAll(const std::vector<fs::path>& files, const std::string& shared, double scale) {
  std::vector<Picture> pictures(files.size());
  std::atomic<std::size_t> next = 0;
  // Workers draw indices from one atomic counter, so no two of them write the same slot and the
  // pictures keep the order of the files.
  auto work = [&] {
    for (std::size_t i; (i = next++) < files.size();) pictures[i] = render(files[i], shared, scale);
  };
  std::vector<std::future<void>> workers;
  // Half the hardware threads, within 1 to 4: 6 give 3 workers, and an unknown count, reported as
  // 0, gives 1.
  for (unsigned i = 0; i < std::clamp(std::thread::hardware_concurrency() / 2, 1u, 4u); ++i)
    workers.push_back(std::async(std::launch::async, work));
  // get passes on a worker's exception. The remaining futures then wait in their destructors,
  // before the locals that the workers refer to are gone.
  for (auto& worker : workers) worker.get();
  return pictures;
}

void write(cairo_surface_t* surface, const fs::path& out) {
  if (cairo_surface_write_to_png(surface, out.c_str()) != CAIRO_STATUS_SUCCESS)
    throw std::runtime_error("cannot write " + out.string());
}

void writePage(std::vector<Picture> pictures, const fs::path& out, int largest) {
  Page page = pack(pictures, kPadding, largest);
  Surface surface(cairo_image_surface_create(CAIRO_FORMAT_ARGB32, page.width, page.height));
  Context context(cairo_create(surface.get()));
  std::vector<Entry> entries;
  // The painting and the entries use the same x and y, so the description agrees with the pixels.
  for (const Picture& picture : pictures) {
    cairo_set_source_surface(context.get(), picture.surface.get(), picture.x, picture.y);
    cairo_paint(context.get());
    entries.push_back({picture.name, picture.x, picture.y, picture.width, picture.height});
  }
  write(surface.get(), out);
  writeDescription(fs::path(out).replace_extension(".atlas"), entries);
}

void writePages(std::vector<Picture> pictures, const std::vector<fs::path>& pages) {
  const int largest = pages.size() > 1 ? kLargestPart : kLargestPage;
  auto parts = divide(std::move(pictures), pages.size(), kPadding, largest);
  for (std::size_t i = 0; i < pages.size(); ++i) writePage(std::move(parts[i]), pages[i], largest);
}

int run(const std::vector<std::string>& args) {
  const std::string command = args.empty() ? "" : args[0];
  const auto isPage = [](const std::string& arg) { return arg.ends_with(".png"); };
  // The first argument after the scale that is no .png is the shared folder. In "--pages 2 a.png
  // b.png shared x.svg" it has index 4, which leaves indices 2 and 3 as pages.
  const auto shared =
      std::find_if_not(args.begin() + std::min<std::size_t>(2, args.size()), args.end(), isPage);
  if (command == "--pages" && args.end() - shared > 1 && shared - args.begin() > 2) {
    writePages(renderAll({shared + 1, args.end()}, readShared(svgFiles(*shared)), std::stod(args[1])),
               {args.begin() + 2, shared});
  } else if (command == "--single" && args.size() == 5) {
    // The temporary picture lives until the whole statement ends, so its surface is still there
    // while write uses it.
    write(render(args[4], readShared(svgFiles(args[3])), std::stod(args[1])).surface.get(), args[2]);
  } else if (command == "--sheet" && args.size() == 3) {
    writeSheets(args[1], args[2]);
  } else if (command == "--check" && args.size() == 3) {
    check(args[1], args[2]);
  } else {
    std::cerr << kUsage;
    return 2;
  }
  return 0;
}

}  // namespace

int main(int argc, char** argv) {
  try {
    return run({argv + 1, argv + argc});
  } catch (const std::exception& error) {
    std::cerr << "atlas: " << error.what() << '\n';
    return 1;
  }
}

/*
 * Turns SVG sources into pixels. The shared drawings are stripped of their root elements and
 * joined into one text, which render() puts at the start of a source's content before librsvg
 * parses it, so that references to them are found in the same document. Unreadable files and
 * failures of the parser or renderer end in an exception that names the file.
 */
#include "Picture.h"

#include <librsvg/rsvg.h>

#include <cmath>
#include <fstream>
#include <sstream>
#include <stdexcept>

namespace quorbel::atlas {

namespace {

std::string readText(const std::filesystem::path& file) {
  std::ifstream stream(file, std::ios::binary);
  if (!stream) throw std::runtime_error("cannot read " + file.string());
  std::ostringstream text;
  text << stream.rdbuf();
  return text.str();
}

// Where the content of the root element begins.
std::size_t contentStart(const std::string& svg, const std::filesystem::path& file) {
  std::size_t root = svg.find("<svg");
  std::size_t end = root == std::string::npos ? root : svg.find('>', root);
  // A root that closes within its own tag has no content and is refused as well.
  if (end == std::string::npos || svg[end - 1] == '/')
    throw std::runtime_error(file.string() + " is no picture");
  return end + 1;
}

struct GDeleter {
  // An RsvgHandle is a GObject, released by giving up the reference.
  void operator()(RsvgHandle* handle) const { g_object_unref(handle); }
};

}  // namespace

std::string readShared(const std::vector<std::filesystem::path>& files) {
  std::string shared;
  for (const auto& file : files) {
    std::string svg = readText(file);
    std::size_t start = contentStart(svg, file);
    // Cuts at the last closing tag, so a nested svg element stays whole.
    shared += svg.substr(start, svg.rfind("</svg>") - start);
  }
  return shared;
}

Picture render(const std::filesystem::path& source, const std::string& shared, double scale) {
  std::string svg = readText(source);
  svg.insert(contentStart(svg, source), shared);

  GError* error = nullptr;
  std::unique_ptr<RsvgHandle, GDeleter> handle(
      rsvg_handle_new_from_data(reinterpret_cast<const guint8*>(svg.data()), svg.size(), &error));
  double width = 0, height = 0;
  if (!handle) throw std::runtime_error(source.string() + ": " + error->message);
  if (!rsvg_handle_get_intrinsic_size_in_pixels(handle.get(), &width, &height))
    throw std::runtime_error(source.string() + " has no width and height");

  Picture picture;
  picture.name = source.stem().string();
  // 33 points at a scale of 1.5 are 49.5, rounded to 50 pixels; the drawing is then scaled by
  // 50/33 rather than 1.5 to fill them.
  picture.width = static_cast<int>(std::lround(width * scale));
  picture.height = static_cast<int>(std::lround(height * scale));
  picture.surface.reset(cairo_image_surface_create(CAIRO_FORMAT_ARGB32, picture.width, picture.height));
  Context context(cairo_create(picture.surface.get()));
  // Up to the last pixel: a half-covered one would show as a seam where the picture is stretched.
  cairo_scale(context.get(), picture.width / width, picture.height / height);
  // In points, since the context already scales to pixels.
  RsvgRectangle viewport{0, 0, width, height};
  if (!rsvg_handle_render_document(handle.get(), context.get(), &viewport, &error))
    throw std::runtime_error(source.string() + ": " + error->message);
  return picture;
}

}  // namespace quorbel::atlas

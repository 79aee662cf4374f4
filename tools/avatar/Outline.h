#pragma once

#include <cairo.h>

#include <memory>
#include <string>

#include <pugixml.hpp>

namespace quorbel::avatar {

struct CairoDeleter {
  void operator()(cairo_t* cairo) const { cairo_destroy(cairo); }
};

cairo_matrix_t readTransform(const std::string& text);

// The outline of one SVG element (path, circle, ellipse, rect, line, polygon, polyline) as the library writes
// it, with the transform already applied.
class Outline {
 public:
  Outline(const pugi::xml_node& element, const cairo_matrix_t& transform);

  const std::string& text() const { return text_; }
  struct Box {
    double x, y, width, height;
  };
  Box box() const { return box_; }  // in the element's own space

 private:
  std::string text_;
  Box box_{};
};

std::string number(double value);

}  // namespace quorbel::avatar

/*
 * Gives each cairo surface or context one owner, which drops its reference by the matching cairo
 * call at scope end.
 */
#pragma once

#include <cairo.h>

#include <memory>

namespace quorbel::atlas {

struct SurfaceDeleter {
  void operator()(cairo_surface_t* surface) const { cairo_surface_destroy(surface); }
  void operator()(cairo_t* context) const { cairo_destroy(context); }
};
using Surface = std::unique_ptr<cairo_surface_t, SurfaceDeleter>;
using Context = std::unique_ptr<cairo_t, SurfaceDeleter>;

}  // namespace quorbel::atlas

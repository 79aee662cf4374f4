/*
 * Turns an SVG shape into path text by tracing it on a cairo context and copying the path back,
 * which leaves arcs to cairo as curves. Numbers splits the text of paths, point lists and
 * transforms. The box is measured before the transform and the text is written after it, so a
 * gradient can be fitted to the untransformed shape.
 */
#include "Outline.h"

#include <algorithm>
#include <cctype>
#include <cmath>
#include <cstdio>
#include <cstdlib>
#include <stdexcept>
#include <vector>

namespace quorbel::avatar {

namespace {

constexpr double kFine = 64;  // Cairo keeps paths in 1/256 of a pixel

class Numbers {
 public:
  explicit Numbers(const std::string& text) : at_(text.c_str()) {}

  char command() {  // 0 when a number follows or the text is over
    skip();
    return std::isalpha(static_cast<unsigned char>(*at_)) ? *at_++ : 0;
  }
  bool more() {
    skip();
    return *at_ != 0;
  }
  // strtod stops where a number can't go on, so numbers need no gap: "10-5.5.5" gives 10, -5.5 and
  // .5.
  double next() {
    skip();
    char* end = nullptr;
    double value = std::strtod(at_, &end);
    if (end == at_) throw std::runtime_error(std::string("number expected at \"") + at_ + "\"");
    at_ = end;
    return value;
  }
  // Reads a single character. In "A5 5 0 0110 0" the flags are 0 and 1 and the end point is 10 0;
  // next would take "0110" as one number.
  bool flag() {  // flags of arcs may stand without a gap
    skip();
    return *at_++ == '1';
  }

 private:
  void skip() {
    while (*at_ == ' ' || *at_ == ',' || *at_ == '\n' || *at_ == '\t' || *at_ == '\r') ++at_;
  }
  const char* at_;
};

// SVG gives an arc by its end points, cairo wants centre and angles. Half the way between the
// points is turned into the axes of the ellipse, the centre is found there, and the arc is drawn
// as part of a unit circle that is scaled and rotated into place.
void arc(cairo_t* cairo, double rx, double ry, double degrees, bool large, bool sweep, double x, double y) {
  double x0, y0;
  cairo_get_current_point(cairo, &x0, &y0);
  rx = std::abs(rx);
  ry = std::abs(ry);
  // Besides drawing the straight line that SVG asks for when a radius is 0, this keeps the
  // divisions below from meeting a zero radius or a zero reach.
  if (rx == 0 || ry == 0 || (x0 == x && y0 == y)) return cairo_line_to(cairo, x, y);
  const double angle = degrees * M_PI / 180, c = std::cos(angle), s = std::sin(angle);
  const double dx = (x0 - x) / 2, dy = (y0 - y) / 2;
  const double px = c * dx + s * dy, py = c * dy - s * dx;
  const double tooSmall = std::sqrt(px * px / (rx * rx) + py * py / (ry * ry));
  // Radii too short to span the points grow together until they just do: from 0 0 to 10 0 with
  // radius 2, tooSmall is 2.5, the radius becomes 5 and the centre 5 0.
  if (tooSmall > 1) rx *= tooSmall, ry *= tooSmall;
  const double reach = rx * rx * py * py + ry * ry * px * px;
  // After such growth the difference is 0 up to rounding, and max keeps a tiny negative value out
  // of the root.
  double factor = std::sqrt(std::max(0.0, (rx * rx * ry * ry - reach) / reach));
  // Two ellipses pass through both points; the flags choose between their centres.
  if (large == sweep) factor = -factor;
  const double qx = factor * rx * py / ry, qy = -factor * ry * px / rx;
  const double from = std::atan2((py - qy) / ry, (px - qx) / rx);
  const double to = std::atan2((-py - qy) / ry, (-px - qx) / rx);
  cairo_save(cairo);
  cairo_translate(cairo, c * qx - s * qy + (x0 + x) / 2, s * qx + c * qy + (y0 + y) / 2);
  cairo_rotate(cairo, angle);
  // cairo transforms points as they are added, so restoring the matrix later leaves the arc in
  // place. Growing angles, as in cairo_arc, are the direction that the sweep flag stands for.
  cairo_scale(cairo, rx, ry);
  (sweep ? cairo_arc : cairo_arc_negative)(cairo, 0, 0, 1, from, to);
  cairo_restore(cairo);
}

void tracePath(cairo_t* cairo, const std::string& text) {
  Numbers in(text);
  char command = 0, previous = 0;
  double handleX = 0, handleY = 0, startX = 0, startY = 0;
  while (in.more()) {
    // Numbers without a letter repeat the last command, except that further pairs after a move are
    // lines: "M0 0 5 5" means "M0 0 L5 5".
    if (char next = in.command())
      command = next;
    else if (command == 'M')
      command = 'L';
    else if (command == 'm')
      command = 'l';
    const bool relative = std::islower(static_cast<unsigned char>(command));
    const char kind = static_cast<char>(std::toupper(static_cast<unsigned char>(command)));
    double x = 0, y = 0;
    if (cairo_has_current_point(cairo)) cairo_get_current_point(cairo, &x, &y);
    // After a closed piece the pen is back at its start, so in "m10 10 h5 z m1 0" the second move
    // goes to 11 10.
    if (previous == 'Z') {
      x = startX;
      y = startY;
    }
    const double fromX = x, fromY = y, ox = relative ? x : 0, oy = relative ? y : 0;
    // ox and oy stay fixed during a command, so all points of a relative curve count from where
    // the curve begins, even after x and y have changed.
    auto point = [&](double& px, double& py) {
      px = ox + in.next();
      py = oy + in.next();
    };
    switch (kind) {
      case 'M':
        point(x, y), cairo_move_to(cairo, x, y), startX = x, startY = y;
        break;
      case 'L':
        point(x, y), cairo_line_to(cairo, x, y);
        break;
      case 'H':
        x = ox + in.next(), cairo_line_to(cairo, x, y);
        break;
      case 'V':
        y = oy + in.next(), cairo_line_to(cairo, x, y);
        break;
      case 'C':
      case 'S': {
        double ax = x, ay = y;
        if (kind == 'C')
          point(ax, ay);
        else if (previous == 'C' || previous == 'S') {
          // A smooth curve mirrors the last handle at the current point: handle 8 2 at point 10 0
          // gives 12 -2. After any other command the handle is the current point itself.
          ax = 2 * x - handleX;
          ay = 2 * y - handleY;
        }
        point(handleX, handleY);
        point(x, y);
        cairo_curve_to(cairo, ax, ay, handleX, handleY, x, y);
        break;
      }
      case 'Q':
      case 'T': {
        if (kind == 'Q')
          point(handleX, handleY);
        else if (previous == 'Q' || previous == 'T') {
          // The handle is kept in its quadratic form, so a row of T commands can mirror it again
          // and again.
          handleX = 2 * x - handleX;
          handleY = 2 * y - handleY;
        } else {
          handleX = x;
          handleY = y;
        }
        point(x, y);
        // cairo has only cubic curves. Their handles lie two thirds of the way from each end to
        // the quadratic one: from 0 over 3 to 6 they are 2 and 4.
        cairo_curve_to(cairo, (fromX + 2 * handleX) / 3, (fromY + 2 * handleY) / 3, (x + 2 * handleX) / 3,
                       (y + 2 * handleY) / 3, x, y);
        break;
      }
      case 'A': {
        double rx = in.next(), ry = in.next(), angle = in.next();
        bool large = in.flag(), sweep = in.flag();
        point(x, y);
        arc(cairo, rx, ry, angle, large, sweep, x, y);
        break;
      }
      case 'Z':
        cairo_close_path(cairo);
        break;
      default:
        throw std::runtime_error(std::string("unknown path command ") + command);
    }
    previous = kind;
  }
}

void traceElement(cairo_t* cairo, const pugi::xml_node& element) {
  const std::string kind = element.name();
  auto value = [&](const char* name) { return element.attribute(name).as_double(); };
  if (kind == "path") return tracePath(cairo, element.attribute("d").value());
  if (kind == "polygon" || kind == "polyline") {
    Numbers in(element.attribute("points").value());
    while (in.more()) {
      double x = in.next(), y = in.next();
      // Without a current point cairo_line_to acts as a move, so the first point begins the
      // outline.
      cairo_line_to(cairo, x, y);
    }
    if (kind == "polygon") cairo_close_path(cairo);
  } else if (kind == "line") {
    cairo_move_to(cairo, value("x1"), value("y1"));
    cairo_line_to(cairo, value("x2"), value("y2"));
  } else if (kind == "circle" || kind == "ellipse") {
    // A unit circle is stretched to the radii; the scale ends with restore, while the points stay
    // where they were put.
    cairo_save(cairo);
    cairo_translate(cairo, value("cx"), value("cy"));
    cairo_scale(cairo, value(kind == "circle" ? "r" : "rx"), value(kind == "circle" ? "r" : "ry"));
    cairo_arc(cairo, 0, 0, 1, 0, 2 * M_PI);
    cairo_close_path(cairo);
    cairo_restore(cairo);
  } else if (kind == "rect") {
    const double x = value("x"), y = value("y"), w = value("width"), h = value("height");
    // One radius serves both directions, ry counts only when rx is absent, and half the shorter
    // side is the limit: 10 by 4 with rx 3 gives 2.
    const double r = std::min({value("rx") + (element.attribute("rx") ? 0 : value("ry")), w / 2, h / 2});
    if (r <= 0) return cairo_rectangle(cairo, x, y, w, h);
    // cairo joins each arc to the end of the one before by a straight line, which makes the sides.
    cairo_arc(cairo, x + w - r, y + r, r, -M_PI / 2, 0);
    cairo_arc(cairo, x + w - r, y + h - r, r, 0, M_PI / 2);
    cairo_arc(cairo, x + r, y + h - r, r, M_PI / 2, M_PI);
    cairo_arc(cairo, x + r, y + r, r, M_PI, 3 * M_PI / 2);
    cairo_close_path(cairo);
  } else {
    throw std::runtime_error("<" + kind + "> cannot be drawn");
  }
}

}  // namespace

std::string number(double value) {
  char text[40];
  std::snprintf(text, sizeof text, "%.4f", value);
  std::string result = text;
  // The text has four decimals at this point, so only zeros after the point are cut: "10.0000"
  // becomes "10." and then "10". A tiny negative value ends as "-0", which is turned into "0".
  result.erase(result.find_last_not_of('0') + 1);
  if (result.back() == '.') result.pop_back();
  return result == "-0" ? "0" : result;
}

cairo_matrix_t readTransform(const std::string& text) {
  cairo_matrix_t all;
  cairo_matrix_init_identity(&all);
  for (std::size_t at = 0, open; (open = text.find('(', at)) != std::string::npos;) {
    const std::size_t close = text.find(')', open), nameAt = text.find_first_not_of(" ,\n\t", at);
    const std::string name = text.substr(nameAt, open - nameAt);
    const std::string arguments = text.substr(open + 1, close - open - 1);
    Numbers in(arguments);
    std::vector<double> v;
    while (in.more()) v.push_back(in.next());
    auto arg = [&](std::size_t i, double otherwise) { return i < v.size() ? v[i] : otherwise; };
    cairo_matrix_t one;
    cairo_matrix_init_identity(&one);
    if (name == "translate") {
      cairo_matrix_translate(&one, arg(0, 0), arg(1, 0));
    } else if (name == "scale") {
      cairo_matrix_scale(&one, arg(0, 1), arg(1, arg(0, 1)));
    } else if (name == "rotate") {
      // Moves the centre to the origin, turns, and moves it back; cairo applies the call made last
      // to a point first.
      cairo_matrix_translate(&one, arg(1, 0), arg(2, 0));
      cairo_matrix_rotate(&one, arg(0, 0) * M_PI / 180);
      cairo_matrix_translate(&one, -arg(1, 0), -arg(2, 0));
    } else if (name == "skewX") {
      one.xy = std::tan(arg(0, 0) * M_PI / 180);
    } else if (name == "skewY") {
      one.yx = std::tan(arg(0, 0) * M_PI / 180);
    } else if (name == "matrix" && v.size() == 6) {
      cairo_matrix_init(&one, v[0], v[1], v[2], v[3], v[4], v[5]);
    } else {
      throw std::runtime_error("unknown transform " + name);
    }
    // The new transform goes before those already read, so the rightmost acts first:
    // "translate(10) scale(2)" takes x 1 to 12.
    cairo_matrix_multiply(&all, &one, &all);
    at = close + 1;
  }
  return all;
}

Outline::Outline(const pugi::xml_node& element, const cairo_matrix_t& transform) {
  cairo_surface_t* surface = cairo_recording_surface_create(CAIRO_CONTENT_ALPHA, nullptr);
  std::unique_ptr<cairo_t, CairoDeleter> cairo(cairo_create(surface));
  // The context holds a reference of its own, so the surface lives on until the context goes.
  cairo_surface_destroy(surface);
  // Enlarging refines cairo's grid to 1/16384 of a unit (64 * 256). Extents and copied points come
  // back in the element's units.
  cairo_scale(cairo.get(), kFine, kFine);
  traceElement(cairo.get(), element);
  double right, bottom;
  cairo_path_extents(cairo.get(), &box_.x, &box_.y, &right, &bottom);
  box_.width = right - box_.x;
  box_.height = bottom - box_.y;

  cairo_path_t* path = cairo_copy_path(cairo.get());
  for (int i = 0; i < path->num_data; i += path->data[i].header.length) {
    const cairo_path_data_t* data = &path->data[i];
    // Cairo starts a new piece after each closed one; an empty last one says nothing.
    if (data->header.type == CAIRO_PATH_MOVE_TO && i + data->header.length >= path->num_data) break;
    text_ += "MLCZ"[data->header.type];
    for (int k = 1; k < data->header.length; ++k) {
      double x = data[k].point.x, y = data[k].point.y;
      cairo_matrix_transform_point(&transform, &x, &y);
      text_ += ' ' + number(std::round(x * 100) / 100) + ' ' + number(std::round(y * 100) / 100);
    }
    text_ += ' ';
  }
  cairo_path_destroy(path);
  text_ += '.';
}

}  // namespace quorbel::avatar

/*
 * Turns SVG drawings into the lines of a clip library. Reading collects the elements that have
 * data-frames as symbols; compiling walks each of them and carries style and matrix down to the
 * shapes. Whatever a symbol places as a clip is written to the shared output first, because a
 * symbol's own text stays in a local string until it is complete. Symbols are found across all
 * files that were read, but other references only within their own file.
 */
#include "Compiler.h"

#include <cmath>
#include <cstdio>
#include <cstring>
#include <stdexcept>

namespace quorbel::avatar {

namespace {

constexpr cairo_matrix_t kIdentity{1, 0, 0, 1, 0, 0};

// Each number brings its own leading space, so callers append the text directly. The order is that
// of SVG's matrix(a b c d e f).
std::string matrixText(const cairo_matrix_t& m) {
  std::string text;
  for (double value : {m.xx, m.yx, m.xy, m.yy, m.x0, m.y0}) text += ' ' + number(value);
  return text;
}

std::string colorText(std::uint32_t rgb, double opacity) {
  char text[16];
  std::snprintf(text, sizeof text, "%06x%02x", rgb, static_cast<int>(std::lround(opacity * 255)));
  return text;
}

// The element's own transform acts before the outer matrix. The x and y of a use act earlier
// still: x="10" with transform="scale(2)" puts its origin at 20.
cairo_matrix_t placed(const pugi::xml_node& element, const cairo_matrix_t& outer) {
  cairo_matrix_t matrix = readTransform(element.attribute("transform").value());
  if (!std::strcmp(element.name(), "use"))
    cairo_matrix_translate(&matrix, element.attribute("x").as_double(), element.attribute("y").as_double());
  cairo_matrix_multiply(&matrix, &matrix, &outer);
  return matrix;
}

std::string reference(const pugi::xml_node& element) {
  return element.attribute(element.attribute("href") ? "href" : "xlink:href").value();
}

// "url(#name)" -> "#name"
std::string url(const std::string& text) {
  // Text that is no url gives an empty string, which the callers take as "no reference".
  return text.compare(0, 4, "url(") ? "" : text.substr(4, text.find(')') - 4);
}

// Gradients and clip paths are passed over here, yet find still reaches them when a shape refers
// to them. Names with a colon belong to other namespaces, such as the private data of drawing
// programs. The class has to be exactly "guide".
bool drawsNothing(const pugi::xml_node& element) {
  static const std::set<std::string> silent = {
      "defs", "title", "desc", "metadata", "text", "style", "linearGradient", "radialGradient", "clipPath"};
  return element.type() != pugi::node_element || silent.count(element.name()) ||
         std::strchr(element.name(), ':') || !std::strcmp(element.attribute("class").value(), "guide") ||
         property(element, "display") == "none";
}

}  // namespace

// The items of one frame as they are written, and the name under which its inner symbols go.
struct Compiler::Frame {
  std::string path, items;
  // True while the last item belongs to an open "draw" group, so the next shape needs no new
  // "draw" line.
  bool drawing = false;
  // How many cuts are open around the current element; a clip is refused unless this is 0.
  int cuts = 0;
};

void Compiler::read(const std::filesystem::path& file) {
  auto document = std::make_unique<pugi::xml_document>();
  if (auto result = document->load_file(file.c_str()); !result)
    throw std::runtime_error(file.string() + ": " + result.description());
  document->find_node([&](const Node& node) {
    if (node.attribute("data-frames") && !symbols_.emplace(node.attribute("id").value(), node).second)
      throw std::runtime_error(file.string() + ": second symbol " + node.attribute("id").value());
    // Returning false keeps find_node going, so the whole tree is searched.
    return false;
  });
  // The nodes in symbols_ are only handles into this document, so it has to stay alive as long as
  // they do.
  documents_.push_back(std::move(document));
}

std::string Compiler::compile() {
  out_ = "clips 1\n";
  for (const auto& [id, node] : symbols_) writeSymbol(id);
  return out_;
}

Compiler::Node Compiler::find(const Node& from, const std::string& reference) const {
  // Without a "#", find gives npos and adding 1 wraps to 0, so the whole text is the id: "#eye"
  // and "eye" mean the same.
  const std::string id = reference.substr(reference.find('#') + 1);
  Node found = from.root().find_node([&](const Node& node) { return id == node.attribute("id").value(); });
  if (!found) throw std::runtime_error("nothing is called " + reference);
  return found;
}

void Compiler::writeSymbol(const std::string& id) {
  if (written_.count(id)) return;
  const auto symbol = symbols_.find(id);
  if (symbol == symbols_.end()) throw std::runtime_error("no symbol " + id);
  // Ids are never taken out of open_. A finished symbol has already returned above, so meeting an
  // id here again means that it is still being written and contains itself.
  if (!open_.insert(id).second) throw std::runtime_error(id + " holds itself");
  const Node& node = symbol->second;

  std::string text = "symbol " + id + ' ' + node.attribute("data-frames").value() + '\n';
  if (node.attribute("data-bounds"))
    text += std::string("bounds ") + node.attribute("data-bounds").value() + '\n';
  const Style style = Style().inside(node);
  std::set<int> drawn;
  for (const Node& child : node.children()) {
    if (!child.attribute("data-frame")) continue;
    const int number = child.attribute("data-frame").as_int();
    drawn.insert(number);
    writeFrame(text, id, number, child, style, false);
  }
  // Without framed children the node itself is frame 1. It gets a fresh Style because writeFrame
  // applies the node's own; passing style would count an opacity of .5 twice, as .25.
  if (drawn.empty()) writeFrame(text, id, 1, node, Style(), false);
  if (node.attribute("data-repeat")) {
    // Frames that are not drawn copy the last drawn one, and those before the first copy the
    // first. With 5 frames, of which 2 and 4 are drawn, 1 and 3 are like 2, and 5 is like 4.
    for (int i = 1, last = *drawn.begin(); i <= node.attribute("data-frames").as_int(); ++i) {
      if (drawn.count(i))
        last = i;
      else
        text += "frame " + std::to_string(i) + " - like " + std::to_string(last) + '\n';
    }
  }
  out_ += text;
  written_.insert(id);
}

// The place of a frame in the file is only where it lies on the drawing board.
void Compiler::writeFrame(std::string& out, const std::string& symbol, int number, const Node& source,
                          const Style& style, bool withSelf) {
  Frame frame{symbol + '/' + std::to_string(number), ""};
  const std::string label = source.attribute("data-label").value();
  // With withSelf, the style already includes that of source, as add has worked it out. The
  // transform of source is left out in both cases; for a part it stands in the clip line instead.
  if (withSelf)
    addContent(frame, source, style, kIdentity);
  else
    addContent(frame, source, style.inside(source), kIdentity);
  out += "frame " + std::to_string(number) + ' ' + (label.empty() ? "-" : label) + '\n' + frame.items;
}

void Compiler::add(Frame& frame, const Node& element, const Style& outer,
                   const cairo_matrix_t& outerMatrix) try {
  if (drawsNothing(element)) return;
  const Style style = outer.inside(element);
  const cairo_matrix_t matrix = placed(element, outerMatrix);
  const std::string part = element.attribute("data-part").value(),
                    mask = element.attribute("data-mask").value();
  const std::string target = std::strcmp(element.name(), "use") ? "" : reference(element);
  const std::string targetId = target.substr(target.find('#') + 1);

  std::string symbol;
  // A use of a symbol becomes a clip of that symbol, and data-part then merely names the clip.
  // Otherwise data-part makes the element a symbol of its own, named after its place, such as
  // "hero/1/arm".
  if (!target.empty() && symbols_.count(targetId)) {
    symbol = targetId;
    writeSymbol(symbol);
  } else if (!part.empty()) {
    symbol = frame.path + '/' + part;
    std::string text = "symbol " + symbol + " 1\n";
    writeFrame(text, symbol, 1, element, style, true);
    out_ += text;
  }
  if (!symbol.empty()) {
    if (frame.cuts) throw std::runtime_error("a part stands inside something that is cut");
    frame.items += "clip " + (part.empty() ? "-" : part) + ' ' + symbol + ' ' + (mask.empty() ? "-" : mask) +
                   matrixText(matrix) + '\n';
    // A clip ends the draw group, so shapes after it open a new one and the items keep the order
    // of the drawing.
    frame.drawing = false;
    return;
  }

  const std::string cut = url(property(element, "clip-path"));
  if (!cut.empty()) {
    if (!frame.drawing) {
      frame.items += "draw\n";
      frame.drawing = true;
    }
    frame.items += "cut ";
    // The borders go through the element's full matrix, its own transform included. A border that
    // is a use is replaced by its target, whose transform acts before that of the use.
    for (const Node& border : find(element, cut).children()) {
      if (border.type() != pugi::node_element) continue;
      const bool used = !std::strcmp(border.name(), "use");
      const Node shape = used ? find(border, reference(border)) : border;
      std::string path =
          Outline(shape, used ? placed(shape, placed(border, matrix)) : placed(shape, matrix)).text();
      path.pop_back();  // all borders together are one path
      frame.items += path;
    }
    // This puts back the one full stop that ends the joined path.
    frame.items += ".\n";
    ++frame.cuts;
  }
  addContent(frame, element, style, matrix);
  if (!cut.empty()) {
    frame.items += "endcut\n";
    --frame.cuts;
  }
} catch (const std::runtime_error& error) {
  // Each level puts its name in front while the error rises, so the message reads from the outside
  // in: "body < arm < unknown colour ...".
  const std::string id = element.attribute("id").value();
  throw std::runtime_error((id.empty() ? std::string(element.name()) : id) + " < " + error.what());
}

void Compiler::addContent(Frame& frame, const Node& element, const Style& style,
                          const cairo_matrix_t& matrix) {
  if (!std::strcmp(element.name(), "use")) {
    // The target is drawn in place and takes on the style and matrix of the use, unlike a symbol,
    // which starts from a fresh Style.
    add(frame, find(element, reference(element)), style, matrix);
  } else if (!std::strcmp(element.name(), "g") || !std::strcmp(element.name(), "svg")) {
    for (const Node& child : element.children()) add(frame, child, style, matrix);
  } else {
    addShape(frame, element, style, matrix);
  }
}

void Compiler::addShape(Frame& frame, const Node& element, const Style& style, const cairo_matrix_t& matrix) {
  if (!frame.drawing) {
    frame.items += "draw\n";
    frame.drawing = true;
  }
  const Outline outline(element, matrix);
  // A stroke has one width, so an uneven scale is averaged through the area: 2 by 8 gives sqrt(16)
  // = 4. Rotation leaves the width as it is.
  const double scale = std::sqrt(std::abs(matrix.xx * matrix.yy - matrix.xy * matrix.yx));
  frame.items += "shape " + outline.text() + ' ' +
                 paint(element, style.fill, style.opacity * style.fillOpacity, outline, matrix) + ' ' +
                 paint(element, style.stroke, style.opacity * style.strokeOpacity, outline, matrix) + ' ' +
                 number(style.strokeWidth * scale) + '\n';
}

std::string Compiler::paint(const Node& element, const std::string& text, double opacity,
                            const Outline& outline, const cairo_matrix_t& matrix) const {
  if (text == "none") return "none";
  const std::string id = url(text);
  if (id.empty()) return "solid " + colorText(readColor(text), opacity);

  const Node gradient = find(element, id);
  // A gradient without stops borrows them from the one it refers to, a single step away.
  // Attributes that it lacks come from there too.
  const Node stops = gradient.child("stop") ? gradient : find(gradient, reference(gradient));
  auto value = [&](const char* name, double otherwise) {
    const pugi::xml_attribute own =
        gradient.attribute(name) ? gradient.attribute(name) : stops.attribute(name);
    const std::string text = own.value();
    return text.empty() ? otherwise : std::strtod(text.c_str(), nullptr) / (text.back() == '%' ? 100 : 1);
  };
  const bool linear = !std::strcmp(gradient.name(), "linearGradient");
  const double cx = value("cx", .5), cy = value("cy", .5);
  std::string result = linear ? "linear" : "radial";
  // Both kinds give six numbers. The linear one fills up with two zeros; the radial one gives the
  // focus with radius 0, then the centre and radius of the circle. The focus falls back to the
  // centre.
  for (double v : linear
                      ? std::vector{value("x1", 0), value("y1", 0), value("x2", 1), value("y2", 0), 0.0, 0.0}
                      : std::vector{value("fx", cx), value("fy", cy), 0.0, cx, cy, value("r", .5)})
    result += ' ' + number(v);

  cairo_matrix_t space = readTransform(gradient.attribute("gradientTransform").value());
  // Unless the units are userSpaceOnUse, coordinates are fractions of the outline's box: with x 10
  // and width 40, .5 lies at 30. The lower limit of .01 keeps toBox invertible for a level or
  // upright line, whose box is flat.
  if (std::strcmp(gradient.attribute("gradientUnits").value(), "userSpaceOnUse")) {
    const Outline::Box box = outline.box();
    const cairo_matrix_t toBox{std::max(box.width, .01), 0, 0, std::max(box.height, .01), box.x, box.y};
    cairo_matrix_multiply(&space, &space, &toBox);
  }
  // The box is in the element's own space, so the element's matrix has to come last.
  cairo_matrix_multiply(&space, &space, &matrix);
  result += matrixText(space);

  // The stops are gathered apart because their count is written before them.
  std::string list;
  int count = 0;
  for (const Node& stop : stops.children("stop")) {
    const std::string color = property(stop, "stop-color"), alpha = property(stop, "stop-opacity");
    const std::string offset = stop.attribute("offset").value();
    const double at =
        std::strtod(offset.c_str(), nullptr) / (!offset.empty() && offset.back() == '%' ? 100 : 1);
    // A stop without a colour is black and one without an opacity is opaque; the shape's opacity
    // is multiplied in.
    list += ' ' + number(at) + ' ' +
            colorText(color.empty() ? 0 : readColor(color),
                      opacity * (alpha.empty() ? 1 : std::strtod(alpha.c_str(), nullptr)));
    ++count;
  }
  return result + ' ' + std::to_string(count) + list;
}

}  // namespace quorbel::avatar

#include "stage/clips/ClipLibrary.h"

#include <algorithm>
#include <stdexcept>
#include <string_view>

namespace quorbel {

namespace {

// clips 1                                   first line
// symbol NAME FRAMES                        until the next one, everything belongs to it
//   bounds X Y WIDTH HEIGHT
//   frame NUMBER LABEL                      "-": no label
//     like NUMBER                           holds what that frame holds, which is written before
//     clip NAME SYMBOL MASK XX YX XY YY X Y an instance; "-": no name, no mask
//     draw                                  what follows belongs to one drawing
//       shape PATH FILL STROKE WIDTH
//       cut PATH ... endcut
// PATH: M X Y, L X Y, C X Y X Y X Y, Z, closed by "."
// FILL, STROKE: none | solid RRGGBBAA | linear or radial, 6 numbers, 6 of the matrix, COUNT stops
// A stop: OFFSET RRGGBBAA
class Reader {
 public:
  explicit Reader(std::string_view text) : text_(text) {}

  std::string_view word() {
    while (at_ < text_.size() && isSpace(text_[at_])) ++at_;
    std::size_t start = at_;
    while (at_ < text_.size() && !isSpace(text_[at_])) ++at_;
    return text_.substr(start, at_ - start);
  }

  std::string name() {
    std::string_view found = word();
    return found == "-" ? "" : std::string(found);
  }

  // Decimal notation with a point whatever the language of the device is.
  double number() {
    std::string_view digits = word();
    const bool negative = !digits.empty() && digits[0] == '-';
    if (negative) digits.remove_prefix(1);
    if (digits.empty()) throw std::runtime_error("number missing");
    double value = 0, unit = 0;
    for (char c : digits) {
      if (c == '.' && unit == 0) {
        unit = 1;
        continue;
      }
      if (c < '0' || c > '9') throw std::runtime_error("not a number");
      value = value * 10 + (c - '0');
      unit *= 10;
    }
    if (unit > 1) value /= unit;
    return negative ? -value : value;
  }

  int count(int most) {
    double value = number();
    if (value < 0 || value > most) throw std::runtime_error("count out of range");
    return static_cast<int>(value);
  }

  std::uint32_t color() {
    std::uint32_t value = 0;
    for (char c : word()) {
      const auto digit = std::string_view("0123456789abcdef").find(c);
      if (digit == std::string_view::npos) throw std::runtime_error("not a colour");
      value = value << 4 | static_cast<std::uint32_t>(digit);
    }
    return value;
  }

  ClipMatrix matrix() {
    ClipMatrix m;
    for (double* value : {&m.xx, &m.yx, &m.xy, &m.yy, &m.x, &m.y}) *value = number();
    return m;
  }

  ClipPaint paint() {
    ClipPaint paint;
    std::string_view kind = word();
    if (kind == "none") return paint;
    if (kind == "solid") {
      paint.kind = ClipPaint::SOLID;
      paint.rgba = color();
      return paint;
    }
    if (kind != "linear" && kind != "radial") throw std::runtime_error("unknown paint");
    paint.kind = kind == "linear" ? ClipPaint::LINEAR : ClipPaint::RADIAL;
    for (double& value : paint.geometry) value = number();
    paint.matrix = matrix();
    for (int left = count(64); left > 0; --left) {
      double offset = number();
      paint.stops.push_back({offset, color()});
    }
    return paint;
  }

  void path(ClipShape& shape) {
    for (std::string_view command; (command = word()) != ".";) {
      const int numbers = command == "M" || command == "L" ? 2 : command == "C" ? 6 : command == "Z" ? 0 : -1;
      if (numbers < 0) throw std::runtime_error("unknown path command");
      shape.commands.push_back(command[0]);
      for (int i = 0; i < numbers; ++i) shape.points.push_back(static_cast<float>(number()));
    }
    shape.commands.shrink_to_fit();
    shape.points.shrink_to_fit();
  }

 private:
  static bool isSpace(char c) { return c == ' ' || c == '\n' || c == '\r'; }

  std::string_view text_;
  std::size_t at_ = 0;
};

ClipShape readShape(Reader& reader, std::string_view kind) {
  ClipShape shape;
  shape.kind = kind == "shape" ? ClipShape::DRAW : kind == "cut" ? ClipShape::CUT : ClipShape::END_CUT;
  if (shape.kind == ClipShape::END_CUT) return shape;
  reader.path(shape);
  if (shape.kind == ClipShape::CUT) return shape;
  shape.fill = reader.paint();
  shape.stroke = reader.paint();
  shape.strokeWidth = reader.number();
  return shape;
}

}  // namespace

std::shared_ptr<const ClipLibrary> ClipLibrary::parse(const std::string& text) try {
  Reader reader(text);
  if (reader.word() != "clips" || reader.word() != "1") return nullptr;

  auto library = std::make_shared<ClipLibrary>();
  std::shared_ptr<ClipSymbol> symbol;
  ClipSymbol::Frame* frame = nullptr;
  std::string name;
  auto finish = [&] {
    if (symbol) library->symbols_[name] = symbol;
  };
  for (std::string_view kind; !(kind = reader.word()).empty();) {
    if (kind == "symbol") {
      finish();
      name = reader.name();
      symbol = std::make_shared<ClipSymbol>();
      symbol->frames.resize(std::max(1, reader.count(1000)));
      frame = nullptr;
    } else if (!symbol) {
      return nullptr;
    } else if (kind == "bounds") {
      auto& b = symbol->bounds;
      for (double* value : {&b.x, &b.y, &b.width, &b.height}) *value = reader.number();
    } else if (kind == "frame") {
      frame = &symbol->frames.at(reader.count(1000) - 1);
      frame->label = reader.name();
    } else if (!frame) {
      return nullptr;
    } else if (kind == "like") {
      frame->items = symbol->frames.at(reader.count(1000) - 1).items;
    } else if (kind == "clip") {
      ClipSymbol::Item item;
      item.name = reader.name();
      item.symbol = library->symbols_.at(reader.name());
      item.mask = reader.name();
      item.matrix = reader.matrix();
      frame->items.push_back(std::move(item));
    } else if (kind == "draw") {
      frame->items.emplace_back().drawing = std::make_shared<std::vector<ClipShape>>();
    } else if ((kind == "shape" || kind == "cut" || kind == "endcut") && !frame->items.empty() &&
               !frame->items.back().symbol) {
      frame->items.back().drawing->push_back(readShape(reader, kind));
    } else {
      return nullptr;
    }
  }
  finish();
  return library;
} catch (const std::exception&) {
  return nullptr;
}

std::unique_ptr<Clip> ClipLibrary::create(const std::string& symbol) const {
  auto found = symbols_.find(symbol);
  return found == symbols_.end() ? nullptr : std::make_unique<Clip>(found->second);
}

}  // namespace quorbel

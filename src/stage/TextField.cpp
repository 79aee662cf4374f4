#include "stage/TextField.h"

#include <cairo.h>

#include <algorithm>
#include <cmath>
#include <string_view>

#include "stage/Painter.h"
#include "stage/TextLayout.h"
#include "stage/ink.h"

namespace quorbel {

namespace {

double pixelsPerPoint = 1;
constexpr double SMALLEST = 4, A_LITTLE = 0.75;
constexpr double LARGE = 1 << 16;  // pixels
constexpr double SOLID = 10;       // so strong a glow has a hard edge, as far out as its blur

double share(Align align) {
  return align == Align::Center ? 0.5 : align == Align::Right || align == Align::Bottom ? 1 : 0;
}

double reach(const TextGlow& glow) {
  return glow.alpha > 0 ? glow.blur * 1.5 + std::max(std::fabs(glow.dx), std::fabs(glow.dy)) : 0;
}

// Room for what reaches out of the text: slanted letters, glow, shadow.
template <class Look>
double marginOf(const Look& look, double size) {
  return std::ceil(std::max({reach(look.glow), reach(look.shadow), look.bevelDistance}) + size * 0.25 + 1);
}

}  // namespace

TextField::TextField(double width, double height, std::string text, std::string font, double size,
                     std::uint32_t color, bool bold)
    : text_(std::move(text)), width_(width), height_(height), color_(color) {
  look_.font = std::move(font);
  look_.size = size;
  look_.bold = bold;
  touchable(false);
}

void TextField::density(double pixels) { pixelsPerPoint = pixels; }

void TextField::text(std::string v) { change(text_, std::move(v)); }

void TextField::color(std::uint32_t v) {
  if (color_ == v) return;
  color_ = v;
  texture_ = nullptr;
}

void TextField::bevel(std::uint32_t highlight, std::uint32_t shadow, double distance) {
  look_.bevelLight = highlight;
  look_.bevelDark = shadow;
  change(look_.bevelDistance, distance);
}

bool TextField::setProperty(const std::string& name, const Value& value) {
  auto align = [&] {
    const std::string text = value.text();
    return text == "left"     ? Align::Left
           : text == "right"  ? Align::Right
           : text == "top"    ? Align::Top
           : text == "bottom" ? Align::Bottom
                              : Align::Center;
  };
  if (name == "fontName")
    fontName(value.text());
  else if (name == "fontSize")
    fontSize(value.number());
  else if (name == "width")
    width(value.number());
  else if (name == "height")
    height(value.number());
  else if (name == "color")
    color(std::uint32_t(value.integer()));
  else if (name == "leading")
    leading(value.number());
  else if (name == "letterSpacing")
    letterSpacing(value.number());
  else if (name == "hAlign")
    hAlign(align());
  else if (name == "vAlign")
    vAlign(align());
  else if (name == "autoSize") {
    const std::string text = value.text();
    autoSize(text == "horizontal" ? AutoSize::Horizontal
             : text == "vertical" ? AutoSize::Vertical
             : text == "none"     ? AutoSize::None
                                  : AutoSize::Both);
  } else
    return false;
  return true;
}

double TextField::wrapWidth() const {
  const bool follows = look_.autoSize == AutoSize::Horizontal || look_.autoSize == AutoSize::Both;
  return look_.wordWrap && !follows ? std::max(width_ - 2 * look_.across, 1.0) : 0;
}

bool TextField::holds(const TextLayout& lines, double tolerance) const {
  return lines.width() + 2 * look_.across <= width_ + tolerance &&
         lines.height() + 2 * look_.down <= height_ + tolerance;
}

const TextLayout& TextField::layout() const {
  if (layout_) return *layout_;
  layout_ = std::make_shared<TextLayout>(
      text_, TextLayout::Style{look_.font, look_.bold, look_.leading, look_.letterSpacing, look_.asTyped},
      look_.markup);
  double size = look_.size;
  layout_->breakLines(size, wrapWidth());
  // Lines that somebody has broken on purpose get a little smaller before they break again.
  const int own = layout_->ownLines();
  if (look_.autoScale && own > 1 && layout_->lines() > own) {
    while (layout_->lines() > own && size > look_.size * A_LITTLE)
      layout_->breakLines(size -= 0.5, wrapWidth());
    if (layout_->lines() > own) layout_->breakLines(size = look_.size, wrapWidth());
  }
  if (look_.autoScale && look_.autoSize == AutoSize::None) {
    while (size > SMALLEST && !holds(*layout_, 0.01)) {
      layout_->breakLines(size = std::max(size - 1, SMALLEST), wrapWidth());
    }
  }
  if (wrapWidth() > 0) layout_->balance(wrapWidth());
  if (look_.autoSize == AutoSize::Horizontal || look_.autoSize == AutoSize::Both)
    width_ = std::ceil(layout_->width() + 2 * look_.across);
  if (look_.autoSize == AutoSize::Vertical || look_.autoSize == AutoSize::Both)
    height_ = std::ceil(layout_->height() + 2 * look_.down);
  return *layout_;
}

Rectangle TextField::textBounds() const {
  const auto& lines = layout();
  return {look_.across + (width_ - 2 * look_.across - lines.width()) * share(look_.hAlign),
          look_.down + (height_ - 2 * look_.down - lines.height()) * share(look_.vAlign), lines.width(),
          lines.height()};
}

int TextField::numLines() const { return layout().lines(); }
double TextField::usedSize() const { return layout().size(); }

bool TextField::fits() const { return holds(layout(), 0.5); }

Rectangle TextField::ownBounds() const {
  layout();
  return {0, 0, width_, height_};
}

void TextField::drawPicture() {
  const auto& lines = layout();
  const Rectangle place = textBounds();
  const double margin = marginOf(look_, lines.size());
  Bitmap picture(int(std::ceil((place.width + margin * 2) * pixelsPerPoint)),
                 int(std::ceil((place.height + margin * 2) * pixelsPerPoint)));
  auto letters = [&](auto& into, std::uint32_t rgb, double alpha, double dx, double dy, bool coloured = false,
                     double rim = 0) {
    into.draw([&](cairo_t* cairo) {
      cairo_scale(cairo, pixelsPerPoint, pixelsPerPoint);
      ink(cairo, rgb, alpha);
      lines.draw(cairo, margin + dx, margin + dy, place.width, share(look_.hAlign), coloured, rim);
    });
  };
  for (const auto& glow : {look_.shadow, look_.glow}) {
    if (glow.alpha <= 0) continue;
    if (glow.strength >= SOLID) {
      letters(picture, glow.color, glow.alpha, glow.dx, glow.dy, false, glow.blur);
      continue;
    }
    Shape soft(picture.width(), picture.height());
    letters(soft, glow.color, 1, glow.dx, glow.dy);
    soft.blur(int(std::lround(glow.blur * pixelsPerPoint / 2)));
    picture.draw([&](cairo_t* cairo) {
      for (double left = glow.strength; left > 0; --left) {
        ink(cairo, glow.color, glow.alpha * std::min(left, 1.0));
        cairo_mask_surface(cairo, soft.surface(), 0, 0);
      }
    });
  }
  if (look_.bevelDistance > 0) {
    const double d = std::min(look_.bevelDistance, 2.0);
    letters(picture, look_.bevelDark, 1, d, d);
    letters(picture, look_.bevelLight, 1, -d, -d);
  }
  letters(picture, color_, 1, 0, 0, true);
  texture_ = Texture::fromBitmap(picture, pixelsPerPoint);
  offset_ = {place.x - margin, place.y - margin};
}

// Views stay for the whole run once they were shown. Large texts in them don't hold their pictures meanwhile.
void TextField::spread(const char* event) {
  DisplayObject::spread(event);
  if (event != std::string_view(REMOVED_FROM_STAGE) || !texture_) return;
  if (texture_->width() * texture_->height() * pixelsPerPoint * pixelsPerPoint > LARGE) texture_ = nullptr;
}

// What comes into sight later is drawn then, not all at once.
void TextField::render(Painter& painter) {
  if (text_.empty()) return;
  if (!texture_) {
    const double margin = marginOf(look_, usedSize());
    const auto [x, y, width, height] = textBounds();
    if (!painter.sees({x - margin, y - margin, width + 2 * margin, height + 2 * margin})) return;
    drawPicture();
  }
  painter.sharp(texture_, offset_);
}

}  // namespace quorbel

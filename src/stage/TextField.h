#pragma once

#include <cstdint>
#include <string>

#include "device/Value.h"
#include "stage/DisplayObject.h"
#include "stage/Texture.h"

namespace quorbel {

class TextLayout;

enum class Align { Left, Center, Right, Top, Bottom };
enum class AutoSize { None, Horizontal, Vertical, Both };

// A soft glow around the letters or, moved by dx and dy, their shadow.
struct TextGlow {
  std::uint32_t color = 0;
  double alpha = 0, blur = 0, strength = 1;
  double dx = 0, dy = 0;
  bool operator==(const TextGlow&) const = default;
};

// Shows a text in a box of width x height. Lines end between words and where the text has line breaks; <b>
// and other tags count when markup is on. All measures are right at once, while the text's picture is drawn
// when it is next shown. A text can't be touched unless touchable(true) is called.
class TextField : public DisplayObject {
 public:
  TextField(double width, double height, std::string text = "", std::string font = "DINAlternate-Bold",
            double size = 24, std::uint32_t color = 0, bool bold = false);

  static void density(double pixelsPerPoint);  // for all texts drawn from now on

  const std::string& text() const { return text_; }
  const std::string& fontName() const { return look_.font; }
  double fontSize() const { return look_.size; }
  std::uint32_t color() const { return color_; }
  double leading() const { return look_.leading; }
  virtual void text(std::string v);
  void fontName(std::string v) { change(look_.font, std::move(v)); }
  void fontSize(double v) { change(look_.size, v); }
  void color(std::uint32_t v);
  void hAlign(Align v) { change(look_.hAlign, v); }  // Left, Center, Right
  void vAlign(Align v) { change(look_.vAlign, v); }  // Top, Center, Bottom
  void autoSize(AutoSize v) { change(look_.autoSize, v); }
  void autoScale(bool v) {  // lowers the size until the wrapped text fits the box
    change(look_.autoScale, v);
  }
  void leading(double v) { change(look_.leading, v); }
  void letterSpacing(double v) { change(look_.letterSpacing, v); }
  void wordWrap(bool v) { change(look_.wordWrap, v); }
  void padding(double across, double down) {  // kept free at the sides, above and below the text
    change(look_.across, across);
    change(look_.down, down);
  }
  void markup(bool v) { change(look_.markup, v); }
  void asTyped(bool v) { change(look_.asTyped, v); }    // keeps the player's own apostrophes
  void glow(TextGlow v) { change(look_.glow, v); }      // behind the letters
  void shadow(TextGlow v) { change(look_.shadow, v); }  // behind the glow
  void bevel(std::uint32_t highlight, std::uint32_t shadow, double distance);
  // Knows fontName, fontSize, width, height, autoSize, hAlign, vAlign, color, leading and letterSpacing.
  // Returns false for any other name.
  bool setProperty(const std::string& name, const Value& value);

  double boxWidth() const { return width_; }
  double boxHeight() const { return height_; }
  using DisplayObject::height;
  using DisplayObject::width;
  void width(double v) override { change(width_, v); }  // sets the box; the scale stays
  void height(double v) override { change(height_, v); }
  Rectangle textBounds() const;  // where the laid-out text is in the box
  int numLines() const;
  double usedSize() const;  // the font size after shrinking
  bool fits() const;        // the wrapped text fits the box at its size
  Rectangle ownBounds() const override;
  void render(Painter& painter) override;

 protected:
  void spread(const char* event) override;

 private:
  struct Look {
    std::string font;
    double size = 24, leading = 0, letterSpacing = 0, across = 0, down = 0;
    bool bold = false, autoScale = false, wordWrap = true, markup = false, asTyped = false;
    Align hAlign = Align::Center, vAlign = Align::Center;
    AutoSize autoSize = AutoSize::None;
    TextGlow glow, shadow;
    std::uint32_t bevelLight = 0, bevelDark = 0;
    double bevelDistance = 0;
  };
  template <class T>
  void change(T& field, T value) {
    if (field == value) return;
    field = std::move(value);
    layout_ = nullptr;
    texture_ = nullptr;
  }
  const TextLayout& layout() const;
  double wrapWidth() const;
  bool holds(const TextLayout& lines, double tolerance) const;
  void drawPicture();

  std::string text_;
  mutable double width_, height_;  // follow the text when it sizes the box
  std::uint32_t color_;
  Look look_;
  mutable std::shared_ptr<TextLayout> layout_;  // null after a change
  TexturePtr texture_;
  Point offset_;  // where the picture lies in the box
};

using TextFieldPtr = std::shared_ptr<TextField>;

}  // namespace quorbel

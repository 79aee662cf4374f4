#pragma once

#include <cstdint>
#include <string>

#include "device/Value.h"
#include "stage/DisplayObject.h"
#include "stage/Texture.h"

namespace quorbel {

enum class Align { Left, Center, Right, Top, Bottom };
enum class AutoSize { None, Horizontal, Vertical, Both };

// A soft light or dark edge around the letters, drawn into the text's texture.
struct TextGlow {
  std::uint32_t color = 0;
  double alpha = 0, blur = 0, strength = 1;
  double dx = 0, dy = 0;  // moved: a shadow
  bool operator==(const TextGlow&) const = default;
};

// Text in a box of width x height: wrapped at words, "\n" breaks, <b>bold</b> when markup is on. The picture
// is drawn when the text is next shown after a change; measures are right at once. Not touchable unless
// asked.
class TextField : public DisplayObject {
 public:
  TextField(double width, double height, std::string text = "", std::string font = "DINAlternate-Bold",
            double size = 24, std::uint32_t color = 0, bool bold = false);

  const std::string& text() const { return text_; }
  const std::string& fontName() const { return font_; }
  double fontSize() const { return size_; }
  std::uint32_t color() const { return color_; }
  virtual void text(std::string v);
  void fontName(std::string v);
  void fontSize(double v);
  void color(std::uint32_t v);
  void bold(bool v);
  void hAlign(Align v);  // Left, Center, Right
  void vAlign(Align v);  // Top, Center, Bottom
  void autoSize(AutoSize v);
  void autoScale(bool v);  // lowers the size point by point until the wrapped text fits the box
  void leading(double v);
  void letterSpacing(double v);
  void wordWrap(bool v);
  void markup(bool v);
  void glow(TextGlow glow);      // behind the letters
  void shadow(TextGlow shadow);  // behind the glow
  void bevel(std::uint32_t highlight, std::uint32_t shadow, double distance);
  // fontName, fontSize, width, height, autoSize, hAlign, vAlign, color, leading, letterSpacing; false:
  // unknown name
  bool setProperty(const std::string& name, const Value& value);

  double boxWidth() const { return width_; }
  double boxHeight() const { return height_; }
  using DisplayObject::height;
  using DisplayObject::width;
  void width(double v) override;  // the box, not the scale
  void height(double v) override;
  Rectangle textBounds() const;  // of the laid-out text inside the box
  int numLines() const;
  double usedSize() const;  // the font size after shrinking
  bool fits() const;        // the wrapped text fits the box at its size
  Rectangle ownBounds() const override;
  void render(Painter& painter) override;

 private:
  struct Layout;
  const Layout& layout() const;
  void changed();

  std::string text_, font_;
  double width_, height_, size_, leading_ = 0, letterSpacing_ = 0;
  std::uint32_t color_;
  bool bold_, autoScale_ = false, wordWrap_ = true, markup_ = false;
  Align hAlign_ = Align::Center, vAlign_ = Align::Center;
  AutoSize autoSize_ = AutoSize::None;
  TextGlow glow_, shadow_;
  std::uint32_t bevelLight_ = 0, bevelDark_ = 0;
  double bevelDistance_ = 0;
  mutable std::shared_ptr<Layout> layout_;  // none after a change
  TexturePtr texture_;
  Point offset_;
};

}  // namespace quorbel

#include "ui/layout/Parts.h"

namespace quorbel {

TextFieldPtr words(const std::string& text, const TextStyle& style, double width, double height) {
  auto made = make<TextField>(width, height, text, style.font, style.size, style.color);
  if (style.shadow) made->shadow(LETTER_SHADOW);
  made->autoScale(true);
  return made;
}

TextFieldPtr paragraph(const std::string& text, const TextStyle& style, double width) {
  auto made = words(text, style, width, 0);
  made->autoSize(AutoSize::Vertical);
  return made;
}

namespace {

std::shared_ptr<Button> pill(const char* picture, const TextStyle& style, const std::string& label,
                             double width, EventDispatcher::Listener onClick, double height) {
  auto made = make<Button>("", picture);
  made->labelSetup(Value::Map{{"fontName", style.font},
                              {"fontSize", style.size},
                              {"color", int(style.color)},
                              {"width", width},
                              {"height", height},
                              {"autoSize", "none"}});
  made->text(label);
  if (onClick) made->addEventListener(BaseButton::CLICK, std::move(onClick));
  return made;
}

}  // namespace

std::shared_ptr<Button> button(const std::string& label, double width, EventDispatcher::Listener onClick,
                               double height) {
  return pill("button_popup", styles::BUTTON, label, width, std::move(onClick), height);
}

std::shared_ptr<Button> mainButton(const std::string& label, double width, EventDispatcher::Listener onClick,
                                   double height) {
  return pill("button_gold", styles::LEADING, label, width, std::move(onClick), height);
}

namespace {
constexpr double BIG_WIDTH = 355, BIG_HEIGHT = 157, SHORT = 46, LONG = 40, WHITE_HEIGHT = 90;
}

void leadAlone(Button& button, bool alone, double width, double size) {
  const TextStyle& style = alone ? styles::LEADING : styles::BUTTON;
  button.look(alone ? "button" : "button_popup", style.color);
  button.labelSetup(Value::Map{{"fontSize", size * (alone ? SHORT : style.size)},
                               {"width", size * (alone ? BIG_WIDTH : width)},
                               {"height", size * (alone ? BIG_HEIGHT : WHITE_HEIGHT)}});
  button.text(button.text());
}

std::shared_ptr<ButtonBig> bigButton(const std::string& label, EventDispatcher::Listener onClick,
                                     double size) {
  constexpr std::size_t LETTERS = 10;
  const double font = label.size() <= LETTERS ? SHORT : LONG;
  auto made = make<ButtonBig>();
  made->labelSetup(Value::Map{{"fontName", styles::BUTTON.font},
                              {"fontSize", font * size},
                              {"width", BIG_WIDTH * size},
                              {"leading", -5},
                              {"autoSize", "none"}});
  made->text(label);
  if (onClick) made->addEventListener(BaseButton::CLICK, std::move(onClick));
  return made;
}

SpritePtr boxed(const DisplayPtr& part, double width, double height, const char* box) {
  auto made = make<Sprite>();
  made->addChildren(panel(box, width, height), part);
  const Rectangle inside = part->bounds(made.get());
  part->place(part->x() - inside.x + (width - inside.width) / 2,
              part->y() - inside.y + (height - inside.height) / 2);
  return made;
}

}  // namespace quorbel

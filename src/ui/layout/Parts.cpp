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

void leadAlone(Button& button, bool alone) {
  alone ? button.look("button_gold", styles::LEADING.color)
        : button.look("button_popup", styles::BUTTON.color);
  button.scale(alone ? LEADS_ALONE : 1);
}

std::shared_ptr<ButtonBig> bigButton(const std::string& label, EventDispatcher::Listener onClick) {
  auto made = make<ButtonBig>();
  made->labelSetup(Value::Map{{"fontName", styles::BUTTON.font},
                              {"fontSize", 40},
                              {"width", 355},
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

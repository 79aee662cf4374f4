#include "ui/popups/PlaceholderPopup.h"

#include "core/Constants.h"
#include "core/TextsEnum.h"
#include "core/ViewRegistry.h"
#include "ui/buttons/Button.h"

namespace quorbel {

void PlaceholderPopup::add(std::initializer_list<const char*> names) {
  for (const std::string name : names)
    ViewRegistry::popup({.name = name, .make = [name] { return make<PlaceholderPopup>(name); }});
}

void PlaceholderPopup::prepareComponents() {
  CommonPopup::prepareComponents();
  _bg->width(Constants::POPUP_MEDIUM_SIZE.x);
  _bg->height(Constants::POPUP_MEDIUM_SIZE.y);
}

void PlaceholderPopup::addChildren() {
  CommonPopup::addChildren();
  auto title =
      make<TextField>(_bg->width() - 120, 200, title_, "DINAlternate-Bold", 40, Constants::COLOR_LILAC);
  title->autoScale(true);
  title->place(60, 190);
  auto back = make<Button>();
  back->labelSetup(Value::Map{{"width", 210}, {"height", 90}, {"autoSize", "none"}});
  back->text(TextsEnum::RETURN);
  back->place((_bg->width() - back->width()) / 2, _bg->height() - 160);
  back->addEventListener(BaseButton::CLICK, {this, [this] { hide(); }});
  _item->addChild(title);
  _item->addChild(back);
}

}  // namespace quorbel

#include "ui/popups/CommonMainPopup.h"

namespace quorbel {

void CommonMainPopup::fill(Column& content) {
  _showcase = show(content, icon(), Showcase::HEIGHT, _borderTextureName.c_str());
  content.spring();
  tell(content);
  content.spring();
  _button = stand(content, mainButton("", 360, {this, [this] { onButtonClick(); }}, 112));
}

void CommonMainPopup::text(const std::string& message) {
  _text->text(message);
  arrange();
}

}  // namespace quorbel

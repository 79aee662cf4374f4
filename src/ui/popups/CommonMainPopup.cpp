#include "ui/popups/CommonMainPopup.h"

namespace quorbel {

void CommonMainPopup::fill(Column& content) {
  show(content, picture(_iconTextureName), Showcase::HEIGHT, _borderTextureName.c_str());
  content.spring();
  _text = say(content);
  content.spring();
  _button = stand(content, mainButton("", 360, {this, [this] { onButtonClick(); }}, 112));
}

void CommonMainPopup::text(const std::string& message) {
  _text->text(message);
  arrange();
}

}  // namespace quorbel

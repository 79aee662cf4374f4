#include "ui/popups/CommonMainPopup.h"

namespace quorbel {

void CommonMainPopup::fill(Column& content) {
  content.add(make<Showcase>(picture(_iconTextureName), Showcase::HEIGHT, _borderTextureName.c_str()));
  content.spring();
  _text = content.add(paragraph("", MESSAGE, WIDTH));
  content.spring();
  _button = content.add(mainButton("", 320, {this, [this] { onButtonClick(); }}));
}

void CommonMainPopup::text(const std::string& message) {
  _text->text(message);
  arrange();
}

}  // namespace quorbel

#include "ui/popups/CommonMainPopup.h"

namespace quorbel {

void CommonMainPopup::fill(Column& content) {
  content.add(boxed(picture(_iconTextureName), 450, 250, _borderTextureName.c_str()));
  content.spring();
  _text = content.add(paragraph("", styles::TEXT, WIDTH));
  content.spring();
  _button = content.add(mainButton("", 210, {this, [this] { onButtonClick(); }}));
}

void CommonMainPopup::text(const std::string& message) {
  _text->text(message);
  arrange();
}

}  // namespace quorbel

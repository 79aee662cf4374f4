/*
 * Puts a ButtonLabel on the panel that the base class keeps in _view. The label refers to that
 * panel, which exists by then because the base is constructed first.
 */
#pragma once

#include "core/Dimension.h"
#include "ui/buttons/ButtonLabel.h"
#include "ui/buttons/Scale9Button.h"
#include "ui/layout/TextStyle.h"

namespace quorbel {

// A button with a nine-slice panel and a large violet text in its middle.
class LabelScale9Button : public Scale9Button {
 public:
  LabelScale9Button(const std::string& text, const std::string& scaleTextureName)
      : Scale9Button(scaleTextureName),
        label_(*_view, text, styles::BUTTON.font, 50 * Dimension::relativeScale(), styles::BUTTON.color) {}

  const std::string& text() const { return label_.field()->text(); }
  void text(const std::string& v) { label_.field()->text(v); }
  void labelsetup(const Value& settings) { label_.setup(settings); }

 protected:
  void build() override {
    Scale9Button::build();
    // Added after the base has built its own content, so that the text is drawn above the panel.
    addChild(label_.field());
    layout();
  }
  void layout() override { label_.layout(); }

 private:
  ButtonLabel label_;
};

}  // namespace quorbel

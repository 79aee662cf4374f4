/*
 * Centres a text field on a picture that it refers to but does not own, so the picture has to
 * outlive it. setup() passes the settings to the field and then runs layout(), which the owner
 * also calls once the field is in place.
 */
#include "ui/buttons/ButtonLabel.h"

#include <algorithm>

namespace quorbel {

ButtonLabel::ButtonLabel(const DisplayObject& picture, std::string text, const std::string& font, double size,
                         std::uint32_t color, double letterSpacing)
    : picture_(picture),
      field_(make<TextField>(picture.width(), picture.height(), std::move(text), font, size, color)) {
  field_->letterSpacing(letterSpacing);
  field_->autoScale(true);
  field_->padding(14, 0);
}

void ButtonLabel::setup(const Value& settings) {
  const std::pair<const char*, int*> margins[] = {
      {"leftPadding", &left_}, {"rightPadding", &right_}, {"topPadding", &top_}, {"bottomPadding", &bottom_}};
  for (const auto& [name, value] : settings.map()) field_->setProperty(name, value);
  // Once a size was given it stays the label's own, even if later settings leave it out.
  ownWidth_ = ownWidth_ || settings.has("width");
  ownHeight_ = ownHeight_ || settings.has("height");
  for (const auto& [name, margin] : margins) *margin = int(settings[name].integer(*margin));
  layout();
}

void ButtonLabel::layout() {
  if (!ownWidth_) field_->width(picture_.width());
  if (!ownHeight_) field_->height(picture_.height());
  // Opposite margins cancel out: 10 on the left and 4 on the right move the label 6 to the right.
  field_->place((picture_.width() - field_->width()) / 2 + left_ - right_,
                (picture_.height() - field_->height()) / 2 + top_ - bottom_);
}

}  // namespace quorbel

/*
 * Draws an answer as a coloured box with fitted text, a passing light and a hotspot in the corner.
 * The constructor stores values; build() creates the parts and then applies type() and state() to
 * them, so the other setters need build() to have run. Changes of size go through layout(), which
 * places the parts and ends in fit(). Fitting chooses the size of the letters and the line breaks,
 * and makeWay() then adjusts the hotspot to the words.
 */
#include "ui/buttons/AnswerButton.h"

#include <algorithm>

#include "core/Constants.h"
#include "core/Dimension.h"
#include "core/FontsEnum.h"
#include "core/ScaleAssets.h"
#include "core/TextUtils.h"
#include "ui/buttons/Hotspot.h"

namespace quorbel {

namespace {
// Indexed by the state, so the order has to match AnswerStatesEnum: BOXES[3] is the green box of
// RIGHT.
constexpr const char* BOXES[] = {"carre_lilac", "carre_blue", "carre_orange",
                                 "carre_green", "carre_red",  "button_grey"};
constexpr std::uint32_t DIM = 0x77709E;
constexpr double A_LITTLE_SMALLER = 0.8;       // a text may get, so that it breaks at a better place
constexpr double SMALL = 0.7;                  // of the size it starts with
constexpr double AIR = 12, BELOW_PICTURE = 6;  // around the text, within its margins
constexpr Point DUO_SIZE{528, 117}, CARRE_SIZE{295, 150};
}  // namespace

AnswerButton::AnswerButton(int type, int state, bool animated, bool showTextShadow)
    : BaseButton(animated),
      type_(type),
      state_(state),
      shadow_(showTextShadow),
      startSize_((showTextShadow ? 44 : 36) * Dimension::scale()) {}

void AnswerButton::build() {
  BaseButton::build();
  box_ = panel(BOXES[AnswerStatesEnum::WRONG]);
  box_->corners(Dimension::relativeScale());
  label_ = make<TextField>(0, 0, "",
                           shadow_ ? FontsEnum::DINAlternate_BoldBMPBlured : FontsEnum::DINAlternate_Bold,
                           startSize_, Constants::COLOR_WHITE);
  label_->leading(-3);
  label_->autoScale(true);
  if (shadow_) label_->shadow({0x2A0654, 0.55, 4, 1, 0, 2});
  light_ = make<PassingLight>();
  hotspot_ = picture("hotspot", Dimension::relativeScale());
  for (const DisplayPtr& part : std::initializer_list<DisplayPtr>{box_, label_, light_, hotspot_})
    addChild(part);
  type(type_);
  state(state_);
}

void AnswerButton::type(int v) {
  type_ = v;
  const Point size = v == TYPE_CARRE ? CARRE_SIZE : DUO_SIZE;
  box_->width(size.x);
  box_->height(size.y);
  layout();
}

void AnswerButton::state(int v) {
  if (v < 0 || v >= int(std::size(BOXES))) return;
  state_ = v;
  box_->texture(ScaleAssets::get9Texture(BOXES[v]));
}

void AnswerButton::dimmed(bool v) {
  box_->color(v ? DIM : 0xFFFFFF);
  label_->alpha(v ? 0.65 : 1);
  hotspot_->alpha(v ? 0.3 : 1);
  light_->visible(!v);
}

void AnswerButton::text(const std::string& v) {
  if (v == text_) return;
  text_ = v;
  fit();
}

// One like "Saint-Pierre-et-Miquelon" would make all proposals small: it breaks after a hyphen.
void AnswerButton::fit() {
  fit(text_);
  // With a start size of 36, the breakable text is tried when the first fit ends below 25.2.
  if (usedSize() < SMALL * startSize_) fit(TextUtils::breakable(text_));
  makeWay(*hotspot_, *label_);
}

void AnswerButton::fit(const std::string& text) {
  TextUtils::autoScaleTF(*label_, text, int(startSize_));
  const double size = usedSize();
  const int before = lines();
  label_->text(TextUtils::withLittleWords(text));
  // The text from withLittleWords() stays if it costs little: after a fit at 40 it may fall to
  // about 32, and it may not need more lines than before. Otherwise the plain text goes back.
  if (usedSize() < A_LITTLE_SMALLER * size || lines() > before) label_->text(text);
}

void AnswerButton::fontSize(double v) {
  startSize_ = v;
  label_->fontSize(v);
}

void AnswerButton::shrinkTo(double size) {
  // startSize_ stays as it is, so the next fit() begins at the full size again. The hotspot is
  // checked anew because smaller letters may uncover it.
  label_->fontSize(std::min(size, label_->usedSize()));
  makeWay(*hotspot_, *label_);
}

void AnswerButton::width(double v) {
  box_->width(v);
  layout();
}

void AnswerButton::height(double v) {
  box_->height(v);
  layout();
}

void AnswerButton::layout() {
  const double air = AIR * Dimension::relativeScale();
  label_->place(H_PADDING, V_PADDING * 0.8 + above_);
  label_->padding(air, above_ > 0 ? BELOW_PICTURE : air);
  label_->width(box_->width() - 2 * H_PADDING);
  // A CARRE box of 295 by 150 with above_ at 0 leaves the label 267 by 134.
  label_->height(box_->height() - 2 * V_PADDING - above_);
  light_->cover(box_->width(), box_->height());
  hotspot_->place(box_->width() - 22 - hotspot_->width(), 14);
  fit();
}

}  // namespace quorbel

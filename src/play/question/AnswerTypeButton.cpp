/*
 * Builds a mode's button from an icon, a sign, a label and a padlock, all dressed by type() from
 * the table in AnswerMode. bare() slides between the full button and the icon with its sign alone,
 * and paint() greys the parts when the button is disabled.
 */
#include "play/question/AnswerTypeButton.h"

#include <algorithm>

#include "core/Constants.h"
#include "core/FontsEnum.h"
#include "play/question/AnswerMode.h"
#include "ui/ColorUtil.h"

namespace quorbel {

namespace {
constexpr double SIGN_TOP = 41;
constexpr Point LOCK{160, 38};  // its middle: on the rim
}  // namespace

void AnswerTypeButton::build() {
  BaseButton::build();
  icon_ = make<Image>();
  sign_ = make<Image>();
  label_ = make<TextField>(100, 50, "", FontsEnum::DINAlternate_Bold, 34, Constants::COLOR_WHITE, true);
  label_->autoSize(AutoSize::Vertical);
  lock_ = picture("mode_lock");
  lock_->centrePivot();
  lock_->place(LOCK.x, LOCK.y);
  for (const DisplayPtr& part : std::initializer_list<DisplayPtr>{icon_, sign_, label_, lock_})
    addChild(part);
  locked(false);
  // The constructor could only store the type, as the parts didn't exist yet.
  type(type_);
}

void AnswerTypeButton::type(int v) {
  type_ = v;
  const auto& mode = AnswerMode::of(v);
  name(mode.name);
  icon_->texture(textureNamed(mode.icon));
  icon_->sizeToTexture();
  sign_->texture(textureNamed(mode.sign));
  sign_->sizeToTexture();
  sign_->centrePivot();
  label_->width(icon_->width());
  label_->text(mode.label);
  label_->y(icon_->height() / 2 - 3);
  // New pictures may have other sizes, so the sign is placed anew.
  bare(0);
  paint();
}

// Half way, at 0.5, the sign has grown to 1.075 and the label is already gone, so the sign never
// slides over readable letters.
void AnswerTypeButton::bare(double way) {
  const double top = SIGN_TOP + sign_->ownBounds().height / 2,
               middle = AnswerMode::DISC_MIDDLE * icon_->height();
  sign_->scale(1 + (AnswerMode::SIGN - 1) * way);
  sign_->place(icon_->width() / 2, top + (middle - top) * way);
  label_->alpha(std::max(1 - 2 * way, 0.0));
}

void AnswerTypeButton::enabled(bool v) {
  BaseButton::enabled(v);
  paint();
}

void AnswerTypeButton::paint() {
  constexpr std::uint32_t OFF = 0x808080;
  const std::uint32_t light = enabled() ? Constants::COLOR_WHITE : OFF;
  icon_->color(light);
  sign_->color(light);
  label_->color(light);
  label_->glow({ColorUtil::getTintColor(light, AnswerMode::of(type_).glow), 1, 6, 3});
}

}  // namespace quorbel

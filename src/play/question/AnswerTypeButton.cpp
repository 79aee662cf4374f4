#include "play/question/AnswerTypeButton.h"

#include "core/Constants.h"
#include "core/FontsEnum.h"
#include "play/question/AnswerMode.h"
#include "ui/ColorUtil.h"

namespace quorbel {

namespace {
constexpr double SIGN_TOP = 41;
}

void AnswerTypeButton::build() {
  BaseButton::build();
  icon_ = make<Image>();
  sign_ = make<Image>();
  label_ = make<TextField>(100, 50, "", FontsEnum::DINAlternate_Bold, 34, Constants::COLOR_WHITE, true);
  label_->autoSize(AutoSize::Vertical);
  addChild(icon_);
  addChild(sign_);
  addChild(label_);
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
  sign_->place((icon_->width() - sign_->width()) / 2, SIGN_TOP);
  label_->width(icon_->width());
  label_->text(mode.label);
  label_->y(icon_->height() / 2 - 3);
  paint();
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

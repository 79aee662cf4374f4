#include "input/NativeInputControl.h"

#include "core/ScaleAssets.h"

namespace quorbel {

void NativeInputControl::build() {
  box_ = panel("carre_lilac");
  label_ = make<TextField>(box_->width(), box_->height(), "", "DINPro-Medium", 44, 0xFFFFFF);
  addChild(box_);
  addChild(label_);
  state(state_);
}

void NativeInputControl::state(int v) {
  constexpr const char* COLOURS[] = {"carre_lilac", "carre_blue", "carre_orange", "carre_green", "carre_red"};
  state_ = v;
  if (v >= 0 && v < 5) box_->texture(ScaleAssets::get9Texture(COLOURS[v]));
}

void NativeInputControl::setup(const Value& style) {
  for (const auto& [name, value] : style.map()) label_->setProperty(name, value);
}

void NativeInputControl::width(double v) {
  box_->width(v);
  label_->width(v);
}

void NativeInputControl::height(double v) {
  box_->height(v);
  label_->height(v);
}

}  // namespace quorbel

#include "input/NativeTextHost.h"

#include "input/TextEngineFabric.h"

namespace quorbel {

void NativeTextHost::build() {
  field_ = TextEngineFabric::create();
  addChild(field_);
  field_->addEventListener(IEngineTextField::KEY_UP, {this, &NativeTextHost::onKeyUp});
  for (const char* type : {IEngineTextField::CHANGE, IEngineTextField::FOCUS_IN, IEngineTextField::FOCUS_OUT,
                           IEngineTextField::SOFT_KEYBOARD_ACTIVATE})
    field_->addEventListener(type, {this, [this](const Event& event) { dispatchEvent(event.type); }});
}

void NativeTextHost::setup(const Value& style) {
  for (const auto& [key, value] : style.map()) style_.set(key, value);
  const auto set = [&](const char* key, auto apply) {
    if (style.has(key)) apply(style[key]);
  };
  set("fontFamily", [&](const Value& v) { field_->fontFamily(v.text()); });
  set("textAlign", [&](const Value& v) { field_->textAlign(v.text()); });
  set("fontSize", [&](const Value& v) { field_->fontSize(v.number()); });
  set("color", [&](const Value& v) { field_->color(std::uint32_t(v.integer())); });
  set("restrict", [&](const Value& v) { field_->restrict(v.text()); });
  set("displayAsPassword", [&](const Value& v) { field_->displayAsPassword(v.truthy()); });
  set("maxChars", [&](const Value& v) { field_->maxChars(int(v.integer())); });
  set("softKeyboardType", [&](const Value& v) { field_->softKeyboardType(v.text()); });
}

void NativeTextHost::onKeyUp(const Event& event) {
  const int key = std::any_cast<int>(event.data);
  if (key == IEngineTextField::RETURN_KEY) dispatchEvent(RETURN);
  if (key == IEngineTextField::NEXT_KEY) dispatchEvent(NEXT);
  if (key == IEngineTextField::PREVIOUS_KEY) dispatchEvent(PREVIOUS);
  if (key == IEngineTextField::DICTATION_KEY) dispatchEvent(DICTIONARY);
}

}  // namespace quorbel

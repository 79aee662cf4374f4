#include "profile/form/FormKeys.h"

#include <algorithm>

#include "core/Config.h"
#include "stage/Stage.h"

namespace quorbel {

namespace {
constexpr double KEYBOARD = 0.9, HIGHEST = 0.53;  // of the stage's width, but not more of its height
constexpr double SLIDE = 0.25, MARGIN = 16;
}  // namespace

void FormKeys::build() {
  for (const auto& field : fields_) {
    field->addEventListener(IEngineTextField::FOCUS_IN, {this, &FormKeys::settle});
    field->addEventListener(IEngineTextField::FOCUS_OUT, {this, &FormKeys::onFocusOut});
    field->addEventListener(NativeTextHost::NEXT, {this, [this] { go(1); }});
    field->addEventListener(NativeTextHost::PREVIOUS, {this, [this] { go(-1); }});
    field->addEventListener(NativeTextHost::RETURN, {this, [field = field.get()] { field->resetFocus(); }});
  }
}

void FormKeys::active(bool v) {
  if (v == active_) return;
  active_ = v;
  touched_ = false;
  Stage& stage = *Stage::current();
  const Callback<const Touch&> touches{this, &FormKeys::onTouch};
  if (v)
    stage.addTouchListener(touches);
  else
    stage.removeTouchListener(touches);
  stage.keyListener(v ? Callback<const WindowEvent&>{this, &FormKeys::onKey} : nullptr);
}

int FormKeys::current() const {
  const auto used = std::ranges::find_if(fields_, [](const auto& field) { return field->isActive(); });
  return used == fields_.end() ? -1 : int(used - fields_.begin());
}

void FormKeys::go(int steps) {
  const int next = current() + steps;
  if (next >= 0 && next < int(fields_.size())) fields_[std::size_t(next)]->assigneFocus();
}

// Nobody types: the keys are the page's.
void FormKeys::onKey(const WindowEvent& event) {
  if (!active_ || event.kind != WindowEvent::Kind::KeyUp) return;
  if (event.text == "Tab" || event.text == "Down") go(1);
  if (event.text == "Return" || event.text == "Keypad Enter") confirm_();
}

void FormKeys::onFocusOut() {
  if (active_) Stage::current()->keyListener({this, &FormKeys::onKey});
  if (!touched_) settle();
}

// The page stands still as long as a finger is on it: it may be on its way to a button.
void FormKeys::onTouch(const Touch& touch) {
  touched_ = touch.phase != TouchPhase::Ended;
  if (!touched_) settle();
}

void FormKeys::settle() {
  if (Config::textEngine() == Config::E_FLOWTEXT) return;  // that keyboard keeps its field in sight itself
  if (!onScreen) return;
  double to = 0;
  const int used = current();
  if (used >= 0) {
    const auto& field = *fields_[std::size_t(used)];
    const double bottom = field.bounds(nullptr).bottom() - page_->y() + MARGIN;
    const double width = Stage::current()->stageWidth(), height = Stage::current()->stageHeight();
    to = std::min(0.0, height - std::min(KEYBOARD * width, HIGHEST * height) - bottom);
  }
  if (slide_) slide_->cancel();
  if (to == page_->y()) return;
  slide_ = Stage::current()->clock()->tween(page_.get(), SLIDE, "easeOut");
  slide_->y(to);
  // The system is told where the field stands now.
  if (used >= 0) {
    const auto type = [this] {
      if (const int now = current(); now >= 0) fields_[std::size_t(now)]->assigneFocus();
    };
    slide_->onComplete = {this, type};
  }
}

}  // namespace quorbel

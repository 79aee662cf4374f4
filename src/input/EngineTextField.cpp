#include "input/EngineTextField.h"

#include <algorithm>
#include <cmath>

#include "device/Utf8.h"
#include "stage/Font.h"
#include "stage/Stage.h"
#include "stage/TextLayout.h"

namespace quorbel {

namespace {

constexpr double CARET_WIDTH = 3, BLINK = 0.5, BEFORE_TEXT = 5;
constexpr double SMALLEST = 0.5;      // a text that is too long is drawn smaller, but can still be read
constexpr double CARET_SHARE = 0.85;  // of the field, where the caret of a long text stays while it moves
std::weak_ptr<EngineTextField> typedIn;

// Joiners and variants of emoji, which are nothing without them, and what the system writes while it listens
// to a dictation.
bool isInvisible(char32_t c) {
  return (c >= 0x200B && c <= 0x200F) || (c >= 0x2060 && c <= 0x206F) || (c >= 0xFE00 && c <= 0xFE0F) ||
         c == 0xFEFF || c == 0xFFFC;
}

}  // namespace

void EngineTextField::build() {
  label_ = make<TextField>(0, 0, "", "DIN Alternate", fontSize_, 0xFFFFFF);
  label_->asTyped(true);
  caret_ = make<Quad>(CARET_WIDTH, fontSize_, 0xFFFFFF);
  caret_->visible(false);
  addChild(label_);
  addChild(caret_);
  addEventListener(REMOVED_FROM_STAGE, {this, [this] { resetFocus(); }});
}

void EngineTextField::text(const std::string& v) {
  line_.text(v);
  text_ = v;
  layout();
}

void EngineTextField::edited() {
  std::string now = line_.text();
  const bool changed = now != text_;
  text_ = std::move(now);
  layout();
  if (changed) dispatchEvent(CHANGE);
}

std::string EngineTextField::drawable(const std::string& typed) const {
  const Font& font = Font::named(fontFamily());
  auto characters = Utf8::decode(typed);
  std::erase_if(characters, [&](char32_t c) { return isInvisible(c) || !font.canWrite(c); });
  return Utf8::encode(characters);
}

void EngineTextField::color(std::uint32_t v) {
  label_->color(v);
  caret_->color(v);
}

void EngineTextField::fontFamily(const std::string& v) {
  label_->fontName(v);
  layout();
}

void EngineTextField::fontSize(double v) {
  fontSize_ = v;
  layout();
}

void EngineTextField::textAlign(const std::string& v) {
  label_->setProperty("hAlign", v);
  layout();
}

void EngineTextField::displayAsPassword(bool v) {
  password_ = v;
  layout();
}

void EngineTextField::width(double v) {
  width_ = v;
  layout();
}

void EngineTextField::height(double v) {
  height_ = v;
  layout();
}

void EngineTextField::selectRange(int, int activeIndex) {
  line_.caret(activeIndex);
  layout();
}

void EngineTextField::pinCaret() {
  line_.pinCaret();
  layout();
}

void EngineTextField::editable(bool v) {
  editable_ = v;
  label_->asTyped(v);  // what can't be changed any more is set like all texts
  if (!v) resetFocus();
}

std::string EngineTextField::shown(const std::string& text) const {
  if (!password_) return text;
  std::string dots;
  for (int i = Utf8::length(text); i > 0; --i) dots += "•";
  return dots;
}

double EngineTextField::widthOf(const std::string& text, double fontSize) const {
  TextLayout line(shown(text), {.font = fontFamily(), .asTyped = true}, false);
  line.breakLines(fontSize, 0);
  return line.width();
}

double EngineTextField::textWidth(double fontSize) const { return widthOf(text_, fontSize); }

void EngineTextField::layout() {
  const bool tooLong = textWidth(fontSize_) > width_, scrolls = tooLong && focused();
  const bool cut = tooLong && !scrolls && textWidth(fontSize_ * SMALLEST) > width_;
  const bool shrinks = tooLong && !scrolls && !cut;
  const double size = cut ? fontSize_ * SMALLEST : fontSize_;
  label_->text(shown(text_));
  label_->fontSize(size);
  label_->wordWrap(shrinks);
  label_->autoScale(shrinks);
  label_->width(scrolls || cut ? std::ceil(textWidth(size)) : width_);
  label_->height(height_);
  const int place = line_.shownCaret();
  const double air = place == 0 && !text_.empty() && !scrolls ? BEFORE_TEXT : 0;
  const double caret = label_->textBounds().x + widthOf(line_.before(place), fontSize_);
  label_->x(scrolls ? std::clamp(width_ * CARET_SHARE - caret, width_ - label_->width() - CARET_WIDTH, 0.0)
                    : 0);
  caret_->height(fontSize_ * 1.1);
  caret_->place(label_->x() + caret - air, (height_ - caret_->height()) / 2);
  clipRect(scrolls || cut ? std::optional(Rectangle{0, 0, width_, height_}) : std::nullopt);
}

bool EngineTextField::focused() const { return typedIn.lock().get() == this; }

void EngineTextField::assignFocus() {
  if (!editable_ || !stage()) return;
  if (focused()) return openKeyboard();  // the player may have sent it away
  if (const auto other = typedIn.lock()) other->resetFocus(false);
  typedIn = sharedOf(this);
  line_.resume();
  addFrameListener({this, &EngineTextField::blink});
  Stage::current()->addTouchListener({this, &EngineTextField::onStageTouch});
  blinked_ = 0;
  openKeyboard();
  layout();
  dispatchEvent(SOFT_KEYBOARD_ACTIVATE);
  dispatchEvent(FOCUS_IN);
}

void EngineTextField::resetFocus(bool hideKeyboard) {
  if (!focused()) return;
  typedIn.reset();
  removeFrameListener({this, &EngineTextField::blink});
  Stage::current()->removeTouchListener({this, &EngineTextField::onStageTouch});
  caret_->visible(false);
  if (hideKeyboard) closeKeyboard();
  layout();
  dispatchEvent(SOFT_KEYBOARD_DEACTIVATE);
  dispatchEvent(FOCUS_OUT);
}

bool EngineTextField::endTyping() {
  const auto field = typedIn.lock();
  if (field) field->resetFocus();
  return field != nullptr;
}

void EngineTextField::blink(double seconds) {
  blinked_ = std::fmod(blinked_ + seconds, 2 * BLINK);
  caret_->visible(blinked_ < BLINK);
}

void EngineTextField::tap(const Touch& touch) {
  assignFocus();
  const double at = touch.in(*label_).x - label_->textBounds().x;
  const auto edge = [this](int place) { return widthOf(line_.before(place), fontSize_); };
  int place = 0;
  while (place < line_.length() && (edge(place) + edge(place + 1)) / 2 <= at) ++place;  // the nearest gap
  line_.caret(place);
  layout();
}

// A touch beside the control sends the keyboard away.
void EngineTextField::onStageTouch(const Touch& touch) {
  if (touch.phase == TouchPhase::Began && parent() && !touch.isOn(*parent())) resetFocus();
}

}  // namespace quorbel

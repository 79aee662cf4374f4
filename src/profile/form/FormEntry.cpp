/*
 * Builds the frame of a question and follows the player through it; subclasses add their fields
 * with addField() and judge the answer in fault(). Entering a field clears an earlier refusal and
 * remembers the answer, each change raises WRITING, and leaving compares the answer with the
 * remembered one. The caption's colour serves as the memory of a refusal.
 */
#include "profile/form/FormEntry.h"

#include <algorithm>

#include "core/Config.h"
#include "core/Dimension.h"
#include "core/ScaleAssets.h"
#include "ui/layout/DesignPage.h"
#include "ui/layout/Parts.h"

namespace quorbel {

namespace {
constexpr TextStyle QUESTION = styles::CAPTION.sized(25);
constexpr double INDENT = 13;                               // of the caption
constexpr double TICK = 0.16, BESIDE = 8;                   // its size; so far from the caption
constexpr double GLOW = 16;                                 // of the light, beyond the field
constexpr std::uint32_t GOLDEN = 0xFFFFFF, RED = 0xFF4060;  // what the light is multiplied by
constexpr std::uint32_t WRONG = 0xE0102B;  // easier to read than the fields' red, in small letters
}  // namespace

double FormEntry::fieldHeight() {
  constexpr double LOWEST = 72, HIGHEST = 92, SHARE = 0.08;  // of what a page is higher than the lowest
  const double page = Dimension::stageHeight() / Dimension::relativeScale();
  // A page 200 higher than the lowest gets fields of 88; from 250 on they stay at 92.
  return std::clamp(LOWEST + SHARE * (page - DesignPage::LOWEST), LOWEST, HIGHEST);
}

void FormEntry::build() {
  caption_ = words(word_, QUESTION, width_ - 2 * INDENT, CAPTION - 5);
  caption_->x(INDENT);
  caption_->hAlign(Align::Left);
  answer_ = make<Row>(width_, fieldHeight_);
  answer_->y(CAPTION);
  tick_ = picture("icon_tick", TICK);
  const Rectangle word = caption_->textBounds();
  // The tick is placed inside answer_, which starts CAPTION below the caption, hence the
  // subtraction.
  tick_->place(INDENT + word.right() + BESIDE, word.centre().y - CAPTION - tick_->height() / 2);
  tick_->touchable(false);
  tick_->visible(false);
  answer_->addChild(tick_);
  joy_->add(tick_);
  addChildren(caption_, answer_);
}

FormEntry::Field FormEntry::addField(const std::string& placeholder, double left, double width, Value style) {
  auto field = make<TextInput>(ScaleAssets::get9Texture("textinput_bg"));
  field->width(width);
  field->height(fieldHeight_);
  field->x(left);
  Value look = Value::Map{{"fontFamily", Config::fontFamily()},
                          {"textAlign", align_},
                          {"fontSize", 32},
                          {"color", int(TextInput::ACTIVE_TEXT_COLOR)},
                          {"leftPadding", 23},
                          {"rightPadding", 23},
                          {"maxChars", 200}};
  // Applied after the usual settings, so the caller's win: a maxChars of 2 replaces the 200.
  for (const auto& [name, value] : style.map()) look.set(name, value);
  field->setup(look);
  field->setInitText(placeholder, true);
  auto light = panel("textinput_focus", width + 2 * GLOW, fieldHeight_ + 2 * GLOW);
  light->place(left - GLOW, -GLOW);
  light->touchable(false);
  light->visible(false);
  const auto onFocus = [this, light = light.get()] {
    // Has to come before the light is turned on, since it puts out the lights of all fields.
    forgive();
    before_ = text();
    light->color(GOLDEN);
    light->visible(true);
  };
  field->addEventListener(IEngineTextField::FOCUS_IN, {this, onFocus});
  // A field can be refused while it is still in use; its red light then stays on when the player
  // leaves it.
  field->addEventListener(IEngineTextField::FOCUS_OUT,
                          {light.get(), [light = light.get()] { light->visible(light->color() == RED); }});
  field->addEventListener(IEngineTextField::FOCUS_OUT, {this, &FormEntry::onFocusOut});
  field->addEventListener(IEngineTextField::CHANGE, {this, [this] { dispatchEvent(WRITING); }});
  answer_->addChildren(field, light);
  fields_.push_back(field);
  lights_.push_back(light);
  dictations_.push_back(make<AndroidSpeechStrategy>());
  dictations_.back()->init(field);
  return field;
}

void FormEntry::onFocusOut() {
  approve();
  const std::string now = text();
  // before_ takes the new answer during the comparison, so leaving again without a change raises
  // nothing.
  if (now.empty() || now == std::exchange(before_, now)) return;
  joy_->start();
  dispatchEvent(ANSWERED);
}

void FormEntry::write(TextInput& field, const std::string& text) {
  if (text.empty())
    field.setInitText(std::string(field.initText()), true);
  else
    field.text(text);
}

bool FormEntry::check() {
  const Fault found = fault();
  // fault() may have tidied the answer already. Writing it again must come before refuse(), or the
  // red of the wrong fields would be lost.
  text(text());  // in the usual colours
  if (!found.why.empty()) {
    refuse(found.why, found.which);
    return false;
  }
  forgive();
  approve();
  return true;
}

void FormEntry::refuse(const std::string& why, unsigned which) {
  say(why, WRONG);
  for (std::size_t i = 0; i < fields_.size(); ++i) {
    // Bit i stands for field i: 5 marks the first and the third, and the default marks all of
    // them.
    if (!(which >> i & 1U)) continue;
    fields_[i]->color(TextInput::WRONG_TEXT_COLOR);
    lights_[i]->color(RED);
    lights_[i]->visible(true);
  }
}

void FormEntry::approve() {
  // A refusal may come from outside through refuse(), and fault() knows nothing of it; the colour
  // keeps the tick away until forgive().
  const bool refused = caption_->color() == WRONG;
  tick_->visible(!refused && !text().empty() && fault().why.empty());
}

void FormEntry::forgive() {
  say(word_, QUESTION.color);
  for (const auto& light : lights_) light->visible(false);
}

void FormEntry::say(const std::string& word, std::uint32_t color) {
  // The tick's place was measured for the usual caption. As it goes out here, check() calls
  // approve() only after forgive().
  tick_->visible(false);
  caption_->text(word);
  caption_->color(color);
}

}  // namespace quorbel

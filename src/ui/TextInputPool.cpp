/*
 * Lends inputs to a form from a stack of free ones and takes them all back together. Dictation
 * runs from an input's event through onDictation() to onHeard(), which writes the words after a
 * delay. speaking_ links these steps, and releaseAll() clears it so that a late answer writes
 * nothing.
 */
#include "ui/TextInputPool.h"

#include "core/ScaleAssets.h"
#include "stage/Stage.h"

namespace quorbel {

namespace {
constexpr double BEFORE_WRITING = 0.5;  // the field is back on the screen by then
}

TextInputPtr TextInputPool::getItem(const Item& item) {
  if (free_.empty()) free_.push_back(ITextInput::provider(ScaleAssets::get9Texture(item.bgTextureName)));
  const auto input = free_.back();
  free_.pop_back();
  active_.push_back(input);
  input->name(item.name);
  input->editable(item.editable);
  input->width(item.width);
  input->height(item.height);
  input->touchGroup(false);
  input->touchable(true);
  if (item.setup.truthy()) input->setup(item.setup);
  if (!item.initText.empty()) input->setInitText(item.initText);
  input->addEventListener(ITextInput::DICTATION, {this, &TextInputPool::onDictation});
  return input;
}

void TextInputPool::releaseAll() {
  // Emptying from the back reverses the order: if A, B, C were lent and free_ was empty, it
  // becomes C, B, A, and getItem() takes A from its end first.
  for (; !active_.empty(); active_.pop_back()) {
    active_.back()->removeEventListener(ITextInput::DICTATION, {this, &TextInputPool::onDictation});
    free_.push_back(active_.back());
  }
  speaking_.reset();
}

void TextInputPool::onDictation(const Event& event) {
  const auto input = sharedOf(static_cast<ITextInput*>(event.target));
  if (!ITextInput::dictation) return;
  speaking_ = input;
  input->resetFocus();
  ITextInput::dictation({this, &TextInputPool::onHeard});
}

void TextInputPool::onHeard(const std::optional<std::string>& text) {
  const auto input = speaking_.lock();
  if (!input) return;
  input->setInputAreaVisible(true);
  if (!text || text->empty()) return input->resetFocus();
  // The words are copied, since `text` is only a reference and the call runs later.
  auto write = [this, words = *text] {
    const auto field = speaking_.lock();
    if (!field) return;  // the form has closed meanwhile
    field->text(words);
    field->resetFocus();
  };
  Stage::current()->clock()->delayCall({this, write}, BEFORE_WRITING);
}

}  // namespace quorbel

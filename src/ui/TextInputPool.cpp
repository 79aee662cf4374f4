#include "ui/TextInputPool.h"

#include "core/ScaleAssets.h"
#include "stage/Stage.h"

namespace quorbel {

namespace {
constexpr double BEFORE_WRITING = 0.5;  // the field is back on the screen by then
}

TextInputPtr TextInputPool::getItem(const Item& item) {
  if (_free.empty()) _free.push_back(ITextInput::provider(ScaleAssets::get9Texture(item.bgTextureName)));
  const auto input = _free.back();
  _free.pop_back();
  _active.push_back(input);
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
  for (; !_active.empty(); _active.pop_back()) {
    _active.back()->removeEventListener(ITextInput::DICTATION, {this, &TextInputPool::onDictation});
    _free.push_back(_active.back());
  }
  _speaking.reset();
}

void TextInputPool::onDictation(const Event& event) {
  const auto input = sharedOf(static_cast<ITextInput*>(event.target));
  if (!ITextInput::dictation) return;
  _speaking = input;
  input->resetFocus();
  ITextInput::dictation({this, &TextInputPool::onHeard});
}

void TextInputPool::onHeard(const std::optional<std::string>& text) {
  const auto input = _speaking.lock();
  if (!input) return;
  input->setInputAreaVisible(true);
  if (!text || text->empty()) return input->resetFocus();
  auto write = [this, words = *text] {
    const auto field = _speaking.lock();
    if (!field) return;  // the form has closed meanwhile
    field->text(words);
    field->resetFocus();
  };
  Stage::current()->clock()->delayCall({this, write}, BEFORE_WRITING);
}

}  // namespace quorbel

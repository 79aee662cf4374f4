#include "app/script/StageSearch.h"

#include <algorithm>
#include <functional>

#include "stage/Image.h"
#include "stage/TextField.h"

namespace quorbel {

namespace {

std::string plain(std::string text) {
  for (std::size_t at; (at = text.find('<')) != std::string::npos && text.find('>', at) != std::string::npos;)
    text.erase(at, text.find('>', at) + 1 - at);
  for (const auto& [sign, shown] : {std::pair<std::string, const char*>{"\u00A0", " "}, {"\u200B", ""}})
    for (std::size_t at; (at = text.find(sign)) != std::string::npos;) text.replace(at, sign.size(), shown);
  std::replace(text.begin(), text.end(), '\n', ' ');
  return text;
}

// Every visible object, topmost last.
void visit(DisplayObject& object, const std::function<void(DisplayObject&)>& seen) {
  if (!object.visible() || object.alpha() <= 0.02) return;
  seen(object);
  if (auto* sprite = dynamic_cast<Sprite*>(&object)) {
    for (int i = 0; i < sprite->numChildren(); ++i) visit(*sprite->childAt(i), seen);
  }
}

// A drawn title has its text as its name.
std::string textOf(const DisplayObject& object) {
  if (auto* field = dynamic_cast<const TextField*>(&object)) return plain(field->text());
  return dynamic_cast<const Image*>(&object) ? object.name() : std::string();
}

bool onStage(const Stage& stage, const DisplayObject& object) {
  return !object.bounds(nullptr).intersected({0, 0, stage.stageWidth(), stage.stageHeight()}).empty();
}

// A label lies on its button: what a touch there hits is a close relative, while a popup above is not.
bool related(const DisplayObject& element, const DisplayObject* hit) {
  constexpr int LEVELS = 4;
  const DisplayObject* around = &element;
  for (int i = 0; i < LEVELS && around; ++i, around = around->parent()) {
    if (around->contains(hit) || hit->contains(around)) return !dynamic_cast<const Stage*>(hit);
  }
  return false;
}

}  // namespace

std::vector<std::string> visibleTexts(const Stage& stage) {
  std::vector<std::string> texts;
  visit(const_cast<Stage&>(stage), [&](DisplayObject& object) {
    if (const auto text = textOf(object); !text.empty() && onStage(stage, object)) texts.push_back(text);
  });
  return texts;
}

bool seesText(const Stage& stage, const std::string& text) {
  const auto texts = visibleTexts(stage);
  return std::any_of(texts.begin(), texts.end(),
                     [&](const auto& t) { return t.find(plain(text)) != std::string::npos; });
}

std::optional<Point> touchPointOf(Stage& stage, const std::string& name) {
  std::optional<Point> found, close;
  visit(stage, [&](DisplayObject& object) {
    if (found || (object.name() != name && textOf(object) != plain(name)) || !onStage(stage, object)) return;
    const Point centre = object.bounds(nullptr).centre();
    const auto* hit = stage.touched(centre);
    if (!related(object, hit)) return;
    if (!close) close = centre;
    if (object.contains(hit) || hit->contains(&object)) found = centre;
  });
  return found ? found : close;
}

}  // namespace quorbel

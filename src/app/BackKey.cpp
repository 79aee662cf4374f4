#include "app/BackKey.h"

#include <optional>

#include "core/MainScreens.h"
#include "core/Platform.h"
#include "core/TextsEnum.h"
#include "core/ViewRegistry.h"
#include "device/AppLife.h"
#include "input/EngineTextField.h"
#include "profile/settings/Settings.h"
#include "stage/tap.h"
#include "tutorial/Tutorial.h"
#include "ui/buttons/Button.h"
#include "ui/popups/PopupPile.h"

namespace quorbel {

namespace {

// Arrows and crosses have a name, other buttons a word. Nothing but buttons counts: a player may be called
// "Retour".
bool isCalled(const DisplayObject& object, const std::string& name) {
  const auto* labelled = dynamic_cast<const Button*>(&object);
  return dynamic_cast<const BaseButton*>(&object) &&
         (object.name().starts_with(name) || (labelled && labelled->text() == name));
}

// Where a finger would reach such a button now.
std::optional<Point> reach(const std::string& name, const DisplayObject& within, Stage& stage) {
  if (isCalled(within, name)) {
    const Point middle = within.parent()->toGlobal(within.middle());
    return within.contains(stage.touched(middle)) ? std::optional(middle) : std::nullopt;
  }
  const auto* sprite = dynamic_cast<const Sprite*>(&within);
  for (int i = 0; sprite && i < sprite->numChildren(); ++i)
    if (const auto found = reach(name, *sprite->childAt(i), stage)) return found;
  return std::nullopt;
}

std::optional<Point> wayBack(Stage& stage) {
  if (const auto cross = reach(PopupPile::CROSS, stage, stage)) return cross;
  if (Tutorial::instance().waitToUserAction()) return std::nullopt;  // any tap would send the guide on
  const Point edge{1, 1};                                            // far from the tab of the settings
  if (stage.touched(edge)->name() == Settings::BESIDE) return edge;
  return reach(TextsEnum::RETURN, stage, stage);
}

}  // namespace

bool BackKey::takes(const WindowEvent& event) {
  // Once it is let go: held down, a key repeats itself.
  if (event.kind != WindowEvent::Kind::KeyUp || (event.text != "AC Back" && event.text != "Escape"))
    return false;
  press();
  return true;
}

void BackKey::press() {
  Stage& stage = *Stage::current();
  if (EngineTextField::endTyping()) return;
  if (const auto way = wayBack(stage)) return tap(stage, *way);
  if (ViewRegistry::currentScreen == MainScreens::TITLE && Platform::isAndroid()) AppLife::leave();
}

}  // namespace quorbel

/*
 * Registers simple screens under their names and builds each from its title and a button that asks
 * for the previous screen.
 */
#include "ui/PlaceholderScreen.h"

#include "core/NavigationNotes.h"
#include "core/TextsEnum.h"
#include "core/ViewRegistry.h"
#include "ui/layout/DesignPage.h"
#include "ui/layout/Parts.h"

namespace quorbel {

void PlaceholderScreen::add(std::initializer_list<const char*> names, const Backdrop& backdrop) {
  // Each name is copied into a string, and the factory captures its own copy, so it doesn't depend
  // on the list or the loop variable when it makes the screen later.
  for (const std::string name : names)
    ViewRegistry::screen(
        {.name = name, .make = [name] { return make<PlaceholderScreen>(name); }, .backdrop = backdrop});
}

void PlaceholderScreen::initializeContent() {
  auto page = make<DesignPage>();
  asset()->addChild(page);
  const auto content = page->column();
  content->spring();
  content->add(words(title_, styles::TEXT.white().sized(44), 580, 100));
  content->add(button(TextsEnum::RETURN, 240, {this, [this] { sendNotification(ShowPreviousScreenNote()); }}),
               60);
  content->spring();
  content->arrange();
}

}  // namespace quorbel

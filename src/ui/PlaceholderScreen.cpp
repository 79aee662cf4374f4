#include "ui/PlaceholderScreen.h"

#include "core/Dimension.h"
#include "core/NavigationNotes.h"
#include "core/TextsEnum.h"
#include "core/ViewRegistry.h"
#include "ui/buttons/Button.h"

namespace quorbel {

void PlaceholderScreen::add(std::initializer_list<const char*> names, const Backdrop& backdrop) {
  for (const std::string name : names)
    ViewRegistry::screen(
        {.name = name, .make = [name] { return make<PlaceholderScreen>(name); }, .backdrop = backdrop});
}

void PlaceholderScreen::initializeContent() {
  const double scale = Dimension::relativeScale(), width = Dimension::stageWidth();
  auto title = make<TextField>(width * 0.9, 200 * scale, title_, "DINAlternate-Bold", 44 * scale, 0xFFFFFF);
  title->autoScale(true);
  title->place(width * 0.05, Dimension::halfStageHeight() - 220 * scale);
  auto back = make<Button>();
  back->labelSetup(Value::Map{{"width", 240}, {"height", 90}, {"autoSize", "none"}});
  back->text(TextsEnum::RETURN);
  back->scale(scale);
  back->place((width - back->width()) / 2, Dimension::halfStageHeight() + 40 * scale);
  back->addEventListener(BaseButton::CLICK, {this, [this] { sendNotification(ShowPreviousScreenNote()); }});
  asset()->addChild(title);
  asset()->addChild(back);
}

}  // namespace quorbel

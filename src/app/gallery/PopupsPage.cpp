/*
 * Gives each popup a button that opens and closes it. opener() ties a popup to its button, and
 * toggle() does the work on a click. Three sample popups come first, then those listed by
 * ViewRegistry, three to a row.
 */
#include "app/gallery/FramedSamples.h"
#include "app/gallery/GalleryPage.h"
#include "core/ViewRegistry.h"
#include "stage/Stage.h"
#include "ui/buttons/Button.h"

namespace quorbel {

namespace {

void toggle(BasePopup& popup, const std::string& name) {
  // Having a parent is the sign that the popup is showing, so no separate flag is kept.
  if (popup.asset()->parent()) return popup.hide();
  popup.data(ViewRegistry::sample(name));
  Stage::current()->addChild(popup.asset());
}

std::shared_ptr<Button> opener(const std::shared_ptr<BasePopup>& popup, const std::string& name) {
  auto button = make<Button>();
  button->labelSetup(Value::Map{{"width", 184}, {"height", 76}, {"autoSize", "none"}});
  button->fontSize(22);
  // Cuts the label at "Popup": "LevelPopup" would read "Level". Without that word find() returns
  // npos and the whole name is kept.
  button->text(name.substr(0, name.find("Popup")));
  button->name(name);
  button->addEventListener(BaseButton::CLICK, {button.get(), [popup, name] { toggle(*popup, name); }});
  // The popup is a child of the stage, not of the page, so it has to be taken down when its button
  // goes. The listeners share ownership of the popup, which keeps it alive between clicks.
  button->addEventListener(DisplayObject::REMOVED_FROM_STAGE,
                           {button.get(), [popup] { popup->asset()->removeFromParent(); }});
  return button;
}

}  // namespace

void showPopups(GalleryPage& page) {
  page.row({{opener(make<MainSample>(), "Message cadré"), ""},
            {opener(make<AdvancedSample>(), "Cadre libre"), ""},
            {opener(make<PagesSample>(), "Cadre à pages"), ""}});
  std::vector<GalleryPage::Sample> row;
  for (const auto& name : ViewRegistry::popups()) {
    row.push_back({opener(std::dynamic_pointer_cast<BasePopup>(ViewRegistry::build(name)), name), ""});
    if (row.size() < 3) continue;
    page.row(row);
    row.clear();
  }
  // Shows what is left when the count isn't a multiple of three: seven popups make rows of 3, 3
  // and 1.
  if (!row.empty()) page.row(row);
}

}  // namespace quorbel

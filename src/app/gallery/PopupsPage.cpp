#include "app/gallery/GalleryPage.h"
#include "core/ViewRegistry.h"
#include "stage/Stage.h"
#include "ui/BasePopup.h"
#include "ui/Button.h"

namespace quorbel {

namespace {

Params sampleFor(const std::string& popup) {
  if (popup == "FastPopup") return {{"text", "Votre demande est partie."}};
  if (popup == "BottomPopup") return {{"text", "Vous avez gagné un badge !"}, {"delay", 2100}};
  if (popup == "ActivatePopup")
    return {{"iconTextureName", "logo_mini"}, {"labelTextureName", "label_champion"}, {"delay", 3000}};
  return {};
}

void toggle(BasePopup& popup, const std::string& name) {
  if (popup.asset()->parent()) return popup.hide();
  popup.data(sampleFor(name));
  Stage::current()->addChild(popup.asset());
}

}  // namespace

void showPopups(GalleryPage& page) {
  std::vector<GalleryPage::Sample> row;
  for (const auto& name : ViewRegistry::popups()) {
    const auto popup = ViewRegistry::makePopup(name);
    auto button = make<Button>();
    button->labelSetup(Value::Map{{"width", 260}, {"height", 88}, {"autoSize", "none"}});
    button->fontSize(24);
    button->text(name);
    button->addEventListener(BaseButton::CLICK, {button.get(), [popup, name] { toggle(*popup, name); }});
    button->addEventListener(DisplayObject::REMOVED_FROM_STAGE,
                             {button.get(), [popup] { popup->asset()->removeFromParent(); }});
    row.push_back({button, ""});
    if (row.size() == 2) {
      page.row(row);
      row.clear();
    }
  }
  if (!row.empty()) page.row(row);
}

}  // namespace quorbel
